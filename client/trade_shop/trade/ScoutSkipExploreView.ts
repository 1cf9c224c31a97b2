import { gems } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignTradeController } from './CampaignTradeController';
import { getTrade } from './trade';

/** Calls a scout back at once, for gems. */
export class ScoutSkipExploreView extends AlertPage {
  readonly pageId = PageID.ScoutSkipExploreView;
  private scoutId = '';
  private readonly portrait = picture('', { width: 338, height: 260, alignSelf: 'center' });
  private readonly title = label('', { align: 'center' });
  private readonly desc = richText('', { lines: 4, align: 'center' });
  private readonly skipBtn = priceButton('Btn.ok', 'green', { name: 'skipBtn' }).addClickListener(
    () => void this.skip(),
  );
  protected override readonly board = popup(
    { title: 'ScoutSkipExploreView.title' },
    this.portrait,
    this.title,
    this.desc,
    actions(this.closeBtn, this.skipBtn),
  );

  override onEnter(scoutId: string) {
    this.scoutId = scoutId;
    const scout = vlt.config.get(ConfigName.Scout, this.scoutId);
    this.portrait.path = scout ? `${ResPath.AtlasTrade}${scout.IconName[1]}` : '';
    this.title.string = CampaignTradeController.getScoutName(scout?.Name ?? '');
    this.desc.string = GameUtil.handleIconString(i18n.t('ScoutSkipExploreView.desc'));
    const value = GameContext.serverConfig.campaign.scoutExploreFinishCost;
    this.skipBtn.init([gems(value)]);
  }

  private async skip() {
    const end = getTrade().scout[this.scoutId]?.completeAt ?? 0;
    if (end <= (GameContext.getCampaign()?.getNowTime() ?? 0)) {
      GameContext.showTips(i18n.t(`Error.${REFUSALS.explorationOver}`));
      return this.closePage();
    }
    if (!this.skipBtn.IsActive) return GameContext.showTips(i18n.t('Currency.tip.notEnough.gem'));
    const { isSuccess } = await CampaignTradeController.finishExplore(this.scoutId);
    if (isSuccess) {
      GameContext.showTips(i18n.t('ScoutSkipExploreView.tip.success'));
      features.TrackingManager.gemSpentScout();
      CampaignTradeController.resetTradeTimer(); // nobody is to be told of it hours later
    }
    vlt.event.emit(EventName.CAMPAIGN_TRADE_SCOUT_REFRESH, this.scoutId);
    this.closePage();
  }
}
