import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  CampaignConstructView: () => import('./land/CampaignConstructView'),
  CampaignReclaimView: () => import('./land/CampaignReclaimView'),
  CampaignRemainsView: () => import('./ruins/CampaignRemainsView'),
  CampaignRuneView: () => import('./ruins/CampaignRuneView'),
  CampaignHomePage: () => import('./camp/CampaignHomePage'),
  CampaignHomeUpgradeView: () => import('./camp/CampaignHomeUpgradeView'),
  CampaignIndustrialView: () => import('./industry/CampaignIndustrialView'),
  CampaignIndustrialDetailView: () => import('./industry/CampaignIndustrialDetailView'),
  CampaignTaskView: () => import('./villagers/CampaignTaskView'),
  CampaignNpcView: () => import('./villagers/CampaignNpcView'),
  CampaignStrategyView: () => import('./villagers/CampaignStrategyView'),
  TimeJumpPage: () => import('./time/TimeJumpPage'),
  TimeJumpResultView: () => import('./time/TimeJumpResultView'),
  OfflineEarningView: () => import('./time/OfflineEarningView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
