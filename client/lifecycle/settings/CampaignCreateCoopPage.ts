import { CampaignSettingType, MODE_COOP_ID } from '../../../rules/setting';
import { PageID } from '../../core/PageID';
import { CampaignCreatePage } from './CampaignCreatePage';

/** A land for up to three, of whom this player is the first. */
export class CampaignCreateCoopPage extends CampaignCreatePage {
  readonly pageId = PageID.CampaignCreateCoopPage;

  constructor() {
    super({
      mode: MODE_COOP_ID,
      title: 'CampaignResetPage.coop.title',
      texts: 'CampaignCreateCoopPage',
      sizeType: CampaignSettingType.MAP_SIZE_COOP,
    });
  }
}
