// Boards, buttons, tabs, bars and cards. Their origin is the upper left corner; words on them are live text.
import { mix, quality, type Rank, SHADE, tone } from './colour';
import { disc, pill } from './shapes';
import { blur, clip, fill, inside, move, oval, plump, slab, stroke, times } from './svg';

export const colours = {
  cream: '#FFF1DA',
  sunk: '#F3DDBB',
  raised: '#FFF9EC',
  sand: '#E9C796',
  wood: '#C98553',
  glass: '#3B2B45',
  ink: '#643D3D',
};
const { cream, sunk, raised, wood, ink } = colours;

/** Soft shadow below something that lies on the page. */
const under = (x: number, y: number, w: number, h: number, r: number, alpha = 0.28, softness = 7) =>
  slab(x + 4, y + 9, w - 8, h, r, SHADE, `opacity="${alpha}" filter="${blur(softness)}"`);

// ---- boards and fields ----
/** Popup board: wooden rim, cream field. */
export const board = (w: number, h: number) =>
  under(0, 6, w, h, 44) +
  slab(0, 6, w, h - 6, 44, tone(wood, -0.42)) +
  slab(0, 0, w, h - 10, 44, wood) +
  slab(5, 4, w - 10, h - 20, 40, tone(wood, 0.32)) +
  slab(5, 9, w - 10, h - 24, 40, wood) +
  slab(17, 17, w - 34, h - 44, 30, tone(wood, -0.34)) +
  slab(19, 22, w - 38, h - 49, 28, cream);

/** A sunk or raised field inside a board. */
export const inset = (w: number, h: number, colour = sunk) =>
  slab(0, 0, w, h, 22, tone(colour, -0.16)) + slab(0, 4, w, h - 4, 22, colour);

/** A plate with a lip below, as thick as a biscuit. */
export const lipped = (w: number, h: number, r: number, colour: string, lip = tone(colour, -0.3)) =>
  slab(0, 0, w, h, r, lip) + slab(0, 0, w, h - 6, r, colour);

/** A cream sign with a wooden rim, to be read. */
export const plank = (w: number, h: number) =>
  slab(0, 6, w, h - 2, 24, tone(wood, -0.35)) + slab(0, 0, w, h - 2, 24, wood) + slab(6, 5, w - 12, h - 13, 19, raised);
/** Laid below a plank, it makes a speech bubble. (0, 0) is the middle of the plank's lower edge. */
export const bubbleTip = fill('M-26 -4H26L6 20Q0 26 -6 20Z', tone(wood, -0.2));

/** Title plate that sits across the upper rim of a board; its ends are folded cloth. */
export function ribbon(w: number, colour: string): string {
  const cloth = fill('M4 22H-34L-20 49L-34 78H30Z', tone(colour, -0.2)) + fill('M2 72L30 72V88Z', tone(colour, -0.5));
  const tail = (x: number, way: number) => `<g transform="translate(${x} 0) scale(${way} 1)">${cloth}</g>`;
  const plate = slab(0, 5, w, 72, 16, tone(colour, -0.34)) + slab(0, 0, w, 70, 16, colour);
  return tail(0, 1) + tail(w, -1) + plate + slab(8, 5, w - 16, 8, 4, tone(colour, 0.4), 'opacity="0.75"');
}

/** The wooden shelf at the foot of the screen. */
export const shelf = (w: number, h: number, colour = '#A9694F') =>
  slab(-10, -8, w + 20, h + 40, 34, SHADE, `opacity="0.3" filter="${blur(7)}"`) +
  slab(-6, 0, w + 12, h + 40, 34, tone(colour, 0.34)) +
  slab(-6, 6, w + 12, h + 40, 34, colour) +
  slab(-6, 20, w + 12, h + 40, 26, tone(colour, -0.16));

/** Tabs stand on an inset and share its colour when chosen. 72 high, the lower edge is hidden. */
export function tab(w: number, active: boolean): string {
  const colour = active ? sunk : '#DDA873';
  const top = active ? 0 : 9;
  const body = slab(0, top, w, 120, 24, tone(colour, -0.18)) + slab(0, top + 4, w, 120, 24, colour);
  const foot = active ? '' : slab(0, 58, w, 14, 0, tone(colour, -0.16));
  return inside(`M-10 -10H${w + 10}V${active ? 90 : 70}H-10Z`, body + foot);
}

// ---- buttons ----
export const buttonColours = {
  green: '#7ACB3F',
  blue: '#4FB0EE',
  gold: '#FFC13B',
  red: '#F4735A',
  grey: '#BDB6BC',
  sand: '#E2B985',
};
export type ButtonKind = keyof typeof buttonColours;

