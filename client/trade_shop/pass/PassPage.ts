import { gems, ItemType, parseItemModels, passPoints } from '../../../rules/items';
import type { IPass } from '../../../rules/member';
import { getDueRewards, getLastStep, timeOf } from '../../../rules/pass';
import { REFUSALS } from '../../../rules/refusals';
import { CampaignManager } from '../../campaign/CampaignManager';
import { FullPage } from '../../campaign/FullPage';
import { tables } from '../../campaign/rulebook';
import { BadgeContext } from '../../core/BadgeContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { ScrollView } from '../../engine/scroll';
import { localPos, worldPos } from '../../engine/space';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { button, leave, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { fullPage, isBroad, Pair } from '../../framework/look/frames';
import { colours, GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { EffectController } from '../../toolkit/effects/EffectController';
import { winAt } from '../../toolkit/effects/flight';
import { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { TabView } from '../../toolkit/TabView';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { Showcase } from '../Showcase';
import { ShopController } from '../shop/ShopController';
import { PassController } from './PassController';
import { PassQuestItemView, type PassQuestViewModel } from './PassQuestItemView';
import { PassRewardsView, type PassRewardsViewModel, ROW } from './PassRewardsView';
import { getRoadLength } from './road';

const REWARDS = 1;
/** Medals that fly up after a claim. */
const FLYING = 5;
const seconds = (time: number) => Math.ceil(time / 1000);

/** The season pass: today's quests, and the road of presents that their points open. */
export class PassPage extends FullPage {
  readonly pageId = PageID.PassPage;
  private isRoadPlaced = false;

  private readonly emblem = picture('', { width: 120, height: 120 });
  private readonly emblemLock = sign('lock', 56, { right: -4, bottom: 0 });
  private readonly timeLeft = new CountdownText({ size: 'title', alignSelf: 'flex-start' });
  private readonly pointSign = sign('medal', 52);
  private readonly pointLabel = label('', { look: 'title', align: 'center', ...rest });
  private readonly pointBtn = new BaseButton(
    {
      name: 'pointBtn',
      flexDirection: 'row',
      width: 170,
      height: 60,
      flexShrink: 0,
      paddingLeft: 6,
      paddingRight: 8,
      back: 'ui/flat-28',
      backTint: colours.glass,
    },
    this.pointSign,
    this.pointLabel,
    column({ width: 44, height: 44, ...middle, back: 'ui/round-green' }, sign('ui/plus', 24)),
  ).addClickListener(() => vlt.ui.open(PageID.PassUpgradeView));
  private readonly season = new Showcase(
    'green',
    { height: 144, flexShrink: 0, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12 },
    box({ flexShrink: 0 }, this.emblem, this.emblemLock),
    column({ ...rest, gap: 2 }, this.timeLeft, text('PassPage.label.leftTime', { size: 'note', lines: 3 })),
    this.pointBtn,
  );

  private readonly tabs = new TabView().addClickListener(() => this.showTab());
  private readonly questList = new ListViewCtrl<PassQuestViewModel, PassQuestItemView>(() => new PassQuestItemView(), {
    gap: 12,
  });
  private readonly quests = section({ ...rest }, new ScrollView({ fade: colours.sunk }, this.questList));
  private readonly road = new SuperLayout<PassRewardsViewModel, PassRewardsView>(() => new PassRewardsView(), {
    cellHeight: ROW,
    fade: colours.sunk,
  });
  private readonly rewards = section({ ...rest, paddingHorizontal: 0 }, this.road);

  private readonly renewal = new CountdownText({ look: 'title', align: 'left' });
  private readonly refreshBtn = new CurrencyButton('PassPage.btn.refresh', 'blue', { name: 'refreshBtn' });
  private readonly unlockBtn = button('PassPage.btn.unlock', 'blue', { name: 'unlockBtn', icon: 'lock' });
  private readonly claimBtn = mainButton('PassPage.btn.claimRewards', 'gold', { name: 'claimBtn' });
  private readonly questFoot = row(
    { ...rest, gap: 8 },
    sign('hourglass', 52),
    column(
      { ...rest },
      text('PassPage.tip.questRefresh', { size: 'note', look: 'title', lines: 2 }),
      row({}, this.renewal),
    ),
    this.refreshBtn,
  );
  private readonly rewardFoot = row({ ...rest, gap: GAP }, this.unlockBtn, this.claimBtn);
  protected override readonly board = fullPage(
    {
      title: 'PassPage.title',
      isBroad: true,
      foot: [
        leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage()),
        this.questFoot,
        this.rewardFoot,
      ],
    },
    this.season,
    this.tabs,
    new Pair({ ...rest }, this.quests, this.rewards),
  );

  constructor() {
    super();
    this.refreshBtn.addClickListener(() => void this.refreshQuests());
    this.unlockBtn.addClickListener(() => vlt.ui.open(PageID.PassUnlockView));
    this.claimBtn.addClickListener(() => void this.claimRewards());
    this.season.flex?.onResize(() => this.arrange());
  }

  /** A broad board shows both tabs at once. */
  private arrange() {
    const hasTabs = !isBroad(this.season.boxWidth);
    if (hasTabs === this.tabs.active) return;
    this.tabs.active = hasTabs;
    this.showTab();
  }

  protected override addListeners() {
    vlt.event.on(EventName.PASS_REFRESH, this.show, this);
    vlt.event.on(EventName.DAY_CHANGE, this.startDay, this);
  }

  override onEnter() {
    CampaignManager.setDisableRefresh(true);
    CurrencyController.showResBar(ResBarType.None);
    this.isRoadPlaced = false;
    this.timeLeft.setTimeFormat(true, true);
    const { passQuestRefreshCost: value } = GameContext.serverConfig.member;
    this.refreshBtn.init([gems(value)]);
    ShopController.queryPrices([ShopController.getPassProductId()]);
    this.showSeason();
    this.tabs.init([{ text: 'PassPage.tab.quests' }, { text: 'PassPage.tab.rewards' }]);
  }
  override onExit(args?: unknown, done?: () => void) {
    CampaignManager.setDisableRefresh(false);
    BadgeContext.updatePassBadge();
    super.onExit(args, done);
  }

  private get pass(): IPass | undefined {
    return GameContext.getMember()?.pass;
  }

  private show() {
    this.showSeason();
    this.showTab();
  }
  private showSeason() {
    const { pass } = this;
    if (!pass) return;
    this.emblem.path = `${ResPath.TexPass}Icon_Permit_0${pass.activated ? 2 : 3}-2x`;
    this.emblemLock.active = !pass.activated;
    this.pointLabel.string = String(pass.point);
    this.unlockBtn.active = ShopController.checkAllowIap() && !pass.activated;
    this.timeLeft.clearEvent();
    this.timeLeft.addEndEvent(() => void this.endSeason());
    this.timeLeft.refreshTimer(seconds(timeOf(pass.endTime)));
  }
  private showTab() {
    const hasTabs = this.tabs.active;
    const isRoad = this.tabs.getCurrentIndex() === REWARDS;
    for (const one of [this.rewards, this.rewardFoot]) one.active = isRoad || !hasTabs;
    for (const one of [this.quests, this.questFoot]) one.active = !isRoad || !hasTabs;
    if (!this.pass) return;
    if (this.rewards.active) this.showRoad(this.pass);
    if (this.quests.active) this.showQuests(this.pass);
  }

  /** All presents are reached: other quests would bring nothing. */
  private get isRoadOver() {
    return (this.pass?.point ?? 0) >= getLastStep(tables);
  }

  private showQuests({ quests }: IPass) {
    this.refreshBtn.setDisable(this.isRoadOver);
    const vms = Object.entries(quests).map(([questId, quest]): PassQuestViewModel => {
      const { condition, progress, goal, claimed, rewards } = quest;
      const points = rewards.find(({ type }) => type === ItemType.PASS_POINT)?.value ?? 0;
      const title = PassController.getQuestTitle(quest);
      const onClaim = (from: PassQuestItemView) => void this.claimQuests(from);
      return { questId, condition, title, progress, goal, points, claimed, complete: progress >= goal, onClaim };
    });
    this.questList.init(
      vms.sort(
        (a, b) =>
          Number(a.claimed) - Number(b.claimed) ||
          Number(b.complete) - Number(a.complete) ||
          Number(a.questId) - Number(b.questId),
      ),
    );
    this.renewal.clearEvent();
    this.renewal.addEndEvent(() => void this.startDay());
    this.renewal.refreshTimer(seconds(TimeUtil.endOfDay(GameContext.getUtcNow()).getTime()));
  }

  private showRoad(pass: IPass) {
    const { point, activated, baseRewards, extraRewards } = pass;
    const rows = [...tables.PassReward.values()];
    const length = getRoadLength(
      point,
      rows.map(({ RewardCondition }) => RewardCondition),
    );
    const vms = rows.map((row, i): PassRewardsViewModel => {
      const { PassRewardID: id, RewardCondition: condition } = row;
      const base = { type: row.BaseRewardType, id: row.BaseRewardID, value: row.BaseRewardNum };
      const extra = parseItemModels(row.SeniorRewardType, row.SeniorRewardID, row.SeniorRewardNum);
      const reached = point >= condition;
      return {
        condition,
        reached,
        passed: Math.max(0, Math.min(1, length - i)),
        base: { ...base, reached, claimed: baseRewards[id] ?? false, locked: false },
        extra: extra.map((one) => ({ ...one, reached, claimed: extraRewards[id] ?? false, locked: !activated })),
      };
    });
    void this.road.init(vms);
    this.claimBtn.showStyle(PassController.canClaimRewards());
    if (this.isRoadPlaced) return;
    this.isRoadPlaced = true;
    const [due] = getDueRewards(pass, tables);
    this.road.scrollToIndex(due ? rows.findIndex(({ PassRewardID }) => PassRewardID === due.row.PassRewardID) : 0);
  }

  private async claimRewards() {
    if (!PassController.canClaimRewards()) return GameContext.showTips(i18n.t(`Error.${REFUSALS.notEnoughPassPoints}`));
    const due = [...this.road.cells.values()].flatMap((cell) => (cell.active ? cell.due : []));
    const { isSuccess } = await PassController.claimAllRewards();
    this.show();
    if (isSuccess) for (const reward of due) winAt(reward);
  }
  private async claimQuests(from: PassQuestItemView) {
    const startPos = localPos(this, worldPos(from));
    const { isSuccess } = await PassController.claimAllQuests();
    if (isSuccess) {
      const item = passPoints(FLYING);
      EffectController.outputResources({ root: this, flyRoot: this, item, startPos, targetNode: this.pointSign }, true);
    }
    this.show();
  }
  private async refreshQuests() {
    const { passQuestRefreshLimit } = GameContext.serverConfig.member;
    if (PassController.canClaimQuests()) return GameContext.showTips(i18n.t(`Error.${REFUSALS.unclaimedPassQuests}`));
    if (this.isRoadOver) return GameContext.showTips(i18n.t(`Error.${REFUSALS.noMorePassPoints}`));
    if ((this.pass?.refreshTimes ?? 0) >= passQuestRefreshLimit)
      return GameContext.showTips(i18n.t(`Error.${REFUSALS.noPassQuestRefreshLeft}`));
    const { isSuccess } = await PassController.refreshQuests();
    if (isSuccess) features.TrackingManager.gemSpentPassQuestRefresh();
    this.show();
  }

  private async startDay() {
    await PassController.refresh();
    if (vlt.ui.isPageOpen(this.pageId)) this.showTab();
  }
  private async endSeason() {
    await PassController.refresh();
    this.closePage();
  }
}
