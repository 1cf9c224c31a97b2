// Players' signs, villagers who ask for something, peoples and their cities.
import { COLOURS } from '../../tables/collections';
import { type FlagCut, flag, flags, frames, totem } from '../kit/avatars';
import { banner, factions } from '../kit/banners';
import type { Person } from '../kit/busts';
import { showing } from '../kit/figures';
import { house, huts, tent } from '../kit/homes';
import { rotunda, roundTower, temple, ziggurat } from '../kit/landmarks';
import { greyed } from '../kit/looks';
import { pose } from '../kit/people';
import { disc, piece } from '../kit/shapes';
import { built, type Site, type Style } from '../kit/site';
import { fill, inside, move, oval } from '../kit/svg';
import { totems } from '../kit/totems';
import { trades } from '../kit/townsfolk';
import { scouts } from '../kit/travellers';
import { villagerParts } from '../kit/villagers';
import { type Art, alone, centred, family, series } from '../picture';

// ---- avatars: flag, totem and frame lie on one middle ----
const part = (draw: () => string) => centred(150, draw, { bleed: 60 });
/**
 * Flags, totems and frames share the square and the bleed that `part` gives them, so they fit when
 * laid on one another; changing one size alone would shift them apart. The colours are not laid on
 * top and have a smaller square. The wooden frame is added once more under a name written out in
 * full, with a space in it that belongs to the key. `names.ts` points to `PortraitBanner_A_01-2x`,
 * so that name must remain.
 */
const avatars = {
  ...series(
    'PortraitTotem',
    totems.map((animal) => part(() => move(0, 2, totem(animal), 'scale(.92)'))),
  ),
  ...series(
    'PortraitBanner_A',
    (Object.keys(flags) as FlagCut[]).map((cut) => part(() => flag(cut, '#F6F3F7'))),
  ),
  ...series('PortraitFrame', Object.values(frames).map(part)),
  'PortraitFrame_01 -2x': part(frames.wood),
  ...series(
    'Icon_Color',
    COLOURS.map((colour) => centred(100, () => piece(disc(0, 0, 38), colour, 6))),
  ),
};

// ---- villagers who bring requests ----
const caller = (person: Partial<Person>): Art => ({
  w: 180,
  h: 220,
  draw: () => move(80, 208, showing(person), 'scale(.94)'),
  bleed: 20,
});

// ---- scouts: the road they take, by day and before they leave ----
const { Expedition_A: wanderer, Expedition_B: pathfinder, Expedition_C: leader, Expedition_D: porter } = scouts;
/**
 * The order here sets the order of the finished roads, and the order within a crew sets the places
 * from left to right.
 */
const crews = [
  { sky: '#A5DCF2', crew: [wanderer] },
  { sky: '#FFD79A', crew: [pathfinder, wanderer] },
  { sky: '#C9B8F0', crew: [porter, porter, leader] },
];
/**
 * Arm and leg of one side swing opposite ways, as in walking: the near arm has 24 while the near
 * leg has -22.
 */
const step = { nearArm: 24, farArm: -24, nearLeg: -22, farLeg: 22 };
const onTheRoad = ({ sky, crew }: (typeof crews)[number]): Art => ({
  w: 260,
  h: 200,
  // Painted from back to front: sky, sun, hills, people.
  draw: () => {
    // A rounded box from 4 to 256 across and 4 to 196 down, which leaves a margin of 4 in the
    // picture of 260 by 200.
    const frame = 'M22 4H238Q256 4 256 22V178Q256 196 238 196H22Q4 196 4 178V22Q4 4 22 4Z';
    // Both hills run over the full 260 and down to 200, past the frame, so that no gap shows at
    // its edge; `inside` cuts off the rest.
    const hills =
      fill('M0 130Q60 90 130 126T260 110V200H0Z', '#A9D577') + fill('M0 160Q80 130 160 156T260 146V200H0Z', '#86C455');
    // The crew is spread evenly about 130 with steps of 66: one stands at 130, two at 97 and 163,
    // three at 64, 130 and 196. Each second one stands 8 higher. A scout that is not found leaves
    // his place empty and does not move the others.
    const people = crew.map((who, i) =>
      who
        ? move(
            130 + (i - (crew.length - 1) / 2) * 66,
            184 - (i % 2) * 8,
            pose(villagerParts('side', who), step),
            'scale(.7)',
          )
        : '',
    );
    return inside(frame, fill(frame, sky) + oval(206, 46, 20, 20, '#FFF6DC') + hills + people.join(''));
  },
});
/**
 * Each road is followed at once by its grey twin, so three crews give six pictures in turn,
 * coloured then grey. Sorting them by look would give the pictures other places in the series.
 */
