/** What the simulation reads of the tables, made ready for quick sums, and the few things that it estimates. */
import type { AttributeRow } from '../../rules/tables';
import { AGES, TYPES, type TypeName } from '../tables/buildings';
import { HOUSES } from '../tables/houses';
import { readTables } from '../tables/read';

export const DAY = 86400;
export const tables = readTables();
export const attributeOf = (id: string) => tables.Attribute.get(id);
const attributesOf = (ids: readonly string[]) => ids.flatMap((id) => attributeOf(id) ?? []);

/** What something gives at level 1 and what each further level adds, a second for rates. */
export interface Yield {
  base: number;
  growth: number;
}
const NOTHING: Yield = { base: 0, growth: 0 };
export const at = ({ base, growth }: Yield, level: number) => base + growth * (level - 1);

function yieldOf(rows: readonly AttributeRow[], type: string): Yield {
  const row = rows.find((one) => one.Type === type);
  if (!row) return NOTHING;
  const time = row.IntervalTime || 1;
  return { base: row.BaseValue / time, growth: (row.BaseValueLevelCoefficient ?? 0) / time };
}

/** What a star at a level adds to its own card: development and material as shares, the others as they are. */
export interface StarStep {
  star: number;
  level: number;
  development: number;
  /** Development each time, and the share by which it comes more often. */
  extra: number;
  haste: number;
  housed: number;
  happiness: number;
  material: number;
  /** People fewer that it needs, as they are and as a share. */
  people: number;
  work: number;
  /** A share of development for others: for whom, in the words of `circlesOf`. */
  helps: { whom: string; share: number };
}

export interface Kind {
  id: string;
  type: TypeName;
  /** 0 stone, 1 bronze, 2 iron. */
  age: number;
  quality: number;
  development: Yield;
  housed: Yield;
  births: number;
  happiness: Yield;
  productivity: number;
  /** People that it needs. */
  people: number;
  material?: { id: string; amount: Yield; takes: readonly (readonly [string, number])[] };
  stars: readonly StarStep[];
  mostStars: number;
  /** Those with whom it is helped. */
  circles: readonly string[];
  sets: readonly string[];
}

export const KINDS: readonly Kind[] = HOUSES.map((house) => {
  const rows = attributesOf(house.BaseAttributeID);
  const made = rows.find((row) => row.Type === '401');
  const type = TYPES[Number(house.Type) - 1];
  if (!type || !(Number(house.Age) <= AGES.length)) throw new Error(`card ${house.HouseID} has no type or age`);
  return {
    id: house.HouseID,
    type,
    age: Number(house.Age) - 1,
    quality: Number(house.Quality),
    development: yieldOf(rows, '101'),
    housed: yieldOf(rows, '206'),
    births: yieldOf(rows, '201').base,
    happiness: yieldOf(rows, '301'),
    productivity: yieldOf(rows, '701').base - yieldOf(rows, '801').base,
    people: attributeOf(house.PopulationDemand)?.BaseValue ?? 0,
    material: made && {
      id: made.ParameterA?.[0] ?? '',
      amount: yieldOf([made], '401'),
      takes: (made.ParameterB ?? []).map((id, i) => [id, made.ParameterC?.[i] ?? 0]),
    },
    stars: attributesOf(house.StarAttributeID).map((row, i) => starStep(row, i, house)),
    mostStars: house.MaxStarLevel,
    circles: circlesOf(house),
    sets: house.HouseSetID ?? [],
  };
});

/** Everybody whom the effects of others reach: a type, a base id, an age, both, and those next door. */
function circlesOf({ Type, BaseID, Age }: (typeof HOUSES)[number]) {
  return [`3 ${Type}`, `5 ${BaseID}`, `6 ${Age}`, `7 ${Age} ${Type}`, `8 ${Type}`, '8 0'];
}

function starStep(row: AttributeRow, i: number, house: (typeof HOUSES)[number]): StarStep {
  const isOwn = row.EffectiveConditionType === '0';
  const value = (type: string) => (row.Type === type && isOwn ? row.BaseValue : 0);
  const whom = [row.EffectiveConditionType, ...(row.EffectiveConditionParameter ?? [])].join(' ');
  return {
    star: house.StarAttributeNeedStar[i] ?? 0,
    level: house.StarAttributeNeedLevel[i] ?? 0,
    development: value('103'),
    extra: value('102') / 60,
    haste: 60 / (60 + value('104')) / (1 + value('105')) - 1,
    housed: value('206'),
    happiness: value('301'),
    material: value('403'),
    people: value('602'),
    work: value('603'),
    helps: { whom, share: row.Type === '103' && !isOwn ? row.BaseValue : 0 },
  };
}

