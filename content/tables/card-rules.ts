/** Levels, stars, qualities and types of building cards, and the places in the bag. */
import { type Amount, amounts, core, dust } from './amounts';
import { table } from './table';

/** From this level to the next; the first steps and the last two were set by hand. */
const LEVEL_PRICES: Readonly<Record<number, number>> = {
  1: 10,
  2: 35,
  3: 60,
  4: 100,
  5: 150,
  6: 200,
  99: 96040,
  100: 100000,
};
/**
 * The formula applies from level 7, at 10 × 5² = 250, to level 98, at 10 × 96² = 92160. Elsewhere
 * the price set by hand wins: level 6 costs 200, where the formula would give 160.
 */
const levels = Array.from({ length: 100 }, (_, i) => i + 1).map((level) => ({
  HouseLevel: String(level),
  UpgradePrice: LEVEL_PRICES[level] ?? 10 * (level - 2) ** 2,
}));

/**
 * Six rows, for no star up to five, against five steps for each quality in `STAR_COSTS`. The
 * highest level rises with every star.
 */
const starLevels = [
  { HouseStarLevel: '0', MaxLevel: 15, UpgradeConditionType: '3', UpgradeConditionParameter: 8 },
  { HouseStarLevel: '1', MaxLevel: 25, UpgradeConditionType: '3', UpgradeConditionParameter: 8 },
  { HouseStarLevel: '2', MaxLevel: 30, UpgradeConditionType: '2', UpgradeConditionParameter: 4 },
  { HouseStarLevel: '3', MaxLevel: 35, UpgradeConditionType: '2', UpgradeConditionParameter: 4 },
  { HouseStarLevel: '4', MaxLevel: 40, UpgradeConditionType: '1', UpgradeConditionParameter: 2 },
  { HouseStarLevel: '5', MaxLevel: 50, UpgradeConditionType: '1', UpgradeConditionParameter: 3 },
];

const coreA = (value: number) => core('13001', value);
const coreB = (value: number) => core('13002', value);
/** What each star costs, white to gold; a number of cards stands for copies of the same card. */
const STAR_COSTS: readonly (readonly (readonly Amount[] | number)[])[] = [
  [[dust(40)], [dust(70)], [dust(110)], [dust(120)], [dust(180)]],
  [[dust(70)], [dust(110)], [dust(120)], [dust(180)], [dust(240)]],
  [[dust(120)], [dust(180)], [dust(240)], [dust(250)], [dust(350)]],
  [[dust(250)], [dust(350)], [dust(450), coreA(10)], [dust(550), coreA(20)], 3],
  [[dust(1000)], [dust(1500), coreA(20)], [dust(2000), coreA(30), coreB(5)], [dust(2500), coreA(50), coreB(10)], 2],
  Array.from({ length: 5 }, () => [dust(150)]),
];
/**
 * The id joins quality, a zero and the step, both counted from 1, so the last step of the fourth
 * row is '405'. Its cost is the number 3, which gives condition '1' with parameter 3 and no
 * amounts; a list of amounts gives condition '4' with parameter 0.
 */
const starRequirements = STAR_COSTS.flatMap((steps, quality) =>
  steps.map((cost, star) => ({
    HouseStarUpRequirementID: `${quality + 1}0${star + 1}`,
    StarUpConditionType: typeof cost === 'number' ? '1' : '4',
    StarUpConditionParameter: typeof cost === 'number' ? cost : 0,
    ...amounts('StarUpCost', ...(typeof cost === 'number' ? [] : cost)),
  })),
);

/** What a card of a quality leaves when it is taken apart. */
function quality(HouseQuality: string, base: Amount[], probability: number, extra: string, number: number) {
  // The five ids must be built just as in `starRequirements`. The lists for the extra reward hold
  // one element each and belong together by position.
  return {
    HouseQuality,
    HouseStarUpRequirementID: [1, 2, 3, 4, 5].map((star) => `${HouseQuality}0${star}`),
    ...amounts('DeconstructBaseReward', ...base),
    /** Of 10000. */
    DeconstructExtraRewardProbability: [probability],
    DeconstructExtraRewardType: ['13'],
    DeconstructExtraRewardID: [extra],
    DeconstructExtraRewardNumMIN: [number],
    DeconstructExtraRewardNumMAX: [number],
  };
}
/**
 * A probability of 1500 means 15%. The two lowest qualities keep an id beside their zeros, so that
 * the lists stay equally long.
 */
const qualities = [
  quality('1', [dust(20)], 0, '13001', 0),
  quality('2', [dust(25)], 0, '13001', 0),
  quality('3', [dust(30)], 1500, '13001', 1),
  quality('4', [dust(40), coreA(1)], 5000, '13001', 2),
  quality('5', [dust(50), coreB(1)], 5000, '13002', 1),
];

/**
 * The place gives the type and the text gives the icon, and the two differ: type 2 shows icon 03
 * and type 4 shows icon 02.
 */
const types = ['01', '03', '04', '02', '05'].map((icon, i) => ({
  HouseType: String(i + 1),
  IconName: `Icon_BuildingSort_${icon}-2x`,
}));

/**
 * Purchases 1 to 4 cost 20, 5 to 12 cost 50 and 13 to 20 cost 100: 1280 in all for 100 places.
 */
const bagSlots = Array.from({ length: 20 }, (_, i) => i + 1).map((time) => ({
  BagSlotPurchaseTimes: String(time),
  Price: time <= 4 ? 20 : time <= 12 ? 50 : 100,
  SlotNum: 5,
}));

/**
 * The second argument names the field that holds each row's id, so a renamed field must be changed
 * here too.
 */
export const tables = [
  table('HouseLevel', 'HouseLevel', levels),
  table('HouseStarLevel', 'HouseStarLevel', starLevels),
  table('HouseStarUpRequirement', 'HouseStarUpRequirementID', starRequirements),
  table('HouseQuality', 'HouseQuality', qualities),
  table('HouseType', 'HouseType', types),
  table('BagSlot', 'BagSlotPurchaseTimes', bagSlots),
];
