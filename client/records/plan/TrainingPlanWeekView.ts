import type { IConsumable } from '../../../rules/campaign';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { GameUtil } from '../../toolkit/GameUtil';
import { rewardRow, toItems, WEEK_SIGN } from './rewardRow';
import { TrainingPlanController } from './TrainingPlanController';

const WEEKS = 4;

interface Week {
  title: string;
  /** Reached. */
  claimed: boolean;
  rewards: readonly IConsumable[];
}

class TrainingPlanWeekItemView extends ListViewItemView<Week> {
  private readonly title = label('', rest);
  private readonly tick = sign('check', 56);
  private readonly rewards = rewardRow(84);

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', height: 116, paddingHorizontal: GAP, gap: GAP });
    this.setBack('ui/inset-raised');
    this.add(this.title, this.tick, this.rewards);
  }
  protected override showItem({ title, claimed, rewards }: Week) {
    this.title.string = title;
    this.title.restyle({ look: claimed ? 'goldInk' : 'brown' });
    this.tick.active = claimed;
    this.rewards.init(toItems(rewards));
  }
}

/** What this week and the next ones in a row bring. */
export class TrainingPlanWeekView extends AlertPage {
  readonly pageId = PageID.TrainingPlanWeekView;
  private readonly desc = richText('', { lines: 5 });
  private readonly list = new ListViewCtrl<Week, TrainingPlanWeekItemView>(() => new TrainingPlanWeekItemView(), {
    gap: 12,
  });
  protected override readonly board = popup(
    { title: 'TrainingPlanWeekView.title' },
    this.desc,
    section({}, this.list),
    actions(this.closeBtn, mainButton('TrainingPlanWeekView.btn').addClickListener(this.onCloseBtnClick, this)),
  );

  override onEnter() {
    const streakWeek = GameContext.getMember()?.trainingPlan?.streakWeek ?? 0;
    this.desc.string = GameUtil.stringFormat(i18n.t('TrainingPlanWeekView.desc'), WEEK_SIGN);
    const weeks = Array.from({ length: WEEKS }, (_, i) => Math.max(streakWeek, 1) + i);
    this.list.init(
      weeks.map((week) => ({
        title: GameUtil.stringFormat(i18n.t('TrainingPlanWeekView.reward.title'), week),
        claimed: streakWeek >= week,
        rewards: TrainingPlanController.getStreakRewards(week),
      })),
    );
  }
}
