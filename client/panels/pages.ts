import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.CampaignConstructView, () => import('./land/CampaignConstructView'));
registerPage(PageID.CampaignReclaimView, () => import('./land/CampaignReclaimView'));
registerPage(PageID.CampaignRemainsView, () => import('./ruins/CampaignRemainsView'));
registerPage(PageID.CampaignRuneView, () => import('./ruins/CampaignRuneView'));
registerPage(PageID.CampaignHomePage, () => import('./camp/CampaignHomePage'));
registerPage(PageID.CampaignHomeUpgradeView, () => import('./camp/CampaignHomeUpgradeView'));
registerPage(PageID.CampaignIndustrialView, () => import('./industry/CampaignIndustrialView'));
registerPage(PageID.CampaignIndustrialDetailView, () => import('./industry/CampaignIndustrialDetailView'));
registerPage(PageID.CampaignTaskView, () => import('./villagers/CampaignTaskView'));
registerPage(PageID.CampaignNpcView, () => import('./villagers/CampaignNpcView'));
registerPage(PageID.CampaignStrategyView, () => import('./villagers/CampaignStrategyView'));
registerPage(PageID.TimeJumpPage, () => import('./time/TimeJumpPage'));
registerPage(PageID.TimeJumpResultView, () => import('./time/TimeJumpResultView'));
registerPage(PageID.OfflineEarningView, () => import('./time/OfflineEarningView'));
