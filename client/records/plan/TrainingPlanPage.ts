import { parseItemModels } from '../../../rules/items';
import type { ITrainingPlan } from '../../../rules/member';
import { tables } from '../../campaign/rulebook';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { touchArea } from '../../engine/touch';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { button, leave, Token } from '../../framework/look/buttons';
import { fullPage } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { BadgeView } from '../../toolkit/BadgeView';
import { CountdownText } from '../../toolkit/CountdownText';
import { GameUtil } from '../../toolkit/GameUtil';
import { ShopController } from '../../trade_shop/shop/ShopController';
import { FigureView } from '../FigureView';
import { PASS_FLAG, toItems, WEEK_SIGN } from './rewardRow';
import { TrainingPlanController } from './TrainingPlanController';
import { TrainingPlanItemView, type TrainingPlanItemViewModel } from './TrainingPlanItemView';

/** The challenge of the week: a few days with enough focus, and then a few such weeks. */
export class TrainingPlanPage extends BasePage {
  readonly pageId = PageID.TrainingPlanPage;
  private readonly weeks = new FigureView();
  private readonly days = new FigureView();
  private readonly weekBtn = new Token('gift', { name: 'weekBtn' }).addClickListener(() => {
    BadgeContext.updateBadgeState(BadgeType.TrainingPlan_StreakWeek, false);
    vlt.ui.open(PageID.TrainingPlanWeekView);
  });
  private readonly rules = richText('', { size: 'note', lines: 7 });
  private readonly list = new ListViewCtrl<TrainingPlanItemViewModel, TrainingPlanItemView>(
    () => new TrainingPlanItemView(),
  );
  private readonly scroll = new ScrollView({ fade: colours.cream, paddingBottom: 20 }, this.list);
  private readonly passTime = new CountdownText({ look: 'green' });
  private readonly passBtn = button('TrainingPlanPage.btn.unlock', 'blue', { name: 'passBtn', icon: 'crown' });
  protected override readonly board = fullPage(
    {
      title: 'TrainingPlanPage.title',
      foot: [
        leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage()),
        row(rest),
        this.passBtn.addClickListener(() => vlt.ui.open(PageID.TrainingPlanUnlockView)),
      ],
    },
    row({ gap: 12 }, this.weeks, this.days, this.weekBtn),
    column({ gap: 2 }, text('TrainingPlanPage.rewards.title'), this.rules),
    this.scroll,
  );

  constructor() {
    super();
    this.weekBtn.addChild(new BadgeView(BadgeType.TrainingPlan_StreakWeek));
    this.passBtn.add(this.passTime);
    this.passTime.setTimeFormat(true, true);
  }

  protected override addListeners() {
    vlt.event.on(EventName.TRAINING_PLAN_REFRESH, this.show, this);
    vlt.event.on(EventName.DAY_CHANGE, () => void this.startDay(), this);
  }

  override onEnter() {
    this.passBtn.active = ShopController.checkAllowIap();
    if (this.passBtn.active) ShopController.queryPrices([ShopController.getTrainingPlanProductId()]);
    this.rules.string = GameUtil.stringFormat(i18n.t('TrainingPlanPage.rewards.desc'), WEEK_SIGN);
    this.show();
  }

  /** Nothing below takes the taps beside the board. */
  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }

  private show() {
    const { trainingPlan: plan, focusStreakDays = 0 } = GameContext.getMember() ?? {};
    if (!plan) return;
    const title = (name: string) => i18n.t(`TrainingPlanPage.label.${name}`);
    this.weeks.show({ icon: 'flag', title: title('streakWeek'), value: String(plan.streakWeek) });
    this.days.show({ icon: 'sun', title: title('streakDay'), value: String(focusStreakDays) });
    this.list.init(getDays(plan, () => void this.claim()));
    this.scroll.scrollToTop(); // what waits for a tap stands there
    this.showPass();
  }

  private showPass() {
    const isActive = TrainingPlanController.isActivated();
    this.passBtn.words.active = !isActive;
    this.passTime.active = isActive;
    if (!isActive) return;
    this.passTime.clearEvent();
    this.passTime.addEndEvent(() => this.show());
    this.passTime.refreshTimer(TrainingPlanController.getActivationExpireTime());
  }

  private async claim() {
    const { isSuccess, data } = await TrainingPlanController.claimRewards();
    if (isSuccess) {
      const extra = (data?.extraRewards ?? []).map((one) => ({ ...one, flagIcon: PASS_FLAG }));
      const rewards = [...(data?.rewards ?? []), ...extra];
      vlt.ui.open(PageID.ClaimRewardViewLite, { rewards });
    }
    this.show();
  }
  private async startDay() {
    await TrainingPlanController.refresh();
    this.show();
  }
}

/** What waits for a tap comes first, what is over last. */
function getDays(plan: ITrainingPlan, onClick: () => void): TrainingPlanItemViewModel[] {
  const { focusTarget, advancedBaseRewards } = GameContext.serverConfig.trainingPlan;
  const hasPass = TrainingPlanController.isActivated();
  const next = plan.todayFocused < focusTarget ? Object.keys(plan.rewards).length + 1 : 0;
  const days = [...tables.FocusDailyReward.values()].map((row, i) => {
    const day = i + 1;
    const claimedAt = plan.rewards[day];
    const isClaimed = Boolean(claimedAt);
    const showMask = isClaimed;
    const hasExtra = hasPass && (!claimedAt || claimedAt >= plan.activatedTime);
    const extra = hasExtra ? toItems(advancedBaseRewards).map((one) => ({ ...one, flagIcon: PASS_FLAG })) : [];
    const rewards = [...toItems(parseItemModels(row.RewardType, row.RewardID, row.RewardNum)), ...extra];
    const open = day === next ? 'current' : 'coming';
    const state: TrainingPlanItemViewModel['state'] = isClaimed ? 'claimed' : claimedAt === 0 ? 'completed' : open;
    const iconSmallSize = rewards.length > 2;
    return { day, state, isLast: false, rewards: rewards.map((one) => ({ ...one, showMask, iconSmallSize })), onClick };
  });
  const isOver = ({ state }: { state: string }) => Number(state === 'claimed');
  const sorted = days.sort((a, b) => isOver(a) - isOver(b) || a.day - b.day);
  return sorted.map((one, i) => ({ ...one, isLast: i === sorted.length - 1 }));
}
