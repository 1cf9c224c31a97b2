import { PageID } from '../../core/PageID';
import { TextField } from '../../engine/field';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { CampaignCoopController } from '../settings/CampaignCoopController';

const LONGEST = 40;

/** A team by its code, which friends tell each other. */
export class CampaignCoopSearchView extends AlertPage {
  readonly pageId = PageID.CampaignCoopSearchView;
  private readonly code = new TextField({
    name: 'code',
    placeholder: i18n.t('CampaignCoopSearchView.placeholder'),
    maxLength: LONGEST,
  });
  private readonly searchBtn = mainButton('CampaignCoopView.btn.search', 'green', {
    name: 'searchBtn',
  }).addClickListener(this.search, this);
  protected override readonly board = popup(
    { title: 'CampaignCoopSearchView.title' },
    text('CampaignCoopSearchView.desc', { lines: 3, align: 'center' }),
    this.code,
    actions(this.closeBtn, this.searchBtn),
  );

  override onEnter() {
    this.code.string = '';
  }

  private async search() {
    const code = this.code.string;
    if (!code.trim()) return;
    const { isSuccess, data } = await CampaignCoopController.getDetail(code);
    if (!isSuccess || !data?.campaignCoop) return;
    vlt.ui.open(PageID.CampaignCoopDetailView, data.campaignCoop);
    this.closePage();
  }
}
