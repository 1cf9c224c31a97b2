// What villagers wear: twelve outfits by the picture numbers of the design table. Heads are drawn around the neck.
import { paint, tone } from './colour';
import { piece, type Side } from './people';
import { disc, pill } from './shapes';
import { each, fill, oval, type Point, stroke } from './svg';

/** How the clothes are cut. */
export type Cut = 'tunic' | 'robe' | 'wrap' | 'poncho' | 'cloak';

/**
 * Every colour here is a finished paint string. Hats are functions because the art differs by
 * side. They draw in head coordinates, with the neck joint at (0, 0) and y negative upward, so the
 * top of the hair lies at -93.
 */
export interface Outfit {
  cut: Cut;
  cloth: string;
  trim: string;
  belt: string;
  legs: string;
  boots: string;
  /** Sleeves end at the shoulder. */
  isBare?: boolean;
  /** A pattern on the cloth. */
  marks?: string;
  /** What is worn on the head; `back` lies behind the face. */
  hat: (side: Side) => string;
  /**
   * Leave it out when nothing shows behind the head.
   */
  back?: (side: Side) => string;
  /** Hides the hair on top, so that no bun sticks out. */
  isCap?: boolean;
  isBearded?: boolean;
  /** What is carried on the back; the joint is the hip. */
  pack?: (side: Side) => string;
}

/** Over the brow, where bands and brims run. */
export const brims: Readonly<Record<Side, string>> = {
  front: 'M-44 -57Q0 -46 44 -57',
  side: 'M-46 -50Q-6 -46 37 -64',
  back: 'M-46 -50Q0 -34 46 -50',
};
/**
 * Each lower edge runs a unit or more below the matching curve in `brims`, so a band drawn after
 * the dome covers the seam. The tops reach about -100, clear of the hair at -93.
 */
const domes: Readonly<Record<Side, string>> = {
  front: 'M-48 -55Q-51 -99 0 -100Q51 -99 48 -55Q0 -44 -48 -55Z',
  side: 'M-49 -49Q-49 -99 -2 -99Q34 -98 41 -63Q-4 -43 -49 -49Z',
  back: 'M-48 -49Q-51 -99 0 -100Q51 -99 48 -49Q0 -33 -48 -49Z',
};
/** Places along the brim. */
const beads: Readonly<Record<Side, readonly Point[]>> = {
  front: [
    [-41, -57],
    [-26, -53],
    [-9, -51],
    [9, -51],
    [26, -53],
    [41, -57],
  ],
  side: [
    [-42, -51],
    [-25, -49],
    [-7, -50],
    [11, -54],
    [28, -61],
  ],
  back: [
    [-41, -47],
    [-25, -43],
    [-8, -41],
    [8, -41],
    [25, -43],
    [41, -47],
  ],
};
/**
 * The toned stroke goes first and is 3 wider, so 1.5 units of it show on either side as a rim.
 * Width 8 gives strokes of 11 and 8.
 */
export const band = (side: Side, colour: string, width = 8) =>
  stroke(brims[side], tone(colour, -0.14), width + 3) + stroke(brims[side], colour, width);
export const dome = (side: Side, colour: string) => piece(domes[side], colour, 5);
/** On top of the head. */
export const crown = (side: Side) => (side === 'side' ? -6 : 0);
/**
 * SVG applies the list from right to left: the art turns around its own (0, 0) and is then moved
 * to the place. Draw the art with its joint at zero; positive degrees turn clockwise.
 */
export const turned = (x: number, y: number, degrees: number, art: string) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees})">${art}</g>`;
/**
 * The quill sits at (0, 0) and the tip at -length, ready for `turned`. The midrib stops at 0.7 of
 * the length, so for 50 it ends at -35, short of the tip.
 */
const feather = (length: number, colour: string) =>
  piece(`M-7 0Q-13 ${-length * 0.6} 0 ${-length}Q13 ${-length * 0.6} 7 0Z`, colour, 3) +
  stroke(`M0 0V${-length * 0.7}`, tone(colour, -0.25), 2.5);
/**
 * The gold heart comes last to cover the place where the four petals meet.
 */
const flower = ([x, y]: Point, colour: string) =>
  each(
    [
      [-5, 0],
      [5, 0],
      [0, -5],
      [0, 5],
    ],
    ([a, b]) => oval(x + a, y + b, 5, 5, colour),
  ) + oval(x, y, 3.6, 3.6, paint.gold);

