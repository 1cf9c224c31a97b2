/** Everything that works for a member of a campaign: where it comes from, and what it adds up to. */
import {
  AttributeCategory,
  AttributeEffectTarget,
  type AttributeResource,
  AttributeType,
  getAttributeCategory,
  getAttributeResource,
  getLevelAttribute,
  getMatchTarget,
  isAttributeMatch,
  type MatchTarget,
} from './attribute';
import type {
  IBuilding,
  ICampaign,
  ICampaignAttribute,
  ICampaignBuildingSet,
  ICampaignMapCell,
  ICampaignMember,
} from './campaign';
import { getCelebrityBundle } from './celebrity';
import { isBuilt, isEnvBuffActive } from './cell';
import { getCollectionSteps } from './collection';
import { getSurroundCell } from './hex';
import type { Player } from './realm';
import type { AttributeRow, HouseRow, Tables } from './tables';

export interface Effect {
  row: AttributeRow;
  value: number;
  /** The cell of the building or camp that it comes from. */
  sourceId?: string;
  /** Lies in the land or its surroundings: works on this cell alone. */
  cellId?: string;
}

type Card = Pick<IBuilding, 'configId' | 'star' | 'level'> & { attributes: readonly ICampaignAttribute[] };
type Site = 'id' | 'ownerId' | 'fog' | 'buildEndTime' | 'preBuildTimestamp' | 'landBuff';
/** What effects depend on in a campaign; the client's models have it, too. */
export type Town = Pick<ICampaign, 'age' | 'mapRadius' | 'cellBuffList' | 'celebritySetBuff' | 'timeJumpExpiredAt'> & {
  map: Readonly<
    Record<
      string,
      Pick<ICampaignMapCell, Site> & Partial<Pick<ICampaignMapCell, 'cellBuff'>> & { building: Card | null }
    >
  >;
};

/** A finished building of the member. */
export interface Works {
  cellId: string;
  card: Card;
  house: HouseRow;
  target: MatchTarget;
  /** Its own attributes, those of its stars included, and what it has kept from earlier ones. */
  rows: AttributeRow[];
}

export const getWorks = ({ map }: Pick<Town, 'map'>, shortId: string, tables: Tables): Works[] =>
  Object.values(map).flatMap((cell) =>
    cell.building && cell.ownerId === shortId && isBuilt(cell) ? getWork(cell.building, cell.id, tables) : [],
  );

export function getWork(card: Card, cellId: string, tables: Tables): Works[] {
  const house = tables.House.get(card.configId);
  if (!house) return [];
  const kept = card.attributes.map((one) => one.attributeId);
  const rows = rowsOf([...house.BaseAttributeID, ...getStarAttributes(house, card), ...kept], tables);
  return [{ cellId, card, house, target: getMatchTarget(card, tables, cellId), rows }];
}

/** Attributes that the card's stars and level have unlocked. */
export function getStarAttributes(house: HouseRow, { star, level }: Pick<IBuilding, 'star' | 'level'>) {
  return (house.StarAttributeID ?? []).filter(
    (_, i) => star >= (house.StarAttributeNeedStar?.[i] ?? 0) && level >= (house.StarAttributeNeedLevel?.[i] ?? 0),
  );
}

