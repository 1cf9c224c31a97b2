/** What a player does beside building: ruins, trade, friends, celebrities, the wonder, collections, the season pass. */
import { getQuantityValue } from '../../rules/amount';
import type { IConsumable, IQuantity } from '../../rules/campaign';
import { getCelebrityPrice } from '../../rules/celebrity';
import { ItemType, parseItemModels, piece } from '../../rules/items';
import type { Player } from '../../server/testing/play';
import type { TableMaps } from '../tables/read';

/**
 * What each errand gets to work with. The errands read `player` again after asking, so they count
 * on it showing what the last deed changed.
 */
export interface Errand {
  readonly player: Player;
  readonly now: number;
  readonly tables: TableMaps;
  /** The share of the purse that may go into journeys and stones for the wonder. */
  readonly spare: number;
  /**
   * Lets a journey cost all the development at hand instead of only the share in `spare`.
   */
  readonly savesForJourneys: boolean;
  /** `isTrial`: a refusal tells only that it is too early. */
  ask(url: string, body?: object, isTrial?: boolean): Promise<boolean>;
}

/** Kept of each material for the villagers and the town hall. */
const RESERVE = { raw: 60, product: 12 };
const GEMS_KEPT = 60;
/**
 * The highest price at which a friend's card pack counts as a bargain that may dip into the gems
 * kept.
 */
const FRIENDLY_PACK = 20;

const amount = (stock: IQuantity | undefined) => Math.floor(stock ? getQuantityValue(stock) : 0);
const coins = ({ player }: Errand) => amount(player.member.currency['2']);
const gems = ({ player }: Errand) => amount(player.member.currency['1']);
const materialOf = ({ player }: Errand, id: string) => amount(player.own.material[id]);
/**
 * What is left above the reserve, negative if the reserve is not full. The ids are compared as
 * text, so those that begin with 1 keep 60 and later ones 12: 100 of '1001' leave 40, 10 of '2001'
 * leave -2.
 */
const surplus = (errand: Errand, id: string) => materialOf(errand, id) - (id < '2' ? RESERVE.raw : RESERVE.product);
const development = ({ player }: Errand) => amount(player.own.development);

/**
 * Materials and development belong to the campaign, the other kinds to the member. A type that is
 * not listed counts as a stock of zero.
 */
export function owns(errand: Errand, { type, id, value }: IConsumable) {
  const { member } = errand.player;
  if (type === ItemType.Material) return materialOf(errand, id) >= value;
  if (type === ItemType.CampaignRes) return development(errand) >= value;
  const stocks = {
    [ItemType.Currency]: member.currency,
    [ItemType.BuildingCore]: member.buildingCore,
    [ItemType.CelebrityEmblem]: member.celebrityEmblem,
    [ItemType.WonderPiece]: member.wonderPiece,
  }[type as ItemType.Currency];
  return amount(stocks?.[id]) >= value;
}

/**
 * One after the other and not at once, since each errand decides by what the former ones left in
 * the purse.
 */
export async function runErrands(errand: Errand) {
  await searchRuins(errand);
  await trade(errand);
  await visitFriends(errand);
  await welcomeCelebrities(errand);
  await raiseWonder(errand);
  await fillBook(errand);
  await openChests(errand);
  await errand.ask('/pass/claimAllQuest', {}, true);
  await errand.ask('/pass/claimAllRewards', {}, true);
}

async function searchRuins({ player, ask }: Errand) {
  for (const [cellId, { options, claimed }] of Object.entries(player.own.remains ?? {})) {
    // Takes the first option, or sends -1 where there is nothing to choose.
    if (!claimed) await ask('/campaignRemains/claim', { cellId, index: options.length ? 0 : -1 });
  }
}

