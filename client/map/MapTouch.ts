import { features } from '../core/Features';
import { clock } from '../engine/clock';
import type { Node } from '../engine/node';
import type { Place } from '../engine/space';
import { DRAG, onTouch, type Touch } from '../engine/touch';
import { MathUtil } from '../toolkit/MathUtil';
import type { CampaignCamera } from './CampaignCamera';

const PINCH_STEP = 0.05;
/** A smaller change of distance is a trembling hand. */
const PINCH_LEAST = 3;
/** The wheel turned so far is worth one step of a pinch. */
const WHEEL_STEP = 100;

/** Fingers on the map: one drags it, two pinch it. What was a drag is no tap. */
export class MapTouch {
  /** The first campaign begins with one zoom. */
  zoomAvailable = false;
  private readonly touchMap = new Map<number, Place>();
  private touchMoved = false;
  private touchMoveLength = 0;
  /** Between the fingers, 0 for none yet. */
  private touchDis = 0;
  private touchAnchor: Place = { x: 0, y: 0 };
  private pinchFrame = 0;
  private readonly stop: () => void;

  /** Hears the fingers on the page before whatever lies on the map. */
  constructor(
    page: Node,
    private readonly camera: CampaignCamera,
  ) {
    const handlers = {
      start: (touch: Touch) => this.start(touch),
      move: (touch: Touch) => this.move(touch),
      end: (touch: Touch) => this.end(touch),
      wheel: (_dx: number, dy: number, at: Place) => this.wheel(dy, at),
    };
    this.stop = onTouch(page, handlers, { capture: true });
  }

  release() {
    this.stop();
    this.camera.zooming = false;
  }

  private start({ id, x, y }: Touch) {
    this.touchMoved = false;
    this.touchMoveLength = 0;
    this.touchDis = 0;
    this.touchMap.set(id, { x, y });
  }

  private move({ id, x, y, dx, dy }: Touch) {
    if (!this.touchMap.has(id)) return;
    this.touchMap.set(id, { x, y });
    this.touchMoveLength += Math.hypot(dx, dy);
    this.touchMoved ||= this.touchMoveLength > DRAG;
    const [first, second] = this.touchMap.values();
    if (first && second) this.pinch(first, second);
    else if (this.touchMoved) this.camera.move({ x: dx, y: dy });
  }

  /** Both fingers move in a frame, and each tells so by itself: that is one step. */
  private pinch(first: Place, second: Place) {
    if (!this.zoomAvailable || this.pinchFrame === clock.frame) return;
    this.pinchFrame = clock.frame;
    const distance = Math.hypot(first.x - second.x, first.y - second.y);
    if (this.touchDis <= 0) {
      this.touchDis = distance;
      this.touchAnchor = { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 };
      return;
    }
    const change = distance - this.touchDis;
    if (Math.abs(change) <= PINCH_LEAST) return;
    this.touchDis = distance;
    this.camera.zooming = true;
    this.camera.zoom(this.camera.zoomRatio + Math.sign(change) * PINCH_STEP, this.touchAnchor);
  }

  private end(touch: Touch) {
    if (this.touchMoved) touch.stop();
    this.touchMap.delete(touch.id);
    this.touchDis = 0;
    if (!this.camera.zooming) return;
    this.camera.zooming = false;
    features.TrackingManager.uiZoom(this.camera.zoomRatio);
  }

  /** What two fingers do on a phone: the place under the mouse stays where it is. */
  private wheel(dy: number, at: Place) {
    const { camera } = this;
    const wanted = camera.zoomRatio - MathUtil.clamp(dy / WHEEL_STEP, -1, 1) * PINCH_STEP;
    if (this.zoomAvailable)
      camera.zoom(MathUtil.clamp(wanted, camera.minZoomRatioPreference, camera.maxZoomRatioPreference), at);
    return true;
  }
}
