/** What the stars of each card brought in earlier releases: players have paid for it. "write.ts" notes it. */
import { readTables } from '../../content/tables/read';
import { kindOf, UPGRADES } from '../upgrades';
import { readNotes, writeNotes } from './rows';

export interface Stars {
  version: string;
  /** How many of them the release's records had been through. */
  upgrades: number;
  /** By card. */
  rows: Map<string, StarEffect[]>;
}
export type StarEffect = [star: number, level: number, kind: string, value: number];

export const readStars = (): Stars[] => readNotes(/-stars\.txt$/);

export function writeStars(version: string) {
  const { House, Attribute } = readTables();
  const rows = new Map<string, StarEffect[]>();
  for (const { HouseID, StarAttributeID, StarAttributeNeedStar, StarAttributeNeedLevel } of House.values()) {
    const effects = StarAttributeID.flatMap((id, i): StarEffect[] => {
      const row = Attribute.get(id);
      return row ? [[StarAttributeNeedStar[i] ?? 0, StarAttributeNeedLevel[i] ?? 0, kindOf(row), row.BaseValue]] : [];
    });
    rows.set(HouseID, effects);
  }
  const stars: Stars = { version, upgrades: UPGRADES.length, rows };
  writeNotes(`${version}-stars.txt`, stars);
}