/** What a level of the town hall gives and asks for. */
export const HALLS = [...tables.TownHall.values()].map((row) => {
  const rows = attributesOf(row.BaseAttributeID);
  return {
    housed: yieldOf(rows, '206').base,
    births: yieldOf(rows, '201').base,
    development: yieldOf(rows, '103').base,
    /** As the rules keep it with a member. */
    special: rows
      .filter((one) => one.Type === '10008')
      .map(({ AttributeID, Type, BaseValue }) => ({ attributeId: AttributeID, type: Type, value: BaseValue })),
    productivity: yieldOf(rows, '706').base,
    people: attributeOf(row.PopulationDemand)?.BaseValue ?? 0,
    crowd: row.UpgradeCondition,
    cost: row.UpgradeCostType.map((type, i) => ({
      type,
      id: row.UpgradeCostID[i] ?? '',
      value: row.UpgradeCostNum[i] ?? 0,
    })),
  };
});

/** Shares of development by how the people fare: [from, share]. */
type Tiers = readonly (readonly [from: number, share: number])[];
const shareOf = (ids: readonly string[]) => attributesOf(ids).reduce((sum, row) => sum + row.BaseValue, 0);
export const CROWDING: Tiers = [...tables.PopulationBuff.values()].map((row) => [
  row.PopulationBuffCondition[0] ?? 0,
  shareOf(row.AttributeID),
]);
export const JOY: Tiers = [...tables.HappinessBuff.values()].map((row) => [
  row.HappinessBuffCondition[0] ?? 0,
  shareOf(row.AttributeID),
]);
export const WORK: Tiers = [...tables.ProductivityBuff.values()].map((row) => [
  row.ProductivityBuffCondition[0] ?? 0,
  shareOf(row.AttributeID),
]);
export const tier = (tiers: Tiers, value: number) => tiers.findLast(([from]) => value >= from)?.[1] ?? 0;

/** For each age: the numbers of cards at which the book adds to their development, and by how much. */
export const COLLECTION = ['1', '2', '3'].map((counter) =>
  [...tables.CollectionProgress.values()]
    .filter((step) => step.EffectiveConditionType === counter)
    .map((step) => ({ cards: step.EffectiveConditionParameter, share: shareOf(step.AttributeID) })),
);
/** What the ages reached add to the cards of an age. */
export const ageShare = (reached: number, age: number) =>
  attributesOf(tables.Age.get(String(reached + 1))?.AttributeID ?? [])
    .filter((row) => row.EffectiveConditionParameter?.includes(String(age + 1)))
    .reduce((sum, row) => sum + row.BaseValue, 0);
export const SETS = [...tables.HouseSet.values()].map((row) => ({
  id: row.HouseSetID,
  steps: row.EffectiveCondition.map((cards, i) => ({ cards, share: shareOf([row.AttributeID[i] ?? '']) })),
}));
/** One rune of development a ruin. */
export const RUNE = shareOf(tables.Rune.get('1001')?.AttributeID.slice(0, 1) ?? []);

export const RAWS = [...tables.Material.values()].filter((row) => row.Type === '1').map((row) => row.MaterialID);

/** Plots by campaigns cleared: small maps, medium ones from the sixth campaign on. The first two are smaller than any setting. */
const [small, medium] = ['301', '302'].map((id) => Number(tables.StageSetting.get(id)?.ParameterB?.[0]));
const PLOTS = [16, 31, small, small, small, medium];
export const plotsOf = (clears: number) => PLOTS[Math.min(clears, PLOTS.length - 1)] ?? 0;

export const DRAW = 50;
/** Dust and gems that come in besides: season pass, events and villagers, for a player who cares for them a little. */
export const PASS_GEMS = 8;
export const EVENT = { gems: 2, dust: 10 };
export const VILLAGER = { raw: requestFor('1001'), product: requestFor('2001') };
function requestFor(material: string) {
  const row = [...tables.NPCQuest.values()].find(({ MaterialID }) => MaterialID.includes(material));
  const [least = 0, most = 0] = [row?.MaterialNumMIN[0], row?.MaterialNumMAX[0]];
  const paid = (currency: string) => row?.RewardNumMIN[row.RewardID.indexOf(currency)] ?? 0;
  return { least, most, gems: paid('1'), dust: paid('4') };
}
/** Own buildings around one, on average. */
export const NEIGHBOURS = 4;
/** Land and terrain bonuses, on average. */
export const LAND_SHARE = 0.06;
/** Raw material that a claim yields. */
export const CLAIM_RAW = tables.CellType.get('5')?.RewardNumMIN[0] ?? 0;
/** Stages of the wonder; a point costs one raw material, or development. Pieces are worth nothing here. */
export const WONDER = {
  points: [2500, 9000, 10000, 12500],
  gems: [30, 40, 60, 150],
  offerings: [3, 3, 4, 5],
  development: 200,
  developmentShare: 0.4,
  rawShare: 0.3,
};
export const OFFERING = { product: 10, gems: 12 };