/**
 * Fans the feathers evenly around the upright. `spread` is the angle between neighbours, not of
 * the whole fan: three colours at 24 stand at -24, 0 and 24 degrees. An even number leaves none
 * upright, and later colours overlap earlier ones.
 */
export const feathers = (side: Side, colours: readonly string[], spread: number, length: number) =>
  colours
    .map((colour, i) => turned(crown(side), -78, (i - (colours.length - 1) / 2) * spread, feather(length, colour)))
    .join('');
/**
 * The tip is hinged at -90, inside the dome, so that its wide base stays joined to it at a slant.
 * Upright, it ends at -124. A negative lean tips it to the left, which is backward in the side
 * view.
 */
const cone = (side: Side, colour: string, lean: number) =>
  dome(side, colour) + turned(crown(side), -90, lean, piece('M-27 6Q-14 -22 0 -34Q14 -22 27 6Q0 16 -27 6Z', colour, 4));

/** By picture number. */
export const outfits: Readonly<Record<string, Outfit>> = {
  // Everyday clothes
  '01': {
    cut: 'tunic',
    cloth: paint.teal,
    trim: paint.cream,
    belt: paint.darkwood,
    legs: '#B98A62',
    boots: paint.darkwood,
    // A mere band leaves the hair uncovered, so `isCap` stays unset and a bun may show.
    hat: (side) => band(side, paint.red, 6),
  },
  // Festive dress
  '02': {
    cut: 'tunic',
    cloth: '#F2744F',
    trim: paint.gold,
    belt: paint.gold,
    legs: '#FFE9C8',
    boots: '#A9563F',
    marks: paint.cream,
    // The three colours repeat along the brim: six places give each colour twice, while the five
    // of the side view end on the second colour. i % 3 stays within the list, so the fallback is
    // not drawn.
    hat: (side) =>
      band(side, '#6FB255', 6) +
      each(beads[side], (place, i) => flower(place, ['#FFFFFF', paint.pink, '#FFD75E'][i % 3] ?? '#FFFFFF')),
  },
  // Chieftain's cloak
  '03': {
    cut: 'cloak',
    cloth: '#B8524A',
    trim: '#F4E2C2',
    belt: paint.gold,
    legs: '#8E6A50',
    boots: '#6B4438',
    hat: (side) => band(side, '#F4E2C2', 11),
    // Three feathers at -24, 0 and 24 degrees. They start at -78, below the top of the hair, so
    // the head hides their quills; the upright one ends at -122.
    back: (side) => feathers(side, ['#FFF6E6', paint.red, '#FFF6E6'], 24, 44),
  },
  // Nile linen
  '04': {
    cut: 'wrap',
    cloth: '#FFF8EA',
    trim: '#3F9FC8',
    belt: paint.gold,
    legs: '#FFF3DC',
    boots: '#D9A45A',
    isBare: true,
    isCap: true,
    // The blue strip is 8 wide, centred on the crown, and runs from -98 to -58, where it stops
    // just above the band.
    hat: (side) =>
      dome(side, '#FFF8EA') + band(side, paint.gold, 6) + fill(pill(crown(side) - 4, -98, 8, 40, 3), '#3F9FC8'),
    // The figure faces right in the side view, so there the cloth falls on the left only. The
    // other views use one symmetrical shape, of which the head leaves the two flaps visible.
    back: (side) =>
      side === 'side'
        ? piece('M-46 -56H-4L-14 6Q-34 12 -50 4Z', '#F0E6D2', 4)
        : piece('M-50 -56H50L58 4Q40 14 26 4H-26Q-40 14 -58 4Z', '#F0E6D2', 4),
  },
  // Aegean folds
  '05': {
    cut: 'robe',
    cloth: '#FBF1DC',
    trim: '#4F9FE0',
    belt: '#E2C79A',
    legs: '#F0DFC0',
    boots: '#B9794A',
    // Leaves tilt by turns: even places lean 50 degrees to the left and odd ones to the right.
    // Each grows from its bead, so changing `beads` moves them too.
    hat: (side) =>
      band(side, '#7FAE4A', 4) +
      each(beads[side], ([x, y], i) =>
        turned(x, y, i % 2 ? 50 : -50, piece('M0 0Q-6 -9 0 -17Q6 -9 0 0Z', '#8FC257', 2)),
      ),
  },
  // Indus cotton
  '06': {
    cut: 'robe',
    cloth: '#F7B64F',
    trim: '#D9476B',
    belt: '#D9476B',
    legs: '#FFE7BE',
    boots: '#A9563F',
    marks: '#FFF1D0',
    isCap: true,
    // The flower sits at the brow, so the back view leaves it out and the side view moves it
    // forward to x = 26.
    hat: (side) =>
      dome(side, '#E85D6F') +
      band(side, '#F27B87', 10) +
      stroke(`M-30 -66Q${crown(side)} -94 32 -72`, '#F9A3A6', 6) +
      (side === 'back' ? '' : flower([side === 'side' ? 26 : 0, -60], '#FFFFFF')),
  },
  // River fringes
  '07': {
    cut: 'robe',
    cloth: '#C98B4A',
    trim: '#FFE3AE',
    belt: '#7A4A3B',
    legs: '#E8C48E',
    boots: '#7A4A3B',
    marks: '#E9BE7E',
    isCap: true,
    // With its rim the band is 17 wide, enough to bury the lower edge of the dome.
    hat: (side) => dome(side, '#8E5A48') + band(side, '#B97A58', 14),
  },
  // Silk robe
  '08': {
    cut: 'robe',
    cloth: '#7FB6E8',
    trim: '#FFF6E6',
    belt: '#C8504E',
    legs: '#E9F1FA',
    boots: '#4B4560',
    // There is no dome, so the hair stays in sight. The ball reaches up to -113, and the red tie
    // is drawn over it, below its centre.
    hat: (side) =>
      piece(disc(crown(side), -99, 14), '#3F3145', 3) +
      stroke(`M${crown(side) - 13} -90H${crown(side) + 13}`, '#D94F4C', 7),
  },
  // Mountain poncho
  '09': {
    cut: 'poncho',
    cloth: '#D9573F',
    trim: '#FFD35E',
    belt: '#3FA9A0',
    legs: '#8A6A5A',
    boots: '#6B4438',
    marks: '#3FA9A0',
    isCap: true,
    // The flaps come last and hang over the ears of `bareHead`. From the side only the near ear
    // shows, at (-5, -30), so one flap is enough; the other views need one at each edge.
    hat: (side) =>
      dome(side, '#3FA9A0') +
      stroke(side === 'side' ? 'M-44 -68Q-4 -62 36 -76' : 'M-45 -72Q0 -60 45 -72', '#FFD35E', 7) +
      band(side, '#D9573F', 8) +
      piece(disc(crown(side), -103, 9), '#FFF1D0', 3) +
      (side === 'side'
        ? piece(pill(-14, -52, 15, 34, 7), '#3FA9A0', 3)
        : piece(pill(-52, -58, 14, 36, 7), '#3FA9A0', 3) + piece(pill(38, -58, 14, 36, 7), '#3FA9A0', 3)),
  },
  // Persian coat
  '10': {
    cut: 'tunic',
    cloth: '#8A6BC8',
    trim: '#FFCB45',
    belt: '#E9A23F',
    legs: '#F4D9B0',
    boots: '#7A4A6B',
    marks: '#B59BE6',
    isCap: true,
    // The tip leans 24 degrees to the left, and the band follows to cover the seam of the dome.
    hat: (side) => cone(side, '#F0B24A', -24) + band(side, '#D98A3A', 9),
  },
  // Feather finery
  '11': {
    cut: 'wrap',
    cloth: '#3FB38A',
    trim: '#FFD35E',
    belt: '#E2574C',
    legs: '#D9A06A',
    boots: '#B9794A',
    isBare: true,
    marks: '#7FE0B8',
    // The red dot lies on the middle of the band in front and moves ahead to x = 30 from the side.
    hat: (side) =>
      band(side, '#FFCB45', 10) +
      (side === 'back' ? '' : oval(side === 'side' ? 30 : 0, side === 'side' ? -60 : -52, 6, 6, '#E2574C')),
    // Five feathers stand at -42, -21, 0, 21 and 42 degrees. The colours mirror around the middle
    // one, so keep the list symmetrical for an even fan.
    back: (side) => feathers(side, ['#3FB38A', '#E2574C', '#4FC2D9', '#E2574C', '#3FB38A'], 21, 50),
  },
  // Purple tunic
  '12': {
    cut: 'tunic',
    cloth: '#A2478F',
    trim: '#F4D9A0',
    belt: '#F0B24A',
    legs: '#E9CBB0',
    boots: '#7A4A3B',
    isCap: true,
    hat: (side) => cone(side, '#C2618F', 0) + band(side, '#F4D9A0', 8),
  },
};
