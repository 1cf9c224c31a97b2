/**
 * Brings rows up to date that an earlier release has written. A new field that everybody starts with alike needs nothing
 * here, "fresh.ts" gives it to those who lack it; one that depends on others, or has another name or meaning now, does.
 */
import { readTables } from '../content/tables/read';
import { ItemType } from '../rules/items';
import { type Fields, isFields } from './differences';
import { Misfortune } from './misfortune';
import type { Table } from './state';

export interface Upgrade {
  table: Exclude<Table, 'links'>;
  /** What has changed, in one sentence. */
  change: string;
  /** Changes the row in place. Until the row is saved it may run again, and must then come to the same. */
  run(row: Fields): void;
}

/** Add at the end; never change, move or remove one that was released: a row counts how many it has been through. */
export const UPGRADES: readonly Upgrade[] = [
  {
    table: 'accounts',
    change:
      'The wonders of the book also bring portraits and dresses: whoever had their rewards before has these, too.',
    run({ member }) {
      const wonders = fieldsOf(fieldsOf(member).book)['1'];
      const { avatar, npcSkin } = fieldsOf(member);
      const suit = fieldsOf(fieldsOf(npcSkin).suit);
      for (const { WonderID, RewardType, RewardID } of readTables().Wonder.values()) {
        if (!fieldsOf(fieldsOf(wonders)[WonderID]).claimed) continue;
        for (const [i, id] of RewardID.entries()) {
          if (RewardType[i] === ItemType.Avatar) fieldsOf(avatar)[id] = 1;
          if (RewardType[i] === ItemType.NPC_Outfit) suit[id] ??= { enable: false };
        }
      }
    },
  },
  {
    table: 'accounts',
    change: 'Stars bring something else to each building: cards keep what theirs have brought so far.',
    run({ member }) {
      for (const card of Object.values(fieldsOf(fieldsOf(member).building))) keepStarEffects(fieldsOf(card));
    },
  },
  {
    table: 'campaigns',
    change: 'The same for the copies of the cards that stand on a map.',
    run({ map }) {
      for (const cell of Object.values(fieldsOf(map))) {
        const { building } = fieldsOf(cell);
        if (building) keepStarEffects(fieldsOf(building));
      }
    },
  },
];

/**
 * Until then every card had six effects: more development of its own, more of what its type is for as the second and the
 * last, and a gold card something for its type as the fourth. What the stars bring now may stand in for them.
 */
function keepStarEffects(card: Fields) {
  const { House, Attribute } = readTables();
  const house = House.get(String(card.configId));
  const [star, level] = [Number(card.star), Number(card.level)];
  if (!house) return;
  const gift = `${house.HouseID}9`;
  const more = '8000001';
  const had = [more, gift, more, house.Quality === '5' ? `800010${house.Type}` : more, more, gift].filter(
    (_, i) => star >= i && (level >= (STAR_LEVELS[i] ?? 0) || i > house.MaxStarLevel), // a star that is sold no more counts at once
  );
  const has = house.StarAttributeID.filter(
    (_, i) => star >= (house.StarAttributeNeedStar[i] ?? 0) && level >= (house.StarAttributeNeedLevel[i] ?? 0),
  );
  card.attributes = had.flatMap((attributeId) => {
    const row = Attribute.get(attributeId);
    if (!row) return [];
    const standIn = has.findIndex((id) => {
      const other = Attribute.get(id);
      const isAlike = other?.Type === row.Type && other.EffectiveConditionType === row.EffectiveConditionType;
      return isAlike && other.BaseValue >= row.BaseValue;
    });
    if (standIn >= 0) has.splice(standIn, 1);
    return standIn >= 0 ? [] : { type: row.Type, attributeId, value: row.BaseValue };
  });
}
const STAR_LEVELS = [5, 15, 25, 30, 35, 45];

const fieldsOf = (value: unknown): Fields => (isFields(value) ? value : {});

/** Tells whether the row has changed. */
export function upgrade(table: Table, row: Fields, version: number, upgrades: readonly Upgrade[]) {
  refuseNewer(version, upgrades);
  const due = upgrades.slice(version).filter((one) => one.table === table);
  for (const { change, run } of due) {
    try {
      run(row);
    } catch (cause) {
      throw new Error(`An upgrade of ${table} has failed: ${change}`, { cause });
    }
  }
  return due.length > 0;
}

export function refuseNewer(version: number, upgrades: readonly Upgrade[]) {
  if (version > upgrades.length)
    throw new Misfortune('A newer release has written this data: start that one, or a later one.');
}
