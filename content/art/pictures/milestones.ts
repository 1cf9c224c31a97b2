/*
 * Draws the round milestone windows, the moving parts for the bronze and iron ages, and small
 * floating islands for beside the path. A lesson supplies a sky and icons, which are stacked with
 * shared layers into one picture, then exported in grey and in colour. The shared layers are plain
 * strings built once while the module loads, so each constant must stand below those it uses. The
 * finished pictures are functions that draw only when called. Still and moving versions share the
 * same pieces, so changing one of these alters both.
 */
import { fire } from '../kit/fire';
import { flatHouse, house, tent } from '../kit/homes';
import { type IconName, icons } from '../kit/icons';
import { greyed } from '../kit/looks';
import { bush, pine, tree } from '../kit/plants';
import { disc, piece, ring, wreath } from '../kit/shapes';
import { built } from '../kit/site';
import { chance, each, fill, inside, move, oval, plump, stroke } from '../kit/svg';
import { anvil, blade, cauldron, sledge, spark, steam } from '../kit/trophies';
import { type Art, centred, family, twoDigits } from '../picture';

// ---- milestones: a round window with what was learned; grey until it is reached ----
interface Lesson {
  sky: string;
  /** What was learned, as icons around the middle: name, place, size. */
  things: [name: IconName, x: number, y: number, size: number][];
}
/**
 * Named because each colour is used twice, in the still window of its lesson and in the moving
 * parts of that age; the two would drift apart if either were written out by hand.
 */
const SKIES = { bronze: '#FFCF8F', iron: '#BFCBE6' };
/** In the order of their pictures. */
const lessons: Lesson[] = [
  {
    sky: '#FFB27A',
    things: [
      ['flame', 0, -2, 1.25],
      ['log', 2, 52, 0.62],
    ],
  }, // fire
  {
    sky: '#A5DCF2',
    things: [
      ['heart', 40, -40, 0.46],
      ['game', -30, 44, 0.5],
    ],
  }, // the friendly wolf, drawn below
  {
    sky: '#F4D9A8',
    things: [
      ['mortar', -4, 4, 1.1],
      ['glass', 46, 30, 0.6],
    ],
  }, // pottery
  {
    sky: '#C9E9F4',
    things: [
      ['people', 0, 8, 1.2],
      ['note', 44, -44, 0.46],
    ],
  }, // speech
  { sky: '#E2B98A', things: [['pigment', 4, 26, 0.86]] }, // painted caves
  {
    sky: '#CDEBA0',
    things: [
      ['sprout', 0, 6, 1.15],
      ['wheat', 46, -22, 0.6],
    ],
  }, // seeds
  {
    sky: '#F6E3BC',
    things: [
      ['book', 0, 8, 1.1],
      ['pencil', 34, -34, 0.66],
    ],
  }, // writing
  { sky: '#BFE3F2', things: [['wheel', 0, -2, 1.15]] }, // the wheel
  {
    sky: '#6F78B8',
    things: [
      ['moon', -16, -8, 1],
      ['star', 44, -34, 0.42],
      ['star', 40, 22, 0.3],
    ],
  }, // counting days
  { sky: SKIES.bronze, things: [] }, // bronze, drawn below
  {
    sky: '#E9C2E4',
    things: [
      ['cloth', 0, -8, 1.1],
      ['linen', 34, 46, 0.5],
    ],
  }, // weaving
  {
    sky: '#A5E0EC',
    things: [
      ['boat', 0, -4, 1.2],
      ['wave', -34, 44, 0.52],
    ],
  }, // sailing
  { sky: SKIES.iron, things: [] }, // so is iron
  {
    sky: '#FFE9A8',
    things: [
      ['coin', -12, -2, 1.05],
      ['coin', 40, 34, 0.56],
    ],
  }, // coins
  {
    sky: '#CDE6C2',
    things: [
      ['map', 0, 0, 1.15],
      ['flag', 40, 34, 0.5],
    ],
  }, // roads
  {
    sky: '#E6DCC8',
    things: [
      ['scroll', 0, -2, 1.05],
      ['hammer', 40, 34, 0.6],
    ],
  }, // laws
];
/**
 * Ear, pale cheek and eye are written for the right side only and mirrored by the scale of -1: the
 * eye at x 17 appears again at -17. This works because the head is centred on x 0, and the shift
 * by -4 and 6 is applied around the whole head afterwards. The nose comes last, so it lies over
 * the cheeks.
 */
