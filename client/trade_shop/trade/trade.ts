import type { ICampaignSettlementItem, ICampaignTrade, IConsumable } from '../../../rules/campaign';
import { tradeCoins } from '../../../rules/items';
import { usefulRewards } from '../../campaign/usefulRewards';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { vlt } from '../../framework/vlt';
import type { PriceRange } from './PriceChart';

const NO_TRADE: ICampaignTrade = {
  caravansaryId: '',
  scout: {},
  settlement: {},
  refreshAt: 0,
  leftTimes: 0,
  coordinate: [0, 0],
};

/** The player's record as it is now: answers replace it. */
export const getTrade = () => GameContext.getCampaign()?.trade ?? NO_TRADE;

/** Then no upgrade brings more trades. */
export function isPosthouseGreatest() {
  const { caravansaryId } = getTrade();
  return vlt.config.get(ConfigName.Caravansary, caravansaryId)?.RearCaravansaryID === caravansaryId;
}

/** Between the end of the old goods and the arrival of the new ones nothing can be traded. */
export const areGoodsFresh = () => getTrade().refreshAt > (GameContext.getCampaign()?.getNowTime(true) ?? 0);

/** Of a material that the player buys (`sale`) or sells. */
export function getPriceRange(id: string, sale: boolean): PriceRange {
  const row = vlt.config.get(ConfigName.Material, id);
  const { SellStandardPrice = 0, SellPriceRange = [], RecycleStandardPrice = 0, RecyclePriceRange = [] } = row ?? {};
  return sale
    ? { usual: SellStandardPrice, range: SellPriceRange }
    : { usual: RecycleStandardPrice, range: RecyclePriceRange };
}

/** What a city gives for it: coins, as long as the player has any use for more of them. */
export function getPay({ value, price }: ICampaignSettlementItem): IConsumable {
  const coins = tradeCoins(value * price);
  return usefulRewards([coins])[0] ?? coins;
}
