import type { IConsumable } from '../../../rules/campaign';
import { hasClearsFor } from '../../../rules/openings';
import { getPartingLevels } from '../../../rules/parting';
import { tables } from '../../campaign/rulebook';
import { GameContext } from '../../core/GameContext';
import { StorageItemKey } from '../../core/StorageItemKey';
import { box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { button } from '../../framework/look/buttons';
import { colours, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { askLoss } from '../../toolkit/askLoss';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { getResetRewards } from '../resetRewards';
import { CampaignQuestController } from './CampaignQuestController';

/** The way on to the next campaign, and what it brings. */
export class CampaignQuestResetWidget extends BaseView {
  private readonly tip = label('', { size: 22, look: 'title', lines: 2, align: 'center' });
  private readonly rewards = row({ justifyContent: 'center', gap: 14 });
  private readonly btn = button('CampaignQuestPage.btn.reset', 'green', { name: 'btn' }).addClickListener(
    this.onResetClick,
    this,
  );

  constructor() {
    super({ ...rest, name: 'resetWidget', flexDirection: 'row', alignItems: 'center', gap: 12 });
    this.add(column({ ...rest, gap: 2 }, this.tip, this.rewards), this.btn);
  }

  initContent() {
    const member = GameContext.getMember();
    const campaign = GameContext.getCampaign();
    const id = campaign?.isCoop ? member?.resetCoopRewardId : member?.resetSingleRewardId;
    for (const old of [...this.rewards.children]) old.destroy();
    if (!campaign?.isLowStageEarning()) {
      const { culture, others } = getResetRewards(id ?? '');
      this.rewards.add(others.map(rewardView), culture && [line(), rewardView(culture)]);
    }
    this.updateView();
  }

  updateView() {
    const campaign = GameContext.getCampaign();
    const isAvailable = CampaignQuestController.isResetAvailable();
    const isFinished = isAvailable && (campaign?.clear ?? false);
    this.btn.setKind(isFinished ? 'green' : 'blue');
    this.btn.showStyle(isAvailable);
    this.btn.hasAlert = isFinished && CampaignQuestController.canOpenResetPage(false);
    this.tip.string = (isFinished && tellLevels()) || i18n.t(`CampaignQuestPage.tip.${getTip(isFinished)}`);
  }

  private onResetClick() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    if (!CampaignQuestController.isResetAvailable()) {
      return GameContext.showTips(i18n.t(`CampaignQuestPage.tip.${mayLeaveEarly() ? 'resettle' : 'resettleAllGoals'}`));
    }
    if (!CampaignQuestController.canOpenResetPage()) return;
    const isEarly = !campaign.clear && !campaign.isLowStageEarning();
    if (isEarly && !vlt.storage.getBoolean(StorageItemKey.RESET_WITHOUT_CLEAR_CONFIRM)) {
      askLoss('ResetWithoutClear', CampaignQuestController.checkOpenResetPage);
    } else CampaignQuestController.checkOpenResetPage();
  }
}

/** What becomes of the development that stays behind. */
function tellLevels() {
  const [campaign, member] = [GameContext.getCampaign(), GameContext.getMember()];
  if (!campaign || !member) return '';
  const { left, levels } = getPartingLevels(member, campaign.oneself, campaign.map, tables);
  const count = [...levels.values()].reduce((sum, more) => sum + more, 0);
  const template = i18n.t('CampaignQuestPage.tip.partingLevels');
  return count > 1 ? GameUtil.stringFormat(template, GameUtil.toUnitString(left), count) : '';
}

/** A team still asks him for its first goal. */
const mayLeaveEarly = () => hasClearsFor('leavingEarly', GameContext.getMember()?.campaignClearTimes ?? 0);

function getTip(isFinished: boolean) {
  if (GameContext.getCampaign()?.isLowStageEarning()) return 'lowEarning';
  if (isFinished) return 'resetStageRewardDisable';
  return mayLeaveEarly() ? 'resetStageRewardEnable' : 'resetStageRewardEnableAllGoals';
}

const line = () => box({ width: 3, height: 32, back: 'ui/pixel', backTint: colours.sand });
function rewardView(item: IConsumable) {
  const { type, id, value } = item;
  const icon = ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id, true) ?? '');
  const amount = label(ItemController.getItemValue(value, type, id), { size: 'note', look: 'title' });
  const view = new BaseButton({ flexDirection: 'row', height: 44, gap: 4 }, sign(icon, 42), amount);
  return view.addClickListener(() => ItemController.handleItemClick(item, view));
}
