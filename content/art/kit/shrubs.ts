// Low plants that people gather: reeds, berries, grain, and what grows in sand and snow.
import { paint, SHADE, tone } from './colour';
import { type Cover, FEW, type Growth, RING, sorted, spread, tuft } from './growth';
import { bush, flower, grass, grounded } from './plants';
import { rock } from './rocks';
import { blob, type Chance, each, fill, inside, move, n, oval, plump, points, stroke, times } from './svg';

/** Still water with a pale shore. */
const pool = (x: number, y: number, w: number, h: number, shore: string, water: string) => (r: Chance) => {
  // One outline serves the shore, the clip and the water, so it is made once; a second blob call
  // would draw a different shape from r.
  const rim = blob(x, y, w, h, r, { wobble: 0.05 });
  // The water is the rim itself, slid 6 down and clipped to the unmoved rim. That bares a thin
  // strip of shore along the upper edge and keeps the water from spilling over the lower one.
  const deep = inside(
    rim,
    fill(rim, water, 'transform="translate(0 6)"') +
      fill(blob(x + 10, y + 16, w * 0.7, h * 0.55, r), tone(water, -0.12)),
  );
  const shine = stroke(
    `M${n(x - w * 0.4)} ${n(y - h * 0.2)}q11 -6 22 0t22 0M${n(x)} ${n(y + h * 0.4)}q11 -6 22 0t22 0`,
    '#E9FDFF',
    4,
    'opacity="0.75"',
  );
  return fill(rim, shore) + deep + shine;
};

/**
 * Four stems fan out from one wet patch: their tips shift sideways by -6, -2, 2 and 6 as i goes
 * from 0 to 3. Odd stems also carry a brown head.
 */
const reed: Growth = (x, y, r) =>
  oval(x, y + 2, 34, 13, tone(paint.sea, 0.15)) +
  each([-20, -8, 4, 16], (dx, i) => {
    // Drawn once per stem, because the stem's tip and the head 6 below it must use the same
    // height.
    const h = r(56, 82);
    return (
      stroke(`M${n(x + dx)} ${n(y)}q${i - 2} ${n(-h / 2)} ${(i - 1.5) * 4} ${n(-h)}`, tone('#8FB54F', i * 0.07), 5) +
      (i % 2 ? oval(x + dx + (i - 1.5) * 4, y - h + 6, 5, 13, '#A9653F') : '')
    );
  });
const papyrus: Growth = (x, y, r) =>
  oval(x, y + 3, 26, 9, '#3A2560', 'opacity="0.14"') +
  each([-16, -4, 8, 20], (dx, i) => {
    const h = r(52, 80);
    // The point where stem and rays meet. The outer stems lean most: the first foot at x - 16
    // leads to a top at x - 23.5, the last at x + 20 to x + 27.5.
    const [a, b] = [x + dx + (i - 1.5) * 5, y - h];
    // The middle ray rises 13, while the outer ones lose half their sideways reach and rise only
    // 6.5, so the tips form a flat arch.
    const rays = each([-13, -7, 0, 7, 13], (ray) =>
      stroke(`M${n(a)} ${n(b)}l${ray} ${-13 + Math.abs(ray) * 0.5}`, tone('#A9CF5C', i * 0.07), 4),
    );
    return stroke(`M${n(x + dx)} ${n(y)}L${n(a)} ${n(b)}`, tone('#6FA84C', i * 0.06), 5) + rays;
  });

/** Stiff pointed leaves round one middle. */
const rosette =
  (colour: string, angles: readonly number[], shape: string, light = 0.25): Growth =>
  (x, y, r) =>
    grounded(x, y, 32, 14) +
    each(angles, (angle, i) => {
      // The tone steps through -0.05, 0.04 and 0.13 and starts again, so leaves next to each other
      // can be told apart.
      const leaf = plump(shape, tone(colour, (i % 3) * 0.09 - 0.05), { rim: 5, light, dark: 0.2 });
      // The shape must point up with its foot at the origin: it is turned about that foot first
      // and only then carried to x, y. The jitter of 5 degrees either way is small against the
      // gaps between angles, 24 at the least, so leaves keep their order.
      return `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(angle + r(-5, 5))})">${leaf}</g>`;
    });
