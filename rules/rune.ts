import type { ICampaignMember } from './campaign';
import { pickWeighted, type Random } from './random';
import type { Tables } from './tables';

const OPTIONS = 3;

/** Runes that a ruin offers: none that the member has fully levelled, no two that exclude each other. */
export function drawRunes(member: ICampaignMember, cultureLevel: number, tables: Tables, random: Random): string[] {
  const drawn: string[] = [];
  let left = [...tables.Rune.values()].filter(
    (row) => (row.CivilizationLevel ?? 0) <= cultureLevel && (member.rune?.[row.RuneID]?.level ?? 0) < row.MaxLevel,
  );
  while (drawn.length < OPTIONS) {
    const row = pickWeighted(left, (one) => one.Weight ?? 1, random);
    if (!row) break;
    drawn.push(row.RuneID);
    left = left.filter((one) => one !== row && !row.MutexRuneID?.includes(one.RuneID));
  }
  return drawn;
}
