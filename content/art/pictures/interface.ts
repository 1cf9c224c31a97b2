// What the widgets are built of: boards, buttons, bars, cards and marks. Stretching ones keep their edges.

import { CELL, cellDashes, cellLine, chosenCell, nearPart } from '../kit/cell';
import { quality, type Rank, SHADE, tone } from '../kit/colour';
import { type IconName, icon, icons } from '../kit/icons';
import { disc, piece, pill, poly, shine, wreath } from '../kit/shapes';
import { blend, blur, fill, glow, move, oval, slab, stroke } from '../kit/svg';
import * as ui from '../kit/ui';
import { type Art, centred, family } from '../picture';

const { glass, raised, sand, cream } = ui.colours;
const ranks: Rank[] = ['white', 'green', 'blue', 'purple', 'gold'];
const kinds: ui.ButtonKind[] = ['green', 'blue', 'gold', 'red', 'grey', 'sand'];

/** One record for each name, under the names `prefix-name`. */
const byName = <T extends string>(prefix: string, names: readonly T[], art: (name: T) => Art) =>
  Object.fromEntries(names.map((name) => [`${prefix}-${name}`, art(name)]));

/** Stretches both ways and keeps `edge` units on all sides. */
const field = (size: number, edge: number, draw: (w: number, h: number) => string, bleed = 0): Art => ({
  w: size,
  h: size,
  // Drawn at its own small size; the stretching is left to the slice. The size must exceed twice
  // the edge, or no middle is left to stretch: the board has 136 - 2 * 60 = 16.
  draw: () => draw(size, size),
  slice: [edge, edge, edge, edge],
  bleed,
});
/** Lies on a cell of the map. */
const onCell = (draw: () => string): Art => ({
  w: CELL.wide * 2,
  h: CELL.high * 2,
  // The box is twice the cell's measures, so moving by one of each puts 0/0 of the drawing in its
  // middle.
  draw: () => move(CELL.wide, CELL.high, draw()),
  density: 1,
});
/** Stretches in width only. */
const wide = (w: number, h: number, edge: number, draw: () => string, bleed = 0): Art => ({
  w,
  h,
  draw,
  slice: [edge, 0, edge, 0],
  bleed,
});
/**
 * Two corners and 8 units between them to stretch: a radius of 8 gives a box of 24.
 */
const white = (r: number) => field(r * 2 + 8, r, (w, h) => slab(0, 0, w, h, r, '#FFFFFF'));
const plate = (r: number, alpha: number) =>
  field(r * 2 + 8, r, (w, h) => slab(0, 0, w, h, r, glass, `opacity="${alpha}"`));

/**
 * The pressed pictures have the same size and edge as the others, so a widget can swap them
 * without shifting. Large buttons keep 128 - 2 * 52 = 24 units that stretch, small ones 88 - 2 *
 * 36 = 16. The names made here are also what the pattern in FIRST looks for.
 */
const buttons = {
  ...byName('button', kinds, (kind) => wide(128, 96, 52, () => ui.button(128, kind), 18)),
  ...byName('button-pressed', kinds, (kind) => wide(128, 96, 52, () => ui.button(128, kind, { pressed: true }), 18)),
  ...byName('button-small', kinds, (kind) => wide(88, 64, 36, () => ui.button(88, kind, { small: true }), 18)),
  ...byName('button-small-pressed', kinds, (kind) =>
    wide(88, 64, 36, () => ui.button(88, kind, { small: true, pressed: true }), 18),
  ),
  ...byName('round', kinds, (kind) => centred(64, () => ui.round(32, kind), { bleed: 8 })),
};

/**
 * A closed square with round corners, as a bare path, so that two of them can be joined. In the
 * frame the outer one runs from 0 to 60 and the inner one from 6 to 54, and the even-odd rule
 * leaves a rim 6 wide between them. Its corners end at 22 and 23, inside the edge of 26, so
 * stretching doesn't bend them.
 */
const rounded = (from: number, to: number, r: number) =>
  `M${from + r} ${from}H${to - r}Q${to} ${from} ${to} ${from + r}V${to - r}Q${to} ${to} ${to - r} ${to}H${from + r}Q${from} ${to} ${from} ${to - r}V${from + r}Q${from} ${from} ${from + r} ${from}Z`;
/**
 * The keys are the names of the pictures. Ribbons and nameplates take the colour of their rank
 * through tone, with a stronger shift for white, -0.4 against -0.12 on ribbons, because writing on
 * them would hardly show on a pale ground.
 */
