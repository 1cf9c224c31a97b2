import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { MovingPicture } from '../../engine/movingPicture';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { GameUtil } from '../../toolkit/GameUtil';
import { Showcase } from '../../trade_shop/Showcase';
import { rewardRow, toItems } from './rewardRow';
import { TrainingPlanController } from './TrainingPlanController';

/** Seconds until the flag can be read. */
const UNROLLED = 0.7;
/** The cloth flies to the right of its pole; torn, it needs room for the cloud above. */
const FLYING = { posX: -50, posY: 0, uniformScale: 1 };
const TORN = { posX: 0, posY: -22, uniformScale: 0.85 };

/** One more week in a row, or the end of them. The rewards are in the purse already. */
export class TrainingPlanStreakView extends AlertPage {
  readonly pageId = PageID.TrainingPlanStreakView;
  private playAnim = false;
  private readonly flag = new MovingPicture('anim/streak/Flag');
  /** On the field of the cloth. */
  private readonly week = label('', { size: 60, look: 'title', align: 'center', left: 114, top: 64, width: 90 });
  private readonly desc = label('', { align: 'center', lines: 3 });
  private readonly rewards = rewardRow(130, { justifyContent: 'center' });
  private readonly content = column({ gap: 16 }, this.desc, this.rewards);
  private readonly glow = new Showcase('gold', { left: 0, right: 0, top: 0, bottom: 0 });
  private readonly stage = column({ width: 260, height: 300 }, this.week);
  protected override readonly board = popup(
    { title: '', rank: 'gold' },
    column({ height: 340, ...middle, back: 'ui/flat-22', backTint: '#C9D4E4' }, this.glow, this.stage),
    this.content,
    actions(this.closeBtn),
  );

  constructor() {
    super();
    this.stage.addChildAt(this.flag, 0);
  }

  override onEnter(streakWeek: number) {
    const result = streakWeek > 0 ? 'success' : 'failed';
    const { ribbon } = this.board;
    if (ribbon) {
      ribbon.string = GameUtil.stringFormat(i18n.t(`TrainingPlanStreakView.title.${result}`), streakWeek);
      ribbon.rank = streakWeek > 0 ? 'gold' : 'blue';
    }
    this.desc.string = i18n.t(`TrainingPlanStreakView.desc.${result}`);
    this.rewards.init(toItems(TrainingPlanController.getStreakRewards(streakWeek)));
    this.glow.active = streakWeek > 0;
    this.week.string = streakWeek > 0 ? String(streakWeek) : '';
    Object.assign(this.flag, streakWeek > 0 ? FLYING : TORN);
    if (streakWeek > 0) this.flag.playInto('Success_01', 'Success_02');
    else this.flag.playInto('Fail_01', 'Fail_02');
    stopTweens(this.week);
    tween(this.week)
      .set({ uniformScale: 0 })
      .delay(UNROLLED)
      .to(0.25, { uniformScale: 1 }, { easing: 'backOut' })
      .start();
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
