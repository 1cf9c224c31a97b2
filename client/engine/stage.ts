import 'pixi.js/filters';
import 'pixi.js/unsafe-eval'; // the server forbids pages to make code out of text
import { Container, Texture, Ticker, WebGLRenderer } from 'pixi.js';
import { assetHost } from './assets';
import { guarded, tick } from './clock';
import { Fingers } from './fingers';
import { settleLayouts } from './flex';
import { Root } from './node';
import { screen } from './touch';
import { onVisibility } from './visibility';

export const DESIGN = { width: 750, height: 1334 };
/** Below this height for a width the screen counts as wide and is fitted by its height. */
const WIDE = 1.65;
/** Above this one, it is a phone whose browser takes a part of its screen: letters must not get too small there. */
const LOW = 1.4;
const LOW_HEIGHT = 1200;
/** What two fingers on a trackpad do counts so much more than turning a wheel. */
const PINCH = 10;
/** So far one would turn a wheel to see everything twice as large. */
const GESTURE = 2000;
/** In milliseconds: after a longer one, things do not jump on. */
const LONGEST_FRAME = 250;
/** In seconds of drawing. Some devices never give back the graphics chip that they have taken. */
const LONGEST_DARKNESS = 5;
/**
 * So many milliseconds after the last touch there are fewer frames a second: who only looks sees no difference, and the
 * battery lasts longer.
 */
const RESTING = [
  { after: 60_000, rate: 20 },
  { after: 10_000, rate: 30 },
] as const;

type Listener = () => void;

/** The one drawing surface. Nodes stand around its middle. */
export class Stage {
  readonly renderer = new WebGLRenderer();
  readonly ticker = new Ticker();
  readonly root = new Root('stage');
  readonly fingers = new Fingers(this.root);
  /** Frames a second at most. */
  frameRate = 60;
  /** Nothing can be drawn any more: only a new start may help. */
  onDark?: () => void;
  /** Holds the root in its middle. */
  readonly scene = new Container();
  private readonly resized = new Set<Listener>();
  private darkness = 0;
  private touchedAt = -10_000; // while the app starts, it has better to do

  async open(host: HTMLElement) {
    assetHost.isHeadless = false;
    await this.renderer.init({
      ...fitted(), // another size later would cost a tenth of a second
      background: '#2b1e3f',
      antialias: devicePixelRatio < 2, // finer screens show no steps, and all would pay for smoothing them
      skipExtensionImports: true, // what this app draws with is here already, and fingers are its own
    });
    const { canvas } = this.renderer;
    Object.assign(canvas.style, {
      position: 'fixed',
      inset: '0',
      width: '100vw',
      height: '100dvh',
      touchAction: 'none',
    });
    canvas.addEventListener('webglcontextrestored', () => this.recover()); // after the renderer has done its part
    assetHost.upload = (page) => this.renderer.texture.initSource(page);
    this.scene.addChild(this.root);
    this.fit();
    this.hearFingers(canvas);
    addEventListener('resize', () => this.fit());
    const { ticker } = this;
    ticker.add(({ elapsedMS }) => this.frame(Math.min(elapsedMS, LONGEST_FRAME) / 1000));
    ticker.addOnce(() => host.append(canvas)); // it is black until something was drawn
    ticker.start();
    onVisibility({ hidden: () => ticker.stop(), shown: () => ticker.start() }); // some browsers draw on
  }

  /** Draws what is there now. */
  draw() {
    this.renderer.render(this.scene);
  }

  get width() {
    return screen.width;
  }

  get height() {
    return screen.height;
  }

  onResize(listener: Listener) {
    this.resized.add(listener);
    return () => this.resized.delete(listener);
  }

