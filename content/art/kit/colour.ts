// Colours and the one shading rule: light turns warm, shade turns violet.

export type Rank = 'white' | 'green' | 'blue' | 'purple' | 'gold';
export const quality: Readonly<Record<Rank, string>> = {
  white: '#E9E2D6',
  green: '#8FD65A',
  blue: '#5DB7F2',
  purple: '#B583EE',
  gold: '#FFC83D',
};

/** The colour of every shadow. */
export const SHADE = '#3A2560';

export const paint = {
  // ground
  meadow: '#A5D65C',
  forest: '#86C455',
  sand: '#F6DD9C',
  snow: '#EFF5FA',
  rocky: '#CFC3A8',
  water: '#6FDCE6',
  sea: '#45B4DC',
  wild: '#C3BC84',
  // material
  earth: '#C08B5C',
  stone: '#C9BDB1',
  granite: '#A89DA6',
  wood: '#B9794A',
  darkwood: '#8A5640',
  thatch: '#EDC463',
  hide: '#E0AE7C',
  plaster: '#FBE8C8',
  mud: '#EDBE86',
  brick: '#DE8A62',
  marble: '#F7EEE2',
  leaf: '#7CC24B',
  pine: '#4FA667',
  iron: '#8E97AB',
  bronze: '#E59A45',
  gold: '#FFCB45',
  // light
  fire: '#FF8A3C',
  window: '#6B4A55',
  lit: '#FFE08A',
  // cloth
  red: '#EE6A4F',
  orange: '#F79A45',
  blue: '#4F9FE0',
  teal: '#43B9AE',
  violet: '#9C7BDB',
  pink: '#F58FA5',
  cream: '#FFF3DF',
  ink: '#302C3E',
};

type Triple = [number, number, number];
const channel = (hex: string, from: number) => Number.parseInt(hex.slice(from, from + 2), 16) / 255;
const toLinear = (v: number) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const toGamma = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

/** Lightness and two colour axes that are even to the eye (OKLab). */
function toLab(hex: string): Triple {
  const [r, g, b] = [toLinear(channel(hex, 1)), toLinear(channel(hex, 3)), toLinear(channel(hex, 5))];
  const l = Math.cbrt(0.4122 * r + 0.5363 * g + 0.0514 * b);
  const m = Math.cbrt(0.2119 * r + 0.6807 * g + 0.1074 * b);
  const s = Math.cbrt(0.0883 * r + 0.2817 * g + 0.63 * b);
  return [
    0.2105 * l + 0.7936 * m - 0.0041 * s,
    1.978 * l - 2.4286 * m + 0.4506 * s,
    0.0259 * l + 0.7828 * m - 0.8087 * s,
  ];
}
function toHex([light, a, b]: Triple): string {
  const l = (light + 0.3963 * a + 0.2158 * b) ** 3;
  const m = (light - 0.1056 * a - 0.0639 * b) ** 3;
  const s = (light - 0.0895 * a - 1.2915 * b) ** 3;
  const rgb = [
    4.0767 * l - 3.3077 * m + 0.231 * s,
    -1.2684 * l + 2.6098 * m - 0.3413 * s,
    -0.0042 * l - 0.7034 * m + 1.7076 * s,
  ];
  const pair = (v: number) => Math.round(255 * Math.min(1, Math.max(0, toGamma(Math.max(0, v)))));
  return `#${rgb.map((v) => pair(v).toString(16).padStart(2, '0')).join('')}`;
}

const mixes = new Map<string, string>();
/** Part of the way from one colour to another, as the eye sees it. */
export function mix(from: string, to: string, part: number, rich = 1): string {
  const key = `${from}${to}${part}/${rich}`;
  const known = mixes.get(key);
  if (known) return known;
  const [l1, a1, b1] = toLab(from);
  const [l2, a2, b2] = toLab(to);
  const mixed = toHex([l1 + (l2 - l1) * part, (a1 + (a2 - a1) * part) * rich, (b1 + (b2 - b1) * part) * rich]);
  mixes.set(key, mixed);
  return mixed;
}

/** Lighter and sunnier above zero; deeper below: warm colours lean to plum, greens and blues to deep blue. */
export function tone(colour: string, amount: number): string {
  if (amount >= 0) return mix(colour, '#FFF6C9', Math.min(amount, 1), 1 + amount * 0.25);
  const [, a, b] = toLab(colour);
  const part = (k: number) => Math.min(1, Math.max(0, k));
  const warmth = part((a + 0.06) / 0.06) * part((b + 0.04) / 0.05);
  return mix(colour, mix('#173C73', '#71343A', warmth), Math.min(-amount, 1), 1 - amount * 0.5);
}
