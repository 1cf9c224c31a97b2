/** What a building, an age, a rune … does: one row of the table `Attribute`, made from a readable effect. */
import { materialPicture } from './recipes';

export interface AttributeRow {
  AttributeID: string;
  IconName: string;
  /** 1 rate, 2 value, 3 formula, 4 loss, 0 none. */
  ShowType: string;
  Type: string;
  Priority: number;
  /** At level 1. Shares are fractions: 0.1 is 10 %. */
  BaseValue: number;
  BaseValueLevelCoefficient: number;
  /** Seconds a tick, for rates. */
  IntervalTime: number;
  IntervalTimeLevelCoefficient: number;
  ParameterA?: readonly string[];
  ParameterB?: readonly string[];
  ParameterC?: readonly number[];
  /** 0 own building, 1 all, 2 House ids, 3 types, 5 base ids, 6 ages, 7 an age and a type, 8 types next door. */
  EffectiveConditionType: string;
  EffectiveConditionParameter?: readonly string[];
}
export type Effect = Omit<AttributeRow, 'AttributeID' | 'Priority'>;

export const own = { EffectiveConditionType: '0' };
export const everywhere = { EffectiveConditionType: '1' };
export const houses = (...ids: string[]) => ({ EffectiveConditionType: '2', EffectiveConditionParameter: ids });
export const types = (...ids: string[]) => ({ EffectiveConditionType: '3', EffectiveConditionParameter: ids });
export const buildings = (...bases: string[]) => ({ EffectiveConditionType: '5', EffectiveConditionParameter: bases });
export const ages = (...ids: string[]) => ({ EffectiveConditionType: '6', EffectiveConditionParameter: ids });
export const ofAge = (age: string, type: string) => ({
  EffectiveConditionType: '7',
  EffectiveConditionParameter: [age, type],
});
/** On the six plots around; without a type everything there. */
export const beside = (type = '0') => ({ EffectiveConditionType: '8', EffectiveConditionParameter: [type] });

const DEVELOPMENT = 'Currency_Tinder_M_02-2x';
const PEOPLE = 'Currency_Population_M_02-2x';
const HOUSING = 'Currency_PopulationBuff_M_02-2x';
const HAPPINESS = 'Currency_Happiness_M_02-2-2x';
const INDUSTRY = 'Currency_Industry_M_01-2x';
const TIME = 'Icon_Time_01-2x';
const MATERIAL = 'Icon_Material_01-2x';
const LAND = 'Currency_Assart_S_03-2x';
const MAP = 'Icon_Area_01-2x';
const GIFT = 'Icon_Package_Main_01-2x';
const WORLD = 'Icon_TeamMap_01-2x';
const TRADE = 'Currency_Trade_M_01-2x';
const TEMPLE = 'Icon_TeamWonder_01-2x';
const LEVEL = 'Icon_SmallArrow_03-2x';
const AGAIN = 'Icon_Refresh_01-2x';
const REPUTATION = 'Currency_Reputation_M_01-2x';
const JUMP = 'Icon_Jump_02-2x';

/** Rounded, so that no table shows 7.200000000000001. */
export const tidy = (value: number) => Number(value.toFixed(4));

function effect(Type: string, IconName: string, value: number, more: Partial<Effect> = {}): Effect {
  return {
    IconName,
    ShowType: '2',
    Type,
    BaseValue: tidy(value),
    BaseValueLevelCoefficient: 0,
    IntervalTime: 0,
    IntervalTimeLevelCoefficient: 0,
    ...own,
    ...more,
  };
}
/** `growth` is added a level, as a share of the value at level 1. */
const growing = (value: number, growth: number) => ({ BaseValueLevelCoefficient: tidy(value * growth) });

export const earnsDevelopment = (value: number, IntervalTime: number, growth: number) =>
  effect('101', DEVELOPMENT, value, { ShowType: '1', IntervalTime, ...growing(value, growth) });
export const earnsPeople = (value: number, IntervalTime: number) =>
  effect('201', PEOPLE, value, { ShowType: '1', IntervalTime });
export const housesPeople = (value: number, growth = 0) => effect('206', HOUSING, value, growing(value, growth));
export const givesHappiness = (value: number, growth = 0) => effect('301', HAPPINESS, value, growing(value, growth));
export const needsPeople = (value: number) => effect('601', PEOPLE, value, { ShowType: '0' });
export const gathers = (material: string, value: number, IntervalTime: number, growth: number) =>
  effect('401', `Icon_Material_${materialPicture(material)}-2x`, value, {
    ShowType: '1',
    IntervalTime,
    ...growing(value, growth),
    ParameterA: [material],
  });
export function makes(
  material: string,
  recipe: readonly (readonly [string, number])[],
  value: number,
  interval: number,
  growth: number,
): Effect {
  return {
    ...gathers(material, value, interval, growth),
    ShowType: '3',
    ParameterB: recipe.map(([id]) => id),
    ParameterC: recipe.map(([, amount]) => amount),
  };
}
export const addsProductivity = (value: number) =>
  effect('701', INDUSTRY, value, { ShowType: '1', IntervalTime: 3600 });
export const takesProductivity = (value: number) =>
  effect('801', INDUSTRY, value, { ShowType: '4', IntervalTime: 3600 });
export const productivityLimit = (value: number) => effect('706', INDUSTRY, value);

/** Shares, all added up before they are applied once. */
export const moreDevelopment = (share: number, where: Partial<Effect> = everywhere) =>
  effect('103', DEVELOPMENT, share, where);
