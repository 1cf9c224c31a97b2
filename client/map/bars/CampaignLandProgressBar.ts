import { GameContext } from '../../core/GameContext';
import { label } from '../../engine/label';
import { FreePicture, Panel } from '../../engine/picture';
import { BaseView } from '../../framework/BaseView';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { FillBar } from './FillBar';

/** The countdown and the filling move in such steps. */
const STEP = 0.1;

const now = () => GameContext.getCampaign()?.getNowTime() ?? Date.now();

/** How far a claim or a building is; for a queued one the icon alone. */
export class CampaignLandProgressBar extends BaseView {
  static readonly TYPE_RECLAIM = '1';
  static readonly TYPE_BUILDING = '2';

  private readonly board = new Panel('ui/plank');
  private readonly icon = new FreePicture();
  private readonly bar = new FillBar(132, 'green');
  private readonly timeLabel = label('', { size: 24, look: 'title', align: 'center', left: 62, top: 15, width: 130 });

  private timer = 0;
  private duration = 0;
  private target?: number;
  private hasCountdown = false;
  /** With a countdown it follows the campaign's clock, which goes on while the app sleeps. */
  private begun = 0;
  private sum = 0;

  constructor() {
    super({ width: 200, height: 60 });
    this.bar.posX = 27;
    this.add(this.board, this.bar, this.icon, this.timeLabel);
  }

  get Progress() {
    return this.bar.progress;
  }

  /** Runs by itself from `elapsed` to `duration`, both in seconds. */
  initProgress(type: string, duration: number, elapsed = 0, hasCountdown = false) {
    this.showBar(type);
    this.duration = duration;
    this.timer = elapsed;
    this.target = undefined;
    this.hasCountdown = hasCountdown;
    this.begun = now() - elapsed * 1000;
    this.sum = 0;
    this.showTimer();
  }

  /**
   * Stands where time is, all in milliseconds. With `animSeconds` the filling moves there, a whole bar in so many seconds.
   */
  initTime(type: string, start: number, end: number, now: number, animSeconds?: number) {
    this.showBar(type);
    this.timeLabel.string = TimeUtil.stringCoolDownTime(Math.max(0, Math.ceil((end - now) / 1000)));
    const share = end > start ? (now - start) / (end - start) : 1;
    this.hasCountdown = false;
    this.duration = animSeconds ?? 0;
    if (animSeconds === undefined) this.bar.progress = share;
    else {
      this.timer = this.bar.progress * animSeconds;
      this.target = share * animSeconds;
    }
  }

  /** It waits for its turn. */
  initIcon(type: string) {
    this.showIcon(type);
    this.icon.posX = -10;
    this.board.resize(76, 76);
    this.board.posX = -10;
    this.bar.visible = false;
    this.bar.progress = 0;
    this.duration = 0;
    this.timeLabel.string = '';
  }

  override update(dt: number) {
    if (this.duration <= 0 || this.timer > this.duration) return;
    if (this.target !== undefined && this.timer >= this.target) return;
    this.sum += dt;
    if (this.hasCountdown && this.sum < STEP) return;
    this.timer = this.hasCountdown ? (now() - this.begun) / 1000 : this.timer + this.sum;
    this.sum = 0;
    this.showTimer();
  }

  private showTimer() {
    this.bar.progress = this.timer / this.duration;
    if (this.target !== undefined) return;
    const left = Math.max(0, this.duration - this.timer);
    this.timeLabel.string = this.hasCountdown ? TimeUtil.stringCoolDownTime(left) : '';
  }

  private showBar(type: string) {
    this.showIcon(type);
    this.icon.posX = -71;
    this.board.resize(200, 60);
    this.board.posX = 0;
    this.bar.visible = true;
  }

  private showIcon(type: string) {
    this.icon.path = type === CampaignLandProgressBar.TYPE_RECLAIM ? 'icon/axe' : 'icon/hammer';
    this.icon.uniformScale = 0.56;
  }
}
