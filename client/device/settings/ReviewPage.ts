import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { SettingController } from './SettingController';
import { RewardAction } from './SettingDefines';

/** Asks for a review, or to follow the makers' page; each brings something the first time. */
export class ReviewPage extends AlertPage {
  readonly pageId = PageID.ReviewPage;
  private type = RewardAction.RATE;
  private readonly icon = sign('', 220);
  private readonly descLabel = label('', { lines: 4, align: 'center' });
  private readonly rewardValueLabel = label('', { size: 'title' });
  private readonly rewardNode = row(
    { alignSelf: 'center', height: 84, paddingHorizontal: 28, gap: 8, back: 'ui/inset' },
    sign('gem', 64),
    this.rewardValueLabel,
  );
  private readonly btn = mainButton('', 'green', { name: 'btn' }).addClickListener(() => void this.go());
  protected override readonly board = popup(
    { title: '' },
    row({ ...middle }, this.icon),
    this.descLabel,
    this.rewardNode,
    actions(this.closeBtn, this.btn),
  );

  override onEnter(action: RewardAction) {
    this.type = action;
    const isLike = this.type === RewardAction.LIKE;
    const texts = isLike ? 'ReviewPage.like' : 'ReviewPage';
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`${texts}.title`);
    this.icon.path = `icon/${isLike ? 'heart' : 'star'}`;
    this.descLabel.string = i18n.t(isLike ? 'ReviewPage.like.desc' : `ReviewPage.desc.${AppContext.edition}`);
    this.btn.string = i18n.t(isLike ? 'ReviewPage.like.confirm' : 'ReviewPage.btn.go');
    this.rewardNode.active = !this.isClaimed;
    this.rewardValueLabel.string = String(SettingController.getReviewReward(this.type));
  }

  private get isClaimed() {
    const member = GameContext.getMember();
    return this.type === RewardAction.LIKE ? member?.likeRewardClaimed : member?.rateRewardClaimed;
  }

  private async go() {
    const { isChinaServer } = AppContext;
    if (this.type === RewardAction.RATE) VeltariSDK.requestReview(isChinaServer);
    else VeltariSDK.openUrl(isChinaServer ? GameIdentifier.getTapUrl() : GameIdentifier.LIKE_URL);
    if (!this.isClaimed) await this.claim();
    this.closePage();
  }

  private async claim() {
    const { isSuccess, data } = await MemberController.claimOneTimeReward(this.type);
    vlt.event.emit(EventName.SETTING_REWARD_CHANGED);
    const rewards = data?.rewards ?? [];
    if (isSuccess) vlt.ui.open(PageID.ClaimRewardViewLite, { rewards, showEffect: true });
  }
}
