import type { ICampaign } from '../../../rules/campaign';
import { MilestoneAttribute } from '../../../rules/milestone';
import { CampaignManager } from '../../campaign/CampaignManager';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { PageEvent } from '../../core/PageManager';
import { isPageRegistered } from '../../core/PageRegistry';
import { StorageItemKey } from '../../core/StorageItemKey';
import { column, row } from '../../engine/box';
import { Panel } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { strip } from '../../framework/look/fields';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { BadgeView } from '../../toolkit/BadgeView';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { GameUtil } from '../../toolkit/GameUtil';
import { PlayerAvatarView, type PortraitModel } from '../../toolkit/PlayerAvatarView';
import { ResPath } from '../../toolkit/ResPath';
import { SideFade } from '../sideFade';
import { CalendarWidgetView } from './CalendarWidgetView';
import { CampaignQuestWidget } from './CampaignQuestWidget';
import { MainUIBuffBar } from './MainUIBuffBar';
import { MainUISubBar } from './MainUISubBar';
import { TutorialQuestWidget } from './TutorialQuestWidget';

/** Below the purse, and below the notch of long phones. */
const TOP = 114;
const LOWER = 56;
const SIDE = 20;

const way = (name: string, icon: string, badge: BadgeType) =>
  new BaseButton({ name, width: 72, height: 80 }, sign(icon, 64, { name: 'icon' }), new BadgeView(badge));

/** All that lies over the map: people and bonuses at the left, the campaign and its ways at the right. */
export class MainUIPage extends BasePage {
  readonly pageId = PageID.MainUIPage;

  private readonly avatar = new PlayerAvatarView(104);
  private readonly teamList = new ListViewCtrl<PortraitModel, PlayerAvatarView>(() => new PlayerAvatarView(), {
    flexDirection: 'row',
    gap: 10,
  });
  private readonly playerNode = row({ gap: 10, alignItems: 'flex-start' }, this.avatar, this.teamList);
  private readonly buffBar = new MainUIBuffBar();
  private readonly subBar = new MainUISubBar();
  private readonly roleGroup = column(
    { name: 'role', left: SIDE, gap: 12, alignItems: 'flex-start' },
    this.playerNode,
    this.buffBar,
    this.subBar,
  );

  private readonly questWidget = new CampaignQuestWidget();
  private readonly tutorialWidget = new TutorialQuestWidget();
  private readonly calendarView = new CalendarWidgetView();
  private readonly calendarBtn = new BaseButton({ name: 'calendar' }, this.calendarView);
  readonly eventBtn = way('event', 'cart', BadgeType.MainUI_Event);
  private readonly timeJumpIcon = sign('hourglass', 64, { name: 'icon' });
  private readonly timeJumpBtn = new BaseButton(
    { name: 'timeJump', width: 72, height: 80 },
    this.timeJumpIcon,
    new BadgeView(BadgeType.MainUI_TimeJump),
  );
  readonly tradeBtn = way('trade', 'map', BadgeType.MainUI_Trade);
  private readonly settingBtn = way('setting', 'gear', BadgeType.MainUI_Setting);
  private readonly ways = [this.calendarBtn, this.eventBtn, this.timeJumpBtn, this.tradeBtn, this.settingBtn];
  private readonly funcList = strip({ name: 'funcList' }, this.ways);
  private readonly sideBar = column({ name: 'sideBar', right: SIDE }, this.funcList);

  private readonly flash = new Panel('ui/pixel', { opacity: 0 });
  private readonly root = column(
    { name: 'root', width: '100%', height: '100%' },
    this.roleGroup,
    this.questWidget,
    this.sideBar,
    this.tutorialWidget,
  );
  private readonly fade = new SideFade(
    [this.roleGroup, this.tutorialWidget],
    [this.sideBar, this.questWidget],
    [this.root],
  );
  private isCalendarPaused = false;

  protected override onLoad() {
    this.addChild(this.flash, this.root);
    const lower = AppContext.IS_FULL_SCREEN ? LOWER : 0;
    this.roleGroup.setStyle({ top: TOP + lower });
    this.questWidget.setStyle({ right: SIDE, top: TOP + lower });
    this.sideBar.setStyle({ top: TOP + 108 + lower });
    this.calendarBtn.addClickListener(tellDay);
    this.settingBtn.addClickListener(openSettings);
    this.timeJumpBtn.addClickListener(openTimeJump);
    this.eventBtn.addClickListener(() => void openEvents());
    this.tradeBtn.addClickListener(() => void openTrade());
  }

