/** Land and buildings on it: how a claim or a construction begins, waits and ends. */
import { gain, gainMaterial, thousandths } from './amount';
import { getMatchTarget } from './attribute';
import type { ICampaignMapCell, ICampaignMember } from './campaign';
import { CellType, getEmptyCaches } from './cell';
import { getRoom } from './earning';
import { getSurroundCell } from './hex';
import { getBuildQueueLimit, getHouseBuildTime, getLandClaimTime, getPreClaimLandCount, getReclaimPrice } from './land';
import { getCulture, getCultureLevel } from './milestone';
import { workPlainly } from './plain';
import { between, pick, pickWeighted, seededRandom } from './random';
import { getSiteTime, type Realm } from './realm';
import { drawRunes } from './rune';
import { CampaignSettingType } from './setting';
import { refreshMember } from './strength';

/** Takes the price, if the edition has one, and begins the claim. */
export function claimLand(realm: Realm, shortId: string, cellId: string) {
  const { campaign, book } = realm;
  const member = campaign.member[shortId];
  if (!member) return;
  const clears = realm.players[shortId]?.campaignClearTimes ?? 0;
  if (book.edition !== 'focus') member.development.lost += getReclaimPrice(member, clears, book.tables);
  startClaim(realm, shortId, cellId, getLandClaimTime(member, 0, clears, book.tables));
}

/** Focus edition: marks land that coming focus time will claim. What needs no time is claimed at once. */
export function markLand(realm: Realm, shortId: string, cellId: string) {
  const { campaign, book } = realm;
  const member = campaign.member[shortId];
  const cell = campaign.map[cellId];
  if (!member || !cell) return;
  const clears = realm.players[shortId]?.campaignClearTimes ?? 0;
  if (!getLandClaimTime(member, getPreClaimLandCount(campaign, shortId), clears, book.tables)) {
    startClaim(realm, shortId, cellId, 0);
    return;
  }
  const marks = getMarks(realm, shortId).map((one) => one.preClaimTimestamp?.[shortId] ?? 0);
  const time = Math.max(getSiteTime(realm, member), ...marks.map((mark) => mark + 1)); // they are carried out in order
  cell.preClaimTimestamp = { ...cell.preClaimTimestamp, [shortId]: time };
}

export function unmarkLand({ campaign }: Realm, shortId: string, cellId: string) {
  delete campaign.map[cellId]?.preClaimTimestamp?.[shortId];
}

/** The lands that the member has marked, the first one first. */
export function getMarks({ campaign }: Realm, shortId: string) {
  const time = (cell: ICampaignMapCell) => cell.preClaimTimestamp?.[shortId] ?? 0;
  return Object.values(campaign.map)
    .filter(time)
    .sort((a, b) => time(a) - time(b));
}

export function startClaim(realm: Realm, shortId: string, cellId: string, seconds: number) {
  const member = realm.campaign.member[shortId];
  const cell = realm.campaign.map[cellId];
  if (!member || !cell) return;
  cell.ownerId = shortId;
  delete cell.preClaimTimestamp;
  member.landProgress += 1;
  cell.claimCheckTime = getSiteTime(realm, member);
  if (!seconds) {
    finishClaim(realm, cellId);
    return;
  }
  cell.claimEndTime = cell.claimCheckTime + seconds * 1000;
  member.claimQueue.push(cellId);
}

/** When it began stays known, here and in `finishBuild`: the focus edition's map replays what happened in that order. */
export function finishClaim(realm: Realm, cellId: string) {
  const { campaign } = realm;
  const cell = campaign.map[cellId];
  const member = campaign.member[cell?.ownerId ?? ''];
  if (!cell || !member) return;
  delete cell.claimEndTime;
  member.claimQueue = member.claimQueue.filter((id) => id !== cellId);
  yieldLand(realm, cell, member);
  for (const next of getSurroundCell(cellId, campaign.mapRadius)) if (next) liftFog(realm, next);
  realm.deeds.push({ kind: 'claimed', shortId: member.shortId, cellId });
  if (campaign.cellBuffList) refreshAll(realm); // the buff of untouched land has ended, that of discovered land begins
}

/** Cleared land yields materials and may hold a buff for what will stand on it. */
function yieldLand({ campaign, book: { tables } }: Realm, cell: ICampaignMapCell, member: ICampaignMember) {
  const { setting = {} } = campaign;
  const random = seededRandom(`${campaign._id} claim ${cell.id}`);
  if (CampaignSettingType.LAND_BUFF in setting && !cell.landBuff.length) {
    const buff = pick([...tables.LandBuff.values()], random);
    if (buff) cell.landBuff = [buff.LandBuffID];
  }
  const type = tables.CellType.get(tables.Cell.get(cell.cell)?.Type ?? '');
  if (!(CampaignSettingType.LAND_CLAIM_REWARDS in setting) || !type?.RewardID?.length) return;
  const place = pickWeighted([...type.RewardID.keys()], (i) => type.RewardProbability?.[i] ?? 1, random) ?? 0;
  const material = type.RewardID[place];
  if (!material) return;
  cell.claimMaterial = [material];
  gainMaterial(member, material, between(type.RewardNumMIN?.[place] ?? 0, type.RewardNumMAX?.[place] ?? 0, random));
}

