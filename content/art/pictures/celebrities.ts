// People of history: their portraits in the book, and their figures as parts for the skeletons.
import { readTables } from '../../tables/read';
import { type Person, portrait } from '../kit/busts';
import { celebrities } from '../kit/celebrities';
import type { Rank } from '../kit/colour';
import { armArt, behindHead, bodyArt, HELD_SIZE, headArt, legArt, lights, thingArt } from '../kit/figures';
import { greyed } from '../kit/looks';
import { type Art, family } from '../picture';
import { CELEBRITY_SCALE } from '../skeletons/celebrities';
import { part, props } from './villagers';

/**
 * Keyed by the Quality of the table. Any other quality falls back to blue where the portrait is
 * drawn.
 */
const ranks: Readonly<Record<string, Rank>> = { 3: 'blue', 4: 'purple', 5: 'gold' };
const everybody: Readonly<Record<string, Partial<Person>>> = celebrities;

/** Hats may rise above the frame. */
const framed = (set: string, draw: () => string): Art => ({ w: 236, h: 312, draw, bleed: 60, set });
/**
 * The tables are read as soon as this module loads, and a person without a drawing stops
 * everything there with an error, instead of leaving a gap in the book.
 */
const portraits = [...readTables().GreatPerson.values()].flatMap(({ SpineName, Quality, IconName = [] }) => {
  const person = everybody[SpineName];
  if (!person) throw new Error(`nobody has drawn ${SpineName}`);
  const draw = () => portrait(person, ranks[Quality] ?? 'blue');
  // The order in the table counts: the first name belongs to the grey portrait, the second to the
  // coloured one.
  const [grey = '', lit = ''] = IconName;
  return [[grey, framed(SpineName, () => greyed(draw()))] as const, [lit, framed(SpineName, draw)] as const];
});

const SIDES = ['front', 'side', 'back'] as const;
/**
 * Gives twelve parts for each person: head, body and foot from three sides, plus hair, hand and
 * thing, which are drawn once. Only the side view asks to be mirrored.
 */
function parts(person: Partial<Person>): Record<string, Art> {
  // Taken from the skeletons' module, so that parts and bones are sized by one number.
  const scale = CELEBRITY_SCALE;
  const seen = SIDES.flatMap((side): [string, Art][] => {
    const look = { scale, mirror: side === 'side' };
    return [
      [`head_${side}`, part(190, () => headArt(side, person), look)],
      [`body_${side}`, part(110, () => bodyArt(side, person), look)],
      [`foot_${side}`, part(80, () => legArt(side, person), look)],
    ];
  });
  return {
    ...Object.fromEntries(seen),
    hair: part(190, () => behindHead(person), { scale }),
    hand: part(80, () => armArt(person), { scale }),
    thing: part(100, () => thingArt(person), { scale: scale * HELD_SIZE }),
  };
}
/**
 * Either may be undefined, and the conditional spreads below then leave out its key instead of
 * adding an empty part.
 */
const { shadow, sign_light } = props;

export const celebrityPictures = [
  ...family('texture/celebrity', Object.fromEntries(portraits), 1.5),
  // The book shows them at four times the size that they have on the map.
  ...Object.entries(everybody).flatMap(([name, person]) =>
    family(
      `anim/celebrity/${name}`,
      { ...parts(person), ...(shadow && { shadow }), ...(sign_light && { sign_light }) },
      6,
    ),
  ),
  ...family(
    'anim/celebrity_effect',
    Object.fromEntries(Object.entries(lights).map(([name, art]) => [name, part(90, () => art, { scale: 0.6 })])),
  ),
];
