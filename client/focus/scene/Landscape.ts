import { type Container, Graphics } from 'pixi.js';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { screen } from '../../engine/touch';
import { VALLEY } from '../../framework/look/scenery';
import { DayTime } from '../../map/weather/daylight';
import type { Light } from './light';

/** The pictures make up one page, so wide and high; its y runs down. All repeat after `LOOP`. */
const PAGE = { width: 750, height: 1624 };
const LOOP = 1500;
/** A layer's part of the page. */
type Stripe = Readonly<{ top: number; height: number }>;
const WHOLE: Stripe = { top: 0, height: PAGE.height };
/** Places of a layer's pictures, in loops: together they fill every usual window, wherever they begin. */
const TURNS = [-2, -1, 0, 1, 2];
/** A hair wider, or a seam shows where the land is drawn smaller. */
const OVERLAP = 1.0015;
/** Where travellers set their feet. */
export const ROAD = 1250;
/** A shorter screen loses more of the sky than of the meadow. */
const LOST_ABOVE = 0.8;
/** Beyond the page: as high as the land ever sinks. */
const ROOM_ABOVE = 240;
/** Size of the picture of one colour. */
const PIXEL = 8;

const DRIFT = 3;
/** What lies farther away passes more slowly. */
const PACE = { far: 0.08, near: 0.35 };
const NIGHT = 0x91b6ff;
/** At the foot of the page: how the meadow goes on below it, and the darkness over it. */
const FOOT = { meadow: 0x7fbf55, darkness: 0x1b2a6b, dark: 0.5 };
/** The colours of the skies at their upper edge. */
const zenith = { day: 0x79c6ee, night: 0x1f2a5e, evening: 0x7d6fb8, dawn: 0xa9c4ee };
const clouds = { day: 0xffffff, night: 0x5f74bc, evening: 0xffc6be, dawn: 0xffede6 };

const getFit = () => Math.max(1, screen.height / PAGE.height);
/** How far below the upper edge of the screen a height of the page lies. */
export const onScreen = (y: number) => y * getFit() + (screen.height - PAGE.height * getFit()) * LOST_ABOVE;

/** Sky, far land, hills and the meadow with its road, one before the other. */
export class Landscape extends Node {
  readonly stars = new Node('stars');
  /** Its children walk on the road. */
  readonly road = new Node('road');
  /** The sky goes on above the page, for when the land lies lower. */
  private readonly above = new FreePicture('ui/pixel');
  private readonly sky = wash('sky_day');
  private readonly night = [wash('sky_night'), layer('starfield'), once('moon')] as const;
  private readonly glow = { dawn: sunlight('dawn'), evening: sunlight('evening') };
  private readonly haze = { dawn: wash('haze_dawn'), evening: wash('haze_evening') };
  private readonly clouds = layer('clouds');
  private readonly land = [
    layer('far', VALLEY.far),
    layer('near', VALLEY.near),
    layer('ground', VALLEY.ground),
  ] as const;
  private readonly darkness = new Node('darkness');
  private readonly lamps = [layer('near_lights', VALLEY.near), layer('ground_lights', VALLEY.ground)] as const;

  constructor() {
    super('land');
    const { sky, night, glow, haze, stars, road, darkness, lamps } = this;
    const [far, near, ground] = this.land;
    this.addChild(this.above, sky, ...night, glow.dawn, glow.evening, stars, this.clouds);
    this.addChild(far, haze.dawn, haze.evening, near, ground, road, darkness, ...lamps);
    ground.addChild(below(FOOT.meadow));
    darkness.addChild(wash('darkness'), below(FOOT.darkness, FOOT.dark));
    road.posY = -ROAD;
    const height = 2 * ROOM_ABOVE; // half of it lies behind the page: no seam shows
    this.above.scale.set((TURNS.length * LOOP) / PIXEL, height / PIXEL);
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
    this.above.tint = mix(mix(zenith.day, zenith.night, sky), zenith[sun], glow);
    for (const one of this.night) fade(one, sky);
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
    pass(this.clouds, DRIFT * dt);
  }

  /** Passes by those who walk on the road to the right. */
  travel(way: number) {
    const [far, near, ground] = this.land;
    const [nearLamps, groundLamps] = this.lamps;
    pass(far, -way * PACE.far);
    for (const layer of [near, nearLamps]) pass(layer, -way * PACE.near);
    for (const layer of [ground, groundLamps]) pass(layer, -way);
  }
}

const path = (name: string) => `texture/scenery/${name}`;

/** One layer of the page, again and again from left to right. */
function layer(name: string, { top, height }: Stripe = WHOLE, turns = TURNS): Node {
  const node = new Node(name);
  for (const turn of turns) {
    const picture = node.addChild(new FreePicture(path(name)));
    picture.posX = (turn + 0.5) * LOOP - PAGE.width / 2;
    picture.posY = -top - height / 2;
    picture.scaleX = OVERLAP;
  }
  return node;
}
const once = (name: string) => layer(name, WHOLE, [0]);

/** The same from left to right: one stretched picture, since seams would show while it fades. */
function wash(name: string): Container {
  const picture = new FreePicture(path(name));
  picture.posY = -PAGE.height / 2;
  picture.scaleX = TURNS.length;
  return picture;
}

/** For wide windows, where the land lies higher and no board hides its end. */
function below(color: number, alpha = 1) {
  const width = TURNS.length * LOOP;
  return new Graphics().rect(-width / 2, PAGE.height, width, PAGE.height).fill({ color, alpha });
}

function sunlight(name: 'dawn' | 'evening'): Node {
  const node = new Node(name);
  node.addChild(wash(`glow_${name}`), once(`sun_${name}`));
  return node;
}

/** Goes on and on: the layer repeats. */
function pass(layer: Node, way: number) {
  layer.posX = (layer.posX + way) % LOOP;
}

/** What can't be seen is not drawn. */
function fade(node: Container, share: number) {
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
