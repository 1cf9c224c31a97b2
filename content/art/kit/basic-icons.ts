// Icons: a few plump shapes each, drawn in a box of 100 x 100 around (0, 0), filling about 84.
import { paint } from './colour';
import { disc, gear, piece, pill, poly, shine, spikes, turned } from './shapes';
import { around, clip, each, fill, oval, slab, stroke } from './svg';

const { gold, red, blue, teal, violet, cream, wood, leaf, bronze } = paint;
const heart = 'M0 36C-16 24 -42 6 -40 -14C-38 -34 -12 -38 0 -18C12 -38 38 -34 40 -14C42 6 16 24 0 36Z';
/**
 * The top stays at y = -30 and only the lower end moves: 76 ends at 46, 80 at 50. Callers add the
 * tool head afterwards, so that it covers the top, and turn the whole.
 */
const handle = (length = 76) => piece(pill(-6, -30, 12, length, 6), wood, 3);
/**
 * Scaling happens before the move, so a point lands at x + k * px, y + k * py. In worker, with y =
 * 6 and k = 1.06, the head's centre at -14 lands at about -8.8. Hair follows the head, which
 * follows the shoulders.
 */
const bust = (x: number, y: number, k: number, colour: string, skin: string) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${piece('M-30 40Q-32 6 0 4Q32 6 30 40Q0 46 -30 40Z', colour)}${piece(
    disc(0, -14, 20),
    skin,
  )}${fill('M-21 -14Q-22 -38 0 -37Q22 -38 21 -14Q12 -26 -4 -25Q-16 -24 -21 -14Z', '#7A4A3B')}</g>`;
/**
 * A separate function because it serves both as an icon and inside silence. The oval heads come
 * last and cover the feet of the stems.
 */
const note = () =>
  piece('M-14 -38L34 -44V20H23V-24L-3 -20V30H-14Z', violet, 4) +
  piece(disc(-17, 29, 15, 12), violet, 4) +
  piece(disc(20, 21, 15, 12), violet, 4);

/**
 * The lid runs from y = -22 to -1 and the box starts at -6, so they overlap by 5, and the lid
 * sticks out by 7 on each side. The ribbon has to follow both to cross them, while the bow comes
 * first so that the lid hides its knot. The darker strip marks the ribbon where the lid ends.
 */
const present = (box: string, lid: string) =>
  piece('M0 -20Q-34 -20 -30 -38Q-20 -52 0 -20Q20 -52 30 -38Q34 -20 0 -20Z', gold, 3) +
  piece(pill(-34, -6, 68, 46, 7), box, 5) +
  piece(pill(-41, -22, 82, 21, 7), lid, 4) +
  slab(-8, -22, 16, 62, 1, gold) +
  slab(-8, -2, 16, 5, 0, '#E09A2E');

/**
 * Corners point up and down, 24 from the centre, and the flat sides stand 21 from it, which is
 * close to a regular hexagon. The set icon relies on these sizes for its spacing.
 */
const hexagon = (x: number, y: number, colour: string) =>
  piece(
    poly(5, [x, y - 24], [x + 21, y - 12], [x + 21, y + 12], [x, y + 24], [x - 21, y + 12], [x - 21, y - 12]),
    colour,
    4,
  );

/**
 * Only the skin and the mouth differ between moods. A mouth whose control point lies below its
 * ends smiles; one above them frowns.
 */
const face = (skin: string, mouth: string) =>
  piece(disc(0, 0, 41), skin, 6) +
  oval(-14, -8, 5, 7, '#5A3B47') +
  oval(14, -8, 5, 7, '#5A3B47') +
  stroke(mouth, '#5A3B47', 6) +
  shine(-24, -24);

/**
 * Entries are functions without arguments that return markup, so nothing is drawn until one is
 * called. Within an icon the order of the joined strings is the order of painting: a later part
 * covers an earlier one, and swapping two can hide a detail or bare a raw end.
 */
export const basicIcons = {
  // money and goods
  coin: () =>
    piece(disc(0, 0, 41), '#FFC83A', 6) +
    fill(disc(0, 0, 30), '#E99A25') +
    fill(disc(1, 2, 28), '#FFB930') +
    piece(spikes(5, 20, 10, 4), '#FFE27A', 3) +
    shine(-24, -24, 9, 5, -45),
  /** Its face is a clock's: it is earned with time. */
  focuscoin: () =>
    piece(disc(0, 0, 41), '#5FB8AE', 6) +
    fill(disc(0, 0, 30), '#3D8F88') +
    fill(disc(1, 2, 28), '#E9F7EC') +
    stroke('M0 2V-14M0 2L11 9', '#3D6F77', 6) +
    shine(-24, -24, 9, 5, -45),
  // The three lower facets share the corner (0, 38), and their outer corners stop at 40 where the
  // stone reaches 42, which leaves its rim showing. Neighbours share the corners at x = -16 and
  // 16; move these together or a gap opens.
  gem: () =>
    piece(poly(7, [-24, -32], [24, -32], [42, -8], [0, 40], [-42, -8]), '#A77BEA') +
    fill('M-40 -8H-16L0 38Z', '#8E5BD8') +
    fill('M16 -8H40L0 38Z', '#7A49C4') +
    fill('M-16 -8H16L0 38Z', '#B78CF2') +
    fill('M-22 -30L-16 -8L0 -30L16 -8L22 -30Z', '#D9BBFF') +
    shine(-24, -18, 8, 4),
  apple: () =>
    stroke('M2 -20Q2 -34 10 -40', '#8A5640', 6) +
    piece(
      'M0 -20C-14 -32 -40 -24 -40 4C-40 26 -22 42 -10 40Q0 36 10 40C22 42 40 26 40 4C40 -24 14 -32 0 -20Z',
      red,
      6,
    ) +
    piece('M6 -26Q14 -44 36 -38Q30 -20 6 -26Z', leaf, 3) +
    shine(-22, -6, 7, 11, 25),
  tomato: () =>
    piece('M0 -22C-26 -32 -43 -14 -43 8C-43 30 -24 41 0 41C24 41 43 30 43 8C43 -14 26 -32 0 -22Z', red, 6) +
    stroke('M0 -22Q0 -34 7 -41', '#4E8A36', 7) +
    piece('M0 -27L13 -33L12 -22L28 -17L11 -14L5 0L-3 -13L-21 -6L-13 -19L-26 -27L-9 -26Z', leaf, 3) +
    shine(-26, 2, 6, 10, 20),
  // The group opens in the first string and closes in the last, so new parts must go between them.
  // The cut end, centred at y = 1 with a half height of 19, spans -18 to 20, exactly the thickness
  // of the trunk.
  log: () =>
    turned(
      -24,
      `<g transform="scale(1.12)">` +
        piece(pill(-42, -18, 78, 38, 16), '#B9794A', 6) +
        stroke('M-30 -4H2M-16 8H10', '#945A3C', 4) +
        piece(disc(28, 1, 14, 19), '#F3CE98', 3) +
        `<ellipse cx="28" cy="1" rx="7" ry="10" fill="none" stroke="#C98E58" stroke-width="3.5"/></g>`,
    ),
  // The shaded side is drawn out to x = 60 and y = 50, well past the boulder's 43 and 38, so it
  // needs the clip to the same outline. The small rock comes last to stand in front.
  rocks: () => {
    const body = poly(9, [-43, 32], [-38, -4], [-14, -32], [16, -36], [38, -6], [43, 32], [0, 38]);
    return (
      piece(body, '#B5ABB8') +
      `<g clip-path="${clip(body)}">${fill('M24 -12L60 -20V50H14Z', '#8E8299')}</g>` +
      fill(poly(6, [-34, -3], [-13, -28], [14, -32], [24, -12], [-6, 2]), '#EAE4EC') +
      piece(poly(6, [-46, 38], [-40, 16], [-22, 10], [-8, 22], [-6, 38]), '#C6BDC9', 4)
    );
  },
  // The lower bricks leave a gap of 2 between them, from -1 to 1, and the upper one ends at y = 3,
  // 3 above them. The index gives each brick its own colour.
  bricks: () =>
    each(
      [
        [-46, 6],
        [1, 6],
        [-22, -30],
      ],
      ([x, y], i) => piece(pill(x, y, 45, 33, 7), around(['#E98A5B', '#DC7550', '#F29C68'], i), 4),
    ),
  // Each bar is drawn around its own x and y, 30 wide at the top and 48 at the base. The lower two
  // stand 46 apart and overlap by 2; the upper one ends at y = 0, just above their tops at 1.
  ingots: () =>
    each(
      [
        [-23, 17],
        [23, 17],
        [0, -18],
      ],
      ([x, y]) =>
        piece(poly(6, [x - 15, y - 16], [x + 15, y - 16], [x + 24, y + 18], [x - 24, y + 18]), bronze, 4) +
        slab(x - 10, y - 10, 20, 6, 3, '#FFE2A8'),
    ),
  // Pairs of grains sit 18 apart but are 26 high, so each lower pair overlaps the one above by 8.
  // The right grain is the left one with x negated, in its own colour, so a change of shape has to
  // be made in both.
  wheat: () =>
    turned(
      14,
      stroke('M0 42V-20', '#C9962F', 6) +
        each(
          [-26, -8, 10],
          (y) =>
            piece(`M-2 ${y + 12}Q-26 ${y + 6} -22 ${y - 14}Q-2 ${y - 8} -2 ${y + 12}Z`, gold, 3) +
            piece(`M2 ${y + 12}Q26 ${y + 6} 22 ${y - 14}Q2 ${y - 8} 2 ${y + 12}Z`, '#F5B438', 3),
        ) +
        piece('M0 -20Q-12 -32 0 -46Q12 -32 0 -20Z', '#FFD765', 3),
    ),
  bolt: () => piece(poly(6, [8, -44], [-28, 6], [-4, 6], [-10, 44], [30, -12], [4, -12], [18, -44]), gold, 5),
  star: () => piece(spikes(5, 44, 22, 8), gold, 6) + shine(-12, -12, 7, 5),
  heart: () => piece(heart, '#F2678A', 6) + shine(-22, -16, 8, 6),
  // focus
  clock: () =>
    piece(pill(-30, -44, 18, 16, 7), red, 3) +
    piece(pill(12, -44, 18, 16, 7), red, 3) +
    piece(disc(0, 2, 39), red, 6) +
    fill(disc(0, 2, 28), '#E8D4B5') +
    fill(disc(0.5, 3.5, 26.5), cream) +
    stroke('M0 3V-14M0 3L12 10', paint.ink, 6) +
    oval(0, 3, 4, 4, red),
  // The sand keeps inside the glass, 3 from the middle at the neck where the glass is 5. The
  // wooden caps reach 2 over the ends of the glass and must follow it.
  hourglass: () =>
    fill('M-24 -32H24Q24 -10 5 0Q24 10 24 32H-24Q-24 10 -5 0Q-24 -10 -24 -32Z', '#D5F1F7') +
    fill('M-17 -16H17Q12 -7 3 -2V12Q16 18 18 32H-18Q-16 18 -3 12V-2Q-12 -7 -17 -16Z', '#F7BD4A') +
    slab(-18, -26, 6, 16, 3, '#FFFFFF', 'opacity="0.8"') +
    piece(pill(-33, -44, 66, 14, 7), wood, 4) +
    piece(pill(-33, 30, 66, 14, 7), wood, 4),
  sprout: () =>
    piece('M-38 38Q-30 14 0 14Q30 14 38 38Q0 46 -38 38Z', '#A8694A') +
    stroke('M0 20Q2 2 0 -12', '#5E9E3A', 7) +
    piece('M0 -8Q-4 -34 -40 -34Q-38 0 0 -8Z', '#8FD053') +
    piece('M0 -12Q4 -42 40 -42Q38 -6 0 -12Z', leaf),
  book: () =>
    piece(poly(7, [-44, -24], [0, -18], [44, -24], [44, 30], [0, 36], [-44, 30]), blue) +
    fill('M-37 -30Q-14 -34 0 -22V27Q-14 16 -37 22Z', cream) +
    fill('M37 -30Q14 -34 0 -22V27Q14 16 37 22Z', '#EBD7B8') +
    stroke('M-28 -16Q-17 -17 -9 -12M-28 -3Q-17 -4 -9 1M28 -16Q17 -17 9 -12M28 -3Q17 -4 9 1', '#C9A783', 4),
  // The rings share the centre (-3, 3), off the middle, which leaves room at the upper right for
  // the arrow. They must run from large to small, or a bigger one would cover the rest.
  target: () =>
    piece(disc(-3, 3, 39), red, 6) +
    fill(disc(-3, 3, 28), cream) +
    fill(disc(-3, 3, 18), red) +
    fill(disc(-3, 3, 8), cream) +
    stroke('M-2 2L30 -30', wood, 6) +
    piece(poly(3, [24, -24], [26, -38], [38, -46], [38, -36], [47, -36], [38, -25]), teal, 3),
  // Both arcs join (10, -42) and (42, 18), which lie 68 apart. The inner radius of 34 is exactly
  // half of that, a half circle; a smaller value would change nothing, as SVG enlarges a radius
  // too short to span its ends.
  moon: () =>
    piece('M10 -42A43 43 0 1 0 42 18A34 34 0 0 1 10 -42Z', '#FFD866', 6) +
    fill(spikes(4, 11, 4, 1), '#FFF3C0', 'transform="translate(26 -22)"'),
  sun: () => piece(spikes(10, 45, 33, 4), '#FFA63D', 4) + piece(disc(0, 0, 27), gold, 5) + shine(-10, -11),
  note,
  // Only the note is inside the faded group, so the stroke across it keeps its full strength.
  silence: () => `<g opacity="0.5">${note()}</g>${stroke('M-36 36L36 -36', '#FFF6E4', 9)}`,
  // The handle starts and ends behind the body, which is drawn over it to hide both ends.
  cup: () =>
    stroke('M20 -6Q44 -10 40 10Q36 24 18 22', teal, 9) +
    piece('M-36 -14H26V16Q24 38 -5 38Q-34 38 -36 16Z', teal) +
    oval(-5, -14, 31, 7, '#7B4A3A') +
    stroke('M-16 -28Q-24 -34 -16 -42M4 -28Q-4 -34 4 -42', '#FFFFFF', 5, 'opacity="0.9"'),
  // deeds
  hammer: () => turned(38, handle() + piece(pill(-30, -42, 60, 28, 8), '#A3B0C6')),
  axe: () =>
    turned(
      32,
      handle(78) +
        piece('M-8 -34Q-14 -38 -38 -42Q-46 -18 -34 2Q-18 -8 -8 -10Z', '#B4C1D4') +
        piece(pill(-10, -36, 20, 28, 6), '#8492AA', 3),
    ),
  pick: () =>
    turned(40, handle(80) + piece('M-46 -14Q-30 -42 0 -42Q30 -42 46 -14Q26 -26 0 -26Q-26 -26 -46 -14Z', '#A3B0C6', 4)),
  // The two rolls follow the sheet and hide its upper and lower ends.
  scroll: () =>
    piece(pill(-28, -34, 56, 70, 6), '#FBE3B5') +
    stroke('M-16 -14H16M-16 0H16M-16 14H6', '#CFA070', 5) +
    piece(pill(-38, -44, 76, 17, 8), '#F2C98A', 4) +
    piece(pill(-38, 28, 76, 17, 8), '#F2C98A', 4),
  // T takes its control point by mirroring the one before it, so moving the Q point of an edge
  // bends the other half of that edge too. On the top edge, (-4, -48) mirrored at (12, -38) gives
  // (28, -28).
  flag: () =>
    piece(pill(-32, -42, 10, 86, 5), wood, 3) +
    piece('M-22 -38Q-4 -48 12 -38T42 -36L32 -16L42 4Q24 10 10 2T-22 2Z', red) +
    oval(-27, -42, 7, 7, gold),
  house: () =>
    piece(poly(5, [-28, -6], [28, -6], [28, 38], [-28, 38]), '#FCE7C5') +
    piece(poly(8, [0, -46], [46, -2], [34, 8], [0, -22], [-34, 8], [-46, -2]), red) +
    piece('M-10 38V16Q0 4 10 16V38Z', wood, 3),
  people: () => bust(19, -2, 0.78, blue, '#F2BE94') + bust(-13, 4, 0.92, '#F29A4B', '#FFD3AC'),
  // The hat is placed in icon coordinates, not inside the scaled bust, so moving or resizing the
  // bust means fitting the hat again. The brim goes first and the crown of the hat overlaps it.
  worker: () =>
    bust(0, 6, 1.06, '#6FA8DC', '#FFD3AC') +
    piece('M-40 -20Q0 -34 40 -20Q36 -10 0 -12Q-36 -10 -40 -20Z', '#F4C65A', 4) +
    piece('M-22 -22Q-20 -44 0 -44Q20 -44 22 -22Q0 -30 -22 -22Z', '#F4C65A', 4),
  tunic: () =>
    piece('M-20 -40Q0 -26 20 -40L46 -22L36 0L25 -6L32 40H-32L-25 -6L-36 0L-46 -22Z', teal, 6) +
    slab(-27, 4, 54, 10, 3, gold) +
    stroke('M-14 -35Q0 -22 14 -35', cream, 5),
  /** Visitors come with it. */
  cart: () =>
    piece('M-40 6Q-44 -40 0 -40Q44 -40 40 6Z', cream, 6) +
    stroke('M-13 -36Q-20 -14 -16 4M13 -36Q20 -14 16 4', '#DDB98A', 4) +
    piece(pill(-46, 2, 92, 20, 6), wood, 4) +
    each([-24, 24], (x) => piece(disc(x, 26, 15), '#8A5A3C', 4) + oval(x, 26, 5, 5, '#F0C48A')),
  crown: () =>
    piece(poly(6, [-42, -24], [-20, -4], [0, -38], [20, -4], [42, -24], [34, 32], [-34, 32]), gold, 6) +
    each(
      [
        [-42, -26],
        [0, -38],
        [42, -26],
      ],
      ([x, y]) => oval(x, y, 6.5, 6.5, '#FFE58F'),
    ) +
    oval(0, 16, 8, 8, red) +
    oval(-20, 17, 5, 5, teal) +
    oval(20, 17, 5, 5, teal),
  shield: () =>
    piece('M0 -44Q20 -32 38 -32Q42 16 0 44Q-42 16 -38 -32Q-20 -32 0 -44Z', '#B6C2D6', 4) +
    piece('M0 -32Q16 -23 28 -23Q30 12 0 32Q-30 12 -28 -23Q-16 -23 0 -32Z', blue) +
    piece(spikes(5, 15, 7, 3), gold, 3),
  // Lid and box meet at y = -4. The gold band from -7 to 2 covers that seam, and the lock plate
  // lies across it, so all three move together. The straps stop 1 short of the chest's top and
  // bottom.
  chest: () =>
    piece('M-42 -4Q-42 -36 -16 -36H16Q42 -36 42 -4Z', '#C9834E', 6) +
    piece(pill(-42, -4, 84, 40, 8), '#B06C44', 6) +
    slab(-42, -7, 84, 9, 2, gold) +
    slab(-30, -35, 9, 70, 2, gold) +
    slab(21, -35, 9, 70, 2, gold) +
    piece(pill(-11, -14, 22, 25, 7), '#FFE07A', 3) +
    oval(0, -3, 4, 5, '#79381E'),
  gift: () => present('#F2718C', '#FF8FA3'),
  // The rear present comes first. Scaled and moved, the lids reach from -13 - 41 * 0.7, about -42,
  // to 15 + 41 * 0.66, about 42, so the pair keeps to the usual width of 84.
  gifts: () =>
    `<g transform="translate(15 -13) scale(.66)">${present('#4F95DE', '#74B4F2')}</g>` +
    `<g transform="translate(-13 13) scale(.7)">${present('#F2718C', '#FF8FA3')}</g>`,
  greengift: () => present('#6FB04A', '#94CF63'),
  bluegift: () => present('#4E9BD6', '#79BDEB'),
  // Handles and stem come before the cup, and the base comes after the stem, so their joins stay
  // covered.
  trophy: () =>
    stroke('M-26 -28Q-46 -28 -40 -10Q-36 2 -20 4M26 -28Q46 -28 40 -10Q36 2 20 4', '#F0A530', 8) +
    piece(pill(-6, 8, 12, 22, 3), '#F0A530', 3) +
    piece('M-29 -42H29Q30 14 0 16Q-30 14 -29 -42Z', gold, 6) +
    piece(pill(-24, 26, 48, 17, 6), wood, 4) +
    shine(-15, -24, 5, 10, 8),
  // The upper and lower edges zigzag at x = -15 and 15 to look folded. The darker strip fills just
  // the middle panel and must follow those folds if they move.
  map: () =>
    piece(
      poly(5, [-44, -28], [-15, -38], [15, -28], [44, -38], [44, 28], [15, 38], [-15, 28], [-44, 38]),
      '#F8E0AC',
      4,
    ) +
    fill('M-15 -37L15 -27V37L-15 27Z', '#DDB67E', 'opacity="0.6"') +
    stroke('M-32 18Q-20 0 -4 8T18 -2', red, 5, 'stroke-dasharray="1 10"') +
    piece('M27 4Q12 -14 18 -24Q27 -34 36 -24Q42 -14 27 4Z', red, 3),
  // interface
  gear: () => piece(gear, '#9FAEC6') + fill(disc(0, 0, 14), '#66728C') + fill(disc(1, 2, 12), '#4B5570'),
  mail: () =>
    piece(pill(-43, -30, 86, 62, 9), '#FBEBD0') +
    stroke('M-36 25L-8 2M36 25L8 2', '#D9B98D', 4) +
    piece('M-40 -27H40L6 6Q0 11 -6 6Z', '#FFF8E8', 4) +
    piece(disc(0, 4, 11), red, 3),
  // Side pockets lie behind the body. The flap covers its top, and the strap comes last because it
  // runs from the flap down over the front pocket.
  bag: () =>
    stroke('M-15 -26Q-15 -42 0 -42Q15 -42 15 -26', '#B9794A', 8) +
    piece(pill(-44, -2, 24, 34, 10), '#3E9E93', 4) +
    piece(pill(20, -2, 24, 34, 10), '#3E9E93', 4) +
    piece('M-32 -4Q-32 -32 0 -32Q32 -32 32 -4V32Q32 42 20 42H-20Q-32 42 -32 32Z', teal, 6) +
    piece(pill(-23, 6, 46, 28, 9), '#5CCBBE', 4) +
    piece('M-33 -4Q-32 -33 0 -33Q32 -33 33 -4Q0 8 -33 -4Z', '#62D3C4', 4) +
    piece(pill(-6, -6, 12, 17, 4), gold, 3),
  // Both legs of the shackle run down to y = 0, and the body, starting at -8, hides their ends.
  lock: () =>
    stroke('M-19 0V-18Q-19 -38 0 -38Q19 -38 19 -18V0', '#97A4BA', 10) +
    piece(pill(-34, -8, 68, 50, 13), gold, 6) +
    oval(0, 12, 7, 7, '#79381E') +
    slab(-3, 14, 6, 15, 3, '#79381E'),
  // Here the left leg still goes into the body, but the right one stops at y = -16, 10 above the
  // body's top at -6, and that gap is what reads as open.
  unlock: () =>
    stroke('M-15 0V-22Q-15 -42 6 -42Q27 -42 27 -22V-16', '#97A4BA', 10) +
    piece(pill(-34, -6, 68, 48, 13), '#C9D2E0', 6) +
    oval(0, 13, 7, 7, '#5B6478') +
    slab(-3, 15, 6, 14, 3, '#5B6478'),
  // The ring is one path made of two circles, the inner one with radius 9 around the same centre,
  // (-22, 0). Under SVG's default fill rule an inner circle is a hole only if it runs against the
  // outer one, so the direction of these arcs matters.
  key: () =>
    turned(
      -42,
      piece(pill(-6, -6, 50, 12, 5), gold, 3) +
        piece(pill(20, 0, 9, 19, 3), gold, 2) +
        piece(pill(34, 0, 9, 15, 3), gold, 2) +
        piece(`${disc(-22, 0, 22)}M-31 0a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z`, gold, 5),
    ),
  funnel: () =>
    piece('M-40 -30Q-44 -40 -32 -40H32Q44 -40 40 -30L12 4V30Q12 36 6 38L-6 42Q-12 42 -12 36V4Z', blue, 6) +
    fill('M-26 -28H26L20 -20H-20Z', '#2F86C4'),
  // Top plus height is 40 for all three bars (2 + 38, -18 + 58, -40 + 80), which keeps them on one
  // ground line; change both numbers together.
  chart: () =>
    piece(pill(-40, 2, 22, 38, 7), gold, 4) +
    piece(pill(-11, -18, 22, 58, 7), leaf, 4) +
    piece(pill(18, -40, 22, 80, 7), blue, 4),
  check: () => piece(poly(7, [-42, 2], [-28, -13], [-11, 4], [28, -34], [43, -19], [-11, 34]), '#7CCB45'),
  // An upright plus, turned by 45 degrees. The corner (42, 10) then lies (42 + 10) / 1.414, about
  // 37, from the middle, so the arms are longer than in plus and yet the icon spans less.
  cross: () =>
    turned(
      45,
      piece(
        poly(
          7,
          [-10, -42],
          [10, -42],
          [10, -10],
          [42, -10],
          [42, 10],
          [10, 10],
          [10, 42],
          [-10, 42],
          [-10, 10],
          [-42, 10],
          [-42, -10],
          [-10, -10],
        ),
        '#F0644E',
      ),
    ),
  plus: () =>
    piece(
      poly(
        7,
        [-12, -40],
        [12, -40],
        [12, -12],
        [40, -12],
        [40, 12],
        [12, 12],
        [12, 40],
        [-12, 40],
        [-12, 12],
        [-40, 12],
        [-40, -12],
        [-12, -12],
      ),
      '#7CCB45',
    ),
  arrow: () => piece(poly(8, [-40, -14], [2, -14], [2, -38], [43, 0], [2, 38], [2, 14], [-40, 14]), blue),
  // The clapper is a full disc drawn first; the bell's rim covers its upper part and leaves only
  // the lower edge hanging out.
  bell: () =>
    piece(disc(0, 32, 11), '#E8962E', 3) +
    piece('M0 -42Q26 -40 28 -8Q28 14 40 26Q0 36 -40 26Q-28 14 -28 -8Q-26 -40 0 -42Z', gold, 6) +
    shine(-14, -18, 5, 11, 12),
  // The glass has a radius of 24 on a disc of 34, which leaves a frame 10 wide. The handle starts
  // at the frame's edge and is drawn first to tuck its end under it.
  lens: () =>
    stroke('M16 16L36 36', wood, 14) +
    piece(disc(-8, -8, 34), '#97A4BA', 4) +
    fill(disc(-8, -8, 24), '#BFEAF5') +
    fill('M-28 -2A22 22 0 0 1 4 -26L-20 14A22 22 0 0 1 -28 -2Z', '#FFFFFF', 'opacity="0.6"'),
  // what the screens need: yields, kinds of building, deeds on a card
  flame: () =>
    piece(
      'M2 -46Q8 -24 24 -10Q38 6 31 24Q22 43 0 43Q-24 43 -31 22Q-36 2 -20 -14Q-18 -3 -9 1Q-14 -26 2 -46Z',
      '#FF8A3C',
      6,
    ) + fill('M3 -6Q17 8 16 22Q12 37 0 37Q-14 37 -16 22Q-16 11 -6 6Q-4 14 2 13Q-2 3 3 -6Z', '#FFE06A'),
  // Painting goes from back to front: glow, bowl, dark opening, coals, then their bright cores.
  // The coals must follow the opening to seem to rise out of it.
  embers: () =>
    oval(0, -8, 38, 26, '#FFC45A', 'opacity="0.35"') +
    piece('M-42 2H42Q40 36 16 40H-16Q-40 36 -42 2Z', '#B9714F', 5) +
    fill(disc(0, 2, 37, 12), '#5E3540') +
    piece(disc(-18, -2, 13, 11), '#FF8A3C', 3) +
    piece(disc(17, -1, 14, 11), '#FF7A35', 3) +
    piece(disc(0, -9, 14, 12), '#FFA53F', 3) +
    fill(disc(1, -9, 7, 6), '#FFE27A') +
    fill(disc(-19, -2, 5, 4), '#FFD065') +
    fill(disc(18, -1, 5, 4), '#FFD065') +
    shine(-28, 18, 4, 8, -24),
  smile: () => face('#FFCF4A', 'M-19 11Q0 29 19 11'),
  frown: () => face('#9DB4D6', 'M-17 23Q0 8 17 23'),
  // The scallops take red and cream by turns from the left, matching the stripe above each: the
  // one at -34 hangs below the red stripe that ends at -45 to -22. Adding or moving a stripe means
  // changing this list too.
  stall: () =>
    piece(pill(-34, -4, 68, 42, 5), '#D89A62', 4) +
    slab(-22, 8, 44, 16, 4, '#7A4A3B') +
    piece('M-36 -38H36L45 -6H-45Z', cream, 4) +
    fill('M-36 -38H-18L-22 -6H-45ZM-1 -38H17L22 -6H0Z', red) +
    each([-34, -11, 11, 34], (x, i) => piece(disc(x, -5, 11.5, 9), i % 2 ? cream : red, 2)),
  temple: () =>
    piece(pill(-42, 28, 84, 14, 4), '#EBDCCB', 3) +
    each([-28, 0, 28], (x) => piece(pill(x - 7, -14, 14, 44, 3), '#FFF3E2', 3)) +
    piece(poly(5, [0, -44], [46, -14], [-46, -14]), '#F29A4B', 4),
  // The star is the star icon's shape at 0.42, so its points reach about 18 instead of 44. It is
  // moved to (13, -2), the middle of the front card, and turns with it.
  cards: () =>
    turned(-14, piece(pill(-40, -34, 50, 70, 9), '#5DB7F2')) +
    turned(
      9,
      piece(pill(-14, -40, 54, 76, 9), '#FFC83D') +
        piece(pill(-7, -33, 40, 62, 5), '#FFF0C4', 2) +
        `<g transform="translate(13 -2) scale(.42)">${piece(spikes(5, 44, 22, 8), violet)}</g>`,
    ),
  // The third number is a sparkle's outer radius; the inner one is 0.36 of it, so 12 gives 4.32
  // and the points stay slim at any size.
  dust: () =>
    piece('M-44 34Q-32 2 -8 -2Q6 -22 18 2Q36 8 44 34Q0 46 -44 34Z', '#B995F0', 6) +
    each(
      [
        [-24, -26, 12],
        [14, -34, 9],
        [32, -14, 6],
      ],
      ([x, y, k]) => fill(spikes(4, k, k * 0.36, 1), '#E3CCFF', `transform="translate(${x} ${y})"`),
    ) +
    shine(-12, 12, 9, 5),
  core: () =>
    piece(poly(8, [0, -44], [39, -22], [39, 22], [0, 44], [-39, 22], [-39, -22]), bronze, 6) +
    piece(poly(5, [0, -24], [21, -12], [21, 12], [0, 24], [-21, 12], [-21, -12]), '#7FE0D2', 4),
  // The lower two stand 42 apart, twice the half width of 21, so their sides meet. The upper one
  // is 37 higher where 36 would touch, which leaves a gap of 1.
  set: () => hexagon(0, -20, '#F7B24A') + hexagon(-21, 17, '#6FC3EE') + hexagon(21, 17, '#8FD053'),
  // The two triangles are the same shape with x negated, 9 away from the dashed axis, but differ
  // in colour, so a change to one has to be repeated in the other.
  mirror: () =>
    piece(poly(6, [-9, -38], [-9, 34], [-46, 34]), '#6FC3EE') +
    piece(poly(6, [9, -38], [46, 34], [9, 34]), '#CFEBFA') +
    stroke('M0 -42V-32M0 -18V-8M0 6V16M0 30V40', '#FFF7EA', 5),
  copy: () =>
    piece(pill(-38, -40, 54, 62, 9), '#8FC8EE', 4) +
    piece(pill(-18, -22, 56, 64, 9), '#FFF6E4', 4) +
    stroke('M-6 -4H26M-6 10H26M-6 24H12', '#CFA070', 5),
  // Tiles of 38 start at -42 and 4, leaving a gap of 8 centred on 0 both ways.
  apps: () =>
    piece(pill(-42, -42, 38, 38, 10), red, 3) +
    piece(pill(4, -42, 38, 38, 10), gold, 3) +
    piece(pill(-42, 4, 38, 38, 10), teal, 3) +
    piece(pill(4, 4, 38, 38, 10), blue, 3),
  calendar: () =>
    piece(pill(-40, -34, 80, 74, 12), '#FFF6E4') +
    piece('M-40 -14V-24Q-40 -36 -28 -36H28Q40 -36 40 -24V-14Z', red, 4) +
    piece(pill(-10, 2, 22, 22, 6), teal, 2),
  // The arrow's tail ends at y = 12, above the tray's floor at 26, and its width of 18 fits the
  // opening of 40.
  share: () =>
    piece('M-36 -4H-20V26H20V-4H36V34Q36 42 28 42H-28Q-36 42 -36 34Z', '#8FC8EE', 4) +
    piece('M0 -46L24 -20H9V12H-9V-20H-24Z', '#4FA0DC', 4),
  rise: () => piece(poly(8, [0, -43], [40, -2], [17, -2], [17, 40], [-17, 40], [-17, -2], [-40, -2]), '#7CCB45'),
};
