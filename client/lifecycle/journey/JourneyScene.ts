import { Box } from '../../engine/box';
import { Node } from '../../engine/node';
import { stopTweens, tween } from '../../engine/tween';
import { Landscape, ROAD } from '../../focus/scene/Landscape';
import { getLight } from '../../focus/scene/light';
import { Caravan } from './Caravan';

/** People are drawn for the map, where all is small. */
const PEOPLE = 1.9;
/** The meadow ends so far below the road. */
const MEADOW = 374;
const NEAR = 1.2;
const SPEED = 62;

/** Seconds of the day that passes over a journey: they set out in the evening and arrive with the sun. */
export const JourneyTime = { Evening: 146, Night: 215, Dawn: 282, Morning: 299 } as const;

/** A town on the move through the country. */
export class JourneyScene extends Box {
  private readonly land = new Landscape();
  private readonly caravan = new Caravan();
  private readonly world = new Node('world');
  private readonly day = { time: 0 };

  private readonly view = { zoom: NEAR, road: 0 };

  /** `road`: its height over the foot of the screen; without one the meadow ends at the foot. */
  constructor(private readonly far?: { zoom: number; road: number }) {
    super({ left: 0, right: 0, top: 0, bottom: 0 });
    this.world.addChild(this.land);
    this.land.road.addChild(this.caravan);
    this.addChild(this.world);
  }

  start(time: number) {
    stopTweens(this.day);
    stopTweens(this.view);
    this.lookFrom(this.far);
    this.shine(time);
    void this.caravan.start();
  }
  stop() {
    stopTweens(this.day);
    stopTweens(this.view);
    this.caravan.clear();
  }

  /** The hours fly. */
  passTo(time: number, seconds = 2.5) {
    stopTweens(this.day);
    tween(this.day)
      .to(seconds, { time }, { easing: 'sineInOut', onUpdate: () => this.shine(this.day.time) })
      .start();
  }
  /** Until the country fills the screen. */
  comeNear(seconds: number) {
    tween(this.view)
      .to(seconds, { zoom: NEAR, road: MEADOW * NEAR }, { easing: 'sineInOut', onUpdate: () => this.place() })
      .start();
  }
  private lookFrom({ zoom, road = MEADOW * zoom }: { zoom: number; road?: number } = { zoom: NEAR }) {
    Object.assign(this.view, { zoom, road });
    this.place();
  }
  private place() {
    const { zoom, road } = this.view;
    this.world.uniformScale = zoom;
    this.caravan.uniformScale = PEOPLE / zoom;
    this.world.posY = road - this.boxHeight / 2 + ROAD * zoom;
  }
  private shine(time: number) {
    this.day.time = time;
    this.land.shine(getLight(time));
  }

  override update(dt: number) {
    this.land.travel((SPEED * dt) / this.view.zoom);
    this.caravan.roll((SPEED * dt) / PEOPLE);
  }

  protected override onResize() {
    this.lookFrom(this.far);
  }
}
