import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.CampaignEventPage, () => import('./events/CampaignEventPage'));
registerPage(PageID.CampaignEventDetailPage, () => import('./events/CampaignEventDetailPage'));
registerPage(PageID.CampaignResetPage, () => import('./settings/CampaignResetPage'));
registerPage(PageID.CampaignResetConfirmView, () => import('./settings/CampaignResetConfirmView'));
registerPage(PageID.CampaignCreateSinglePage, () => import('./settings/CampaignCreateSinglePage'));
registerPage(PageID.CampaignCreateCoopPage, () => import('./settings/CampaignCreateCoopPage'));
registerPage(PageID.CampaignCoopView, () => import('./teams/CampaignCoopView'));
registerPage(PageID.CampaignCoopDetailView, () => import('./teams/CampaignCoopDetailView'));
registerPage(PageID.CampaignCoopSearchView, () => import('./teams/CampaignCoopSearchView'));
registerPage(PageID.CampaignRelocatePage, () => import('./journey/CampaignRelocatePage'));
registerPage(PageID.CampaignRelocateProcessPage, () => import('./journey/CampaignRelocateProcessPage'));
registerPage(PageID.CampaignLoadingPage, () => import('./journey/CampaignLoadingPage'));
registerPage(PageID.CampaignEventView, () => import('./events/CampaignEventView'));