const fields = {
  board: field(136, 60, ui.board, 24),
  inset: field(56, 24, (w, h) => ui.inset(w, h)),
  'inset-raised': field(56, 24, (w, h) => ui.inset(w, h, raised)),
  plank: field(64, 27, ui.plank, 6),
  'bubble-tip': { w: 52, h: 30, draw: () => move(26, 4, ui.bubbleTip) },
  glass: plate(26, 0.72),
  pill: plate(26, 0.78),
  plate: plate(16, 1),
  token: field(64, 28, (w, h) => ui.lipped(w, h, 26, cream)),
  menu: field(56, 24, (w, h) => ui.lipped(w, h, 22, sand)),
  lipped: field(52, 22, (w, h) => ui.lipped(w, h, 20, '#FFFFFF', '#B9A7C4')),
  chosen: field(76, 34, (w, h) => ui.chosen(w, h, 28)),
  /** Shines around what the guide points at. */
  guide: field(
    96,
    44,
    (w, h) =>
      slab(8, 8, w - 16, h - 16, 34, 'none', `stroke="#FFE58A" stroke-width="16" opacity="0.45"`) +
      slab(8, 8, w - 16, h - 16, 34, 'none', 'stroke="#FFFBE6" stroke-width="7"'),
  ),
  slot: field(
    76,
    30,
    (w, h) =>
      slab(4, 4, w - 8, h - 8, 22, raised, 'opacity="0.5"') +
      slab(4, 4, w - 8, h - 8, 22, 'none', `stroke="${tone(sand, -0.2)}" stroke-width="5"`),
  ),
  shade: field(96, 46, (w, h) => slab(24, 24, w - 48, h - 48, 22, SHADE, `opacity="0.5" filter="${blur(9)}"`)),
  ...Object.fromEntries([8, 16, 22, 28].map((r) => [`flat-${r}`, white(r)])),
  /** Gives a picture below it round corners. */
  frame: field(60, 26, () => fill(`${rounded(0, 60, 22)}${rounded(6, 54, 17)}`, '#FFFFFF', 'fill-rule="evenodd"')),
  shelf: wide(120, 150, 40, () => ui.shelf(120, 150), 24),
  'tab-on': wide(72, 72, 30, () => ui.tab(72, true)),
  'tab-off': wide(72, 72, 30, () => ui.tab(72, false)),
  'ribbon-red': wide(100, 76, 40, () => ui.ribbon(100, '#F0705A'), 38),
  ...byName('ribbon', ranks, (rank) =>
    wide(100, 76, 40, () => ui.ribbon(100, tone(quality[rank], rank === 'white' ? -0.4 : -0.12)), 38),
  ),
  ...byName('nameplate', ranks, (rank) =>
    field(52, 22, (w, h) => ui.lipped(w, h, 20, tone(quality[rank], rank === 'white' ? -0.45 : -0.2))),
  ),
};

/**
 * Each key becomes part of a name, so green gives bar-green; two of these names also stand in
 * FIRST.
 */
const barColours = {
  green: '#7ACB3F',
  blue: '#4FB0EE',
  gold: '#FFC13B',
  red: '#F4735A',
  purple: '#B583EE',
  grey: '#BDB6BC',
};
/**
 * The filling is 8 units smaller than the track in both directions, 40 by 22 against 48 by 30,
 * which leaves a margin of 4 all around when it is centred.
 */
const bars = {
  bar: wide(48, 30, 18, () => ui.track(48)),
  ...Object.fromEntries(
    Object.entries(barColours).map(([name, colour]) => [`bar-${name}`, wide(40, 22, 16, () => ui.filling(40, colour))]),
  ),
  'slider-thumb': { w: 68, h: 72, draw: ui.sliderThumb },
  'toggle-on': { w: 112, h: 64, draw: () => ui.toggle(true) },
  'toggle-off': { w: 112, h: 64, draw: () => ui.toggle(false) },
};

/**
 * Without a slice these can't stretch, so each size of card is drawn on its own by the same
 * function.
 */
const cards = {
  ...byName('card', ranks, (rank) => ({ w: 150, h: 188, draw: () => ui.card(150, 188, rank), bleed: 16 })),
  ...byName('item', ranks, (rank) => ({ w: 96, h: 108, draw: () => ui.card(96, 108, rank), bleed: 16 })),
};