/** All but the three buffs that follow from how the people fare. */
export function getEffects(
  campaign: Town,
  member: ICampaignMember,
  player: Pick<Player, 'book' | 'collectionProgress' | 'faction'>,
  works: Works[],
  tables: Tables,
): Effect[] {
  const camp = tables.TownHall.get(String(member.camp.level))?.BaseAttributeID ?? [];
  const built = new Set(works.map((one) => one.cellId));
  const common = [
    ...(tables.Age.get(campaign.age)?.AttributeID ?? []),
    ...getRunes(member, tables),
    ...Object.values(getBuildingSets(works, tables)).flatMap((set) => set.attributes.map((one) => one.attributeId)),
    ...getCelebrity(member, player, tables),
    ...getCelebritySets(campaign, tables),
    ...getCollection(player, tables),
    ...getFactions(player, tables),
    ...(campaign.timeJumpExpiredAt ? (tables.TimeJump.get('0')?.AttributeID ?? []) : []),
  ];
  return [
    ...works.flatMap(({ cellId, card, rows }) =>
      rows.flatMap((row): Effect[] => {
        const effect = { row, value: getLevelAttribute(row, card.level).value, sourceId: cellId };
        if (row.EffectiveConditionType !== AttributeEffectTarget.NEIGHBOURS) return [effect];
        const around = getSurroundCell(cellId, campaign.mapRadius);
        return around.flatMap((id) => (id && built.has(id) ? { ...effect, cellId: id } : []));
      }),
    ),
    ...effectsOf(camp, tables, { sourceId: member.camp.cellId }),
    ...effectsOf(common, tables),
    ...works.flatMap(({ cellId }) => effectsOf(getLandAttributes(campaign, cellId, tables), tables, { cellId })),
  ];
}

const rowsOf = (ids: readonly string[], tables: Tables) => ids.flatMap((id) => tables.Attribute.get(id) ?? []);
export const effectsOf = (ids: readonly string[], tables: Tables, where?: Pick<Effect, 'sourceId' | 'cellId'>) =>
  rowsOf(ids, tables).map((row): Effect => ({ row, value: row.BaseValue, ...where }));

/** The land's own buffs, and those of untouched land around it. */
function getLandAttributes({ map, cellBuffList }: Town, cellId: string, tables: Tables) {
  const land = map[cellId]?.landBuff.flatMap((id) => tables.LandBuff.get(id)?.AttributeID ?? []) ?? [];
  const around = Object.entries(map[cellId]?.cellBuff ?? {})
    .filter(([id, { influencedBy }]) => cellBuffList?.includes(id) && influencedBy.some(isActive))
    .flatMap(([id]) => tables.CellBuff.get(id)?.AttributeID ?? []);
  return [...land, ...around];

  function isActive(id: string) {
    const source = map[id];
    return source !== undefined && isEnvBuffActive(source);
  }
}

/** Every level reached adds its attribute. */
function getRunes({ rune = {} }: ICampaignMember, tables: Tables) {
  return Object.entries(rune).flatMap(([id, { level }]) => tables.Rune.get(id)?.AttributeID?.slice(0, level) ?? []);
}

/** The sets of which the member has built something, with the attributes in force. */
export function getBuildingSets(works: Works[], tables: Tables): Record<string, ICampaignBuildingSet> {
  const built = new Map<string, Set<string>>();
  for (const { house } of works) {
    for (const id of house.HouseSetID ?? []) built.set(id, (built.get(id) ?? new Set()).add(house.HouseID));
  }
  return Object.fromEntries(
    [...built].map(([id, houses]) => {
      const set = tables.HouseSet.get(id);
      const reached = set?.AttributeID.filter((_, i) => houses.size >= (set.EffectiveCondition[i] ?? 0)) ?? [];
      const attributes = effectsOf(reached, tables).map(toEntry);
      return [id, { attributes, building: Object.fromEntries([...houses].map((house) => [house, true])) }];
    }),
  );
}

function getCelebrity({ celebrity }: ICampaignMember, { book }: Pick<Player, 'book'>, tables: Tables) {
  const id = Object.keys(celebrity?.group ?? {})[0] ?? '';
  const person = tables.GreatPerson.get(id);
  const bundle = person && getCelebrityBundle(person, book['2'][id]?.level ?? 1, tables);
  return [...(bundle?.BaseAttributeID ?? []), ...(bundle?.AdditionalAttributeID ?? [])];
}

function getCelebritySets({ celebritySetBuff = {} }: Town, tables: Tables) {
  return Object.keys(celebritySetBuff)
    .filter((id) => celebritySetBuff[id])
    .flatMap((id) => tables.GreatPersonSetBuff.get(id)?.AttributeID ?? []);
}

