/** For measurements: towns as large as they get. */
import { isOperateCell } from '../../rules/cell';
import { card } from '../../rules/items';
import { workPlainly } from '../../rules/plain';
import { finishBuild, startBuild, startClaim } from '../../rules/site';
import { grant } from '../grant';
import { inCampaign } from '../in-campaign';
import type { State } from '../state';

/** A map of 169 cells, for a team that anybody may join. */
export const LARGE = { 1: '102', 2: '201', 4: '401', 5: '501', 6: '601', 7: 2 };
const CARDS = 300;

/** Gives the caller all cards and so many buildings. */
export function grow(state: State, buildings: number) {
  grant(state, [...state.tables.House.keys()].slice(0, CARDS - 1).map(card));
  const cards = Object.keys(state.member.building);
  inCampaign(state, (realm) =>
    workPlainly(realm, (plain) => {
      const { campaign, book } = plain;
      const lands = Object.values(campaign.map).filter((cell) => !cell.ownerId && isOperateCell(cell, book.tables));
      for (const [n, { id }] of lands.slice(0, buildings).entries()) {
        startClaim(plain, state.id, id, 0);
        startBuild(plain, state.id, cards[n] ?? '', id);
        finishBuild(plain, id);
      }
    }),
  );
}
