// The focus scene: sky, clouds and three layers of land that slide against each other, in four moods.
// The order and the shares below are what the game does with the layers' pictures; scene() shows the result.
import { mix } from './colour';
import { LOOP, PAGE, ROAD } from './horizon';
import { farLand, type Home, meadow, nearHills } from './landscape';
import { lightsOf } from './looks';
import { afterglow, clouds, daySky, haze, type LowSun, moon, nightSky, starfield, sunlight, suns } from './sky';
import { blend, inside, move, slab, tint } from './svg';

/** How much night lies on the sky and on the land, and how strong the low sun glows: shares from 0 to 1. */
interface Mood {
  sky: number;
  land: number;
  glow: number;
  clouds: string;
  sun?: LowSun;
}
export const moods = {
  day: { sky: 0, land: 0, glow: 0, clouds: '#FFFFFF' },
  dusk: { sky: 0, land: 1, glow: 1, clouds: '#FFC6BE', sun: suns.evening },
  night: { sky: 1, land: 1, glow: 0, clouds: '#5F74BC' },
  morning: { sky: 0, land: 0.5, glow: 1, clouds: '#FFEDE6', sun: suns.dawn },
} satisfies Record<string, Mood>;
export type MoodName = keyof typeof moods;
const NIGHT = '#91B6FF';
const darkened = (share: number, art: string) => (share ? tint(mix('#FFFFFF', NIGHT, share), art, PAGE) : art);
const faded = (share: number, art: string) => (share ? `<g opacity="${share}">${art}</g>` : '');

interface Layer {
  draw: (homes?: Home[]) => string;
  /** How far it slides while the ground slides by 1. */
  speed: number;
  /** Its part of the page. */
  top: number;
  height: number;
  /** How far its lights glow. */
  halo: number;
}
/** The land, far layer first. */
export const layers = {
  far: { draw: farLand, speed: 0.15, top: 660, height: 490, halo: 0 },
  near: { draw: nearHills, speed: 0.45, top: 880, height: 420, halo: 5 },
  ground: { draw: meadow, speed: 1, top: 950, height: 674, halo: 14 },
} satisfies Record<string, Layer>;
export type LayerName = keyof typeof layers;

function sliding(art: string, way: number): string {
  const start = -Math.round(way % LOOP);
  const once = inside(`M0 0H${LOOP}V${PAGE.h}H0Z`, art);
  const again = start + LOOP < PAGE.w ? move(start + LOOP, 0, once) : '';
  return move(start, 0, once) + again;
}
/** The dark of deep night over land and passers. */
export const darkness = () =>
  slab(
    0,
    560,
    LOOP,
    PAGE.h,
    0,
    blend(0, 560, 0, PAGE.h, [
      [0, '#2A3C86', 0],
      [0.3, '#243680', 0.34],
      [1, '#1B2A6B', 0.5],
    ]),
  );

interface SceneStyle {
  slide?: number;
  /** Art whose feet stand at y = 0 on the road. */
  passers?: string;
  /** Instead of the village. */
  homes?: Home[];
}
/** The whole scene, 750 x 1624. */
export function scene(name: MoodName, { slide = 0, passers = '', homes }: SceneStyle = {}): string {
  const mood: Mood = moods[name];
  const art = (key: LayerName) => sliding(layers[key].draw(homes), slide * layers[key].speed);
  const land = (key: LayerName) => darkened(mood.land, art(key));
  const lamps = (key: LayerName) => lightsOf(art(key), { strength: mood.land, spread: layers[key].halo, page: PAGE });
  const lanterns = () => lightsOf(move(0, ROAD, passers), { strength: mood.land, spread: 12, page: PAGE });
  return [
    darkened(mood.sky, daySky()),
    faded(mood.sky, nightSky() + starfield() + moon()),
    mood.sun && faded(mood.glow, afterglow(mood.sun) + sunlight(mood.sun)),
    sliding(tint(mood.clouds, clouds(), PAGE), slide * 0.1),
    land('far'),
    mood.sun && faded(mood.glow, haze(mood.sun)),
    land('near'),
    land('ground'),
    darkened(mood.land, move(0, ROAD, passers)),
    faded(mood.sky, darkness()),
    mood.land ? lamps('near') + lamps('ground') + lanterns() : '',
  ]
    .filter(Boolean)
    .join('');
}
