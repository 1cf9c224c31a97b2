import { type Label, label } from '../../engine/label';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { BaseView } from '../../framework/BaseView';

const SWAY = 10;

/** Output that waits over a building, and the "+12" that pops up when it is collected. */
export class ResBubbleView extends BaseView {
  private readonly bubble = new Node('bubble');
  private readonly light = new FreePicture('ui/glow');
  private readonly coin = new FreePicture('icon/flame');
  private readonly amount: Label = label('', { size: 40, look: 'gold', align: 'center' });
  private readonly currency = new Node('amount');

  /** It hangs there to be tapped. */
  isLooping = false;
  private isCollecting = false;
  private isWanted = false;

  constructor() {
    super({ width: 110, height: 110 });
    const board = new FreePicture('ui/circle');
    board.tint = '#FFF1DC';
    const flame = new FreePicture('icon/flame');
    flame.uniformScale = 0.64;
    this.light.tint = '#FFD977';
    this.light.uniformScale = 0.75;
    this.bubble.addChild(this.light, board, flame);
    this.coin.visible = false;
    this.currency.addChild(this.amount);
    this.addChild(this.bubble, this.coin, this.currency);
    this.hideBubble();
  }

  /** Bobs until it is collected. */
  showBubble() {
    if (this.isLooping) return;
    this.isWanted = true;
    if (this.isCollecting) return;
    this.isLooping = true;
    this.stopMotions();
    Object.assign(this.bubble, { posX: 0, posY: 0, opacity: 255, uniformScale: 1 });
    this.currency.opacity = 0;
    const sink = tween(this.bubble).by(1, { posY: -SWAY }).by(1, { posY: SWAY });
    const fade = tween(this.light).to(1, { opacity: 0 }).to(1, { opacity: 255 });
    tween(this.bubble).repeatForever(sink).start();
    tween(this.light).repeatForever(fade).start();
  }

  hideBubble() {
    this.isLooping = false;
    this.isWanted = false;
    this.stopMotions();
    this.bubble.opacity = 0;
    this.currency.opacity = 0;
  }

  /** With `recycle` it ends with the pop. */
  playCollectAction(text: string, recycle = false) {
    const wasShown = this.bubble.opacity > 0;
    this.isLooping = false;
    this.isWanted = false;
    this.isCollecting = true;
    this.stopMotions();
    this.amount.string = text;
    Object.assign(this.currency, { opacity: 0, posY: -30 });
    const burst = tween(this.bubble).to(wasShown ? 0.2 : 0, { uniformScale: 1.2, opacity: 0 }, { easing: 'fade' });
    burst
      .call(() => this.spinCoin())
      .delay(0.2)
      .call(() => this.raiseAmount(recycle))
      .start();
  }

  private spinCoin() {
    Object.assign(this.coin, { visible: true, uniformScale: 0.2, opacity: 255, posY: 0 });
    tween(this.coin)
      .to(0.2, { uniformScale: 0.8 }, { easing: 'backOut' })
      .to(0.3, { opacity: 0, posY: 50 }, { easing: 'cubicIn' })
      .set({ visible: false })
      .start();
  }

  private raiseAmount(recycle: boolean) {
    tween(this.currency)
      .to(0.2, { opacity: 255 })
      .to(0.7, { opacity: 0, posY: 10 }, { easing: 'cubicIn' })
      .call(() => this.finishCollecting(recycle))
      .start();
  }

  private finishCollecting(recycle: boolean) {
    this.isCollecting = false;
    if (this.isWanted) this.showBubble();
    else if (recycle) this.destroy();
  }

  private stopMotions() {
    for (const one of [this.bubble, this.light, this.coin, this.currency]) stopTweens(one);
    this.coin.visible = false;
  }

  protected override onDestroy() {
    this.stopMotions();
  }
}
