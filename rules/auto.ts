/** Focus edition: what happens to land by itself while its owner focuses. */
import { AttributeType } from './attribute';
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
import type { HouseRow, Rulebook } from './tables';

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
 * First those that the strategy asks for, until they are a third of the town, as people also need work; then of whatever
 * there is least. Among those that bring in goods these decide, and not how good the card is: without wood and stone no
 * posthouse grows.
 */
function chooseCard({ campaign, book }: Realm, { building, autoStrategy }: Player): IBuilding | undefined {
  const [type, quality = '1'] = autoStrategy.build.data;
  if (type === NO_BUILDING) return undefined;
  const placed = new Set(Object.values(campaign.map).map((cell) => cell.building?.id));
  const cards = Object.values(building).flatMap((card) => {
    const house = book.tables.House.get(card.configId);
    if (!house) return [];
    const isWanted = house.Type === type && Number(house.Quality) >= Number(quality);
    return { card, house, isWanted, goods: getGoods(house, book), isPlaced: placed.has(card.id) };
  });
  type Choice = (typeof cards)[number];
  const town = cards.filter(({ isPlaced }) => isPlaced);
  const count = (isCounted: (one: Choice) => boolean) => town.filter(isCounted).length;
  const isEnough = 3 * count(({ isWanted }) => isWanted) > town.length;
  const halls = [...book.tables.TownHall.values()];
  const getDemand = (goods: string) => halls.filter(({ UpgradeCostID }) => UpgradeCostID?.includes(goods)).length;
  /** The first difference decides. */
  const valuesOf = ({ card, house, isWanted, goods }: Choice) => [
    Number(isWanted && !isEnough),
    -count((one) => one.house.Type === house.Type),
    ...(goods ? [-count((one) => one.goods === goods), getDemand(goods)] : [0, 0]),
    Number(house.Quality),
    card.level,
  ];
  const free = cards.filter(({ isPlaced }) => !isPlaced).map((one) => ({ card: one.card, values: valuesOf(one) }));
  return free.sort((a, b) => b.values.map((value, i) => value - (a.values[i] ?? 0)).find(Boolean) ?? 0)[0]?.card;
}

/** What a building gathers or makes. */
function getGoods({ BaseAttributeID }: HouseRow, { tables }: Rulebook): string | undefined {
  const rows = BaseAttributeID.map((id) => tables.Attribute.get(id));
  return rows.find((row) => row?.Type === AttributeType.MATERIAL_RATE)?.ParameterA?.[0];
}
