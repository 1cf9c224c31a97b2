import type { IConsumable } from '../../../rules/campaign';
import type { CampaignRelocateProcessModel } from '../../campaign/remembered';
import { box, column, row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { text } from '../../framework/LocalizedLabel';
import { wordsOf } from '../../framework/look/buttons';
import { CountingLabel } from '../../framework/look/CountingLabel';
import { equal, GAP } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView } from '../../toolkit/items/CommonItemView';
import { StepView } from './StepView';

const COUNTING = 1.4;
const ITEM = 128;
const RAYS = { width: 360, height: 360, left: -116, top: -108, tint: '#F7C95C' };

/** What the people have achieved in the old land, and what they have learnt there. */
export class CampaignRelocateCultureView extends StepView {
  private readonly lands = number();
  private readonly development = number();
  private readonly people = number();
  private readonly item = new CommonItemView(ITEM);

  constructor(onNext: () => void) {
    super('culture', 'CampaignRelocatePage.culture.btn', onNext);
    this.fill(
      row(
        { gap: GAP, alignItems: 'stretch' },
        figure('map', this.lands, 'CampaignSetting.type.landProgress'),
        figure('flame', this.development, 'CampaignQuest.condition.1'),
        figure('people', this.people, 'CampaignQuest.condition.2'),
      ),
      column({}, text('CampaignRelocatePage.culture.desc', { lines: 3, align: 'center' })),
      box({ width: ITEM, alignSelf: 'center', marginBottom: GAP }, picture('ui/rays', RAYS), this.item),
    );
  }

  showView(achieved: CampaignRelocateProcessModel['achieved'], culture: IConsumable | undefined) {
    const goals = [achieved?.lands, achieved?.development, achieved?.population];
    for (const [i, words] of [this.lands, this.development, this.people].entries()) {
      words.show(0);
      words.count(goals[i] ?? 0, COUNTING);
    }
    this.item.active = culture !== undefined;
    if (culture) this.item.initItemView({ ...culture, onClick: ItemController.handleItemClick });
    this.appear();
  }
}

const number = () => new CountingLabel((value) => GameUtil.toUnitString(Math.round(value)), { size: 'title' });
const figure = (icon: string, value: CountingLabel, note: string) =>
  column(
    { ...equal, padding: 12, gap: 2, alignItems: 'center', back: 'ui/inset-raised' },
    sign(icon, 72),
    value,
    wordsOf(note, { size: 'note', align: 'center', lines: 2 }),
  );