  private hearFingers(canvas: HTMLCanvasElement) {
    const { fingers } = this;
    const place = ({ clientX, clientY }: MouseEvent) =>
      [(clientX / innerWidth - 0.5) * screen.width, (0.5 - clientY / innerHeight) * screen.height] as const;
    for (const touch of ['pointerdown', 'pointermove', 'wheel'] as const) {
      addEventListener(touch, () => this.stir(), { passive: true });
    }
    canvas.addEventListener('pointerdown', (event) => fingers.down(event.pointerId, ...place(event), event.timeStamp));
    addEventListener('pointermove', (event) => fingers.move(event.pointerId, ...place(event)));
    addEventListener('pointerup', (event) => fingers.up(event.pointerId, ...place(event)));
    addEventListener('pointercancel', (event) => fingers.cancel(event.pointerId));
    const roll = (event: WheelEvent) => {
      const isPinch = event.ctrlKey; // so a trackpad tells of two fingers, in small steps
      const unit = (screen.width / innerWidth) * (isPinch ? PINCH : 1);
      if (isPinch) event.preventDefault(); // the browser would enlarge its page
      fingers.wheel(...place(event), event.deltaX * unit, event.deltaY * unit);
    };
    canvas.addEventListener('wheel', roll, { passive: false });
    if (navigator.maxTouchPoints === 0) hearGestures(canvas, (at, dy) => fingers.wheel(...place(at), 0, dy));
  }

  /** A device that slept may have lost all pictures. The renderer hands them over anew, but not quite all. */
  private recover() {
    emptyLaterPlaces(this.renderer);
    drawKeptAgain(this.root);
  }

  /** All frames from now on: for a touch, and for what comes by itself and wants to be seen. */
  stir() {
    this.touchedAt = performance.now();
    this.pace();
  }

  private pace() {
    const quiet = performance.now() - this.touchedAt;
    const rate = Math.min(this.frameRate, RESTING.find(({ after }) => quiet > after)?.rate ?? 60);
    this.ticker.maxFPS = rate < 60 ? rate : 0;
  }

  private frame(dt: number) {
    this.pace();
    tick(dt);
    guarded(() => this.draw()); // an error would end the loop for good
    this.darkness = this.renderer.context.isLost ? this.darkness + dt : 0;
    if (this.darkness < LONGEST_DARKNESS) return;
    this.darkness = Number.NEGATIVE_INFINITY; // once is enough
    this.onDark?.();
  }

  private fit() {
    const { width, height, resolution } = fitted();
    this.renderer.resize(width, height, resolution);
    Object.assign(screen, { width, height });
    this.root.position.set(width / 2, height / 2);
    for (const listener of this.resized) listener();
    settleLayouts();
  }
}

/** Safari's own way to tell of two fingers on a trackpad. */
function hearGestures(canvas: HTMLCanvasElement, roll: (at: MouseEvent, dy: number) => void) {
  let scale = 1;
  const hear = (event: Event) => {
    event.preventDefault(); // the browser would enlarge its page
    const gesture = event as MouseEvent & { scale: number };
    if (event.type === 'gesturechange') roll(gesture, (scale - gesture.scale) * GESTURE);
    scale = gesture.scale;
  };
  for (const name of ['gesturestart', 'gesturechange']) canvas.addEventListener(name, hear, { passive: false });
}

/** It believes that those it drew from last still lie there, and clears only so many places. */
function emptyLaterPlaces({ texture, limits }: WebGLRenderer) {
  const CLEARED = 16;
  for (let place = CLEARED; place < limits.maxBatchableTextures; place++) texture.bind(Texture.EMPTY, place);
}

function drawKeptAgain(node: Container) {
  if (node.isCachedAsTexture) node.updateCacheTexture();
  for (const child of node.children) drawKeptAgain(child);
}

/** The renderer works in design pixels and the browser stretches its canvas: text gets exactly the screen's pixels. */
function fitted() {
  const tall = innerHeight / innerWidth;
  const height = tall < LOW ? DESIGN.height : LOW_HEIGHT;
  const width = tall < WIDE ? Math.max(DESIGN.width, height / tall) : DESIGN.width;
  return { width, height: width * tall, resolution: (innerWidth * devicePixelRatio) / width };
}

export const stage = new Stage();