const agave = rosette('#6FB58A', [-62, -36, -12, 12, 36, 62], 'M-8 2Q-13 -34 0 -62Q13 -34 8 2Z');
/** Sends up one red flower. */
const aloe: Growth = (x, y, r) => {
  const h = r(66, 84);
  // The bells hang from the tip downwards, 9 apart, and widen from 6 to 8.8. The top one is
  // centred on the end of the stem.
  const bells = times(5, (i) =>
    oval(x + (i % 2 ? 4 : -3), y - h + i * 9, 6 + i * 0.7, 6, tone('#F0714A', 0.2 - i * 0.07)),
  );
  // The leaves cover the foot of the stem. The bells come last because on a short plant they reach
  // down among the leaves: with h = 66 the lowest is 30 above the ground, while an upright leaf
  // would be 46 high.
  return (
    stroke(`M${n(x)} ${n(y - 8)}V${n(y - h)}`, '#B98A52', 5) +
    rosette('#8CBF73', [-70, -44, -18, 18, 44, 70], 'M-7 2Q-11 -24 0 -46Q11 -24 7 2Z')(x, y, r) +
    bells
  );
};

const saguaro: Growth = (x, y, r) => {
  const green = tone('#5FAE74', r(-0.06, 0.1));
  const ribs = (d: string) => stroke(d, tone(green, -0.16), 3, 'opacity="0.7"');
  const limb = (d: string) => plump(d, green, { rim: 6, light: 0.24, dark: 0.22 });
  // Mirrors the two arms only. Trunk, ribs and flowers stay outside that group and look the same
  // on both kinds.
  const side = r.chance(0.5) ? 1 : -1;
  // The plant is drawn around its own foot and then scaled by 0.82 to 1.08, so it grows upwards
  // from the ground. The arms come before the trunk, which hides their roots: they start 8 from
  // the middle and the trunk is 14 wide to each side.
  return (
    grounded(x, y, 26, 11) +
    move(
      x,
      y,
      `<g transform="scale(${side} 1)">` +
        limb('M8 -40Q34 -36 34 -58V-70Q33 -79 25 -79Q17 -79 17 -70V-62Q16 -56 6 -58Z') +
        limb('M-8 -24Q-36 -22 -35 -44V-54Q-34 -62 -27 -62Q-19 -62 -19 -54V-46Q-18 -42 -6 -42Z') +
        '</g>' +
        limb('M-14 2V-82Q-13 -98 0 -98Q13 -98 14 -82V2Q0 9 -14 2Z') +
        ribs('M-5 -4V-86M5 -4V-86') +
        oval(-6, -97, 5, 4.5, '#FF8FA8') +
        oval(4, -99, 5, 4.5, '#FFC2CF'),
      `scale(${n(r(82, 108)) / 100})`,
    )
  );
};
const opuntia: Growth = (x, y, r) => {
  // Each pad is scaled and turned about its foot at the origin before it moves, so dx and dy say
  // where it is rooted.
  const pad = (dx: number, dy: number, turn: number, size: number, light: number) =>
    `<g transform="translate(${n(x + dx)} ${n(y + dy)}) rotate(${turn}) scale(${size})">${plump('M-5 2Q-19 -12 -15 -28Q-9 -40 0 -40Q9 -40 15 -28Q19 -12 5 2Z', tone('#7FBF6A', light), { rim: 4, light: 0.24, dark: 0.2 })}</g>`;
  // These places are matched to the pads by hand. The top pad starts at (2, -34), is 28 long and
  // leans 8 degrees, which puts its tip near (6, -62), where the fruit at (8, -62) sits. Whoever
  // moves a pad must move its fruits too.
  const fruits = each(
    points(-30, -44, -16, -54, 8, -62, 30, -46),
    ([dx, dy]) => oval(x + dx, y + dy, 5, 6, '#EE5A6B') + oval(x + dx - 1.4, y + dy - 2, 1.8, 1.8, '#FFC2CF'),
  );
  // Painted back to front: two leaning pads, the upright one, then the small one. The upright pad
  // ends 42 above the ground and the small one is rooted at 34, so they overlap and look joined.
  return (
    grounded(x, y, 30, 12) +
    pad(-5, 0, -34, 1, -0.08) +
    pad(7, 0, 32, 1, -0.02) +
    pad(0, 2, 0, 1.1, 0.08) +
    pad(2, -34, 8, 0.7, 0.14) +
    fruits +
    (r.chance(0.5) ? grass(x + 30, y + 4, '#C9A85C') : '')
  );
};

const heather: Growth = (x, y, r) => {
  // Picked once for the whole plant; the clumps differ only by their tone and outline.
  const colour = r.pick(['#B583D6', '#C993E0', '#9C6FC4']);
  const clump = (dx: number, dy: number, size: number, light: number) =>
    plump(blob(x + dx, y + dy, size, size * 0.72, r), tone(colour, light), { rim: 5, light: 0.25, dark: 0.2 });
  return (
    grounded(x, y + 4, 34, 13) +
    clump(-20, -10, 27, -0.08) +
    clump(18, -8, 25, 0) +
    clump(0, -24, 25, 0.12) +
    grass(x - 26, y + 4, '#7FA68A', 1.2)
  );
};
/**
 * Only the bush receives r. The five berries added here have fixed offsets, the same on every
 * plant.
 */