/** Small signs of a quality: a stone in its colour, and a card. */
const signs = {
  ...byName('rank', ranks, (rank) =>
    centred(
      60,
      () =>
        piece(poly(7, [0, -27], [24, -14], [24, 14], [0, 27], [-24, 14], [-24, -14]), tone(quality[rank], -0.08)) +
        shine(-9, -12, 6, 4),
    ),
  ),
  ...byName('mini-card', ranks, (rank) =>
    centred(
      60,
      () =>
        piece(pill(-19, -26, 38, 52, 8), tone(quality[rank], -0.08)) +
        slab(-13, -20, 26, 32, 5, '#FFF6E4') +
        move(0, -4, icons.house(), 'scale(.22)'),
    ),
  ),
};

/** Icons that lie flat on something have no shadow. */
const emblem = (name: IconName, size: number) => centred(size, () => move(0, 0, icons[name](), `scale(${size / 100})`));
/**
 * The light fades to nothing at 256, which is half of the 512 box of the picture, so the rays end
 * without a visible cut.
 */
const rays = wreath(
  12,
  fill(
    'M0 0L-26 -252Q0 -258 26 -252Z',
    glow(0, 0, 256, [
      [0, '#FFFFFF', 0.9],
      [1, '#FFFFFF', 0],
    ]),
  ),
);
/**
 * The radius of 48 is that of the circle it fills. The picture flattens circle and gradient
 * together to .45, so the shade stays even all around.
 */
const softShade = glow(0, 0, 48, [
  [0, SHADE, 0.5],
  [0.55, SHADE, 0.36],
  [1, SHADE, 0],
]);
/** A camp in the hills, as if pressed into the board that it lies on. */
function still() {
  const ink = '#A9683C';
  // Fades from the given strength at the top to nothing at the foot, so hills and ground have an
  // upper edge but melt into the board below.
  const faint = (top: number, foot: number, alpha: number) =>
    blend(0, top, 0, foot, [
      [0, ink, alpha],
      [1, ink, 0],
    ]);
  // Drawn with its foot close to 0/0, so that x and y say where it stands and a larger size grows
  // upwards from there. The pine works in the same way.
  const tree = (x: number, y: number, size: number) =>
    move(x, y, oval(0, -40, 21, 27, ink) + slab(-4, -20, 8, 24, 3, ink), `scale(${size})`);
  const pine = (x: number, y: number, size: number) =>
    move(x, y, fill('M0 -84L24 -34H12L30 -6H-30L-12 -34H-24Z', ink) + slab(-4, -8, 8, 12, 2, ink), `scale(${size})`);
  // The outline turns up to y -34 between the two sides, which leaves an open entrance where the
  // board shows through.
  const tent = fill('M-4 -78L4 -78L52 2H12L0 -34L-12 2H-52Z', ink) + stroke('M-8 -90L4 -72M8 -90L-4 -72', ink, 4);
  const smoke = stroke('M0 0C-14 -16 14 -26 2 -44C-8 -58 10 -66 6 -80', ink, 5, 'opacity="0.5"');
  const fire = move(0, 0, fill('M0 -26C14 -12 14 0 0 2C-14 0 -12 -10 -5 -14Z', ink) + stroke('M-16 5L16 5', ink, 6));
  const birds = stroke('M386 40Q394 32 400 40Q406 32 414 40M424 58Q430 52 435 58Q440 52 446 58', ink, 4);
  const hills = 'M0 190C70 150 100 82 170 92C220 98 230 60 300 58C380 56 400 104 450 106C510 108 530 160 560 190Z';
  const ground = 'M20 190C90 150 190 138 290 140C390 138 490 152 540 190Z';
  const camp =
    [tree(128, 158, 0.9), pine(168, 152, 0.9), tree(398, 150, 1.1), pine(440, 158, 0.75)].join('') +
    move(256, 146, tent) +
    move(334, 146, fire) +
    move(334, 112, smoke) +
    birds;
  // The opacity belongs to the whole group, so trees, tent and smoke fade as one picture and don't
  // darken where they overlap. The ground comes last and covers the feet of the camp.
  return `${fill(hills, faint(56, 180, 0.2))}<g opacity="0.24">${camp}</g>${fill(ground, faint(138, 190, 0.26))}`;
}
const things = {
  still: { w: 560, h: 190, draw: still },
  close: centred(48, () => ui.marks.close()),
  back: centred(48, () => ui.marks.back()),
  chevron: centred(28, () => ui.marks.chevron()),
  'chevron-white': centred(28, () => ui.marks.chevron('#FFF7EA')),
  'check-white': centred(48, () => stroke('M-13 1L-4 10L14 -10', '#FFF7EA', 8)),
  plus: centred(28, () => ui.marks.plus()),
  minus: centred(28, () => stroke('M-7 0H7', '#FFFFFF', 5)),
  'close-white': centred(48, () => ui.marks.close('#FFF7EA')),
  check: emblem('check', 64),
  lock: emblem('lock', 56),
  alert: centred(32, ui.alertDot, { bleed: 4 }),
  news: centred(32, ui.newsDot, { bleed: 4 }),
  star: emblem('star', 40),
  'star-off': centred(40, () => move(0, 0, ui.hollowStar(), 'scale(.4)')),
  glow: centred(
    256,
    () =>
      oval(
        0,
        0,
        128,
        128,
        glow(0, 0, 128, [
          [0, '#FFFFFF', 0.95],
          [0.4, '#FFFFFF', 0.45],
          [1, '#FFFFFF', 0],
        ]),
      ),
    { density: 1 },
  ),
  rays: centred(512, () => rays, { density: 1 }),
  shadow: centred(96, () => move(0, 0, oval(0, 0, 48, 48, softShade), 'scale(1 .45)')),
  circle: centred(96, () => oval(0, 0, 48, 48, '#FFFFFF')),
  ring: centred(96, () => stroke(disc(0, 0, 43), '#FFFFFF', 8)),
  pixel: { w: 8, h: 8, draw: () => slab(0, 0, 8, 8, 0, '#FFFFFF') },
  fade: {
    w: 8,
    h: 56,
    // Clear at the top and fully white at the foot.
    draw: () =>
      slab(
        0,
        0,
        8,
        56,
        0,
        blend(0, 0, 0, 56, [
          [0, '#FFFFFF', 0],
          [1, '#FFFFFF'],
        ]),
      ),
  },
  'cell-line': onCell(cellLine),
  'cell-line-near': onCell(() => nearPart(cellLine())),
  'cell-chosen': onCell(() => chosenCell()),
  'cell-chosen-near': onCell(() => nearPart(cellDashes())),
};

