import { Box, type BoxStyle, type Piece } from './box';
import type { FlexStyle } from './flex';
import { Node } from './node';
import { FreePicture, Panel } from './picture';
import { DRAG, onTouch, type Touch, touchArea } from './touch';
import { type Tween, tween } from './tween';

/** The last stretch of a list, where it fades out. */
const FADE = 56;
/** How much of its speed is left after a second of gliding. */
const GLIDE = 0.04;
const SPRING = 14;
const SHADOW = 12;
const SLOWEST = 12;
const ROLL_SECONDS = 0.15;
/** The height of what lies at the foot of a long board with a short list. */
const STILL = 190;
/** Its birds may fly behind the last row. */
const STILL_ROOM = 160;
/** Beyond the end the content follows the finger only by this part. */
const STRETCH = 0.4;

export interface ScrollStyle extends BoxStyle {
  isHorizontal?: boolean;
  /** The colour of what lies behind: the content fades into it where it goes on. */
  fade?: string;
}

type ContentStyle = Pick<FlexStyle, (typeof inner)[number]>;
const inner = ['flexDirection', 'alignItems', 'justifyContent', 'alignContent', 'flexWrap', 'gap'] as const;
const isInner = (name: string) => name.startsWith('padding') || inner.some((one) => one === name);

function split({ isHorizontal = false, fade, ...style }: ScrollStyle) {
  const entries = Object.entries(style);
  const view: BoxStyle = Object.fromEntries(entries.filter(([name]) => !isInner(name)));
  const content: ContentStyle = Object.fromEntries(entries.filter(([name]) => isInner(name)));
  const isSized = 'height' in style || 'maxHeight' in style || 'flexBasis' in style;
  return { isHorizontal, fade, view: isSized ? view : { flexGrow: 1, flexShrink: 1, ...view }, content };
}

/**
 * A window on content that is longer than it. It takes what its content needs, as far as there is room, and what room is
 * left besides unless it has a `maxHeight`. Padding, gap and alignment are those of the content.
 */
export class ScrollView extends Box {
  /** Carries the content; its place tells how far it has moved. */
  readonly mover = new Node('content');
  readonly isHorizontal: boolean;
  /** Off: neither finger nor wheel move it. */
  enabled = true;
  protected readonly content: Box;
  private readonly fade?: Panel;
  private still?: FreePicture;
  private readonly watchers = new Set<() => void>();
  private at = 0;
  private speed = 0;
  private finger: 'none' | 'resting' | 'pulling' = 'none';
  /** Since the last frame. */
  private pulled = 0;
  private way?: Tween<ScrollView>;
  /** Where it is on its way to. */
  private goal = 0;

  constructor(style: ScrollStyle = {}, ...pieces: (Piece | Piece[])[]) {
    const { isHorizontal, fade, view, content } = split(style);
    super({ clip: true, ...view });
    this.isHorizontal = isHorizontal;
    this.content = new Box({ flexDirection: isHorizontal ? 'row' : 'column', ...content }, ...pieces);
    this.content.flex?.onResize(() => this.contentResized());
    this.mover.isRenderGroup = true; // moving it costs nothing then, however much it holds
    this.mover.addChild(this.content);
    this.addChild(this.mover);
    if (fade) {
      this.fade = new Panel('ui/fade', { tint: fade });
      this.fade.eventMode = 'none'; // taps are for what shines through
      this.addChild(this.fade);
      if (isHorizontal) this.fade.angle = -90;
    }
    if (!isHorizontal) this.flex?.yoga.setMeasureFunc(() => this.naturalSize());
    onTouch(this, {
      start: (touch) => this.hold(touch),
      move: (touch) => this.pull(touch),
      end: () => this.letGo(),
      wheel: (dx, dy) => this.roll(isHorizontal ? dx || dy : dy),
    });
  }

  /** How far the content has moved from its beginning. */
  get offset() {
    return this.at;
  }

  set offset(offset: number) {
    if (offset === this.at) return;
    this.at = offset;
    this.place();
    for (const listener of this.watchers) listener();
  }

  /** The farthest offset. */
  get reach() {
    return Math.max(0, this.contentLength - this.viewLength);
  }

  get viewLength() {
    return this.isHorizontal ? this.boxWidth : this.boxHeight;
  }

  /** Hears every movement. Returns how to end it. */
  onMove(listener: () => void) {
    this.watchers.add(listener);
    return () => {
      this.watchers.delete(listener);
    };
  }

  scrollTo(offset: number, seconds = 0) {
    this.halt();
    this.goal = this.within(offset);
    if (seconds <= 0) this.offset = this.goal;
    else this.way = tween<ScrollView>(this).to(seconds, { offset: this.goal }, { easing: 'cubicOut' }).start();
  }

