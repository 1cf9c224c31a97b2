// Villagers in all their clothes, as parts for the skeletons of the three views; what they hold and think.
import { readTables } from '../../tables/read';
import { icons } from '../kit/icons';
import { piece, pose, rest } from '../kit/people';
import { disc } from '../kit/shapes';
import { groundShadow, handTools, signs } from '../kit/signs';
import { move } from '../kit/svg';
import {
  bodyArt,
  footArt,
  handArt,
  headArt,
  persons,
  type Skin,
  skins,
  villagerIn,
  villagerParts,
} from '../kit/villagers';
import { type Art, centred, family } from '../picture';
import { PERSON_SCALE } from '../skeletons/person';

/** Dots for one map unit: figures are seen close up on pages too. */
const DENSITY = 2.5;

/** A part around its joint, as large as it stands on the map. Side views are drawn facing right and shown facing left. */
export const part = (reach: number, draw: () => string, { scale = PERSON_SCALE, mirror = false } = {}): Art =>
  centred(
    Math.ceil(reach * 2 * scale),
    () => `<g transform="scale(${mirror ? -scale : scale} ${scale})">${draw()}</g>`,
  );
const HEAD = 150;
const LIMB = 80;

/** Each outfit once for each person and skin; `isSkinShown` as the design table says. */
const outfits = [...readTables().NPCOutfit.values()].map(({ ImageID, BodyNameType }) => ({
  suit: ImageID,
  isSkinShown: BodyNameType === '1',
}));
const looks = persons.flatMap((person) =>
  (Object.keys(skins) as Skin[]).flatMap((skin) =>
    outfits.map((outfit) => ({ person, skin, ...outfit, figure: villagerIn(outfit.suit, person, skin) })),
  ),
);

/** By the names that the client makes up from a villager's look. */
function clothes(side: 'front' | 'side' | 'back'): Record<string, Art> {
  const mirror = side === 'side';
  const heads = looks.map(({ person, skin, suit, figure }): [string, Art] => [
    `head_${person}_${skin}_${suit}`,
    part(HEAD, () => headArt(side, figure), { mirror }),
  ]);
  const bodies = looks.map(({ person, skin, suit, isSkinShown, figure }): [string, Art] => [
    isSkinShown ? `body_${person}_${skin}_${suit}` : `body_${person}_${suit}`,
    part(LIMB, () => bodyArt(side, figure), { mirror }),
  ]);
  const hands = looks.map(({ person, skin, suit, figure }): [string, Art] => [
    `hand_left_${person}_${skin}_${suit}`,
    part(LIMB, () => handArt(figure), { mirror }),
  ]);
  const feet = outfits.map(({ suit }): [string, Art] => [
    `foot_left_${suit}`,
    part(LIMB, () => footArt(side, villagerIn(suit, 'man', 'A')), { mirror }),
  ]);
  return Object.fromEntries([...heads, ...bodies, ...hands, ...feet]);
}
/** Those who look around turn their heads to the side. */
const turnedHeads = Object.fromEntries(
  looks.map(({ person, skin, suit, figure }) => [
    `head_${person}_side_${skin}_${suit}`,
    part(HEAD, () => headArt('side', figure), { mirror: true }),
  ]),
);

export const props: Record<string, Art> = {
  shadow: part(LIMB, () => groundShadow(38)),
  ...Object.fromEntries(Object.entries({ ...handTools, ...signs }).map(([name, art]) => [name, part(110, () => art)])),
};

/** What is on their minds, in a bubble whose tip is the picture's lower edge. */
const moods: Record<string, keyof typeof icons> = {
  '01': 'smile',
  '02': 'apple',
  '03': 'axe',
  '04': 'cup',
  '05': 'heart',
  '06': 'note',
  '07': 'lens',
  '08': 'star',
  '09': 'hammer',
  '10': 'moon',
  '11': 'sun',
  '12': 'gift',
  '14': 'bolt',
  '15': 'clock',
};
const BUBBLE = { w: 60, h: 62 };
const balloon = 'M30 60Q24 54 22 51Q5 48 5 27Q5 4 30 4Q55 4 55 27Q55 48 38 51Q36 54 30 60Z';
const cloud = 'M30 52Q24 49 22 46Q4 47 4 31Q4 16 17 16Q22 8 33 10Q44 8 47 18Q57 20 56 32Q55 46 38 46Q36 49 30 52Z';
const bubble = (shape: string, art: string): Art => ({
  ...BUBBLE,
  draw: () => piece(shape, '#FFF8EA', 2.5) + art,
});
const thoughts: Record<string, Art> = {
  ...Object.fromEntries(
    Object.entries(moods).map(([number, icon]) => [
      `Icon_MoodLog_${number}-2x`,
      bubble(balloon, move(30, 27, icons[icon](), 'scale(0.4)')),
    ]),
  ),
  'Icon_MoodLog_13-2x': { w: 60, h: 56, draw: () => piece(cloud, '#FFF8EA', 2.5) },
  'Icon_MoodLog_13_01-2x': centred(10, () => piece(disc(0, 0, 4.5), '#7A5A5A', 1)),
};

/** The outfits as the look panel shows them. */
const thumbnails = Object.fromEntries(
  outfits.map(({ suit }, i) => {
    const model = villagerIn(suit, i % 2 ? 'woman' : 'man', 'A');
    const art: Art = {
      w: 150,
      h: 220,
      draw: () => move(75, 208, pose(villagerParts('front', model), rest.front), 'scale(.86)'),
    };
    return [`Icon_Cloth_${suit}-2x`, art];
  }),
);
const faces: Readonly<Record<Skin, string>> = {
  A: 'Icon_SkinYellow-2x',
  B: 'Icon_SkinBlack-2x',
  C: 'Icon_SkinWhite-2x',
};
const skinIcons = Object.fromEntries(
  (Object.keys(skins) as Skin[]).map((skin) => [
    faces[skin],
    { w: 130, h: 130, draw: () => move(65, 118, headArt('front', villagerIn('01', 'man', skin))) } satisfies Art,
  ]),
);

export const villagerPictures = [
  ...family('anim/npc/NPC_front', { ...clothes('front'), ...turnedHeads, ...props }, DENSITY),
  ...family('anim/npc/NPC_side', { ...clothes('side'), ...props }, DENSITY),
  ...family('anim/npc/NPC_back', { ...clothes('back'), ...props }, DENSITY),
  ...family('atlas/home', thoughts, 3),
  ...family('atlas/npc', { ...thumbnails, ...skinIcons }),
];
