/** Finds what is wrong in the tables and says where: table, row and field. */
import { tables } from './all';
import { allRows, readTables, type TableName } from './read';
import { REFERENCES, TEXTS, UNSEEN } from './relations';

const rows = allRows();
const cells = rows.flatMap((one) =>
  Object.entries(one.row)
    .filter(([field, value]) => value !== undefined && !field.endsWith('_F'))
    .map(([field, value]) => ({ ...one, place: `${one.place} ${field}`, field, values: [value].flat() })),
);

export function doubledRows(): string[] {
  return tables.flatMap(({ name, id, rows }) => {
    const seen = new Set<unknown>();
    return rows
      .map((row) => Reflect.get(row, id))
      .filter((key) => seen.has(key) || !seen.add(key))
      .map((key) => `${name} ${key} stands twice`);
  });
}

export function deadReferences(): string[] {
  return cells.flatMap(({ place, maps, table, field, values }) => {
    const targets: Partial<Record<string, TableName>> = REFERENCES[table] ?? {};
    const target = targets[field];
    if (!target) return [];
    return values
      .filter((id) => id !== '0' && id !== '' && !maps[target].has(String(id)))
      .map((id) => `${place}: no ${target} ${id}`);
  });
}

/** Currencies have no table, pictures and the name of a family neither. */
const NO_ROWS = /(Currency|Image|Base)ID$/;
/** Fields of which nothing tells whose rows they name. Items say it by their type. */
export function unknownReferences(): string[] {
  const unknown = cells.filter(({ table, id, row, field, values }) => {
    const isKnown = field in (REFERENCES[table] ?? {}) || field.replace(/ID$/, 'Type') in row || values[0] === id;
    return field.endsWith('ID') && !isKnown && !NO_ROWS.test(field);
  });
  return [...new Set(unknown.map(({ table, field }) => `${table} ${field} is missing in REFERENCES`))];
}

const ITEM_TABLES: Readonly<Record<string, TableName>> = {
  '2': 'House',
  '3': 'Gacha',
  '4': 'Material',
  '5': 'Avatar',
  '7': 'Item',
  '9': 'NPCOutfit',
  '12': 'CardChest',
  '13': 'Item',
  '14': 'Item',
};
/** Items without a table: currencies, resources of a campaign, points of the season pass. */
const PLAIN_ITEMS: Readonly<Record<string, number>> = { '1': 7, '6': 4, '11': 1 };

/** Item amounts are kept in lists such as `RewardType`, `RewardID`, `RewardNum`, which belong together place by place. */
export function wrongItems(): string[] {
  return cells.flatMap(({ place, field, values, row }) => {
    const [, name] = /^(.*(?:Reward|Cost|Item|Tribute|Payment))Type$/.exec(field) ?? [];
    if (name === undefined) return [];
    const list = (end: string): unknown[] | undefined => {
      const value = Reflect.get(row, name + end);
      return value === undefined ? undefined : [value].flat();
    };
    const ids = list('ID');
    if (!ids) return [];
    const lengths = ['ID', 'Num', 'NumMIN', 'NumMAX', 'Probability'].map((end) => list(end)?.length ?? values.length);
    if (lengths.some((length) => length !== values.length)) return [`${place}: lists of unequal length`];
    return values.flatMap((type, i) =>
      itemExists(String(type), String(ids[i])) ? [] : [`${place}: no item ${type} ${ids[i]}`],
    );
  });
}
function itemExists(type: string, id: string) {
  const table = ITEM_TABLES[type];
  if (!table) return Number(id) > 0 && Number(id) <= (PLAIN_ITEMS[type] ?? 0);
  const row = readTables()[table].get(id);
  return row !== undefined && (table !== 'Item' || Reflect.get(row, 'Type') === type);
}

/** Lists that are read place by place. */
const PARALLEL: Readonly<Record<string, readonly (readonly string[])[]>> = {
  Attribute: [['ParameterB', 'ParameterC']],
  Faction: [['TributeType', 'TributeID', 'TributeFavor']],
  House: [['StarAttributeID', 'StarAttributeNeedStar', 'StarAttributeNeedLevel']],
  HouseSet: [['EffectiveCondition', 'AttributeID']],
  Stage: [['StageQuestGroupID', 'StageQuestID']],
  Wonder: [['UnlockItemID', 'UnlockItemNum']],
  WonderStage: [['MaterialID', 'MaterialExchangeRate', 'MaterialLimit']],
};
export function unevenLists(): string[] {
  return rows.flatMap(({ place, table, row }) =>
    (PARALLEL[table] ?? [])
      .filter((fields) => Reflect.get(row, fields[0] ?? '') !== undefined) // the second list may then mean something else
      .filter((fields) => new Set(fields.map((field) => [Reflect.get(row, field) ?? []].flat().length)).size > 1)
      .map((fields) => `${place}: ${fields.join(', ')} differ in length`),
  );
}

/** Code walks these rows and stops at the first whose figure is not reached. */
const RISING = [
  ['Milestone', 'UnlockCondition'],
  ['PassReward', 'RewardCondition'],
  ['TownHall', 'UpgradeCondition'],
  ['HouseLevel', 'UpgradePrice'],
] as const;
export function fallingThresholds(): string[] {
  return RISING.flatMap(([name, field]) => {
    const rows = [...readTables()[name]].filter(([id]) => !UNSEEN[name]?.(id));
    return rows
      .slice(1)
      .filter(([, row], i) => !(Reflect.get(row, field) > Reflect.get(rows[i]?.[1] ?? {}, field)))
      .map(([id]) => `${name} ${id} ${field}: not above the row before`);
  });
}

/** Keys without a text. */
export function missingTexts(texts: Readonly<Record<string, string>>): string[] {
  return cells.flatMap(({ place, table, id, field, values }) => {
    const starts: Partial<Record<string, string>> = TEXTS[table] ?? {};
    const start = starts[field];
    if (!start || UNSEEN[table]?.(id)) return [];
    return values
      .map((end) => start + end)
      .filter((key) => !(key in texts) && !NEVER_SHOWN.test(key))
      .map((key) => `${place}: no text ${key}`);
  });
}
/** People a building needs are shown as a number only; a wonder's cell has no panel; stages are named on their own. */
const NEVER_SHOWN = /^(Attribute\.desc\.601|CampaignSetting\.type\.20\d)$/;
