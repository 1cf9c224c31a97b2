/** What members earn while time passes. Times are in seconds; only whole ticks count, the rest waits for the next call. */
import { gain, gainMaterial, getQuantityValue, thousandths } from './amount';
import type {
  ICampaign,
  ICampaignMember,
  ICampaignMemberCellEarnRate,
  IMaterialEarnRate,
  ISystemMember,
} from './campaign';
import type { Tables } from './tables';

type Rate = Omit<ICampaignMemberCellEarnRate, 'cellId'>;

export const getTicks = ({ checkTime, interval }: Rate, time: number) =>
  Math.max(0, Math.floor((time - checkTime) / interval));

/** What the rates bring until then. */
export const getEarning = (rates: readonly Rate[], time: number) =>
  thousandths(rates.reduce((sum, rate) => sum + getTicks(rate, time) * rate.valuePerTick, 0));

/** The number of people at a later time: nobody comes beyond the limit, and who has no room leaves at the next tick. */
export function getPopulationAt({ population, populationLimit, populationEarnRate }: ISystemMember, time: number) {
  const value = getQuantityValue(population);
  const grows = populationEarnRate.some((rate) => getTicks(rate, time) > 0);
  return grows ? Math.min(populationLimit, value + getEarning(populationEarnRate, time)) : value;
}

/** For more people. */
export const getRoom = ({ population, populationLimit }: Pick<ISystemMember, 'population' | 'populationLimit'>) =>
  Math.max(0, populationLimit - getQuantityValue(population));

/** Between nothing and the limit. */
export function getProductionAt(
  { production, productionLimit = 0, productionEarnRate }: ICampaignMember,
  time: number,
) {
  const value = getQuantityValue(production);
  if (!productionEarnRate || !getTicks(productionEarnRate, time)) return value;
  return Math.min(productionLimit, Math.max(0, value + getEarning([productionEarnRate], time)));
}

export function earn(campaign: ICampaign, member: ICampaignMember, time: number, tables: Tables) {
  if (campaign.manualCollect) return fillCaches(campaign, member, time, tables);

  const population = getPopulationAt(member, time);
  const production = getProductionAt(member, time);
  gain(member.development, getEarning(member.developmentEarnRate, time));
  member.population.gained = thousandths(member.population.lost + population);
  if (member.productionEarnRate) {
    const lost = member.production?.lost ?? 0;
    member.production = { gained: thousandths(lost + production), lost };
    tick(member.productionEarnRate, time);
  }
  for (const rate of [...member.developmentEarnRate, ...member.populationEarnRate]) tick(rate, time);
  earnMaterials(member, time, tables);
}

export function tick(rate: Rate, time: number) {
  rate.checkTime += getTicks(rate, time) * rate.interval;
}

/** Output waits on its cell until it is collected. */
function fillCaches({ map }: ICampaign, member: ICampaignMember, time: number, tables: Tables) {
  for (const rate of member.developmentEarnRate) {
    const cell = map[rate.cellId];
    if (cell) cell.cacheDevelopment = thousandths(cell.cacheDevelopment + getEarning([rate], time));
    tick(rate, time);
  }
  for (const rate of member.populationEarnRate) {
    const cell = map[rate.cellId];
    if (cell) cell.cachePopulation = thousandths(cell.cachePopulation + getEarning([rate], time));
    tick(rate, time);
  }
  for (const rate of member.materialEarnRate) {
    if (rate.pauseTime !== undefined) continue;
    const material = tables.Attribute.get(rate.attributeId)?.ParameterA?.[0];
    const cell = map[rate.cellId];
    const earned = getEarning([rate], time);
    if (material && cell && earned) {
      const cached = thousandths((cell.cacheMaterial[material] ?? 0) + earned);
      cell.cacheMaterial = { ...cell.cacheMaterial, [material]: cached };
    }
    tick(rate, time);
  }
}