async function trade(errand: Errand) {
  const { player, now, tables, ask } = errand;
  if (!player.own.trade) return;
  await ask('/campaignTrade/get');
  const trade = player.own.trade;
  for (const [scoutId, { unlocked, completeAt, dispatchPrice }] of Object.entries(trade.scout)) {
    // Zero in `completeAt` means that the scout is not on a journey. One still under way is passed
    // over, and one who is back reports first and can then leave again in the same visit.
    if (!unlocked || completeAt > now) continue;
    if (completeAt) await ask('/campaignTrade/completeExplore', { scoutId });
    // With 1000 development and `spare` at 0.3 a journey may cost 300, or the full 1000 when
    // saving for journeys.
    if (dispatchPrice <= development(errand) * (errand.savesForJourneys ? 1 : errand.spare))
      await ask('/campaignTrade/explore', { scoutId, dir: 1 });
  }
  const house = tables.Caravansary.get(trade.caravansaryId);
  const price = parseItemModels(house?.UpgradeCostType, house?.UpgradeCostID, house?.UpgradeCostNum);
  // A posthouse that names itself as the next one is the last and is not upgraded.
  if (house?.RearCaravansaryID !== trade.caravansaryId && price.every((one) => owns(errand, one))) {
    await ask('/campaignTrade/upgradeCaravansary');
  }
  for (const settlementId of Object.keys(trade.settlement)) await deal(errand, settlementId);
}

/** Sells what there is too much of and buys what is missing. */
async function deal(errand: Errand, settlementId: string) {
  const { player, ask } = errand;
  // A function, so that the list of offers is read only after the sales are done.
  const city = () => player.own.trade?.settlement[settlementId];
  for (const [slotIndex, { id, value, exchanged }] of city()?.recycleList.entries() ?? []) {
    if (!exchanged && surplus(errand, id) >= value) await ask('/campaignTrade/sell', { settlementId, slotIndex }, true);
  }
  for (const [slotIndex, { id, value, price, exchanged }] of city()?.sellList.entries() ?? []) {
    // Bought only if the stock is below its reserve and somebody asks for it; the purchase may
    // take at most half of the coins, so 5 pieces at 30 need 300.
    const isMissing = surplus(errand, id) < 0 && wanted(errand).includes(id);
    if (!exchanged && isMissing && value * price <= coins(errand) / 2) {
      await ask('/campaignTrade/buy', { settlementId, slotIndex }, true);
    }
  }
}
/** What the villagers and the town hall ask for. */
const wanted = ({ player: { own }, tables }: Errand) => [
  ...(tables.TownHall.get(String(own.camp.level))?.UpgradeCostID ?? []),
  ...Object.values(own.npcQuest?.quest ?? {}).flatMap(({ materials, claimed }) =>
    claimed ? [] : materials.map(({ id }) => id),
  ),
];

/** Gifts go to one civilization after the other; its shop has the best packs for the price. */
async function visitFriends(errand: Errand) {
  const { player, tables, ask } = errand;
  if (!player.member.tradeActive) return;
  const steps = tables.Faction.get('101')?.DiplomaticFavor ?? [];
  const levelOf = (id: string) => player.member.faction[id]?.favorLevel ?? 0;
  // The first civilization below the top level, so the next one gets gifts only when this one is
  // full. The steps of '101' serve as the measure for all.
  const friend = [...tables.Faction.keys()].find((id) => levelOf(id) < steps.length);
  if (friend && coins(errand) > 2000) {
    // Keeps 1000 coins: out of 2500, 1500 are given. At 2000 or less nothing is.
    await ask('/faction/donate', { factionId: friend, values: [coins(errand) - 1000] });
  }
  for (const { FactionID: factionId, FactionShopCommodityID } of tables.Faction.values()) {
    for (const itemId of FactionShopCommodityID) {
      const { FactionFavor, RewardType, PaymentAmount } = tables.FactionShopCommodity.get(itemId) ?? {};
      if ((FactionFavor ?? 0) > levelOf(factionId)) continue;
      const isBargain = RewardType === ItemType.CardPack && (PaymentAmount ?? 0) <= FRIENDLY_PACK;
      // A bargain needs only the 60 gems themselves, so at a price of 20 it can leave 40. Anything
      // else must leave all 60: at a price of 50 it takes 110.
      if (gems(errand) >= GEMS_KEPT + (isBargain ? 0 : (PaymentAmount ?? 0))) {
        await ask('/faction/purchase', { factionId, itemId }, true);
      }
    }
  }
}

