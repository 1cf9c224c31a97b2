import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.CampaignConstructView, () => import('./land/CampaignConstructView'));
registerPage(PageID.CampaignReclaimView, () => import('./land/CampaignReclaimView'));
registerPage(PageID.CampaignRemainsView, () => import('./ruins/CampaignRemainsView'));
registerPage(PageID.CampaignRuneView, () => import('./ruins/CampaignRuneView'));
registerPage(PageID.CampaignHomePage, () => import('./camp/CampaignHomePage'));
registerPage(PageID.CampaignHomeUpgradeView, () => import('./camp/CampaignHomeUpgradeView'));
