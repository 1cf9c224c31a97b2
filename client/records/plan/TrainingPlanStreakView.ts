import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { GameUtil } from '../../toolkit/GameUtil';
import { Showcase } from '../../trade_shop/Showcase';
import { rewardRow, toItems } from './rewardRow';
import { TrainingPlanController } from './TrainingPlanController';

/** One more week in a row, or the end of them. The rewards are in the purse already. */
export class TrainingPlanStreakView extends AlertPage {
  readonly pageId = PageID.TrainingPlanStreakView;
  private playAnim = false;
  private readonly flag = sign('flag', 260);
  private readonly week = label('', { size: 84, look: 'title', align: 'center', left: 90, top: 62, width: 120 });
  private readonly desc = label('', { align: 'center', lines: 3 });
  private readonly rewards = rewardRow(130, { justifyContent: 'center' });
  private readonly content = column({ gap: 16 }, this.desc, this.rewards);
  private readonly glow = new Showcase('gold', { left: 0, right: 0, top: 0, bottom: 0 });
  protected override readonly board = popup(
    { title: '', rank: 'gold' },
    column(
      { height: 340, ...middle, back: 'ui/flat-22', backTint: '#C9D4E4' },
      this.glow,
      column({ width: 260, height: 260 }, this.flag, this.week),
    ),
    this.content,
    actions(this.closeBtn),
  );

  override onEnter(args?: unknown) {
    const streakWeek = Number(args);
    const result = streakWeek > 0 ? 'success' : 'failed';
    const { ribbon } = this.board;
    if (ribbon) {
      ribbon.string = GameUtil.stringFormat(i18n.t(`TrainingPlanStreakView.title.${result}`), streakWeek);
      ribbon.rank = streakWeek > 0 ? 'gold' : 'blue';
    }
    this.desc.string = i18n.t(`TrainingPlanStreakView.desc.${result}`);
    this.rewards.init(toItems(TrainingPlanController.getStreakRewards(streakWeek)));
    this.glow.active = streakWeek > 0;
    this.flag.isGrey = streakWeek === 0;
    this.week.string = streakWeek > 0 ? String(streakWeek) : '';
    this.fadeIn();
  }

  override onCloseBtnClick() {
    if (!this.playAnim) this.closePage(true);
  }

  private fadeIn() {
    const { content } = this;
    this.playAnim = true;
    stopTweens(content);
    content.opacity = 0;
    const done = () => {
      this.playAnim = false;
    };
    tween(content).delay(0.1).to(0.3, { opacity: 255 }).call(done).start();
  }
}
