import type { IConsumable } from '../../../rules/campaign';
import { BuildingController } from '../../buildings/BuildingController';
import { BuildingItemView, type BuildingItemViewModel } from '../../buildings/BuildingItemView';
import { sortBaseBuilding } from '../../buildings/cardOrder';
import { GameContext } from '../../core/GameContext';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { section } from '../../framework/look/fields';
import { middle, rest } from '../../framework/look/shapes';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { StepView } from './StepView';

const CARDS = 4;
const CARD_WIDTH = 132;

/** The presents of those who stay, and the best of what comes along. */
export class CampaignRelocateRewardView extends StepView {
  private readonly rewards = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(112), {
    flexDirection: 'row',
    gap: 16,
    ...middle,
  });
  private readonly others = label('', { flexShrink: 0 });
  private readonly cards = new ListViewCtrl<BuildingItemViewModel, BuildingItemView>(
    () => new BuildingItemView(CARD_WIDTH),
    { flexDirection: 'row', gap: 12 },
  );

  constructor(onNext: () => void) {
    super('gifts', 'CampaignRelocatePage.btn.newGame', onNext);
    this.fill(
      column({ gap: 10 }, text('CampaignResetStageRewardPage.desc', { align: 'center', lines: 2 }), this.rewards),
      section(
        { gap: 10 },
        row(
          { gap: 10 },
          text('CampaignResetInfoView.retain.title', { flexShrink: 0 }),
          text('CampaignResetInfoView.retain.desc', { ...rest, size: 'note', lines: 2 }),
        ),
        row({ gap: 16, ...middle }, this.cards, this.others),
      ),
    );
  }

  showView(rewards: readonly IConsumable[]) {
    const cards = Object.values(GameContext.getMember()?.building ?? {});
    const vms = cards.flatMap((card) => BuildingController.generateBuildingItemVM(card) ?? []);
    vms.sort((a, b) => sortBaseBuilding(a.building, b.building));
    this.rewards.init(rewards.map((one) => ({ ...one, onClick: ItemController.handleItemClick })));
    this.cards.init(vms.slice(0, CARDS));
    this.others.string = `+${vms.length - CARDS}`;
    this.others.active = vms.length > CARDS;
    this.appear();
  }
}