const berries =
  (colour: string): Growth =>
  (x, y, r) =>
    bush(x, y, r, 2.3, colour) +
    each(
      points(14, -20, 24, -8, 2, -14, -8, -34, 12, -34),
      ([dx, dy]) => oval(x + dx, y + dy, 4.4, 4.4, colour) + oval(x + dx - 1.2, y + dy - 1.4, 1.5, 1.3, '#FFFFFF'),
    );
/** Dark leaves under a cap of snow. */
const holly: Growth = (x, y, r) => {
  const clump = (dx: number, dy: number, size: number, light: number) =>
    plump(blob(x + dx, y + dy, size, size * 0.84, r, { wobble: 0.08 }), tone('#4C9B73', light), {
      rim: 5,
      light: 0.18,
      dark: 0.2,
    });
  // The snow takes its chances from r before the clumps do, although it is painted after them;
  // moving this below the clumps would change every outline. Each patch lies near the top of its
  // clump: the upper clump reaches about 50 up and its snow is centred at 46.
  const snow =
    fill(blob(x - 7, y - 46, 20, 8, r), '#FBFEFF') +
    fill(blob(x + 24, y - 27, 12, 5, r), '#FBFEFF') +
    fill(blob(x - 30, y - 24, 12, 5, r), '#FBFEFF');
  const red = each(
    points(-26, -10, -10, -18, 8, -26, 20, -12, 4, -8, -14, -32),
    ([dx, dy]) => oval(x + dx, y + dy, 5, 5, '#E5473E') + oval(x + dx - 1.4, y + dy - 1.6, 1.7, 1.4, '#FFD0C6'),
  );
  return (
    grounded(x, y + 3, 38, 15) +
    clump(22, -12, 23, -0.1) +
    clump(-22, -12, 25, 0) +
    clump(0, -28, 26, 0.08) +
    snow +
    red
  );
};
const juniper: Growth = (x, y, r) => {
  // The height of the front cone. The path is 66 high, so h / 66 scales it to exactly h; the rear
  // cone uses h / 96 and is 45 high when h is 66.
  const h = r(58, 78);
  // Snow and berries are drawn in the path's own units inside the same move, so they shrink and
  // grow with the cone.
  const cone = (dx: number, size: number, light: number) =>
    move(
      x + dx,
      y,
      plump('M-17 0Q-20 -26 -11 -46Q-6 -62 0 -66Q7 -60 12 -45Q20 -26 17 0Q0 8 -17 0Z', tone('#5E9F96', light), {
        rim: 6,
        light: 0.2,
        dark: 0.2,
      }) +
        fill('M-9 -49Q-4 -64 0 -67Q6 -62 10 -50Q5 -54 2 -48Q-3 -54 -9 -49Z', '#FBFEFF') +
        oval(-9, -20, 3.4, 3.4, '#4A63B0') +
        oval(5, -32, 3.4, 3.4, '#4A63B0') +
        oval(8, -12, 3.4, 3.4, '#4A63B0'),
      `scale(${size})`,
    );
  return grounded(x, y, 34, 13) + cone(20, h / 96, -0.1) + cone(-8, h / 66, 0.04);
};
const cottonGrass: Growth = (x, y, r) =>
  grounded(x, y + 2, 26, 10) +
  plump(blob(x, y - 6, 24, 12, r, { wobble: 0.1 }), '#A9A46A', { rim: 4, light: 0.2, dark: 0.2 }) +
  each([-18, -5, 8, 20], (dx, i) => {
    // The stems start close together in the mound, at 0.6 of dx, and spread towards their tops:
    // the first runs from x - 10.8 to x - 25.5.
    const [a, b] = [x + dx + (i - 1.5) * 5, y - r(34, 52)];
    // The white tuft goes over a slightly larger bluish one set to the lower right, which leaves a
    // shaded edge there.
    return (
      stroke(`M${n(x + dx * 0.6)} ${n(y - 8)}L${n(a)} ${n(b)}`, '#8F9A5E', 4) +
      oval(a + 1.5, b + 2, 11, 10, '#CBD9EA') +
      oval(a - 1, b, 10, 9, '#FFFFFF')
    );
  });

