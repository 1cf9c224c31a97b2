import type { IBuilding } from '../rules/campaign';
import { fail } from './refusal';
import type { State } from './state';

/** Changes one of the caller's cards, and its copy on the map if it stands there. */
export function changeCard({ member, campaign }: State, id: string, change: (card: IBuilding) => void) {
  const card = member.building[id] ?? fail('notYourCard');
  change(card);
  const copy = card.cellId && campaign.map[card.cellId]?.building;
  if (copy) change(copy);
}
