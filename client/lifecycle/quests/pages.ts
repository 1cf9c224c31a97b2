import { PageID } from '../../core/PageID';
import { registerPage } from '../../core/PageRegistry';

registerPage(PageID.CampaignQuestPage, () => import('./CampaignQuestPage'));
