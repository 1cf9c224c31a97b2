import { PassController } from './pass/PassController';
import { ShopController } from './shop/ShopController';
import { CampaignTradeController } from './trade/CampaignTradeController';

export const tradeShop = { CampaignTradeController, PassController, ShopController };

type TradeShop = typeof tradeShop;

declare module '../core/Features' {
  interface Features extends TradeShop {}
}