/** What the loading page, its questions, the home screen and the one before a session show. All else may come later. */
const FIRST =
  /^(tab-(on|off)|inset-raised|slider-thumb|bar(-gold|-green)?|flat-(8|16|28)|board|close|alert|news|circle|ribbon-red|button-(pressed-)?(sand|green|gold)|plank|pixel|shelf|fade|glass|chevron(-white)?|inset|check|pill|round-green|plus)$/;
/**
 * These icons are put into the set 'home'; an icon that isn't listed gets no set. The type only
 * admits names that exist, so a misspelt one doesn't compile.
 */
const HOME: readonly IconName[] = [
  'temple',
  'hammer',
  'sprout',
  'bag',
  'trophy',
  'book',
  'cards',
  'smile',
  'crown',
  'medal',
  'gift',
  'gem',
  'chest',
  'scroll',
  'cart',
  'hourglass',
  'map',
  'gear',
  'people',
  'flame',
  'axe',
  'frown',
  'clock',
  'house',
  'chart',
  'target',
  'shield',
  'lock',
  'focuscoin',
  'note',
];

/**
 * Names must be unique across all six groups, since a later group silently replaces an equal name
 * from an earlier one.
 */
const all: Record<string, Art> = { ...fields, ...buttons, ...bars, ...cards, ...signs, ...things };
/**
 * The pattern has to match the whole name: button-green and button-pressed-green go into the set
 * 'first', button-small-green doesn't. After renaming a picture, change FIRST as well, because a
 * name that no longer matches just drops out of the set without an error. The spread makes a copy,
 * so the records above stay as they are.
 */
const first = Object.entries(all).map(([name, art]) => [name, { ...art, set: FIRST.test(name) ? 'first' : art.set }]);

/**
 * The icons form a family of their own, so an icon and a widget may share a name, as lock, star
 * and check do.
 */
export const interfacePictures = [
  ...family('ui', Object.fromEntries(first)),
  ...family(
    'icon',
    Object.fromEntries(
      (Object.keys(icons) as IconName[]).map((name) => [
        name,
        centred(100, () => icon(name), HOME.includes(name) ? { set: 'home' } : {}),
      ]),
    ),
  ),
];