  scrollToTop(seconds = 0) {
    this.scrollTo(0, seconds);
  }

  scrollToBottom(seconds = 0) {
    this.scrollTo(this.reach, seconds);
  }

  /** Adds to the content. */
  override add(...pieces: (Piece | Piece[])[]): this {
    this.content?.add(...pieces); // it is not there yet while the box itself is made
    return this;
  }

  override update(dt: number) {
    if (this.finger !== 'none') {
      this.speed += (this.pulled / dt - this.speed) * 0.5;
      this.pulled = 0;
    } else if (!this.way?.isRunning) this.glide(dt);
  }

  private glide(dt: number) {
    const over = this.at - this.within(this.at);
    if (over === 0 && this.speed === 0) return;
    this.speed *= over === 0 ? GLIDE ** dt : Math.exp(-SPRING * 2 * dt);
    if (Math.abs(this.speed) < SLOWEST) this.speed = 0;
    const back = Math.abs(over) < 0.5 ? over : over * (1 - Math.exp(-SPRING * dt));
    this.offset = this.at + this.speed * dt - back;
  }

  /** Shadows and edges of the content reach a little beyond it. */
  protected override get clipRoom() {
    return this.isHorizontal ? { x: 0, y: SHADOW } : { x: SHADOW, y: 0 };
  }

  protected get contentLength() {
    return this.isHorizontal ? this.content.boxWidth : this.content.boxHeight;
  }

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
    this.content.setStyle(this.isHorizontal ? { height, minWidth: width } : { width });
    this.fade?.resize(this.isHorizontal ? height : width, FADE);
    this.contentResized();
  }

  /** The content is as long as it is now; what is shown stays where it can. */
  protected contentResized() {
    if (!this.isHorizontal) this.flex?.remeasure();
    if (this.finger === 'none' && !this.way?.isRunning) this.offset = this.within(this.at);
    this.place();
    if (this.fade && !this.isHorizontal) this.showStill();
  }

  protected override onDisable() {
    this.finger = 'none';
    this.halt();
    this.offset = this.within(this.at);
  }

  private naturalSize() {
    return { width: this.content.boxWidth, height: this.contentLength };
  }

  private within(offset: number) {
    return Math.min(this.reach, Math.max(0, offset));
  }

  private place() {
    const { boxWidth: width, boxHeight: height, at } = this;
    const half = this.contentLength / 2;
    if (this.isHorizontal) {
      this.mover.posX = -width / 2 - at;
      this.content.posX = half;
    } else {
      this.mover.posY = height / 2 + at;
      this.content.posY = -half;
    }
    if (!this.fade) return;
    this.fade.visible = at < this.reach - 1;
    if (this.isHorizontal) this.fade.posX = (width - FADE) / 2;
    else this.fade.posY = (FADE - height) / 2;
  }

  private showStill() {
    const { contentLength: used, boxHeight: height } = this;
    const hasRoom = used > 0 && height - used > STILL_ROOM;
    if (hasRoom && !this.still) {
      this.still = new FreePicture('ui/still');
      this.addChildAt(this.still, 0);
    }
    if (!this.still) return;
    this.still.visible = hasRoom;
    this.still.posY = (STILL - height) / 2;
  }

  private halt() {
    this.speed = 0;
    this.way?.stop();
  }

  private hold(touch: Touch) {
    if (!this.enabled) return;
    const isMoving = Math.abs(this.speed) > 100 || this.way?.isRunning;
    this.halt();
    this.finger = 'resting';
    this.pulled = 0;
    if (isMoving) touch.claim(); // a finger that stops the content taps nothing
  }

  private pull(touch: Touch) {
    if (this.finger === 'none') return;
    const along = this.isHorizontal ? -touch.dx : touch.dy;
    if (this.finger === 'resting') {
      const across = this.isHorizontal ? touch.dy : touch.dx;
      if (touch.travel <= DRAG || Math.abs(along) < Math.abs(across)) return;
      this.finger = 'pulling';
      touch.claim();
    }
    const isBeyond = this.at !== this.within(this.at);
    this.pulled += along;
    this.offset = this.at + along * (isBeyond ? STRETCH : 1);
  }

  private letGo() {
    if (this.finger === 'resting') this.speed = 0;
    this.finger = 'none';
  }

  /** A wheel has steps, the content has none. */
  private roll(way: number) {
    if (!this.enabled || this.reach === 0) return false;
    const from = this.way?.isRunning ? this.goal : this.at;
    this.scrollTo(from + way, ROLL_SECONDS);
    return true;
  }
}