  override onEnter() {
    CurrencyController.showDefaultCurrency();
    CurrencyController.showDefaultCampaignRes();
    if (AppContext.IS_FOCUS_EDITION) this.resetEffects();
    this.updateContent();
  }

  override onClose() {}

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.Language_Changed, this.showCalendar, this);
    event.on(EventName.MEMBER_AVATAR_CHANGED, this.showOwnAvatar, this);
    event.on(EventName.CAMPAIGN_EVENT_REFRESH, this.showWays, this);
    event.on(EventName.CAMPAIGN_SELF_LAND_CLAIMED, this.onLandClaimed, this);
    event.on(EventName.TIME_JUMP_BUFF_UPDATE, this.showWays, this);
    event.on(EventName.TUTORIAL_QUEST_WIDGET_UPDATE, this.showWays, this);
    event.on(EventName.CAMPAIGN_DATA_REFRESH, this.onCampaignRefresh, this);
    event.on(EventName.MAIN_UI_CALENDAR_UPDATE_STOP, this.pauseCalendar, this);
    event.on(EventName.MAIN_UI_CALENDAR_UPDATE_RESUME, this.resumeCalendar, this);
    event.on(EventName.MAIN_UI_FADE_OUT, () => this.fade.out(), this);
    event.on(EventName.MAIN_UI_FADE_IN, () => this.fade.in(), this);
    event.on(EventName.TIME_FAST_FORWARD_EFFECT, this.playFlash, this);
    event.on(PageEvent.PAGE_CLOSE, (_name, id) => id === PageID.LoadingPage && this.showAvatars(), this);
  }

  protected override onResize(width: number, height: number) {
    this.flash.resize(width, height);
  }

  private updateContent() {
    this.questWidget.active = isPageRegistered(PageID.CampaignQuestPage);
    this.questWidget.updateContent();
    this.showAvatars();
    const isSettled = GameContext.hasResetCampaignOnce();
    this.buffBar.active = isSettled;
    this.subBar.active = isSettled;
    this.buffBar.updateContent();
    this.subBar.updateContent();
    this.showCalendar();
    this.showWays();
  }

  private showAvatars() {
    this.playerNode.active = GameContext.hasResetCampaignOnce();
    if (!this.playerNode.active) return;
    this.showOwnAvatar();
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    noteTeam(campaign);
    const others = Object.entries(campaign.member).filter(([shortId]) => shortId !== campaign.selfShortId);
    this.teamList.init(others.map(([shortId, { avatar, cultureLevel }]) => portrait(shortId, avatar, cultureLevel)));
    this.teamList.active = others.length > 0;
  }
  private showOwnAvatar() {
    const member = GameContext.getMember();
    if (!member) return;
    this.avatar.initItemView(portrait(member.shortId, member.current.avatar, MilestoneController.getCultureLevel()));
  }

  private showCalendar() {
    const campaign = GameContext.getCampaign();
    this.calendarBtn.active = MilestoneController.isAttributeActive(MilestoneAttribute.Calendar);
    if (campaign && this.calendarBtn.active) this.calendarView.updateView(campaign);
    this.funcList.active = this.ways.some(({ active }) => active);
  }
  private onCampaignRefresh() {
    this.showAvatars();
    if (!this.isCalendarPaused) this.showCalendar();
  }
  private pauseCalendar() {
    this.isCalendarPaused = true;
  }
  private resumeCalendar() {
    this.isCalendarPaused = false;
    this.showCalendar();
  }

  private showWays() {
    const { isAttributeActive } = MilestoneController;
    const campaign = GameContext.getCampaign();
    this.settingBtn.active = isPageRegistered(PageID.SettingPage) && GameContext.isFunctionOpen_Setting();
    this.timeJumpBtn.active =
      isPageRegistered(PageID.TimeJumpPage) &&
      isAttributeActive(MilestoneAttribute.TimeJump) &&
      GameContext.isFunctionOpen_TimeJump();
    this.eventBtn.active =
      isPageRegistered(PageID.CampaignEventPage) &&
      isAttributeActive(MilestoneAttribute.Event) &&
      features.CampaignEventController.existEvents();
    this.tradeBtn.active = isPageRegistered(PageID.TradePage) && campaign?.trade !== undefined;
    if (!AppContext.IS_FOCUS_EDITION) {
      this.timeJumpIcon.path = `${ResPath.AtlasCommon}Icon_Jump_0${campaign?.isTimeJumpBuffEnable() ? 2 : 1}-2x`;
    }
    this.funcList.active = this.ways.some(({ active }) => active);
  }

  private onLandClaimed() {
    this.showWays();
    if (features.SettingController.needCheckReviewPopup()) features.SettingController.checkReview();
  }

  /** Days pass over the town. */
  private playFlash() {
    this.resetEffects();
    this.root.opacity = 125;
    const lightning = tween(this.flash)
      .to(0.3, { opacity: 100 }, { easing: 'fade' })
      .to(0.3, { opacity: 0 }, { easing: 'fade' });
    tween(this.flash)
      .repeat(lightning, 4)
      .call(() => this.resetEffects())
      .start();
  }
  private resetEffects() {
    stopTweens(this.flash);
    this.flash.opacity = 0;
    this.fade.reset();
  }
}

