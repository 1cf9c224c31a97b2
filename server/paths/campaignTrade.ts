import Type from 'typebox';
import type { ICampaignTrade } from '../../rules/campaign';
import { development, parseItemModels, tradeCoins } from '../../rules/items';
import { refreshMember } from '../../rules/strength';
import { report } from '../deeds';
import { grant, owned, spend, spendGems } from '../grant';
import { inCampaign } from '../in-campaign';
import { ask, Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';
import {
  areGoodsDue,
  drawFinds,
  drawGoods,
  findCity,
  getJourneyTime,
  houseOf,
  renewGoods,
  renewTrades,
  settleIn,
  tradeOf,
} from '../trade';
import { checkTutorial } from '../tutorial';

const Slot = { settlementId: Id, slotIndex: Type.Integer({ minimum: 0, maximum: 5 }) };

export const campaignTrade = {
  '/campaignTrade/get': ask({}, (state) => {
    const trade = tradeOf(state);
    renewGoods(state, trade);
    settleIn(state, trade);
    return undefined;
  }),

  /** `dir`: 1 east, 2 south, 3 west, 4 north. The price is the one that the player was shown. */
  '/campaignTrade/explore': post(
    { scoutId: Id, dir: Type.Integer({ minimum: 1, maximum: 4 }) },
    (state, { scoutId, dir }) => {
      const trade = tradeOf(state);
      const scout = scoutOf(trade, scoutId);
      if (!scout.unlocked) fail('scoutNotRecruited');
      if (scout.completeAt) fail('scoutAlreadySent');
      spend(state, [development(scout.dispatchPrice)]);
      scout.completeAt = state.now + getJourneyTime(state, trade);
      state.account.journeys = { ...state.account.journeys, [scoutId]: dir };
      report(state, 'scoutSent');
      return undefined;
    },
  ),

  '/campaignTrade/finishExplore': post({ scoutId: Id }, (state, { scoutId }) => {
    const scout = scoutOf(tradeOf(state), scoutId);
    if (scout.completeAt <= state.now) fail('explorationOver');
    spendGems(state, state.config.campaign.scoutExploreFinishCost);
    scout.completeAt = state.now - 1000; // the client's clock must find it over, too
    return undefined;
  }),

  '/campaignTrade/completeExplore': post({ scoutId: Id }, (state, { scoutId }) => {
    const trade = tradeOf(state);
    const scout = scoutOf(trade, scoutId);
    const row = state.tables.Scout.get(scoutId) ?? fail('noSuchScout');
    if (!scout.completeAt) fail('explorationOver');
    if (scout.completeAt > state.now) fail('scoutStillExploring');
    scout.completeAt = 0;
    report(state, 'scoutReturned');
    checkTutorial(state); // while the guide waits for this one, journeys are free
    const city = findCity(state, trade, row, state.account.journeys?.[scoutId] ?? 0);
    settleIn(state, trade);
    if (city) {
      meet(state, trade, city.SettlementID, city.FactionID);
      return { exploreResult: { settlementId: city.SettlementID } };
    }
    return { exploreResult: { rewards: grant(state, drawFinds(state, row)) } };
  }),

  '/campaignTrade/unlockScout': post({ scoutId: Id }, (state, { scoutId }) => {
    const trade = tradeOf(state);
    const scout = scoutOf(trade, scoutId);
    if (scout.unlocked) fail('scoutAlreadyRecruited');
    if (!houseOf(state, trade).ScoutID.includes(scoutId)) fail('scoutNotRecruitable');
    scout.unlocked = true;
    return undefined;
  }),

  '/campaignTrade/upgradeCaravansary': post({}, (state) => {
    const trade = tradeOf(state);
    const { CaravansaryID, RearCaravansaryID, ...house } = houseOf(state, trade);
    if (RearCaravansaryID === CaravansaryID) fail('posthouseAtMaxLevel');
    const costs = parseItemModels(house.UpgradeCostType, house.UpgradeCostID, house.UpgradeCostNum);
    if (costs.some(({ type, id, value }) => owned(state, type, id) < value)) fail('notEnoughForPosthouse');
    spend(state, costs);
    trade.caravansaryId = RearCaravansaryID;
    renewTrades(state);
    settleIn(state, trade);
    return undefined;
  }),

  '/campaignTrade/buy': post(Slot, (state, { settlementId, slotIndex }) => {
    const slot = slotOf(state, settlementId, 'sellList', slotIndex);
    spend(state, [tradeCoins(slot.value * slot.price)]);
    grant(state, [{ type: slot.type, id: slot.id, value: slot.value }]);
    return close(state, slot);
  }),

  '/campaignTrade/sell': post(Slot, (state, { settlementId, slotIndex }) => {
    const slot = slotOf(state, settlementId, 'recycleList', slotIndex);
    if (owned(state, slot.type, slot.id) < slot.value) fail('notEnoughItems');
    spend(state, [{ type: slot.type, id: slot.id, value: slot.value }]);
    grant(state, [tradeCoins(slot.value * slot.price)]);
    return close(state, slot);
  }),
};

const scoutOf = ({ scout }: ICampaignTrade, id: string) => scout[id] ?? fail('noSuchScout');

/** A deal that can be made now. */
function slotOf(state: State, settlementId: string, side: 'sellList' | 'recycleList', index: number) {
  const trade = tradeOf(state);
  const city = trade.settlement[settlementId] ?? fail('noSuchCity');
  if (areGoodsDue(state, trade)) fail('goodsRefreshed');
  const slot = city[side][index] ?? fail('noSuchGoods');
  if (slot.exchanged) fail('goodsAlreadyTraded');
  if (trade.leftTimes < 1) fail('noTradesLeft');
  return slot;
}

function close(state: State, slot: { exchanged: boolean }) {
  slot.exchanged = true;
  tradeOf(state).leftTimes -= 1;
  report(state, 'traded');
  return undefined;
}

/** A city becomes a partner for this campaign, and stays known to its people's friends for ever. */
function meet(state: State, trade: ICampaignTrade, id: string, factionId: string) {
  renewGoods(state, trade);
  trade.settlement[id] = { exploredAt: state.now, ...drawGoods(state, id) };
  const ties = state.member.faction[factionId] ?? { id: factionId, favor: 0, favorLevel: 0 };
  state.member.faction[factionId] = { ...ties, settlements: { ...ties.settlements, [id]: 1 } };
  inCampaign(state, (realm) => refreshMember(realm, state.id)); // whoever knows all cities of a people is helped
}
