import Type from 'typebox';
import { isWon, parseItemModels } from '../../rules/items';
import type { IFaction } from '../../rules/member';
import { report } from '../deeds';
import { grant, owned, spend } from '../grant';
import { Id, Index, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const faction = {
  /** `values`: how much of each thing that this people likes. */
  '/faction/donate': post(
    { factionId: Id, values: Type.Array(Index, { maxItems: 20 }) },
    (state, { factionId, values }) => {
      const row = rowOf(state, factionId);
      if (values.length !== row.TributeID.length || !values.some((value) => value > 0)) fail('invalidRequest');
      const ties = tiesWith(state, factionId);
      if (ties.favorLevel >= row.DiplomaticFavor.length) fail('tiesAtMaxLevel');
      const gifts = parseItemModels(row.TributeType, row.TributeID, values);
      if (gifts.some(({ type, id, value }) => owned(state, type, id) < value)) fail('notEnoughTribute');
      spend(state, gifts);
      ties.favor += values.reduce((sum, value, i) => sum + value * (row.TributeFavor[i] ?? 0), 0);
      raise(ties, row.DiplomaticFavor);
      report(state, 'factionDonated');
    },
  ),

  '/faction/purchase': post({ factionId: Id, itemId: Id }, (state, { factionId, itemId }) => {
    const { FactionShopCommodityID } = rowOf(state, factionId);
    const goods = state.tables.FactionShopCommodity.get(itemId) ?? fail('notSoldByFaction');
    if (!FactionShopCommodityID.includes(itemId)) fail('notSoldByFaction');
    const ties = tiesWith(state, factionId);
    if (ties.favorLevel < goods.FactionFavor) fail('tiesTooWeak');
    const purchased = ties.shopItems?.[itemId]?.purchased ?? 0;
    if (purchased >= goods.PurchaseLimit || isWon(state.member, goods.RewardType, goods.RewardID)) fail('soldOut');
    spend(state, [{ type: goods.PaymentType, id: goods.PaymentCurrencyID, value: goods.PaymentAmount }]);
    grant(state, [{ type: goods.RewardType, id: goods.RewardID, value: goods.RewardNum }]);
    ties.shopItems = { ...ties.shopItems, [itemId]: { purchased: purchased + 1 } };
  }),
};

function rowOf({ member, tables }: State, id: string) {
  if (!member.tradeActive) fail('invalidRequest');
  return tables.Faction.get(id) ?? fail('invalidRequest');
}

/** The client counts on whole records. */
function tiesWith({ member }: State, id: string): IFaction {
  member.faction[id] ??= { id, favor: 0, favorLevel: 0 };
  return member.faction[id];
}

/** Favor counts within the level. At the last one it stays at what that level took: the client fills its bar to there. */
function raise(ties: IFaction, steps: readonly number[]) {
  for (let step = steps[ties.favorLevel]; step !== undefined && ties.favor >= step; step = steps[ties.favorLevel]) {
    ties.favorLevel += 1;
    ties.favor = ties.favorLevel < steps.length ? ties.favor - step : step;
  }
}