const wolf = move(
  -4,
  6,
  piece('M-44 -14Q-36 -40 0 -38Q36 -40 44 -14Q34 16 12 38Q0 46 -12 38Q-34 16 -44 -14Z', '#8E97AB', 5) +
    each(
      [-1, 1],
      (way) =>
        `<g transform="scale(${way} 1)">${piece('M14 -32L40 -62Q48 -36 40 -12Z', '#8E97AB', 4)}${fill('M2 10Q20 -4 40 0Q32 20 8 37Q0 40 0 40Z', '#F2F4F8')}${oval(17, -5, 5, 6.5, '#3E2A3A')}</g>`,
    ) +
    piece('M-8 24Q0 20 8 24Q6 34 0 34Q-6 34 -8 24Z', '#4A3544', 2),
);
/**
 * The radii 112 and 94 enclose the window's 96, so a rim painted last covers the window's edge by
 * 2 and leaves no gap. The outer 112 also stays within half of the 230 used for the picture, which
 * is 115.
 */
const rim = (colour: string) => plump(ring(112, 94), colour, { rim: 7, reach: 300 });
const window = disc(0, 0, 96);
const sky = (colour: string) => fill(window, colour);
/**
 * The wedges reach out to 120, past the window's radius of 96, and are cut off by it; their ends
 * therefore never show.
 */
const rays = inside(window, wreath(12, fill('M-10 0L-26 -120H26L10 0Z', '#FFFFFF', 'opacity="0.22"')));
/**
 * The lighter hill is painted first and the darker one in front of it. Both run down to 110,
 * beyond the window, so that its edge trims them.
 */
const land = inside(
  window,
  fill('M-110 40Q-40 10 20 34T110 26V110H-110Z', '#A9D577') + fill('M-110 64Q-20 38 110 62V110H-110Z', '#86C455'),
);
const frame = rim('#E2A955') + stroke(window, '#A9713A', 4, 'opacity="0.5"');

/** What begins a new age: as a picture at rest, and in parts that move. */
const forge = {
  // Scales multiply when nested: in the still bronze picture below, 1.15 by 1.5 makes the fire
  // 1.725 times as wide, and .62 by 1.3 about 0.81 times as high. The moving frames use only the
  // scale given here.
  fire: (time: number) => `<g transform="scale(1.15 .62)">${fire(time)}</g>`,
  cauldron: () => `<g transform="scale(.94)">${cauldron()}</g>`,
  anvil: () => `<g transform="scale(.94)">${anvil()}</g>`,
  blade: () => `<g transform="scale(.94)">${blade()}</g>`,
  hammer: () => `<g transform="scale(.86)">${sledge()}</g>`,
};
const bronzeAge = move(0, 60, forge.fire(0), 'scale(1.5 1.3)') + move(0, 56, forge.cauldron());
/**
 * SVG applies the listed transforms from right to left: the hammer is turned, then mirrored, then
 * moved. Mirroring after the turn makes it lean the other way than -14 alone would.
 */
const ironAge =
  move(-4, 34, forge.anvil()) +
  move(-4, -30, forge.blade()) +
  `<g transform="translate(60 -36) scale(-1 1) rotate(-14)">${forge.hammer()}</g>`;
/**
 * The keys are places in the list of lessons, counted from 0, so 9 is the tenth lesson and belongs
 * to picture 10. Inserting or removing a lesson before one of these means shifting its key.
 */
const drawn: Readonly<Record<number, string>> = { 1: wolf, 9: bronzeAge, 12: ironAge };

/**
 * The order of joining is the order of painting: sky, rays, land, things, frame. A special drawing
 * goes beneath the icons, so the wolf's heart lies over the wolf. Lessons without one add an empty
 * string, and those with no icons show the drawing alone.
 */
function milestone(lesson: Lesson, i: number): string {
  const art = lesson.things.map(([name, x, y, size]) => move(x, y, icons[name](), `scale(${size})`)).join('');
  return sky(lesson.sky) + rays + land + inside(window, (drawn[i] ?? '') + art) + frame;
}
const milestones = Object.fromEntries(
  lessons.flatMap((lesson, i): [string, Art][] => {
    // One drawing serves both entries: A is its greyed form, B the coloured one, so they cannot
    // differ in shape. The index starts at 0 and the names at 01.
    const art = centred(230, () => milestone(lesson, i));
    return [
      [`Icon_History_Pic_A_${twoDigits(i + 1)}-2x`, { ...art, draw: () => greyed(art.draw()) }],
      [`Icon_History_Pic_B_${twoDigits(i + 1)}-2x`, art],
    ];
  }),
);
/**
 * Here the disc is painted after the rim, the reverse of the other windows; its radius of 95
 * overlaps the rim's inner 94 by 1 and closes the seam.
 */