const wheat: Growth = (x, y, r) =>
  oval(x, y + 1, 32, 10, SHADE, 'opacity="0.13"') +
  each([-25, -16, -8, 0, 8, 17, 25], (dx, i) => {
    const h = r(34, 52);
    // Outer ears lean outwards and hang lower, by up to 5, which rounds the top of the sheaf.
    const [a, b] = [x + dx + (i - 3) * 2.4, y - h + Math.abs(dx) * 0.2];
    // The factor (i * 3) % 4 gives 0, 3, 2, 1 and repeats, so neighbouring ears never share a
    // tone.
    return (
      stroke(`M${n(x + dx)} ${n(y)}L${n(a)} ${n(b)}`, '#C9A33F', 3.6) +
      oval(a, b - 3, 5, 10, tone('#F3C549', ((i * 3) % 4) * 0.12 - 0.1))
    );
  });
const poppy: Growth = (x, y) =>
  stroke(`M${n(x)} ${n(y)}v-22`, '#7FA64C', 3.5) +
  oval(x, y - 24, 9, 7.5, '#EE5A4A') +
  oval(x - 2, y - 26, 4.5, 3, '#FF9A86') +
  oval(x, y - 23, 2.6, 2.2, '#4A2B3A');
const cornflower: Growth = (x, y) => flower(x, y - 2, '#6F8FEA');

/**
 * Flat pairs of x and y, so numbers must be added or removed in twos. They make 16 places in rows
 * of 4, 5, 4 and 3 from back to front, each row set into the gaps of the last.
 */
const ROWS = points(
  ...[
    -110, -62, -44, -74, 24, -74, 92, -62, -148, -20, -78, -26, -8, -30, 62, -26, 132, -18, -112, 22, -42, 18, 28, 18,
    98, 22, -74, 66, -6, 64, 64, 66,
  ],
);

/**
 * Covers that mix kinds pass all their spreads through one sorted call. A floor is a function
 * still waiting for its r, since pool draws nothing until it gets one. The shared lists FEW and
 * RING are copied or filtered here, never changed.
 */
export const shrubs = {
  Reeds: {
    things: spread(points(-30, -72, 52, -70, -112, -50, 126, -38, 4, -26, -76, -14, 84, 6, -24, 42), reed, tuft),
    floor: pool(0, -8, 158, 78, '#D3D98C', tone(paint.sea, 0.2)),
  },
  Berries: {
    things: sorted(
      spread(
        points(...[-112, -48, -8, -66, 100, -46, -60, 6, 52, 0, 150, 22, -134, 56, 0, 66, 96, 74]),
        berries('#7A5BD0'),
        tuft,
      ),
      spread(points(-60, -30, 30, 34, -44, 78), cornflower),
    ),
  },
  Grain: {
    things: sorted(spread(ROWS, wheat, tuft), spread(points(-146, 28, 34, -44, 116, 56, -40, 46, -76, -4), poppy)),
  },
  Agave: { things: spread(FEW, agave, tuft) },
  Cactus: {
    things: sorted(
      spread(points(-104, -36, 26, -62, 136, -8, -38, 34, 74, 60), saguaro, tuft),
      spread(points(-36, -50, 94, -52, -140, 36, 24, 2), opuntia, tuft),
      spread(points(-88, 74, 140, 58), (x, y, r) => rock(x, y, r, 0.6, '#E0C29A')),
    ),
  },
  Papyrus: {
    things: sorted(
      spread(
        points(...[-96, -56, -20, -76, 64, -70, 128, -30, -146, -8, 150, 24, -120, 46, 96, 66, -60, 78]),
        papyrus,
        tuft,
      ),
    ),
    floor: pool(0, 4, 146, 76, '#E8CE8E', '#58C3CF'),
  },
  Aloe: { things: sorted(spread([...FEW, ...points(-34, -40, 34, 36)], aloe, tuft)) },
  Heather: { things: sorted(spread(FEW.concat(points(-30, -40, 30, 34)), heather, tuft)) },
  Holly: {
    things: spread(points(-96, -50, 18, -70, 120, -42, -36, -6, 74, 10, -128, 38, 0, 62, 128, 62), holly, tuft),
  },
  Juniper: {
    things: sorted(
      spread(
        RING.filter((_, i) => i !== 4),
        juniper,
        tuft,
      ),
      spread(points(-30, 30, 48, 60), (x, y, r) => rock(x, y, r, 0.9, '#B9C2D6')),
    ),
  },
  CottonGrass: {
    things: sorted(
      spread(
        points(...[-112, -46, -30, -72, 56, -62, 128, -30, -148, 18, 148, 32, -98, 66, 84, 76, -6, 92]),
        cottonGrass,
        tuft,
      ),
    ),
    floor: pool(10, 14, 120, 58, '#DCE8F2', '#9CC9E4'),
  },
} satisfies Record<string, Cover>;
