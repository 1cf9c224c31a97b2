/** Somebody to play with where few people play: whoever finds no open team meets one of these. */
import { getGridPosition, parseMapCellId } from '../rules/hex';
import { culture } from '../rules/items';
import { getCulture } from '../rules/milestone';
import { between, pick } from '../rules/random';
import { claimLand, finishBuild, finishClaim, liftFog, startBuild } from '../rules/site';
import { addCard, grant } from './grant';
import { inCampaign } from './in-campaign';
import { freeId } from './keys';
import { create } from './move';
import { addMember } from './new-member';
import { State } from './state';

const NAMES = ['Mira', 'Jonas', 'Yuki', 'Amara', 'Teo', 'Lina'];
const CLEARS = 4;
const LANDS = 9;
const TEAM = { 1: '102', 2: '201', 4: '401', 5: '502', 6: '601', 7: 2 };

/** Founds a team with a small town in it, on the land that the player would go to next. */
export function inviteNeighbour({ game, world, now, headers, random, member: guest }: State) {
  const host = new State(game, world, freeId('accounts', game.store, random), now, headers);
  addMember(host);
  const { member } = host;
  member.userName = pick(NAMES, random) ?? member.userName;
  for (const type of Object.keys(member.current.avatar)) {
    const parts = [...game.tables.Avatar.values()].filter((row) => row.Type === type);
    member.current.avatar[type] = pick(parts, random)?.AvatarID ?? '';
  }
  grant(host, [culture(getCulture(guest))]);
  member.stageCoopId = guest.stageCoopId;
  member.campaignClearTimes = CLEARS;
  create(host, TEAM);
  settleDown(host);
}

function settleDown(host: State) {
  const { campaign, own, tables, id, random } = host;
  const homes = [...tables.House.values()].filter((row) => row.Age === '1' && Number(row.Quality) < 4);
  const placeOf = (cellId: string) => {
    const [row, column] = parseMapCellId(cellId);
    return getGridPosition(row, column, campaign.mapRadius);
  };
  const camp = placeOf(own.camp.cellId);
  const distance = (cellId: string) => Math.hypot(placeOf(cellId).x - camp.x, placeOf(cellId).y - camp.y);
  const near = Object.values(campaign.map)
    .filter(({ cell, ownerId }) => !ownerId && /^[567]/.test(cell))
    .sort((a, b) => distance(a.id) - distance(b.id))
    .slice(0, LANDS);
  for (const { id: cellId } of near) {
    const cardId = addCard(host, pick(homes, random)?.HouseID ?? '');
    inCampaign(host, (realm) => {
      liftFog(realm, cellId);
      claimLand(realm, id, cellId);
      finishClaim(realm, cellId);
      startBuild(realm, id, cardId, cellId, random() < 0.5);
      finishBuild(realm, cellId);
    });
  }
  own.development = { gained: between(100, 900, random), lost: 0 }; // whatever is gained counts for the goals
}