const unknown = centred(
  230,
  () =>
    rim('#BDB2AC') +
    fill(disc(0, 0, 95), '#D9D0CC') +
    stroke('M-22 -26Q-18 -50 4 -50Q30 -48 28 -22Q26 -4 4 4V20M4 46V47', '#8E8299', 17),
);

/** Also as it looks while it is locked. */
const bothLooks = (list: Record<string, Art>): Record<string, Art> =>
  Object.fromEntries(
    Object.entries(list).flatMap(([name, art]) => [
      [name, art],
      [`${name}_grey`, { ...art, draw: () => greyed(art.draw()) }],
    ]),
  );
/**
 * The layers of a still window as separate pictures, all drawn around the same middle so that they
 * fit when laid over each other centred. Sky, land and frame also get a grey form; rays, spark and
 * mote exist in colour only. The size 196 holds the window's width of 192 with 2 to spare on each
 * side.
 */
const windowParts = (colour: string) => ({
  ...bothLooks({
    sky: centred(196, () => sky(colour)),
    land: centred(196, () => land),
    frame: centred(230, () => frame),
  }),
  rays: centred(196, () => rays),
  spark: centred(32, () => spark()),
  mote: centred(32, () => spark('#B48CFF')),
});
/**
 * Frame i shows the fire at time i / 12: frame 3 at 0.25, the last at about 0.92. Time 1 is left
 * out. The names fire_0 to fire_11 follow this number.
 */
const FIRE_FRAMES = 12;
const ageParts = [
  ...family(
    'anim/milestone_bronze',
    {
      ...windowParts(SKIES.bronze),
      ...bothLooks({ cauldron: centred(220, forge.cauldron) }),
      steam: centred(32, steam),
      ...Object.fromEntries(
        Array.from({ length: FIRE_FRAMES }, (_, i) => [`fire_${i}`, centred(180, () => forge.fire(i / FIRE_FRAMES))]),
      ),
    },
    1.5,
  ),
  ...family(
    'anim/milestone_iron',
    {
      ...windowParts(SKIES.iron),
      ...bothLooks({ anvil: centred(150, forge.anvil), hammer: centred(170, forge.hammer) }),
      blade: centred(100, forge.blade),
    },
    1.5,
  ),
];

// ---- small groups beside the path ----
const beside: ((r: ReturnType<typeof chance>) => string)[] = [
  (r) => tree(-30, 40, r) + tree(24, 50, r, 0.9) + bush(60, 56, r),
  (r) => pine(-34, 40, r) + pine(10, 30, r, 0.9) + pine(40, 54, r, 0.8),
  (r) => tree(0, 44, r, 1.1, 'blossom') + bush(-50, 52, r, 1, '#FFFFFF'),
  () =>
    move(
      0,
      30,
      built({ age: 'stone' }, (s) => tent(s)),
      'scale(.5)',
    ),
  () =>
    move(
      0,
      30,
      built({ age: 'bronze', seed: 3 }, (s) => flatHouse(s, { room: true })),
      'scale(.5)',
    ),
  () =>
    move(
      0,
      30,
      built({ age: 'iron', seed: 2 }, (s) => house(s, { wing: true })),
      'scale(.5)',
    ),
];
/** The path leads through the sky. */
const island =
  piece('M-82 52Q0 40 82 52Q74 76 34 80Q16 96 -12 88Q-70 84 -82 52Z', '#B98A5E', 6) + oval(0, 54, 82, 15, '#8FCB5A');
/**
 * The generator is made anew inside the drawing and seeded with the index, so drawing again gives
 * the same plants, while reordering the list gives them other seeds. The island goes first,
 * beneath the group.
 */
const decorations = Object.fromEntries(
  beside.map((draw, i): [string, Art] => [
    `Bg_History_${twoDigits(i + 1)}-2x`,
    centred(180, () => island + draw(chance(`beside ${i}`)), { bleed: 20 }),
  ]),
);

/**
 * The unknown window takes number 00, which the lessons cannot claim because theirs begin at 01.
 */
export const milestonePictures = [
  ...family('texture/milestone', { ...milestones, 'Icon_History_Pic_00-2x': unknown }, 1),
  ...family('atlas/milestone', decorations, 1),
  ...ageParts,
];
