/** Wonders: the great buildings of the book, and the four stages in which a campaign raises one. */
import { amounts, avatar, dust, gems, outfit, piece, reputation } from './amounts';
import { table } from './table';

const [STONE_PLAN, BRONZE_PLAN, GOLDEN_PLAN] = ['70001', '70002', '70003'] as const;
const PLANS = [STONE_PLAN, BRONZE_PLAN, GOLDEN_PLAN];
const STONE_AGE = 1;
const BRONZE_AGE = 2;
const IRON_AGE = 3;

/** In the order of the book, from the oldest to the youngest. */
const WONDERS: readonly (readonly [id: string, picture: string, age: number])[] = [
  ['1', 'GobekliStonehenge', STONE_AGE],
  ['12', 'Newgrange', STONE_AGE],
  ['13', 'Megalithic', STONE_AGE],
  ['3', 'Stonehenge', STONE_AGE],
  ['14', 'TheGreatTempleOfUr', BRONZE_AGE],
  ['2', 'PyramidOfKhufu', BRONZE_AGE],
  ['5', 'KnossosPalace', BRONZE_AGE],
  ['15', 'KarnakTemple', BRONZE_AGE],
  ['16', 'YinxuSite', BRONZE_AGE],
  ['17', 'HangingGardens', BRONZE_AGE],
  ['18', 'LaVentaTemple', BRONZE_AGE],
  ['6', 'Parthenon', IRON_AGE],
  ['19', 'AshokaPillar', IRON_AGE],
  ['20', 'TheGreatWall', IRON_AGE],
  ['7', 'TerracottaWarriors', IRON_AGE],
  ['21', 'Troy', BRONZE_AGE],
  ['8', 'Colosseum', IRON_AGE],
  ['22', 'RomanPantheon', IRON_AGE],
  ['23', "Hadrian'sWall", IRON_AGE],
  ['9', 'MayanPyramids', IRON_AGE],
  ['10', 'AngkorWat', IRON_AGE],
  ['4', 'Moai', STONE_AGE],
  ['11', 'TajMahal', IRON_AGE],
];

/** Totems, frames, flags and colours that nobody else gives. Those of the first purchase come last. */
const TOTEMS = Array.from({ length: 46 }, (_, i) => String(1126 + i));
const FINERY = '3103 2105 4106 1172 2106 4107 3104 2107 1173 4108 2108 4109 1174 2109 4110 2104 3102'.split(' ');
function portraitsOf(place: number) {
  const fine = FINERY[place];
  return [...(fine ? [fine] : []), ...TOTEMS.slice(2 * place, 2 * place + 2)].map(avatar);
}

/** By wonder: how people dressed in its country. Mesopotamia comes first, with the oldest one; friends can also buy them. */
const DRESSES: Readonly<Record<string, string>> = { 1: '1006', 2: '1004', 6: '1005', 9: '1008', 20: '1009' };

/** Each place in the book asks for a few more plans than the last, of two kinds in turn. */
const wonders = WONDERS.map(([id, picture, age], i) => {
  const place = i + 1;
  const need = 10 + 3 * place;
  const dress = DRESSES[id];
  return {
    WonderID: id,
    Priority: place,
    Age: String(age),
    Quality: String(Math.min(5, 2 + age)),
    ResourceName: picture,
    /** Grey until it stands. */
    ThumbnailName: ['Pic_Wonder_Grey', 'Pic_Wonder'].map((look) => `${look}_${id.padStart(2, '0')}-2x`),
    UnlockItemID: [PLANS[i % 3] ?? STONE_PLAN, PLANS[(i + 1) % 3] ?? BRONZE_PLAN],
    UnlockItemNum: [need, need],
    ...amounts('Reward', gems(100), dust(100), reputation(20), ...(dress ? [outfit(dress)] : []), ...portraitsOf(i)),
    Name: id,
    Desc: id,
  };
});

/** Points of a stage, and what it pays to everyone who gave something. */
const STAGES = [
  { points: 2500, offerings: 3, gems: [20, 40], plans: [1, 10] },
  { points: 9000, offerings: 3, gems: [30, 50], plans: [1, 10] },
  { points: 10000, offerings: 4, gems: [40, 80], plans: [10, 20] },
  { points: 12500, offerings: 5, gems: [100, 200], plans: [20, 30] },
] as const;
const HOUR = 3600;
/** Alone nobody waits; a team builds twice as much and lets the mortar dry. */
const CHAINS = [
  { chain: 1, size: 1, waits: [0, 0, 0, 0] },
  { chain: 2, size: 2, waits: [12 * HOUR, 24 * HOUR, 24 * HOUR, 0] },
];

const RAW = ['1001', '1002', '1003', '1004', '1005'];
const RAW_SHARE = 0.3;

const stages = CHAINS.flatMap(({ chain, size, waits }) =>
  STAGES.map((stage, i) => {
    const points = stage.points * size;
    const rewards = [gems(0), ...PLANS.map((plan) => piece(plan, 0))];
    return {
      WonderStageID: `${chain}0${i + 1}`,
      RearStageID: i < STAGES.length - 1 ? `${chain}0${i + 2}` : '0',
      Age: '1',
      WonderID: i ? undefined : wonders.map(({ WonderID }) => WonderID),
      EvolveCondition: [points, waits[i] ?? 0],
      /** A point costs so much development, or one piece of the raw materials that this stage asks for. */
      DPExchangeRate: 2400,
      DonationNum: 3,
      MaterialID: RAW,
      MaterialExchangeRate: RAW.map(() => 1),
      MaterialLimit: RAW.map(() => points * RAW_SHARE),
      RewardType: rewards.map(({ type }) => type),
      RewardID: rewards.map(({ id }) => id),
      RewardNumMIN: [stage.gems[0], ...PLANS.map(() => stage.plans[0])],
      RewardNumMAX: [stage.gems[1], ...PLANS.map(() => stage.plans[1])],
      AltarSpinNum: stage.offerings,
      /** The altar of the stage that follows: gems or plans for raw goods, which everybody can gather. */
      SpinMaterialLimit: 1,
      SpinMaterialID: RAW,
      SpinMaterialNumMIN: RAW.map(() => 30),
      SpinMaterialNumMAX: RAW.map(() => 40),
      SpinRewardTimes: 1,
      SpinRewardProbability: [4000, 2000, 2000, 2000],
      SpinRewardType: rewards.map(({ type }) => type),
      SpinRewardID: rewards.map(({ id }) => id),
      SpinRewardNumMIN: [10, 3, 3, 3],
      SpinRewardNumMAX: [14, 3, 3, 3],
    };
  }),
);

export const tables = [table('Wonder', 'WonderID', wonders), table('WonderStage', 'WonderStageID', stages)];
