import { USER_NAME_LENGTH } from '../../../rules/profile';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import type { PlainPageID } from '../../core/PageRegistry';
import { column, row } from '../../engine/box';
import { TextField } from '../../engine/field';
import { settleLayouts } from '../../engine/flex';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, button, Token, wordsOf } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { colours, equal, GAP, middle, rest } from '../../framework/look/shapes';
import { plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { BadgeView } from '../../toolkit/BadgeView';
import { copyId } from '../../toolkit/copyId';
import { GameUtil } from '../../toolkit/GameUtil';
import { LinkHandler } from '../../toolkit/LinkHandler';
import { PlayerAvatarView } from '../../toolkit/PlayerAvatarView';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { NotificationController } from '../notifications/NotificationController';
import { getChannels } from './channels';
import { nameTag } from './nameTag';
import { SettingController } from './SettingController';
import { RewardAction, SettingFunction } from './SettingDefines';

interface SettingItemViewModel {
  type: SettingFunction;
  name: string;
  icon: string;
  /** Gems for the first time. */
  reward?: number;
  onClick(type: SettingFunction): void;
}

/** One thing that can be set. */
class SettingItemView extends ListViewItemView<SettingItemViewModel> {
  private readonly icon = sign('', 84);
  private readonly words = label('', { size: 'note', lines: 2, align: 'center' });
  private readonly reward = plate();

  private readonly gems = row({ right: -6, top: -12, height: 44 }, sign('gem', 40, { marginRight: -8 }), this.reward);

  constructor() {
    super({ width: 196, height: 154 });
    const btn = new BaseButton(
      { width: '100%', height: '100%', paddingHorizontal: 8, gap: 2, ...middle, back: 'ui/inset-raised' },
      this.icon,
      this.words,
      this.gems,
    );
    this.add(btn.addClickListener(() => this.vm?.onClick(this.vm.type)));
  }

  protected override showItem({ name, icon, reward }: SettingItemViewModel) {
    this.icon.path = `atlas/setting/${icon}`;
    this.words.string = name;
    this.gems.active = Boolean(reward);
    this.reward.string = `+${reward}`;
  }
}

/** The player's own page: portrait, name and id, and the way to everything that can be set. */
export class SettingPage extends AlertPage {
  readonly pageId = PageID.SettingPage;
  private readonly avatar = new PlayerAvatarView(176);
  private readonly changeBtn = new BaseButton(
    { alignItems: 'center' },
    this.avatar,
    nameTag('SettingPage.label.change', { height: 48, marginTop: -34, paddingHorizontal: 18 }),
    new BadgeView(BadgeType.Setting_Avatar),
  ).addClickListener(this.changeAvatar, this);
  private readonly userName = label('', { size: 'title', ...rest });
  private readonly nameField = new TextField({ maxLength: USER_NAME_LENGTH, ...rest });
  private readonly shortId = label('', { size: 'note' });
  private readonly itemList = new ListViewCtrl<SettingItemViewModel>(() => new SettingItemView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
  });
  protected override readonly board = popup(
    { title: 'SettingPage.title' },
    row(
      { gap: 24 },
      column({ alignItems: 'center' }, this.changeBtn),
      column(
        { ...rest, gap: 10 },
        row(
          { height: 88, gap: 12 },
          this.userName,
          this.nameField,
          token('pencil', () => this.editName()),
        ),
        row(
          { height: 88, gap: 12 },
          column(rest, wordsOf('SettingPage.label.id', { size: 'note' }), this.shortId),
          token('copy', () => void copyId(GameContext.getMember()?.shortId)),
        ),
      ),
    ),
    this.itemList,
    actions(
      this.closeBtn,
      button('Setting.item.notice', 'blue', { ...equal, icon: 'mail', name: 'noticeBtn', lines: 1 }).addClickListener(
        () => openEntry(SettingFunction.Notice),
      ),
      button('Setting.item.account', 'blue', { ...equal, icon: 'key', name: 'accountBtn', lines: 1 }).addClickListener(
        () => openEntry(SettingFunction.Account),
      ),
    ),
  );

  protected override onLoad() {
    super.onLoad();
    this.nameField.onEnd = (name) => void this.rename(name);
  }

  protected override addListeners() {
    vlt.event.on(EventName.Language_Changed, this.showEntries, this);
    vlt.event.on(EventName.SETTING_REWARD_CHANGED, this.showEntries, this);
    vlt.event.on(EventName.MEMBER_AVATAR_CHANGED, this.showAvatar, this);
  }

  override onEnter() {
    this.showName();
    this.shortId.string = GameContext.getMember()?.shortId ?? '';
    this.showAvatar();
    this.showEntries();
  }

  private showAvatar() {
    this.avatar.initItemView(MemberController.generateAvatarViewModel(GameContext.getMember()?.current.avatar));
  }

  private showEntries() {
    const { isChinaServer, IS_FOCUS_EDITION, isDev } = AppContext;
    const missing = [
      (isChinaServer || !GameIdentifier.LIKE_URL) && SettingFunction.LikeUs,
      !(IS_FOCUS_EDITION && VeltariSDK.seesOtherApps()) && SettingFunction.Optimize,
      !getChannels().length && SettingFunction.Community,
    ];
    const items = SettingController.defaultSettingList
      .filter((type) => !missing.includes(type))
      .filter((type) => type !== SettingFunction.Review || canReview())
      .map((type) => ({
        type,
        name: SettingController.getSettingName(type),
        icon: SettingController.getSettingIcon(type),
        reward: getReward(type),
        onClick: openEntry,
      }));
    const test = { type: SettingFunction.AdTest, name: 'Ad Test', icon: 'Icon_SetRate-2x', onClick: openEntry };
    this.itemList.init(isDev ? [...items, test] : items);
  }

  private changeAvatar() {
    vlt.ui.open(PageID.AvatarSettingPage);
    BadgeContext.updateBadgeState(BadgeType.Setting_Avatar, false);
  }

  private showName(isEditing = false) {
    const name = GameContext.getMember()?.userName ?? '';
    this.userName.string = name;
    this.userName.active = !isEditing;
    this.nameField.active = isEditing;
    if (isEditing) this.nameField.string = name;
  }

  private editName() {
    if (this.nameField.active) return;
    this.showName(true);
    settleLayouts(); // the phone's own field opens where this one stands
    this.nameField.focus();
  }

  private async rename(userName: string) {
    if (GameUtil.checkHaveKeyWord(userName)) GameContext.showTips(i18n.t('Edit.tip.haveKeyWord'));
    else if (!userName.trim()) GameContext.showTips(i18n.t('SettingPage.tip.name.empty'));
    else if (userName !== GameContext.getMember()?.userName) await MemberController.updateField({ userName });
    if (this.isValid) this.showName();
  }
}

