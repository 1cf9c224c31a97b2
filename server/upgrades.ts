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
];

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