/** The steps of the collection book add up; the member's record names the highest one of each chain. */
function getCollection({ collectionProgress }: Pick<Player, 'collectionProgress'>, tables: Tables) {
  const reached = new Set(Object.values(collectionProgress));
  const heads = [...tables.Collection.values()].flatMap((row) => row.CollectionProgressID);
  return heads.flatMap((head) => {
    const steps = getCollectionSteps(head, tables.CollectionProgress);
    const last = steps.findIndex((row) => reached.has(row.CollectionProgressID));
    return steps.slice(0, last + 1).flatMap((row) => row.AttributeID ?? []);
  });
}

/** A civilization helps once all its settlements are found. */
function getFactions({ faction }: Pick<Player, 'faction'>, tables: Tables) {
  return Object.entries(faction).flatMap(([id, { settlements = {} }]) => {
    const row = tables.Faction.get(id);
    return row?.SettlementID.every((settlement) => settlement in settlements) ? (row.AttributeID ?? []) : [];
  });
}

/** Adds up what reaches a building; percentages are added first and applied once. */
export class Strength {
  /** By type, and those that reach a single cell by type and cell. */
  private readonly common = new Map<string, Effect[]>();
  private readonly local = new Map<string, Effect[]>();

  constructor(private readonly effects: readonly Effect[]) {
    for (const effect of effects) {
      const { row, sourceId, cellId } = effect;
      const own = row.EffectiveConditionType === AttributeEffectTarget.SINGLE_BUILDING ? sourceId : undefined;
      const cell = cellId ?? own;
      const [map, key] = cell ? [this.local, `${row.Type} ${cell}`] : [this.common, row.Type];
      const list = map.get(key);
      if (list) list.push(effect);
      else map.set(key, [effect]);
    }
  }

  /** Limits and the like: all that there is, wherever it comes from. */
  total(type: AttributeType) {
    return this.effects.reduce((sum, { row, value }) => (row.Type === type ? sum + value : sum), 0);
  }

  on(target: MatchTarget, type: string) {
    return sumOn(target, this.common.get(type)) + sumOn(target, this.local.get(`${type} ${target.cellId}`));
  }

  /** What an earning attribute brings on a building, or on the camp. */
  rate(row: AttributeRow, level: number, target: MatchTarget) {
    const { value, interval = 0 } = getLevelAttribute(row, level);
    const on = (suffix: number) => this.on(target, `${row.Type.slice(0, 1)}0${suffix}`);
    return {
      value: (value + on(2)) * Math.max(0, 1 + on(3) + this.extra(row, target)),
      interval: Math.max(1, Math.round((interval + on(4)) * Math.max(0, 1 + on(5)))),
    };
  }

  /** Now and then something more, in ten-thousandths: its average. */
  private extra({ Type }: AttributeRow, target: MatchTarget) {
    if (Type === AttributeType.POPULATION_RATE) return this.on(target, AttributeType.POPULATION_EXTRA_EARN) / 10000;
    if (Type === AttributeType.MATERIAL_RATE) return this.on(target, AttributeType.MATERIAL_EXTRA_EARN) / 10000;
    return 0;
  }

  /** The attributes that times, prices and limits are worked out from. */
  entries(...resources: AttributeResource[]): ICampaignAttribute[] {
    return this.effects
      .filter(({ row, cellId }) => !cellId && resources.includes(getAttributeResource(row.Type)))
      .filter(({ row }) => getAttributeCategory(row.Type) !== AttributeCategory.EARN)
      .map(toEntry);
  }
}

function sumOn(target: MatchTarget, effects: readonly Effect[] = []) {
  let sum = 0;
  for (const { row, value, sourceId, cellId } of effects) {
    if (isAttributeMatch(row, target, cellId ?? sourceId)) sum += value;
  }
  return sum;
}

const toEntry = ({ row, value, sourceId }: Effect): ICampaignAttribute => ({
  type: row.Type,
  attributeId: row.AttributeID,
  value,
  ...(sourceId && { sourceId }),
});