/** A wonder comes to light as a whole; a ruin offers each member a choice of his own. */
export function liftFog(realm: Realm, cellId: string) {
  const { campaign, book } = realm;
  const typeOf = ({ cell }: ICampaignMapCell) => book.tables.Cell.get(cell)?.Type;
  const cell = campaign.map[cellId];
  if (!cell?.fog) return;
  cell.fog = false;
  if (typeOf(cell) === CellType.Wonder) {
    for (const one of Object.values(campaign.map)) if (typeOf(one) === CellType.Wonder) one.fog = false;
  }
  for (const shortId of Object.keys(campaign.member)) openRuins(realm, shortId);
}

/** Gives the member his choice at every ruin in sight that he has not seen yet. */
export function openRuins({ campaign, players, book: { tables } }: Realm, shortId: string) {
  const member = campaign.member[shortId];
  const player = players[shortId];
  if (!member || !player) return;
  for (const { id, fog, cell } of Object.values(campaign.map)) {
    if (fog || member.remains?.[id] || tables.Cell.get(cell)?.Type !== CellType.Remains) continue;
    const random = seededRandom(`${campaign._id} ruin ${id} ${shortId}`);
    const options = drawRunes(member, getCultureLevel(getCulture(player), tables), tables, random);
    member.remains = { ...member.remains, [id]: { options, refresh: 0, claimed: false } };
  }
}

/** Puts a card on a cell. Its construction begins at once, or as soon as a place in the queue is free. */
export function startBuild(realm: Realm, shortId: string, cardId: string, cellId: string, flip = false) {
  const { campaign, players } = realm;
  const member = campaign.member[shortId];
  const cell = campaign.map[cellId];
  const card = players[shortId]?.building[cardId];
  if (!member || !cell || !card) return;
  cell.ownerId = shortId;
  cell.building = { ...card, attributes: [...card.attributes], cellId, flip };
  cell.preBuildTimestamp = getSiteTime(realm, member);
  realm.deeds.push({ kind: 'started', shortId, cellId, cardId, configId: card.configId });
  startWaitingBuilds(realm, member);
}

/** Fills the building queue with what has waited longest. */
export function startWaitingBuilds(realm: Realm, member: ICampaignMember) {
  const { campaign, players, book } = realm;
  const waiting = Object.values(campaign.map)
    .filter((cell) => cell.ownerId === member.shortId && cell.preBuildTimestamp)
    .sort((a, b) => (a.preBuildTimestamp ?? 0) - (b.preBuildTimestamp ?? 0));
  for (const cell of waiting) {
    if (!cell.preBuildTimestamp) continue; // one before it stood at once and has let it begin
    if (!cell.building || member.buildQueue.length >= getBuildQueueLimit(member, book)) return;
    delete cell.preBuildTimestamp;
    const clears = players[member.shortId]?.campaignClearTimes ?? 0;
    const seconds = getHouseBuildTime(member, getMatchTarget(cell.building, book.tables), clears, book.tables);
    cell.buildCheckTime = getSiteTime(realm, member);
    cell.buildEndTime = cell.buildCheckTime + seconds * 1000;
    member.buildQueue.push(cell.id);
    if (!seconds) finishBuild(realm, cell.id);
  }
}

export function finishBuild(realm: Realm, cellId: string) {
  const cell = realm.campaign.map[cellId];
  const member = realm.campaign.member[cell?.ownerId ?? ''];
  if (!cell?.building || !member) return;
  const { id, configId } = cell.building;
  leaveBuildQueue(cell, member);
  realm.deeds.push({ kind: 'built', shortId: member.shortId, cellId, cardId: id, configId });
  if (realm.campaign.cellBuffList) refreshAll(realm);
  else refreshMember(realm, member.shortId);
  startWaitingBuilds(realm, member);
}

/** Takes a building off its cell, finished or not; what it has made so far is collected. */
export function removeBuilding(realm: Realm, cellId: string) {
  const cell = realm.campaign.map[cellId];
  if (!cell) return;
  const member = realm.campaign.member[cell.ownerId ?? ''];
  if (member) {
    collectCell(realm, member.shortId, cellId);
    leaveBuildQueue(cell, member);
  }
  cell.building = null;
  delete cell.buildCheckTime;
  refreshAll(realm);
  if (member) startWaitingBuilds(realm, member);
}

function leaveBuildQueue(cell: ICampaignMapCell, member: ICampaignMember) {
  delete cell.preBuildTimestamp;
  delete cell.buildEndTime;
  member.buildQueue = member.buildQueue.filter((id) => id !== cell.id);
}

/** Takes in what waits on a cell. */
export function collectCell({ campaign }: Realm, shortId: string, cellId: string) {
  const member = campaign.member[shortId];
  const cell = campaign.map[cellId];
  if (!member || !cell) return;
  gain(member.development, cell.cacheDevelopment);
  gain(member.population, thousandths(Math.min(getRoom(member), cell.cachePopulation)));
  for (const [id, amount] of Object.entries(cell.cacheMaterial)) gainMaterial(member, id, amount);
  Object.assign(cell, getEmptyCaches());
}

export function refreshAll(realm: Realm) {
  workPlainly(realm, (plain) => {
    for (const shortId of Object.keys(plain.campaign.member)) refreshMember(plain, shortId);
  });
}