const roads = crews.map(onTheRoad).flatMap((road) => [road, { ...road, draw: () => greyed(road.draw()) }]);

// ---- peoples: a banner for each ----
const cloths = Object.fromEntries(
  Object.entries(factions).map(([number, cloth]): [string, Art] => [
    `Icon_Culture_${number}-2x`,
    { w: 216, h: 250, draw: () => move(108, 14, banner(cloth)), bleed: 20 },
  ]),
);

// ---- cities of other peoples: small, middling, great ----
const city = (...houses: [style: Style, x: number, y: number, size: number, plan: (site: Site) => void][]): Art => ({
  w: 240,
  h: 200,
  draw: () => {
    // The darker oval lies 4 lower and is a little larger, so it shows as a rim under the lighter
    // ground.
    const ground = oval(120, 140, 112, 52, '#D2AE78') + oval(120, 136, 108, 48, '#E9CB97');
    // Houses are painted in the order of the list, and a later one covers an earlier one where
    // they meet. Put what stands nearer, with the larger `y`, after what it should hide.
    return (
      ground + houses.map(([style, x, y, size, plan]) => move(x, y, built(style, plan), `scale(${size})`)).join('')
    );
  },
  bleed: 30,
});
/**
 * The first city is also the model for `unknownCity`, so a new one put before it changes that
 * picture too.
 */
const cities = [
  city(
    [{ age: 'stone', seed: 3 }, 84, 116, 0.42, (s) => huts(s, 2)],
    [{ age: 'stone' }, 160, 138, 0.4, (s) => tent(s)],
  ),
  city(
    [{ age: 'bronze', seed: 6, size: 3 }, 128, 96, 0.46, ziggurat],
    [{ age: 'bronze', seed: 3 }, 66, 132, 0.36, (s) => house(s, { roof: 'flat' })],
    [{ age: 'bronze', seed: 4 }, 176, 140, 0.36, (s) => house(s, { roof: 'flat' })],
  ),
  city(
    [{ age: 'bronze', seed: 6, size: 2 }, 172, 84, 0.4, (s) => roundTower(s, { h: 170, top: 'dome' })],
    [{ age: 'iron', seed: 6, size: 3 }, 104, 92, 0.5, (s) => temple(s)],
    [{ age: 'bronze', seed: 3 }, 52, 132, 0.36, (s) => house(s, { roof: 'flat' })],
    [{ age: 'iron', seed: 2 }, 186, 126, 0.36, (s) => rotunda(s)],
    [{ age: 'bronze', seed: 4 }, 122, 160, 0.34, (s) => house(s, { roof: 'flat' })],
  ),
];
/**
 * `city()` without houses gives only size and bleed; its drawing is replaced by the first city in
 * grey.
 */
const unknownCity: Art = { ...city(), draw: () => greyed(cities[0]?.draw() ?? '') };

export const peoplePictures = [
  ...family('atlas/avatar', alone(avatars)),
  ...family('atlas/npc', series('Pic_Villager', Object.values(trades).map(caller)), 1),
  ...family('atlas/trade', series('Bg_Diplomatic', roads), 1),
  ...family('texture/faction', cloths, 1),
  ...family('texture/settlement', { ...series('Icon_City', cities), 'Icon_City_00-2x': unknownCity }, 1),
];
