import { thousandths } from './amount';
import { AttributeResource, AttributeType } from './attribute';
import type { ICampaignMember, ICampaignMemberCellEarnRate } from './campaign';
import { effectsOf, getBuildingSets, getEffects, getWorks, Strength, type Works } from './effects';
import { type Buffs, getFareAttributes, getFareBuffs } from './fare';
import { workPlainly } from './plain';
import { getEarnTime, type Realm } from './realm';
import type { AttributeRow, Tables } from './tables';

const HOUR = 3600;
/** Seconds until a new building yields for the first time where output is collected by hand. */
const FIRST_TICK = 10;

type Rate = Omit<ICampaignMemberCellEarnRate, 'checkTime'> & { attributeId: string };

/**
 * Works out again all that follows from what a member has built, reached and activated: limits, prices, buffs and what
 * he earns. Ticks that have begun go on.
 */
export function refreshMember(realm: Realm, shortId: string) {
  workPlainly(realm, (plain) => refresh(plain, shortId));
}

function refresh(realm: Realm, shortId: string) {
  const { campaign, book } = realm;
  const { tables } = book;
  const member = campaign.member[shortId];
  const player = realm.players[shortId];
  if (!member || !player) return;

  const works = getWorks(campaign, shortId, tables);
  const effects = getEffects(campaign, member, player, works, tables);
  const people = new Strength(effects); // the buffs below change what is earned, never what decides on them
  member.happiness = thousandths(people.total(AttributeType.HAPPINESS));
  member.populationLimit = thousandths(people.total(AttributeType.POPULATION_LIMIT));
  member.populationOccupy = thousandths(getDemand(member, works, people, realm));
  member.productionLimit = thousandths(people.total(AttributeType.PRODUCTION_LIMIT));
  member.specialAttributes = people.entries(AttributeResource.SPECIAL, AttributeResource.DEVELOP_TIME_EXCHANGE);
  member.claimTimeAttributes = people.entries(AttributeResource.CLAIM_TIME);
  member.buildTimeAttributes = people.entries(AttributeResource.BUILD_TIME);
  member.buildingSet = getBuildingSets(works, tables);

  const buffs = getFareBuffs(campaign, member, tables);
  Object.assign(member, buffs);
  const strength = new Strength([...effects, ...getFareEffects(buffs, people, tables)]);
  setRates(realm, member, works, strength);
}

/** What fares well may help more than its table says; what fares badly harms no more for it. */
export function getFareEffects(buffs: Buffs, strength: Strength, tables: Tables) {
  const { POPULATION_BUFF_VALUE, HAPPINESS_BUFF_VALUE, PRODUCTION_BUFF_VALUE } = AttributeType;
  const { populationBuffId, happinessBuffId, productivityBuffId } = buffs;
  const kinds: [Buffs, AttributeType][] = [
    [{ populationBuffId }, POPULATION_BUFF_VALUE],
    [{ happinessBuffId }, HAPPINESS_BUFF_VALUE],
    [{ productivityBuffId }, PRODUCTION_BUFF_VALUE],
  ];
  return kinds.flatMap(([buff, type]) =>
    effectsOf(getFareAttributes(buff, tables), tables).map((effect) => ({
      ...effect,
      value: effect.value * (effect.value > 0 ? 1 + strength.total(type) : 1),
    })),
  );
}

function getDemand(member: ICampaignMember, works: Works[], strength: Strength, { book: { tables } }: Realm) {
  const camp = tables.TownHall.get(String(member.camp.level))?.PopulationDemand;
  return (tables.Attribute.get(camp ?? '')?.BaseValue ?? 0) + getWorkers(works, strength, tables);
}

/** People who are needed to run the buildings. */
export function getWorkers(works: Works[], strength: Strength, tables: Tables) {
  const demands = works.map(({ house, target }) => {
    const base = tables.Attribute.get(house.PopulationDemand ?? '')?.BaseValue ?? 0;
    const more = strength.on(target, AttributeType.POPULATION_OCCUPY_BONUS);
    return Math.max(0, base + more) * Math.max(0, 1 + strength.on(target, AttributeType.POPULATION_OCCUPY_PERCENTAGE));
  });
  return demands.reduce((sum, demand) => sum + demand, 0);
}

function setRates(realm: Realm, member: ICampaignMember, works: Works[], strength: Strength) {
  const { tables } = realm.book;
  const share = member.stageEarningRate ?? 1;
  const { cellId, level } = member.camp;
  const camp =
    tables.TownHall.get(String(level))?.BaseAttributeID.flatMap((id) => tables.Attribute.get(id) ?? []) ?? [];
  const sources = [
    { cellId, level: 1, target: { cellId }, rows: camp },
    ...works.map((one) => ({ ...one, level: one.card.level })),
  ];
  const rates = (type: AttributeType, factor = 1) =>
    sources.flatMap(({ rows, ...source }) =>
      rows.filter((row) => row.Type === type).map((row): Rate => rate(row, source, factor)),
    );

  const start = Math.floor(getEarnTime(realm, member) / 1000);
  member.developmentEarnRate = rates(AttributeType.DEVELOPMENT_RATE, share).map(ticking(member.developmentEarnRate));
  member.populationEarnRate = rates(AttributeType.POPULATION_RATE).map(ticking(member.populationEarnRate));
  const materials = new Map(member.materialEarnRate.map((one) => [`${one.cellId} ${one.attributeId}`, one]));
  member.materialEarnRate = rates(AttributeType.MATERIAL_RATE, share).map((one) => {
    const old = materials.get(`${one.cellId} ${one.attributeId}`);
    const pause = old?.pauseTime === undefined ? undefined : { pauseTime: old.pauseTime };
    return { ...one, checkTime: old?.checkTime ?? firstTick(one.interval), ...pause };
  });
  if (member.productionEnable) setProduction(member, rates, start);

  function rate(row: AttributeRow, source: { cellId: string; level: number; target: object }, factor: number): Rate {
    const { value, interval } = strength.rate(row, source.level, source.target);
    return { cellId: source.cellId, attributeId: row.AttributeID, valuePerTick: thousandths(value * factor), interval };
  }

  /** The rate with the tick that runs on its cell already, if any. */
  function ticking(old: ICampaignMemberCellEarnRate[]) {
    const since = new Map(old.map((one) => [one.cellId, one.checkTime]));
    return ({ attributeId: _, ...one }: Rate) => ({
      ...one,
      checkTime: since.get(one.cellId) ?? firstTick(one.interval),
    });
  }

  function firstTick(interval: number) {
    return realm.campaign.manualCollect ? start - Math.max(0, interval - FIRST_TICK) : start;
  }
}

/** Makers and users of production are settled together: one hourly rate for the whole town. */
function setProduction(member: ICampaignMember, rates: (type: AttributeType) => Rate[], start: number) {
  const hourly = (type: AttributeType) =>
    rates(type).reduce((sum, { valuePerTick, interval }) => sum + (valuePerTick * HOUR) / interval, 0);
  const valuePerTick = thousandths(
    hourly(AttributeType.PRODUCTION_INCREASE_RATE) - hourly(AttributeType.PRODUCTION_DECREASE_RATE),
  );
  const checkTime = member.productionEarnRate?.checkTime ?? start;
  member.productionEarnRate = { cellId: member.camp.cellId, valuePerTick, interval: HOUR, checkTime };
}