/** Lets a member earn for a while at once; ticks that have begun go on afterwards. */
export function earnAhead(campaign: ICampaign, member: ICampaignMember, now: number, seconds: number, tables: Tables) {
  const { developmentEarnRate, populationEarnRate, materialEarnRate, productionEarnRate } = member;
  const materials = materialEarnRate.filter((rate) => rate.pauseTime === undefined);
  const rates = [...developmentEarnRate, ...populationEarnRate, ...materials, productionEarnRate];
  for (const rate of rates) if (rate) rate.checkTime -= seconds;
  earn(campaign, member, now, tables);
}

/** Stops what makes a material, on one cell or everywhere. */
export function pauseMaterialOutput(
  member: ICampaignMember,
  now: number,
  tables: Tables,
  material: string,
  cellId?: string,
) {
  for (const rate of getMakers(member, tables, material, cellId)) rate.pauseTime ??= now;
}

/** The pause earns nothing, a started tick is kept. */
export function resumeMaterialOutput(
  member: ICampaignMember,
  now: number,
  tables: Tables,
  material: string,
  cellId?: string,
) {
  for (const rate of getMakers(member, tables, material, cellId)) {
    rate.checkTime += now - (rate.pauseTime ?? now);
    delete rate.pauseTime;
  }
}

const getMakers = (member: ICampaignMember, tables: Tables, material: string, cellId?: string) =>
  member.materialEarnRate.filter(
    (rate) =>
      (!cellId || rate.cellId === cellId) && tables.Attribute.get(rate.attributeId)?.ParameterA?.[0] === material,
  );

/** One that makes something, with what it takes for a tick. */
interface Maker {
  rate: IMaterialEarnRate;
  product: string;
  inputs: { id: string; amount: number }[];
}

/**
 * Workshops use up what others make, so their ticks are taken one by one: in order of time, in list order within a
 * second. Gatherers need nothing and are counted at once, up to the time at which somebody asks for their goods.
 */
function earnMaterials(member: ICampaignMember, time: number, tables: Tables) {
  const makers = member.materialEarnRate.flatMap((rate): Maker[] => {
    const row = tables.Attribute.get(rate.attributeId);
    const product = row?.ParameterA?.[0];
    if (!product || rate.pauseTime !== undefined) return [];
    const inputs = row.ParameterB?.map((id, i) => ({ id, amount: row.ParameterC?.[i] ?? 0 })) ?? [];
    return [{ rate, product, inputs }];
  });
  const gatherers = new Map<string, IMaterialEarnRate[]>();
  for (const { rate, product, inputs } of makers) {
    if (!inputs.length) gatherers.set(product, [...(gatherers.get(product) ?? []), rate]);
  }
  const workshops = makers.filter(({ inputs }) => inputs.length);

  for (let next = nextTick(workshops, time); next; next = nextTick(workshops, time)) {
    const { rate, product, inputs } = next;
    rate.checkTime += rate.interval;
    for (const { id } of inputs) gather(id, rate.checkTime);
    if (inputs.some(({ id, amount }) => getQuantityValue(member.material[id]) < amount)) continue;
    for (const { id, amount } of inputs) {
      const stock = member.material[id];
      if (stock) stock.lost = thousandths(stock.lost + amount);
    }
    gainMaterial(member, product, rate.valuePerTick);
  }
  for (const id of gatherers.keys()) gather(id, time);

  function gather(id: string, until: number) {
    for (const rate of gatherers.get(id) ?? []) {
      const earned = getEarning([rate], until);
      if (earned) gainMaterial(member, id, earned);
      tick(rate, until);
    }
  }
}

/** The workshop whose tick ends first; the first in the list among equals. */
function nextTick(workshops: readonly Maker[], time: number) {
  let next: Maker | undefined;
  let first = time;
  for (const maker of workshops) {
    const end = maker.rate.checkTime + maker.rate.interval;
    if (end < first || (end === first && !next)) {
      next = maker;
      first = end;
    }
  }
  return next;
}
