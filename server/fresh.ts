/**
 * Accounts, cards, campaigns, their members and lands of an earlier release lack the fields that came later. They get
 * them as somebody has them who joins now.
 */
import { type Edition, readTables } from '../content/tables/read';
import { getConfig } from '../rules/config';
import { clone } from '../rules/merge';
import { type Fields, isFields } from './differences';
import { addCard } from './grant';
import { newAccount, newCampaign } from './new-member';
import { emptyWorld, type Table } from './state';
import { type Upgrade, upgrade } from './upgrades';

/** Stands for every entry of a map. */
const EACH = '*';
/** Entries have ids: what is not in a map was never won, or was removed. So a new part of the book needs an upgrade. */
const isId = (key: string) => /^\d/.test(key);

type FreshRows = Partial<Record<Table, Fields>>;
const freshRows: Partial<Record<Edition, FreshRows>> = {};

/** Joined at the beginning of time, so that the next request brings on whatever is due since then. */
function makeRows(edition: Edition): FreshRows {
  const tables = readTables(edition);
  const world = emptyWorld();
  const random = () => 0;
  const { member, ...account } = newAccount({ id: '0', now: 0, edition, tables, random, world, headers: {} }, '0');
  const campaign = newCampaign('0', member, { tables, edition, config: getConfig(edition).campaign }, 0);
  const card = member.building[addCard({ member, random }, '100001')];
  const [cell] = Object.values(campaign.map);
  return {
    accounts: { ...account, member: { ...member, building: { [EACH]: card } } },
    campaigns: {
      ...campaign,
      map: { [EACH]: { ...cell, building: card } },
      member: { [EACH]: campaign.member[member.shortId] },
    },
  };
}

/** Makes of a stored row what this release expects. Tells whether it has changed. */
export function bringUpToDate(
  edition: Edition,
  table: Table,
  row: Fields,
  version: number,
  upgrades: readonly Upgrade[],
) {
  const isUpgraded = upgrade(table, row, version, upgrades);
  freshRows[edition] ??= makeRows(edition);
  return fill(row, freshRows[edition][table] ?? {}) || isUpgraded;
}

function fill(record: Fields, fresh: Fields): boolean {
  let filled = false;
  for (const [key, value] of Object.entries(fresh)) {
    if (!(key in record) && key !== EACH && !isId(key)) {
      record[key] = clone(value);
      filled = true;
    }
    for (const one of key === EACH ? Object.values(record) : [record[key]]) {
      if (isFields(one) && isFields(value)) filled = fill(one, value) || filled;
    }
  }
  return filled;
}
