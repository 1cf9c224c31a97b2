/** Focus edition: what happens to land by itself while its owner focuses. */
import type { IAutoStrategy, IBuilding, ICampaignMapCell, ICampaignMember } from './campaign';
import { BuildingType } from './card';
import { isOperateCell } from './cell';
import { getCellDistance } from './hex';
import { ItemQuality } from './items';
import { getBuildQueueLimit, getClaimQueueLimit, getLandClaimTime } from './land';
import { getCulture, isMilestoneAttributeActive, MilestoneAttribute } from './milestone';
import { pick, seededRandom } from './random';
import type { Player, Realm } from './realm';
import { getMarks, startBuild, startClaim } from './site';

const NEAR_CAMP = '2';
const NO_BUILDING = '0';

/** First of all homes, blue or better. */
export const getDefaultStrategy = (): IAutoStrategy => ({
  claim: { type: '1' },
  build: { type: '1', data: [BuildingType.Residential, ItemQuality.Blue] },
});

/** Fills the queues: marked land first, then as the member's strategy says, once his culture allows that. */
export function startWaitingLand(realm: Realm, member: ICampaignMember) {
  const { campaign, players, book } = realm;
  const player = players[member.shortId];
  if (!player) return;
  const auto = isMilestoneAttributeActive(MilestoneAttribute.AutoLand, getCulture(player), book.tables);

  while (member.claimQueue.length < getClaimQueueLimit(member, book)) {
    const land = getMarks(realm, member.shortId)[0] ?? (auto ? chooseLand(realm, member, player) : undefined);
    if (!land) break;
    startClaim(realm, member.shortId, land.id, getLandClaimTime(member, 0, player.campaignClearTimes, book.tables));
  }
  while (auto && member.buildQueue.length < getBuildQueueLimit(member, book)) {
    const site = Object.values(campaign.map).find(
      (cell) => isFreeSite(cell, member.shortId) && isOperateCell(cell, book.tables),
    );
    const card = site && chooseCard(realm, player);
    if (!card) break;
    startBuild(realm, member.shortId, card.id, site.id);
  }
}

const isFreeSite = ({ ownerId, building, claimEndTime }: ICampaignMapCell, shortId: string) =>
  ownerId === shortId && !building && !claimEndTime;

/** Any land in sight, or the one nearest to the camp. */
function chooseLand({ campaign, book }: Realm, member: ICampaignMember, { autoStrategy }: Player) {
  const lands = Object.values(campaign.map).filter(
    (cell) => !cell.fog && !cell.ownerId && isOperateCell(cell, book.tables),
  );
  if (autoStrategy.claim.type !== NEAR_CAMP) {
    return pick(lands, seededRandom(`${campaign._id} auto ${member.shortId} ${member.landProgress}`));
  }
  const distance = ({ id }: ICampaignMapCell) => getCellDistance(id, member.camp.cellId, campaign.mapRadius);
  return lands.sort((a, b) => distance(a) - distance(b))[0];
}

/**
 * The best free card: first those that the strategy asks for, until they are a third of the town, as people also need
 * work; then of whatever there is least.
 */
function chooseCard({ campaign, book }: Realm, { building, autoStrategy }: Player): IBuilding | undefined {
  const [type, quality = '1'] = autoStrategy.build.data;
  if (type === NO_BUILDING) return undefined;
  const placed = new Set(Object.values(campaign.map).map((cell) => cell.building?.id));
  const town = Object.values(building).filter((card) => placed.has(card.id));
  const types = town.map((card) => book.tables.House.get(card.configId)?.Type);
  const count = (one?: string) => types.filter((other) => other === one).length;
  const isEnough = 3 * count(type) > town.length;
  const value = (card: IBuilding) => {
    const house = book.tables.House.get(card.configId);
    const wanted = !isEnough && house?.Type === type && Number(house?.Quality) >= Number(quality);
    return (wanted ? 1e8 : 0) - 1e5 * count(house?.Type) + Number(house?.Quality ?? 0) * 1e4 + card.level;
  };
  return Object.values(building)
    .filter((card) => !placed.has(card.id) && book.tables.House.get(card.configId))
    .sort((a, b) => value(b) - value(a))[0];
}
