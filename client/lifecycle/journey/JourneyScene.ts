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
const SPEED = 62;

/** Seconds of the day that passes over a journey: they set out in the evening and arrive with the sun. */
export const JourneyTime = { Evening: 146, Night: 215, Dawn: 282, Morning: 299 } as const;

/** A town on the move through the country. */
export class JourneyScene extends Box {
  private readonly land = new Landscape();
  private readonly caravan = new Caravan();
  private readonly world = new Node('world');
  private readonly day = { time: 0 };

  private readonly zoom: number;
  private readonly road?: number;

  /** `road`: its height over the foot of the screen, as a share of it; else the meadow ends at the foot. */
  constructor({ zoom, road }: { zoom: number; road?: number }) {
    super({ left: 0, right: 0, top: 0, bottom: 0 });
    this.zoom = zoom;
    this.road = road;
    this.world.addChild(this.land);
    this.world.uniformScale = zoom;
    this.land.road.addChild(this.caravan);
    this.caravan.uniformScale = PEOPLE / zoom;
    this.addChild(this.world);
  }

  start(time: number) {
    stopTweens(this.day);
    this.shine(time);
    void this.caravan.start();
  }
  stop() {
    stopTweens(this.day);
    this.caravan.clear();
  }

  /** The hours fly. */
  passTo(time: number, seconds = 2.5) {
    stopTweens(this.day);
    tween(this.day)
      .to(seconds, { time }, { easing: 'sineInOut', onUpdate: () => this.shine(this.day.time) })
      .start();
  }
  private shine(time: number) {
    this.day.time = time;
    this.land.shine(getLight(time));
  }

  override update(dt: number) {
    this.land.travel((SPEED * dt) / this.zoom);
    this.caravan.roll((SPEED * dt) / PEOPLE);
  }

  protected override onResize(_width: number, height: number) {
    const road = this.road === undefined ? MEADOW * this.zoom : this.road * height;
    this.world.posY = road - height / 2 + ROAD * this.zoom;
  }
}