const portrait = (shortId: string, avatar: Readonly<Record<string, string>>, cultureLevel?: number): PortraitModel => ({
  ...MemberController.generateAvatarViewModel(avatar),
  shortId,
  cultureLevel,
  onClick: showCamp,
});

/** Moves the map there, and says whose it is. */
function showCamp(shortId: string) {
  const { member, selfShortId } = GameContext.getCampaign() ?? {};
  const owner = member?.[shortId];
  if (!owner) return;
  vlt.ui.close(PageID.BuildingOperationView);
  vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, owner.camp.cellId);
  if (shortId !== selfShortId) GameContext.showTips(GameUtil.plainText(owner.name));
}

/** Short ids to names, as the player has last seen them. */
interface Team {
  campaignId: string;
  names: Record<string, string>;
}

/** Tells who has come and who has gone, also while the app was closed. */
function noteTeam({ _id: campaignId, member }: Pick<ICampaign, '_id' | 'member'>) {
  if (vlt.ui.isPageOpen(PageID.LoadingPage)) return; // the names would be gone before anybody has read them
  const now = Object.fromEntries(Object.entries(member).map(([shortId, { name }]) => [shortId, name]));
  const known = vlt.storage.getJson<Team>(StorageItemKey.CAMPAIGN_TEAM);
  vlt.storage.set(StorageItemKey.CAMPAIGN_TEAM, { campaignId, names: now } satisfies Team);
  if (known?.campaignId !== campaignId) return;
  const tell = (key: string, mates: Team['names'], others: Team['names']) => {
    const names = Object.entries(mates).flatMap(([shortId, name]) => (shortId in others ? [] : name));
    if (names.length) GameContext.showTips(GameUtil.stringFormat(i18n.t(key), GameUtil.plainText(names.join(', '))));
  };
  tell('MainUIPage.tip.joined', now, known.names);
  tell('MainUIPage.tip.left', known.names, now);
}

function tellDay() {
  const campaign = GameContext.getCampaign();
  if (!campaign) return;
  const day = CampaignManager.getCampaignProcessDays(campaign.getProcessTime()) + 1;
  GameContext.showTips(GameUtil.stringFormat(i18n.t('Calendar.tip.processDays'), day));
}

function openSettings() {
  vlt.ui.open(PageID.SettingPage);
  BadgeContext.updateBadgeState(BadgeType.MainUI_Setting, false);
}

function openTimeJump() {
  vlt.ui.open(PageID.TimeJumpPage);
  BadgeContext.updateBadgeState(BadgeType.MainUI_TimeJump, false);
  BadgeContext.saveBadgeTimestamp(BadgeType.MainUI_TimeJump);
}

async function openEvents() {
  await features.CampaignEventController.showEvents();
  BadgeContext.updateBadgeState(BadgeType.MainUI_Event, false);
  const event = GameContext.getCampaign()?.oneself.event;
  if (event) BadgeContext.saveBadgeTimestamp(BadgeType.MainUI_Event, event.nextTriggerAt);
}

async function openTrade() {
  const { CampaignTradeController } = features;
  const answer = await CampaignTradeController.refresh();
  if (!answer.isSuccess) return;
  vlt.ui.open(PageID.TradePage);
  if (!BadgeContext.getBadgeTimestamp(BadgeType.MainUI_Trade)) {
    BadgeContext.saveBadgeTimestamp(BadgeType.MainUI_Trade);
    BadgeContext.updateTradeBadge();
  }
  CampaignTradeController.scoutExploreCompleteNotification();
}
