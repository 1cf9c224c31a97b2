import { ItemType } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { usefulRewards } from '../../campaign/usefulRewards';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { amountOfNeeded } from '../../toolkit/items/needs';
import { MaterialController } from '../../toolkit/MaterialController';
import { CampaignWonderController } from './CampaignWonderController';
import type { CampaignWonderModel } from './CampaignWonderModel';

const items = (size: number) =>
  new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(size), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 14,
  });

/** Here materials are offered for something unexpected. */
export class WonderAltarView extends BaseView {
  private wonder?: CampaignWonderModel;
  private readonly rewards = items(96);
  private readonly materials = items(142);
  private readonly arrow = sign('arrow', 64);
  readonly spinTimes = label('', { look: 'title', align: 'center' });

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(
      text('WonderPage.desc.altar', { size: 'note', lines: 2, align: 'center' }),
      row({ ...rest, gap: GAP, ...middle }, this.materials, this.arrow, this.rewards),
    );
    this.rewards.setStyle({ flexWrap: 'wrap', maxWidth: 220 });
  }

  updateContent(wonder: CampaignWonderModel) {
    this.wonder = wonder;
    const { SpinRewardType = [], SpinRewardID = [] } = wonder.getAltarStageConfig() ?? {};
    const rewards = usefulRewards(SpinRewardID.map((id, i) => ({ type: SpinRewardType[i] ?? '', id, value: 1 })));
    this.rewards.init(rewards.map((one) => ({ ...one, count: ' ', onClick: ItemController.handleItemClick })));
    this.materials.init(
      this.offering.map((one) => {
        const isShort = !MaterialController.hasEnoughMaterial(one.id, one.value);
        return {
          ...{ ...one, ...amountOfNeeded(one), ...MaterialController.getMaterialFlag(one.id), showMask: isShort },
          onClick: ItemController.handleItemClick,
        };
      }),
    );
    this.arrow.active = this.offering.length > 0; // nothing is asked of somebody who has not given yet
    const { spinTimes = 0 } = wonder.getMemberAltar() ?? {};
    this.spinTimes.string = `${i18n.t('WonderPage.label.spinTimes')} ${spinTimes}`;
  }

  private get offering() {
    return (this.wonder?.getMemberAltar()?.materials ?? []).map((one) => ({ type: ItemType.Material, ...one }));
  }

  async spin() {
    const altar = this.wonder?.getMemberAltar();
    if (!altar || altar.spinTimes < 1) return GameContext.showTips(i18n.t(`Error.${REFUSALS.noOfferingLeft}`));
    if (!MaterialController.hasEnoughMaterials(this.offering))
      return GameContext.showTips(i18n.t(`Error.${REFUSALS.notEnoughForOffering}`));
    const { isSuccess, data } = await CampaignWonderController.altarSpin();
    if (!isSuccess) return;
    vlt.ui.open(PageID.WonderRewardView, {
      title: i18n.t('WonderAltarReward.title'),
      desc: i18n.t('WonderAltarReward.desc'),
      rewards: data?.rewards ?? [],
    });
  }
}