export const morePeople = (share: number, where: Partial<Effect> = everywhere) => effect('203', PEOPLE, share, where);
export const moreMaterial = (share: number, where: Partial<Effect> = everywhere) =>
  effect('403', MATERIAL, share, where);

/** Development for others, with a sign that tells for whom: what stands next door, an age, a type, one building. */
const NEXT_DOOR: Readonly<Record<string, string>> = { '0': LAND, '1': HOUSING, '4': TRADE };
const AGE_SIGNS = ['Icon_StoneAge_01-2x', 'Icon_BronzeAge_01-2x', 'Icon_IronAge_01-2x'];
export const helpNeighbours = (share: number, type = '0') =>
  effect('103', NEXT_DOOR[type] ?? LAND, share, beside(type));
export const helpAge = (share: number, age: string, type?: string) =>
  effect('103', AGE_SIGNS[Number(age) - 1] ?? DEVELOPMENT, share, type ? ofAge(age, type) : ages(age));
export const helpType = (share: number, type: string) => effect('103', NEXT_DOOR[type] ?? LAND, share, types(type));
export const helpFriend = (share: number, base: string) => effect('103', REPUTATION, share, buildings(base));

/** Other ways to help a building: so much more each time, or each time so much sooner, in seconds or as a share. */
const help = (type: string, icon: string) => (value: number, where: Partial<Effect>) =>
  effect(type, icon, value, where);
export const extraDevelopment = help('102', DEVELOPMENT);
export const earlierDevelopment = help('104', TIME);
export const fasterDevelopment = help('105', TIME);
export const extraPeople = help('202', PEOPLE);
export const earlierPeople = help('204', PEOPLE);
export const fasterPeople = help('205', PEOPLE);
export const extraMaterial = help('402', MATERIAL);
export const earlierMaterial = help('404', MATERIAL);
export const fasterMaterial = help('405', MATERIAL);
/** A chance of as much again, in ten-thousandths. */
export const luckyPeople = help('207', PEOPLE);
export const luckyMaterial = help('406', MATERIAL);
/** People that it takes to run. */
export const fewerWorkers = help('602', PEOPLE);
export const lessWork = help('603', PEOPLE);
/** Workshops make productivity, shops use it up. */
export const extraProductivity = help('702', INDUSTRY);
export const moreProductivity = help('703', INDUSTRY);
export const earlierProductivity = help('704', INDUSTRY);
export const fasterProductivity = help('705', INDUSTRY);
export const smallerUse = help('802', INDUSTRY);
export const lessUse = help('803', INDUSTRY);
export const laterUse = help('804', INDUSTRY);
export const slowerUse = help('805', INDUSTRY);
export const quickerBuilding = (share: number, where: Partial<Effect> = everywhere) =>
  effect('10003', TIME, share, where);
export const builtAtOnce = (where: Partial<Effect>) => effect('10004', JUMP, 1, where);

/** What helps the town as a whole. Prices and times change by their share, limits by so many. */
const rule = (type: string, icon: string) => (value: number) => effect(type, icon, value, everywhere);
/** A positive share makes claims shorter. */
export const quickerClaims = rule('10001', TIME);
export const clearedAtOnce = () => effect('10002', JUMP, 1, everywhere);
export const moreClaims = rule('10005', MAP);
export const landPrice = rule('10006', LAND);
export const moreBuilders = rule('10007', INDUSTRY);
export const levelPrice = rule('10008', DEVELOPMENT);
export const higherLevels = rule('10009', LEVEL);
export const crowdingBonus = rule('10011', PEOPLE);
export const joyBonus = rule('10013', HAPPINESS);
export const workBonus = rule('10015', INDUSTRY);
export const moreRequests = rule('10016', REPUTATION);
export const requestTime = rule('10017', TIME);
export const requestReward = rule('10018', REPUTATION);
export const moreTimeJumps = rule('10019', JUMP);
export const eventTime = rule('10020', TIME);
export const eventStay = rule('10021', GIFT);
export const eventReward = rule('10022', GIFT);
export const moreRuneChoices = rule('10023', AGAIN);
export const scoutPrice = rule('10024', WORLD);
export const scoutTime = rule('10025', TIME);
export const scoutReward = rule('10027', WORLD);
export const newGoods = rule('10028', AGAIN);
export const buyingPrice = rule('10029', TRADE);
export const sellingPrice = rule('10030', TRADE);
export const bolderPrices = rule('10031', TRADE);
export const altarReward = rule('10032', TEMPLE);
/** More Development Time from a focus session; only in the focus edition. */
export const extraFocus = rule('502', TIME);
export const moreFocus = rule('503', TIME);

/** Moves the border between two tiers of how the people fare, so that the better one begins earlier. */
const border = (type: string, icon: string) => (worse: string, better: string, by: number) =>
  effect(type, icon, 0, { ...everywhere, ParameterA: [worse, better], ParameterC: [by] });
export const crowdingBorder = border('10010', PEOPLE);
export const joyBorder = border('10012', HAPPINESS);
export const workBorder = border('10014', INDUSTRY);
/** Each scout's better chance to find a city, in ten-thousandths. */
export const scoutLuck = (scouts: readonly string[], chance: number) =>
  effect('10026', WORLD, 0, {
    ...everywhere,
    ParameterA: scouts,
    ParameterC: scouts.map(() => chance),
  });

export const attribute = (AttributeID: string, made: Effect): AttributeRow => ({
  AttributeID,
  Priority: Number(made.Type),
  ...made,
});
