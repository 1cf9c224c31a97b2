import { CampaignSettingType, MODE_SINGLE_ID } from '../../../rules/setting';
import { PageID } from '../../core/PageID';
import { CampaignCreatePage } from './CampaignCreatePage';

/** A land for one. */
export class CampaignCreateSinglePage extends CampaignCreatePage {
  readonly pageId = PageID.CampaignCreateSinglePage;

  constructor() {
    super({
      mode: MODE_SINGLE_ID,
      title: 'CampaignResetPage.single.title',
      texts: 'CampaignCreateSinglePage',
      sizeType: CampaignSettingType.MAP_SIZE_SINGLE,
    });
  }
}
