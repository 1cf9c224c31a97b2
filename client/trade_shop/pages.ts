import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.TradePage, () => import('./trade/TradePage'));
registerPage(PageID.ScoutExploreView, () => import('./trade/ScoutExploreView'));
registerPage(PageID.ScoutSkipExploreView, () => import('./trade/ScoutSkipExploreView'));
registerPage(PageID.ScoutResultView, () => import('./trade/ScoutResultView'));
registerPage(PageID.SettlementTradeView, () => import('./trade/SettlementTradeView'));
registerPage(PageID.SettlementItemDetailView, () => import('./trade/SettlementItemDetailView'));
registerPage(PageID.SettlementInfoView, () => import('./trade/SettlementInfoView'));
registerPage(PageID.CaravansaryUpgradeView, () => import('./trade/CaravansaryUpgradeView'));
registerPage(PageID.ShopDiamondPage, () => import('./shop/ShopDiamondPage'));
registerPage(PageID.ShopGiftPage, () => import('./shop/ShopGiftPage'));
registerPage(PageID.ShopGiftDetailView, () => import('./shop/ShopGiftDetailView'));
registerPage(PageID.StageGiftPage, () => import('./shop/StageGiftPage'));
registerPage(PageID.ChargeGiftPage, () => import('./shop/ChargeGiftPage'));
registerPage(PageID.PassPage, () => import('./pass/PassPage'));
registerPage(PageID.PassUnlockView, () => import('./pass/PassUnlockView'));
registerPage(PageID.PassUpgradeView, () => import('./pass/PassUpgradeView'));
