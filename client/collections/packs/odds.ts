/** How likely the cards of a pack are, for the player to read. */

import { AppContext } from '../../core/AppContext';
import { ConfigName } from '../../core/ConfigName';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { getCardIcon } from '../../toolkit/quality';
import { ResPath } from '../../toolkit/ResPath';

/** Adds up the chances of cards that have this in common, the greatest name first. */
export function sumChances(chances: ReadonlyMap<string, number>, by: 'Quality' | 'Age'): [string, number][] {
  const sums = new Map<string, number>();
  for (const [id, chance] of chances) {
    const group = vlt.config.get(ConfigName.House, id)?.[by] ?? '';
    sums.set(group, (sums.get(group) ?? 0) + chance);
  }
  return [...sums].sort(([a], [b]) => Number(b) - Number(a));
}

/** "0.5%", "0,5%" or "%0,5", as the language writes it. */
export const percent = (chance: number) =>
  chance.toLocaleString(AppContext.language, { style: 'percent', maximumFractionDigits: 2 }).replace(/\s/g, '');

/** The qualities that can come, with their chances. */
export const qualityOdds = (chances: ReadonlyMap<string, number>) =>
  sumChances(chances, 'Quality').map(([quality, chance]) =>
    row(
      { gap: 2, flexShrink: 0 },
      sign(ResPath.AtlasBag + getCardIcon(quality), 48),
      label(percent(chance), { size: 'note' }),
    ),
  );
