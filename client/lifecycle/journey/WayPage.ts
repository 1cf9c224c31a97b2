import { column } from '../../engine/box';
import { FrameAnimation } from '../../engine/frames';
import { label } from '../../engine/label';
import { BasePage } from '../../framework/BasePage';
import { text } from '../../framework/LocalizedLabel';
import { notch } from '../../framework/look/shapes';
import { VTProgressBar } from '../../framework/look/signs';
import { JourneyScene } from './JourneyScene';

/** Seconds after which nobody waits for the map any more: what it lacks comes later. */
const PATIENCE = 30;

const WIDTH = 560;

/** People on their way, with a bar that tells how far it still is. */
export abstract class WayPage extends BasePage {
  /** Of the whole way in a second. */
  protected abstract readonly pace: number;
  protected progress = 0;
  protected targetProgress = 0;
  protected isUnderWay = false;

  private readonly scene = new JourneyScene();
  private readonly bar = new VTProgressBar({ width: WIDTH, height: 40, colour: 'gold' });
  /** Burns along the bar. */
  private readonly fire = new FrameAnimation('anim/loading_fire/LoadingFire');
  protected readonly words = text('CampaignRelocatePage.label.loading', { look: 'title', align: 'center' });
  /** The fire burns below it. */
  private readonly percent = label('', { size: 'title', look: 'title', align: 'center', marginBottom: 44 });
  protected override readonly board = column(
    {
      name: 'root',
      width: '100%',
      height: '100%',
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: 12,
      paddingBottom: 110 + notch.foot,
    },
    this.words,
    this.percent,
    this.bar,
  );

  constructor() {
    super();
    this.add(this.scene);
    this.bar.addChild(this.fire);
    Object.assign(this.fire, { posY: 52, uniformScale: 0.7 });
  }

  /** Its work is done. */
  protected abstract isAtEnd(): boolean;
  protected abstract finish(): void;
  protected abstract onMapReady(): void;

  protected begin(target: number, time: number) {
    this.progress = 0;
    this.targetProgress = target;
    this.isUnderWay = true;
    this.scene.start(time);
    this.fire.play('Anim_Loading_Fire', true);
    this.scheduleOnce(this.endWaiting, PATIENCE);
    this.showProgress();
  }
  override onExit(_args?: unknown, done?: () => void) {
    this.isUnderWay = false;
    this.unschedule(this.endWaiting);
    this.scene.stop();
    done?.();
  }
  /** It closes by itself. */
  override onClose() {}

  override update(dt: number) {
    if (!this.isUnderWay) return;
    if (this.progress < this.targetProgress) {
      this.progress = Math.min(this.targetProgress, this.progress + this.pace * dt);
      this.showProgress();
    }
    if (!this.isAtEnd()) return;
    this.isUnderWay = false;
    this.finish();
  }

  private readonly endWaiting = () => {
    this.targetProgress = 1;
    this.onMapReady();
  };

  private showProgress() {
    this.bar.progress = this.progress;
    this.fire.posX = WIDTH * (this.progress - 0.5);
    this.percent.string = `${Math.round(100 * this.progress)}%`;
  }
}