const token = (icon: string, run: () => void) =>
  new Token(icon, { back: 'ui/lipped', backTint: colours.sand, name: `${icon}Btn` }).addClickListener(run);

/** Browsers have no store to review the app in: there the question is good for its reward alone. */
const canReview = () => !AppContext.IS_TEST_PLATFORM || !GameContext.getMember()?.rateRewardClaimed;

function getReward(type: SettingFunction): number | undefined {
  if (type === SettingFunction.Review && SettingController.checkReviewHaveReward()) {
    return SettingController.getReviewReward(RewardAction.RATE);
  }
  if (type === SettingFunction.LikeUs && SettingController.checkLikeHaveReward()) {
    return SettingController.getReviewReward(RewardAction.LIKE);
  }
  return undefined;
}

const PAGES: Readonly<Partial<Record<SettingFunction, PlainPageID>>> = {
  [SettingFunction.Notice]: PageID.AnnouncementPage,
  [SettingFunction.Account]: PageID.AccountConnectPage,
  [SettingFunction.Music]: PageID.MusicSettingPage,
  [SettingFunction.Language]: PageID.LanguageSelectPage,
  [SettingFunction.Notification]: PageID.NotificationSettingPage,
  [SettingFunction.Display]: PageID.DisplaySettingPage,
  [SettingFunction.Optimize]: PageID.OptimizeSettingPage,
  [SettingFunction.Community]: PageID.CommunityPage,
};

function openEntry(type: SettingFunction) {
  const page = PAGES[type];
  if (page) vlt.ui.open(page);
  if (type === SettingFunction.Review) vlt.ui.open(PageID.ReviewPage, RewardAction.RATE);
  if (type === SettingFunction.LikeUs) vlt.ui.open(PageID.ReviewPage, RewardAction.LIKE);
  if (type === SettingFunction.Notification) NotificationController.requestNotificationPermission();
  if (type === SettingFunction.AdTest) VeltariSDK.adTest();
  if (type === SettingFunction.Privacy) LinkHandler.privacy();
}
