// The guide of new players: somebody from the town speaks, a hand shows where to tap.
import { bust } from '../kit/busts';
import { paint, SHADE } from '../kit/colour';
import { pill } from '../kit/shapes';
import { move, plump, slab } from '../kit/svg';
import { type Art, family } from '../picture';

const speaker = () =>
  bust({
    skin: '#F3BC8C',
    face: 'soft',
    hair: ['updo', '#6B4438'],
    hat: ['band', paint.gold],
    dress: ['tunic', paint.red, paint.cream],
    earrings: paint.gold,
    thing: 'finger',
  });

const soft = (d: string, colour: string, rim = 5) => plump(d, colour, { rim, light: 0.25, dark: 0.2, reach: 260 });
const glove = '#FFF0D8';
/**
 * The radius stays half a unit below half the width, which makes the ends nearly round: a width of
 * 33 gives 16.
 */
const finger = (x: number, y: number, w: number, h: number) => soft(pill(x, y, w, h, w / 2 - 0.5), glove);
/** Its fingertip lies at 0/0 and points to the upper left. */
function hand() {
  const sleeve = soft('M-20 168H82L88 236H-26Z', paint.teal, 7) + soft(pill(-24, 142, 108, 32, 15), paint.gold);
  const palm = soft('M-16 70H80Q88 74 84 96L76 130Q70 148 50 148H8Q-10 146 -20 126L-34 96Z', glove, 7);
  const thumb = `<g transform="rotate(38 -30 100)">${finger(-46, 66, 28, 62)}</g>`;
  // Neighbours overlap by 3 units and are drawn from right to left, so each lies on the one
  // before. Only the last starts at y 0; it is the one that points, and the others look folded.
  const fingers = finger(62, 62, 23, 50) + finger(39, 55, 26, 50) + finger(14, 49, 28, 50) + finger(-16, 0, 33, 104);
  const shadow = `<g opacity="0.25" transform="translate(12 10)">${slab(-16, 0, 33, 100, 16, SHADE)}${slab(-24, 60, 108, 170, 26, SHADE)}</g>`;
  // The turn is about 0/0, where the fingertip lies, so the tip stays in place. The same holds for
  // the scaling in the guide record, which needs the tip at exactly 10/20.
  return `<g transform="rotate(-32)">${shadow + sleeve + palm + thumb + fingers}</g>`;
}

const guide: Record<string, Art> = {
  speaker: { w: 230, h: 236, draw: () => move(115, 96, speaker(), 'scale(.9)'), bleed: 10 },
  /** The fingertip lies at 10/20 of its box. */
  hand: { w: 190, h: 220, draw: () => move(10, 20, hand(), 'scale(.8)'), bleed: 20 },
};
export const guidePictures = family('atlas/tutorial', guide);
