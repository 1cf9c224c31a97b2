// Ages, the goals of a campaign, runes and kinds of land.
import { type Rune, rune, scratched } from '../kit/camp-icons';
import { hexagon } from '../kit/cell';
import { paint, tone } from '../kit/colour';
import { countryside, FIELD } from '../kit/countries';
import { flatHouse, huts, longhouse, tent } from '../kit/homes';
import { arena, keep, meetingTree, rotunda, roundTower, stones, temple, ziggurat } from '../kit/landmarks';
import { disc, piece } from '../kit/shapes';
import { built, type Site, type Style } from '../kit/site';
import { area, blend, fill, glow, inside, move, oval, type Point, soft, stroke } from '../kit/svg';
import { mill, shed, stall } from '../kit/works';
import { type Art, alone, centred, family, twoDigits } from '../picture';

type Plan = (site: Site) => void;

// ---- ages, and the goals of a campaign: something grows before a wide land ----
const ages: [name: string, style: Style, plan: Plan][] = [
  [
    'StoneAge',
    { age: 'stone', size: 3 },
    (s) => {
      tent(s, -40, -56, 0.88);
      tent(s, 62, -34, 0.62);
      s.props(['fire', 14, 52], ['logs', -54, 52]);
    },
  ],
  [
    'BronzeAge',
    { age: 'bronze', seed: 6, size: 3 },
    (s) => {
      // Repeats the plan of building 24001 in bronze-town.ts, with the same seed, size and
      // torches. Keep the two alike if the age should be shown by that building.
      ziggurat(s);
      s.props(['torch', -54, 100], ['torch', 42, 100]);
    },
  ],
  [
    'IronAge',
    { age: 'iron', seed: 6, size: 3 },
    (s) => {
      temple(s);
      s.props(['torch', -60, 84], ['torch', 26, 84]);
    },
  ],
];
const goals: [style: Style, plan: Plan][] = [
  [
    { age: 'stone', seed: 2 },
    (s) => {
      huts(s, 2);
      s.props(['fire', -14, 88]);
    },
  ],
  [
    { age: 'stone', seed: 2 },
    (s) => {
      shed(s, 'logs');
      s.props(['grove', 56, -10]);
    },
  ],
  [
    { age: 'stone', seed: 2 },
    (s) => {
      stones(s);
      s.props(['fire', 0, 4]);
    },
  ],
  [
    { age: 'bronze', seed: 3 },
    (s) => {
      flatHouse(s, { room: true });
      s.props(['palm', -84, 30]);
    },
  ],
  [{ age: 'bronze', seed: 6, size: 3 }, (s) => ziggurat(s)],
  [
    { age: 'iron', seed: 4, walls: 'stone' },
    (s) => {
      mill(s);
      s.props(['sacks', 62, 6]);
    },
  ],
  [{ age: 'castle', seed: 3, size: 3 }, (s) => keep(s)],
  [{ age: 'stone', seed: 3, walls: 'logs' }, (s) => longhouse(s)],
  [{ age: 'stone', seed: 4 }, (s) => meetingTree(s)],
  [{ age: 'bronze', seed: 6, size: 2 }, (s) => roundTower(s, { h: 170, top: 'dome' })],
  [
    { age: 'bronze', seed: 2 },
    (s) => {
      stall(s, { open: true });
      s.props(['fruit', 84, -6]);
    },
  ],
  [{ age: 'iron', seed: 6, size: 3 }, (s) => temple(s)],
  [{ age: 'iron', seed: 2, size: 3, wallColour: '#F3D3A4' }, (s) => arena(s)],
  [{ age: 'iron', seed: 8, size: 3 }, (s) => rotunda(s, { colour: paint.gold })],
];
/**
 * An age gives one picture under its plain name, and a goal gives two: the building itself and the
 * land behind it. Both of these use the index of the goal, so moving an entry in the list changes
 * its name and its countryside.
 */
const quests = Object.fromEntries([
  ...ages.map(([name, style, plan]): [string, Art] => [
    name,
    centred(300, () => move(0, 30, built(style, plan), 'scale(.94)'), { bleed: 40 }),
  ]),
  ...goals.flatMap(([style, plan], i): [string, Art][] => {
    // Splits the list into two groups of seven: index 0 gives 101, 6 gives 107, 7 gives 201 and 13
    // gives 207. A fifteenth goal would get 201 again and replace the eighth.
    const id = `${i < 7 ? 1 : 2}${twoDigits((i % 7) + 1)}`;
    return [
      [
        `Pic_Quest_${id}-2x`,
        { w: 210, h: 180, draw: () => move(105, 116, built(style, plan), 'scale(.66)'), bleed: 30 },
      ],
      [`Bg_Quest_${id}-2x`, { ...FIELD, draw: () => countryside(i) }],
    ];
  }),
]);

