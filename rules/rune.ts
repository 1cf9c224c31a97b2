import type { ICampaignMember } from './campaign';
import { pickWeighted, type Random } from './random';
import type { RuneRow, Tables } from './tables';

const OPTIONS = 3;

/**
 * Runes that a ruin offers: none that the member has fully levelled, none that excludes one that he has or another on
 * offer. Those `kept` stay in their places as far as they may.
 */
export function drawRunes(
  member: ICampaignMember,
  cultureLevel: number,
  tables: Tables,
  random: Random,
  kept: readonly string[] = [],
): string[] {
  const canTake = (row: RuneRow) =>
    (member.rune?.[row.RuneID]?.level ?? 0) < row.MaxLevel && !row.MutexRuneID?.some((id) => member.rune?.[id]);
  const drawn = kept.filter((id) => {
    const row = tables.Rune.get(id);
    return row !== undefined && canTake(row);
  });
  const excluded = new Set(drawn.flatMap((id) => [id, ...(tables.Rune.get(id)?.MutexRuneID ?? [])]));
  let left = [...tables.Rune.values()].filter(
    (row) => (row.CivilizationLevel ?? 0) <= cultureLevel && canTake(row) && !excluded.has(row.RuneID),
  );
  while (drawn.length < OPTIONS) {
    const row = pickWeighted(left, (one) => one.Weight ?? 1, random);
    if (!row) break;
    drawn.push(row.RuneID);
    left = left.filter((one) => one !== row && !row.MutexRuneID?.includes(one.RuneID));
  }
  return drawn;
}