async function welcomeCelebrities(errand: Errand) {
  const { player, tables, ask } = errand;
  const { own, member } = player;
  for (const celebrityId of tables.Collection.get('3')?.CollectionItemIDs ?? []) {
    const row = tables.GreatPerson.get(celebrityId);
    const level = member.book['2'][celebrityId]?.level ?? 0;
    // Level 0 stands for a celebrity not yet unlocked. At the highest level there is no price, and
    // the next line passes over the row.
    const price = row && level < row.MaxLevel ? getCelebrityPrice(row, level, tables) : undefined;
    if (!price?.every((one) => owns(errand, one))) continue;
    await ask(`/celebrity/${level ? 'upgrade' : 'unlock'}`, { celebrityId }, true);
  }
  const [known] = Object.keys(member.book['2']);
  // Only the first known celebrity is activated, and only while no group exists.
  if (known && own.landProgress >= 6 && !Object.keys(own.celebrity?.group ?? {}).length) {
    await ask('/celebrity/activate', { celebrityId: known });
  }
}

async function raiseWonder(errand: Errand) {
  const { player, ask } = errand;
  const { wonder } = player.campaign;
  if (!wonder) return;
  for (const [index, { type, id, base, limit, value }] of Object.entries(wonder.exchange)) {
    const spare = type === ItemType.Material ? surplus(errand, id) : development(errand) * errand.spare;
    // Whole lots only, within what is left of the limit; a limit of 0 is none. A surplus of 100 at
    // 30 a lot makes 3, but with 3 of 5 already given only 2 go. A negative surplus gives a
    // negative count and is skipped.
    const count = Math.min(Math.floor(spare / base), limit ? limit - value : Number.POSITIVE_INFINITY);
    if (count > 0) await ask('/campaignWonder/donate', { index: Number(index), count }, true);
  }
  for (const [stageId, { member }] of Object.entries(wonder.rank)) {
    const entry = member[player.member.shortId];
    if (entry?.rewards && !entry.claimed) await ask('/campaignWonder/claimRankRewards', { stageId });
  }
  const altar = () => player.campaign.wonder?.altar[player.member.shortId];
  // Looks at the altar anew before each spin, as spins and materials may have changed. It ends
  // when the spins run out, a material would fall below its reserve, or a spin is refused.
  while (altar()?.spinTimes && altar()?.materials.every(({ id, value }) => surplus(errand, id) >= value)) {
    if (!(await ask('/campaignWonder/altarSpin'))) break;
  }
}

async function fillBook(errand: Errand) {
  const { player, tables, ask } = errand;
  for (const { WonderID: wonderId, UnlockItemID, UnlockItemNum } of tables.Wonder.values()) {
    if (player.member.book['1'][wonderId]) continue;
    const pieces = UnlockItemID.map((id, i) => piece(id, UnlockItemNum[i] ?? 0));
    // The unlocking is asked for only if all pieces are there, and the rewards only if it
    // succeeded.
    if (!pieces.every((one) => owns(errand, one)) || !(await ask('/book/unlockWonder', { wonderId }))) continue;
    await ask('/book/claimWonderRewards', { wonderId });
  }
}

async function openChests({ player, tables, ask }: Errand) {
  for (const id of Object.keys(player.member.cardChest)) {
    const selectIndex = tables.CardChest.get(id)?.CardLimit ? [0] : undefined;
    while (amount(player.member.cardChest[id]) > 0) {
      // A refusal must end the loop, because the number of chests would stay the same and it would
      // ask forever.
      if (!(await ask('/cardPack/claimChest', { id, selectIndex }, true))) break;
    }
  }
}
