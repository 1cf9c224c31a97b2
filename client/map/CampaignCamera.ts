import type { Container } from 'pixi.js';
import { COL_GAP, ROW_GAP } from '../../rules/hex';
import { EventName } from '../core/EventName';
import { Node } from '../engine/node';
import type { Place } from '../engine/space';
import { screen } from '../engine/touch';
import { vlt } from '../framework/vlt';
import { MathUtil } from '../toolkit/MathUtil';

/** As far as fingers can pinch; after that the zoom springs back into what is preferred. */
const HARD = { min: 0.35, max: 1.25 };
const PREFERRED = { min: 0.45, max: 1.1 };
const START_ZOOM = 0.65;
const SPRING_SECONDS = 0.5;
/** Three cells: from there on a camera move takes its whole time. */
const FAR = 1344;
/** The building bars turn see-through from here on outwards. */
const TRANSPARENT_BELOW = 0.75;

/** The eye over the map: where it is, how near, and how it travels. Places are map points. */
export class CampaignCamera extends Node {
  readonly minZoomRatio = HARD.min;
  readonly maxZoomRatio = HARD.max;
  readonly minZoomRatioPreference = PREFERRED.min;
  readonly maxZoomRatioPreference = PREFERRED.max;
  /** While fingers pinch. */
  zooming = false;

  private mapX = 0;
  private mapY = 0;
  private limitX = 0;
  private limitY = 0;
  private curZoomRatio = START_ZOOM;
  /** What the last pinch chose. */
  private cacheZoomRatio?: number;

  private targetZoomRatio?: number;
  private targetPosition?: Place;
  private targetCallback?: () => void;
  private duration = 0;
  private timer = 0;
  private manualCancel = false;

  /** Moves the scenes, which hang in the middle of the screen. */
  constructor(private readonly scenes: readonly Container[]) {
    super('camera');
  }

  init(mapRadius: number) {
    this.limitX = (mapRadius - 1) * COL_GAP;
    this.limitY = (mapRadius - 1) * ROW_GAP;
    this.place();
  }

  get zoomRatio() {
    return this.curZoomRatio;
  }
  getCameraPosition(): Place {
    return { x: this.mapX, y: this.mapY };
  }
  /** Where a map point stands, from the middle of the screen. */
  toScreen({ x, y }: Place): Place {
    return { x: (x - this.mapX) * this.curZoomRatio, y: (y - this.mapY) * this.curZoomRatio };
  }
  toMap({ x, y }: Place): Place {
    return { x: x / this.curZoomRatio + this.mapX, y: y / this.curZoomRatio + this.mapY };
  }
  /** Whether something within `margin` of the point can be seen. */
  isInView({ x, y }: Place, margin = 0) {
    const width = screen.width / 2 / this.curZoomRatio + margin;
    const height = screen.height / 2 / this.curZoomRatio + margin;
    return Math.abs(x - this.mapX) < width && Math.abs(y - this.mapY) < height;
  }
  isBuildingProgressBarTransparent() {
    return this.curZoomRatio <= TRANSPARENT_BELOW;
  }
  getPreferenceZoomRatio() {
    return this.cacheZoomRatio ?? START_ZOOM;
  }
  /** How much of a move is spared because its goal is near. */
  getTargetPositionRatio({ x, y }: Place, range = FAR) {
    return Math.max(0, 1 - Math.hypot(x - this.mapX, y - this.mapY) / range);
  }

  /** Travels to a zoom and a place; without either it stops. `start` is the share of the time that is spared. */
  display(zoom?: number, position?: Place, start = 0, seconds = 2, cancellable = false, done?: () => void) {
    this.targetZoomRatio = zoom;
    this.targetPosition = position;
    this.targetCallback = done;
    this.duration = seconds;
    this.timer = seconds * start;
    this.manualCancel = cancellable;
  }

  /** Back to where fingers could have brought it, here or over a place. */
  restrict(zoom = this.getPreferenceZoomRatio(), { x, y } = this.getCameraPosition()) {
    this.display(zoom, this.limited(x, y), 0, 1, true);
  }

  /** Follows a finger; `delta` is in pixels of the screen. */
  move(delta: Place, emit = true) {
    if (this.targetPosition) {
      if (!this.manualCancel) return;
      this.targetPosition = undefined;
    }
    this.moveTo(this.limited(this.mapX - delta.x / this.curZoomRatio, this.mapY - delta.y / this.curZoomRatio));
    if (emit) this.announce();
  }

  /** Keeps the map point under `anchor`, a place of the screen, where it is. */
  zoom(wanted: number, anchor?: Place) {
    if (this.targetZoomRatio !== undefined) {
      if (!this.manualCancel) return;
      this.targetZoomRatio = undefined;
    }
    const ratio = MathUtil.clamp(wanted, HARD.min, HARD.max);
    if (ratio === this.curZoomRatio) return;
    if (anchor) {
      const shift = 1 / this.curZoomRatio - 1 / ratio;
      this.moveTo(this.limited(this.mapX + anchor.x * shift, this.mapY + anchor.y * shift));
    }
    this.curZoomRatio = ratio;
    this.cacheZoomRatio = MathUtil.clamp(ratio, PREFERRED.min, PREFERRED.max);
    this.place();
    this.announce();
  }

  override lateUpdate(dt: number) {
    this.springBack();
    this.travel(dt);
  }

  private springBack() {
    if (this.zooming || this.targetZoomRatio !== undefined) return;
    const wanted = MathUtil.clamp(this.curZoomRatio, PREFERRED.min, PREFERRED.max);
    if (wanted !== this.curZoomRatio) this.display(wanted, undefined, 0, SPRING_SECONDS);
  }

  /** Each frame covers a share of what is left, which grows to the whole: the move eases out and ends exactly. */
  private travel(dt: number) {
    const { targetZoomRatio: zoom, targetPosition: goal } = this;
    if (zoom === undefined && !goal) return;
    this.timer += dt;
    const share = this.duration > 0 ? Math.min(this.timer / this.duration, 1) : 1;
    if (zoom !== undefined) this.curZoomRatio = share < 1 ? MathUtil.lerp(this.curZoomRatio, zoom, share) : zoom;
    if (goal) {
      this.moveTo(
        share < 1 ? { x: MathUtil.lerp(this.mapX, goal.x, share), y: MathUtil.lerp(this.mapY, goal.y, share) } : goal,
      );
    }
    this.place();
    this.announce();
    if (share < 1) return;
    const done = this.targetCallback;
    this.display();
    done?.();
  }

  private limited(x: number, y: number): Place {
    return { x: MathUtil.clamp(x, -this.limitX, this.limitX), y: MathUtil.clamp(y, -this.limitY, this.limitY) };
  }

  private moveTo({ x, y }: Place) {
    this.mapX = x;
    this.mapY = y;
    this.place();
  }

  private place() {
    for (const scene of this.scenes) {
      scene.uniformScale = this.curZoomRatio;
      scene.posX = -this.mapX * this.curZoomRatio;
      scene.posY = -this.mapY * this.curZoomRatio;
    }
  }

  private announce() {
    vlt.event.emit(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE);
  }
}
