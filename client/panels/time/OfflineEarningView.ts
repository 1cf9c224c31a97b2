import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { noteRead } from '../../core/presence';
import { VideoAdType } from '../../core/VideoAdType';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { sign } from '../../framework/look/signs';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { holdBack } from '../../toolkit/effects/flight';
import { ResPath } from '../../toolkit/ResPath';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { GainsView } from './GainsView';

/** Greets a returning player with what his people made meanwhile. A video brings the same once more. */
export class OfflineEarningView extends AlertPage {
  readonly pageId = PageID.OfflineEarningView;
  /** The absence that the player reads of. */
  shown?: number;
  /** Lets the purse count what is shown here. */
  private release = () => {};
  private readonly idleTime = label('', { look: 'title' });
  private readonly town = new Valley(
    { from: 690, height: 340, flexShrink: 1, padding: 14, alignItems: 'center' },
    row({ height: 52, paddingLeft: 8, paddingRight: 20, gap: 8, back: 'ui/pill' }, sign('moon', 44), this.idleTime),
  );
  private readonly gains = new GainsView();
  private readonly doubleBtn = button('OfflineEarningView.btn.double', 'gold', {
    name: 'doubleBtn',
    icon: 'video',
  }).addClickListener(this.double, this);
  private readonly getBtn = mainButton('OfflineEarningView.btn.get').addClickListener(this.onCloseBtnClick, this);
  protected override readonly board = popup(
    { title: 'OfflineEarningView.title' },
    this.town,
    text('OfflineEarningView.desc', { lines: 3, align: 'center' }),
    this.gains,
    actions(this.doubleBtn, this.getBtn),
  );

  protected override onLoad() {
    super.onLoad();
    this.town.place(`${ResPath.AtlasNpc}Pic_Villager_01-2x`, -90, 1140, 0.8, 100);
    this.town.place(`${ResPath.AtlasNpc}Pic_Villager_06-2x`, 90, 1144, 0.8, 100);
  }

  protected override addListeners() {
    vlt.event.on(EventName.ADS_REWARD_VIDEO_STATUS_CHANGED, this.showDouble, this);
  }

  /** Nobody has asked for it. */
  override appear() {
    super.appear(true);
  }

  override onEnter() {
    const earning = GameContext.getCampaign()?.oneself.offlineEarning;
    this.shown = earning?.at;
    if (!earning) return this.closePage();
    const duration = TimeUtil.stringDuration(earning.duration);
    this.idleTime.string = `${i18n.t('OfflineEarningView.label.idleTime')} ${duration}`;
    this.gains.show(earning.rewards);
    this.release();
    this.release = holdBack(earning.rewards);
    this.showDouble();
  }

  override onCloseBtnClick() {
    this.gains.fly();
    super.onCloseBtnClick();
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.release();
    if (this.shown !== undefined) noteRead(this.shown);
    this.shown = undefined;
    done?.();
  }

  private showDouble() {
    this.doubleBtn.showStyle(features.AdsManager.hasRewardVideoLoaded());
  }

  private double() {
    features.AdsManager.showVideoAd(VideoAdType.OfflineEarning, async () => {
      const { isSuccess, data } = await CampaignManager.claimOfflineEarning();
      if (!isSuccess) this.shown = undefined; // it is still owed: he can try again
      this.closePage();
      if (isSuccess && data?.rewards) {
        vlt.ui.open(PageID.ClaimRewardViewLite, { rewards: data.rewards });
      }
    });
  }
}