/** Big buttons are 96 high, small ones 64; pressed ones sink onto their lip. */
export function button(w: number, kind: ButtonKind, { small = false, pressed = false } = {}): string {
  const [h, lip, r] = small ? [64, 7, 22] : [96, 10, 30];
  const colour = buttonColours[kind];
  const top = pressed ? lip - 3 : 0;
  const face = h - lip;
  return (
    under(0, 0, w, h, r, 0.22, 4) +
    slab(0, lip, w, face, r, tone(colour, -0.42)) +
    slab(0, top, w, face, r, tone(colour, -0.12)) +
    slab(0, top, w, face - 4, r, colour) +
    slab(5, top + 5, w - 10, (face - 10) * 0.48, r * 0.75, tone(colour, 0.34), 'opacity="0.75"') +
    slab(r * 0.8, top + 9, small ? 14 : 24, 6, 3, '#FFFFFF', 'opacity="0.8"')
  );
}

/** A round button around (0, 0). */
export function round(r: number, kind: ButtonKind): string {
  const colour = buttonColours[kind];
  const light = oval(
    -r * 0.3,
    -r * 0.5,
    r * 0.3,
    r * 0.13,
    '#FFFFFF',
    `opacity="0.7" transform="rotate(-24 ${-r * 0.3} ${-r * 0.5})"`,
  );
  return fill(disc(0, 5, r), tone(colour, -0.42)) + plump(disc(0, 0, r), colour, { rim: r * 0.12 }) + light;
}

/** Signs on buttons and beside words, around (0, 0). */
export const marks = {
  close: (colour = ink) => stroke('M-16 -16L16 16M16 -16L-16 16', colour, 11),
  back: (colour = ink) => stroke('M7 -19L-12 0L7 19', colour, 11),
  plus: (colour = '#FFFFFF') => stroke('M-7 0H7M0 -7V7', colour, 5),
  chevron: (colour = ink) => stroke('M-5 -10L6 0L-5 10', colour, 7),
};

export const toggle = (on: boolean) =>
  slab(0, 0, 112, 64, 32, on ? '#5FA93A' : '#A9938F') +
  slab(0, 4, 112, 60, 30, on ? '#7ACB3F' : '#C4B1AA') +
  move(on ? 80 : 32, 31, round(25, 'sand'));

/** Pulled along a bar to set an amount; 68 x 72. */
export const sliderThumb = () =>
  slab(0, 4, 68, 66, 33, '#B98A62') +
  slab(0, 0, 68, 66, 33, raised) +
  times(3, (i) => slab(22 + i * 9, 22, 6, 22, 3, '#E2B985'));

// ---- bars ----
export const track = (w: number, h = 30) =>
  slab(0, 0, w, h, h / 2, '#5A3B47') + slab(2, 4, w - 4, h - 5, h / 2, '#7A5560');
/** What fills a track: it lies 4 units inside it. */
export const filling = (w: number, colour: string, h = 22) =>
  slab(0, 0, w, h, h / 2, tone(colour, -0.16)) +
  slab(0, 0, w, h - 4, h / 2, colour) +
  slab(8, 3, Math.max(0, w - 18), 5, 2.5, tone(colour, 0.6), 'opacity="0.8"');

// ---- cards ----
/** Card by quality: coloured frame, pale field lit from the upper left. */
export function card(w: number, h: number, rank: Rank): string {
  const colour = quality[rank];
  const field = mix(colour, '#FFF9EC', 0.66);
  const frame =
    slab(0, 4, w, h - 4, 25, tone(colour, -0.42)) +
    slab(0, 0, w, h - 7, 25, colour) +
    slab(4, 3, w - 8, h - 15, 22, tone(colour, 0.5), 'opacity="0.7"') +
    slab(4, 7, w - 8, h - 18, 22, colour);
  const light = fill(`M0 0H${w * 0.85}L0 ${h * 0.62}Z`, '#FFFFFF', 'opacity="0.42"');
  const floor = slab(9, h * 0.66, w - 18, h, 0, mix(colour, '#FFF9EC', 0.35));
  const window = `<g clip-path="${clip(pill(9, 9, w - 18, h - 22, 17))}">${slab(9, 9, w - 18, h - 22, 17, field)}${light}${floor}</g>`;
  return under(0, 0, w, h, 24, 0.2, 4) + frame + window;
}

const STAR = 'M0 -36L10 -13L36 -11L16 6L23 32L0 18L-23 32L-16 6L-36 -11L-10 -13Z';
/** The place of a star not yet earned, as large as the icon. */
export const hollowStar = () => fill(STAR, '#5A3B47', 'opacity="0.32"');
/** Green frame round what is chosen; the thing lies 8 units inside. */
export const chosen = (w: number, h: number, r: number) =>
  slab(5.5, 5.5, w - 11, h - 11, r - 1, 'none', 'stroke="#FFF9E4" stroke-width="11"') +
  slab(6, 6, w - 12, h - 12, r - 2, 'none', 'stroke="#7ACB3F" stroke-width="6"');
/** Something new waits here. */
export const alertDot = () => round(15, 'red');
/** Something to look at, with nothing to fetch. */
export const newsDot = () => round(15, 'blue');
