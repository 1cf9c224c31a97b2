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
  /** 0 own building, 1 all, 2 House ids, 3 types, 5 base ids, 6 ages, 7 an age and a type. */
  EffectiveConditionType: string;
  EffectiveConditionParameter?: readonly string[];
}
export type Effect = Omit<AttributeRow, 'AttributeID' | 'Priority'>;

export const own = { EffectiveConditionType: '0' };
export const everywhere = { EffectiveConditionType: '1' };
export const houses = (...ids: string[]) => ({ EffectiveConditionType: '2', EffectiveConditionParameter: ids });
export const types = (...ids: string[]) => ({ EffectiveConditionType: '3', EffectiveConditionParameter: ids });
export const ages = (...ids: string[]) => ({ EffectiveConditionType: '6', EffectiveConditionParameter: ids });

const DEVELOPMENT = 'Currency_Tinder_M_02-2x';
const PEOPLE = 'Currency_Population_M_02-2x';
const HOUSING = 'Currency_PopulationBuff_M_02-2x';
const HAPPINESS = 'Currency_Happiness_M_02-2-2x';
const INDUSTRY = 'Currency_Industry_M_01-2x';
const TIME = 'Icon_Time_01-2x';
const MATERIAL = 'Icon_Material_01-2x';
const LAND = 'Currency_Assart_S_03-2x';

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

/** Prices and other times change by their share; a positive share makes claims and building shorter. */
export const quickerClaims = (share: number) => effect('10001', TIME, share, everywhere);
export const quickerBuilding = (share: number) => effect('10003', TIME, share, everywhere);
export const landPrice = (share: number) => effect('10006', LAND, share, everywhere);
export const levelPrice = (share: number) => effect('10008', DEVELOPMENT, share, everywhere);
export const eventTime = (share: number) => effect('10020', TIME, share, everywhere);
export const scoutTime = (share: number) => effect('10025', TIME, share, everywhere);

export const attribute = (AttributeID: string, made: Effect): AttributeRow => ({
  AttributeID,
  Priority: Number(made.Type),
  ...made,
});
