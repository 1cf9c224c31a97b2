import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.CampaignEventPage, () => import('./events/CampaignEventPage'));
registerPage(PageID.CampaignEventDetailPage, () => import('./events/CampaignEventDetailPage'));
