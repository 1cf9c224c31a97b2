// Whole pages: what stands behind the loading bar, behind the intro, and the layers of the focus scene.
import { covers } from '../kit/covers';
import { LOOP, PAGE } from '../kit/horizon';
import { logo } from '../kit/logo';
import { lightsAlone } from '../kit/looks';
import { darkness, type LayerName, layers } from '../kit/scenery';
import {
  afterglow,
  clouds,
  daySky,
  haze,
  type LowSun,
  moon,
  nightSky,
  starfield,
  stars,
  sunlight,
  suns,
} from '../kit/sky';
import { move } from '../kit/svg';
import { type Art, centred, family } from '../picture';

/** Only one is ever seen: each has a page of its own. */
const titled = (set: keyof typeof covers): Art => ({
  ...PAGE,
  beyond: 900,
  draw: () => covers[set]() + move(PAGE.w / 2, 300, logo('Quillmoor'), 'scale(1.36)'),
  set,
});
const pages = {
  loading_En: titled('game'),
  loading_En_Focus: titled('focus'),
  opening: { ...PAGE, beyond: 900, draw: covers.intro },
  title: { w: 500, h: 140, draw: () => move(250, 100, logo('Quillmoor')), density: 2 },
};

/** Every layer repeats after its width. */
const whole = (draw: () => string, density = 1): Art => ({ w: LOOP, h: PAGE.h, draw, density });
/** Nothing but soft colours: a quarter of the dots will do. */
const soft = (draw: () => string) => whole(draw, 0.25);
/** It shines beyond the edge. */
const sun = (one: LowSun): Art => ({ ...soft(() => sunlight(one)), bleed: 350 });
const land = (name: LayerName): Art => {
  const { draw, top, height } = layers[name];
  return { w: LOOP, h: height, draw: () => move(0, -top, draw()) };
};
/** What shines on it at night, with a soft halo. */
const lights = (name: LayerName): Art => {
  const { draw, top, height, halo } = layers[name];
  const size = { w: LOOP, h: height };
  return { ...size, draw: () => lightsAlone(move(0, -top, draw()), size, halo), density: 0.6 };
};
/** They twinkle one by one, and grow while they do. */
const star = (draw: () => string) => centred(24, draw, { density: 3 });
const scenery = {
  sky_day: soft(daySky),
  sky_night: soft(nightSky),
  starfield: whole(starfield),
  moon: whole(moon),
  glow_dawn: soft(() => afterglow(suns.dawn)),
  glow_evening: soft(() => afterglow(suns.evening)),
  sun_dawn: sun(suns.dawn),
  sun_evening: sun(suns.evening),
  haze_dawn: soft(() => haze(suns.dawn)),
  haze_evening: soft(() => haze(suns.evening)),
  clouds: whole(clouds),
  far: land('far'),
  near: land('near'),
  ground: land('ground'),
  near_lights: lights('near'),
  ground_lights: lights('ground'),
  darkness: soft(darkness),
  star_spark: star(stars.spark),
  star_bright: star(stars.bright),
  star_dot: star(stars.dot),
};

export const scenePictures = [...family('texture/loading', pages, 1), ...family('texture/scenery', scenery, 1)];
