import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  TradePage: () => import('./trade/TradePage'),
  ScoutExploreView: () => import('./trade/ScoutExploreView'),
  ScoutSkipExploreView: () => import('./trade/ScoutSkipExploreView'),
  ScoutResultView: () => import('./trade/ScoutResultView'),
  SettlementTradeView: () => import('./trade/SettlementTradeView'),
  SettlementItemDetailView: () => import('./trade/SettlementItemDetailView'),
  SettlementInfoView: () => import('./trade/SettlementInfoView'),
  CaravansaryUpgradeView: () => import('./trade/CaravansaryUpgradeView'),
  ShopDiamondPage: () => import('./shop/ShopDiamondPage'),
  ShopGiftPage: () => import('./shop/ShopGiftPage'),
  ShopGiftDetailView: () => import('./shop/ShopGiftDetailView'),
  StageGiftPage: () => import('./shop/StageGiftPage'),
  ChargeGiftPage: () => import('./shop/ChargeGiftPage'),
  PassPage: () => import('./pass/PassPage'),
  PassUnlockView: () => import('./pass/PassUnlockView'),
  PassUpgradeView: () => import('./pass/PassUpgradeView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