// ---- small signs ----
const medallion = (colour: string, art: string) =>
  piece(disc(0, 0, 44), colour, 6) +
  fill(disc(0, 0, 34), tone(colour, 0.55)) +
  inside(`${disc(0, 0, 35)}M-60 -70H60V10H-60Z`, art);
/**
 * Builds the plans of the ages once more, far smaller, at .26 instead of .94. The clip in
 * medallion joins the disc with a box that ends at y 10, so roofs may rise above the medal while
 * the lower part is cut to its round edge. Colours go by index, and an age beyond the third gets
 * the stone colour.
 */
const ageIcons = ages.map(([name, style, plan], i): [string, Art] => [
  `Icon_${name}_01-2x`,
  centred(100, () =>
    medallion(['#C99A5A', '#E58A4A', '#8E97AB'][i] ?? paint.stone, move(0, 10, built(style, plan), 'scale(.26)')),
  ),
]);
/** A cell in one or two colours: what a new map is made of. */
function groundIcon(...colours: string[]): Art {
  // The upper face also clips the stripes of colour. These share a width of 100: two colours give
  // stripes from -50 to 0 and from 0 to 50.
  const top = soft(hexagon(0.19, -4), 7);
  const part = (colour: string, k: number) =>
    fill(`M${-50 + (k * 100) / colours.length} -50h${100 / colours.length}v100h-${100 / colours.length}Z`, colour);
  const walls = hexagon(0.19, -4).slice(2, 5);
  // The same three corners, 15 units lower and in reverse, so that the outline goes along the
  // upper edge and back along the lower one without crossing itself. The copy is needed because
  // reverse changes an array in place.
  const lower = [...walls].reverse().map(([x, y]): Point => [x, y + 15]);
  return centred(
    100,
    () =>
      fill(area([...walls, ...lower]), paint.earth) +
      inside(top, colours.map(part).join('')) +
      stroke(top, '#FFFFFF', 3, 'opacity="0.5"'),
  );
}
/**
 * The position in this list is the number in the name, from Icon_Terrain_00 to Icon_Terrain_06, so
 * new grounds belong at the end.
 */
const grounds = [
  [paint.meadow, paint.sand, paint.snow],
  [paint.snow],
  [paint.meadow],
  [paint.sand],
  [paint.meadow, paint.sand],
  [paint.sand, paint.snow],
  [paint.snow, paint.meadow],
];
const signs = Object.fromEntries([
  ...ageIcons,
  ...grounds.map((colours, i): [string, Art] => [`Icon_Terrain_0${i}-2x`, groundIcon(...colours)]),
]);
/**
 * Numbers follow the order of the keys in scratched: the first rune becomes Icon_Rune_01.
 * Reordering them in the kit would put other runes under the same names.
 */
const runes = Object.fromEntries(
  (Object.keys(scratched) as Rune[]).map((name, i): [string, Art] => [
    `Icon_Rune_${twoDigits(i + 1)}-2x`,
    centred(100, () => rune(name)),
  ]),
);

// ---- light that falls on the place of a wonder; its foot is in the middle of the lower edge ----
const wonderLight: Art = {
  w: 300,
  h: 400,
  draw: () => {
    // Narrow at the top and wide at the foot, and clear at the top so that the light has no
    // visible beginning. The lower curve sinks to y 392, which is still inside the box of 400.
    const pillar = fill(
      'M70 372Q110 200 96 0H204Q190 200 230 372Q150 412 70 372Z',
      blend(0, 0, 0, 380, [
        [0, '#FFE58A', 0],
        [0.5, '#FFE58A', 0.34],
        [1, '#FFF0B0', 0.75],
      ]),
    );
    // The glow on the ground comes first, so the pillar stands on it. Its centre at 364 and half
    // height of 36 end exactly at 400, the lower edge.
    return (
      oval(
        150,
        364,
        146,
        36,
        glow(150, 364, 146, [
          [0, '#FFF3C0', 0.9],
          [1, '#FFE58A', 0],
        ]),
      ) + pillar
    );
  },
};

export const goalPictures = [
  ...family('texture/quest', quests, 1),
  ...family('atlas/common', signs),
  ...family('atlas/home', runes),
  ...family('texture/wonder', alone({ 'WonderLight_01-2x': wonderLight }), 1),
];
