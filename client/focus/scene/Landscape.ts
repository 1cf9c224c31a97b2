import { Node } from '../../engine/node';
import { screen } from '../../engine/touch';
import { MapPicture } from '../../map/MapPicture';
import { DayTime } from '../../map/weather/daylight';
import type { Light } from './light';

/** The pictures make up one page, so wide and high; its y runs down. All repeat after `LOOP`. */
const PAGE = { width: 750, height: 1624 };
const LOOP = 1500;
/** Where travellers set their feet. */
const ROAD = 1250;
/** A shorter screen loses more of the sky than of the meadow. */
const LOST_ABOVE = 0.8;
/** Beyond the page, for when the land lies lower: as high as it ever sinks. */
const ROOM_ABOVE = 240;

const DRIFT = 3;
const NIGHT = 0x91b6ff;
const clouds = { day: 0xffffff, night: 0x5f74bc, evening: 0xffc6be, dawn: 0xffede6 };

const getFit = () => Math.max(1, screen.height / PAGE.height);
/** How far below the upper edge of the screen a height of the page lies. */
export const onScreen = (y: number) => y * getFit() + (screen.height - PAGE.height * getFit()) * LOST_ABOVE;

/** Sky, far land, hills and the meadow with its road, one before the other. */
export class Landscape extends Node {
  readonly stars = new Node('stars');
  /** Its children walk on the road. */
  readonly road = new Node('road');
  private readonly sky = heaven('sky_day', 0x79c6ee);
  private readonly nightSky = heaven('sky_night', 0x1f2a5e);
  private readonly glow = { dawn: heaven('glow_dawn', 0xa9c4ee), evening: heaven('glow_evening', 0x7d6fb8) };
  private readonly haze = { dawn: layer('haze_dawn'), evening: layer('haze_evening') };
  private readonly clouds = layer('clouds');
  private readonly land = [layer('far', 660, 490), layer('near', 880, 420), layer('ground', 950, 674)] as const;
  private readonly darkness = layer('darkness');
  private readonly lamps = [layer('near_lights', 880, 420), layer('ground_lights', 950, 674)] as const;

  constructor() {
    super('land');
    const { sky, nightSky, glow, haze, stars, road, darkness, lamps } = this;
    const [far, near, ground] = this.land;
    this.addChild(sky, nightSky, glow.dawn, glow.evening, stars, this.clouds);
    this.addChild(far, haze.dawn, haze.evening, near, ground, road, darkness, ...lamps);
    road.posY = -ROAD;
  }

  /** After a change of the screen's size. */
  fit() {
    this.uniformScale = getFit();
    this.posY = screen.height / 2 - onScreen(0);
    this.stars.posY = -this.posY / getFit(); // they find their places from the middle of the screen
  }

  shine({ dayTime, sky, land, glow }: Light) {
    const [sun, other] = dayTime >= DayTime.NIGHT ? (['dawn', 'evening'] as const) : (['evening', 'dawn'] as const);
    this.sky.tint = mix(0xffffff, NIGHT, sky);
    fade(this.nightSky, sky);
    for (const one of [this.glow, this.haze]) {
      fade(one[sun], glow);
      fade(one[other], 0);
    }
    this.clouds.tint = mix(mix(clouds.day, clouds.night, sky), clouds[sun], glow);
    const shade = mix(0xffffff, NIGHT, land);
    for (const one of [...this.land, this.road]) one.tint = shade;
    fade(this.darkness, sky);
    for (const lamp of this.lamps) fade(lamp, land);
  }

  override update(dt: number) {
    const place = this.clouds.posX + DRIFT * dt;
    this.clouds.posX = place < LOOP - PAGE.width / 2 ? place : place - LOOP;
  }
}

/** One layer of the page, twice: wide screens and what drifts need more than one. */
function layer(name: string, top = 0, height = PAGE.height): Node {
  const node = new Node(name);
  for (const turn of [-1, 0]) {
    const picture = node.addChild(new MapPicture(`texture/scenery/${name}`));
    picture.posX = (turn + 0.5) * LOOP - PAGE.width / 2;
    picture.posY = -top - height / 2;
  }
  return node;
}

/** A sky that goes on above the page in the colour of its upper edge. */
function heaven(name: string, colour: number): Node {
  const node = layer(name);
  const above = node.addChild(new MapPicture('ui/pixel'));
  above.scale.set(LOOP / 8, (ROOM_ABOVE + 2) / 8);
  above.posY = ROOM_ABOVE / 2 - 1;
  above.tint = colour;
  return node;
}

/** What can't be seen is not drawn. */
function fade(node: Node, share: number) {
  node.visible = share > 0;
  node.alpha = share;
}

function mix(from: number, to: number, share: number): number {
  const channel = (shift: number) => {
    const [a, b] = [(from >> shift) & 255, (to >> shift) & 255];
    return Math.round(a + (b - a) * share) << shift;
  };
  return channel(16) | channel(8) | channel(0);
}
