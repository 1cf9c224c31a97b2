import { PassController } from './pass/PassController';
import { ShopController } from './shop/ShopController';
import { CampaignTradeController } from './trade/CampaignTradeController';

/** For `provide`. */
export const tradeShop = { CampaignTradeController, PassController, ShopController };
