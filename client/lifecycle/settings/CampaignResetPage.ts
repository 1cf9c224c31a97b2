import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { AlertPage } from '../../framework/AlertPage';
import { text } from '../../framework/LocalizedLabel';
import { actions, button } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';

const BANNER = { width: 590, height: 181 };

/** Where next: to a land of one's own, or to one that is shared. */
export class CampaignResetPage extends AlertPage {
  readonly pageId = PageID.CampaignResetPage;
  protected override readonly board = popup(
    { title: 'CampaignResetPage.title' },
    offer('single', '104', '104', () => vlt.ui.open(PageID.CampaignCreateSinglePage)),
    offer('coop', '201', '101', () => vlt.ui.open(PageID.CampaignCoopView)),
    actions(this.closeBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_EXIT, () => this.closePage(), this);
  }
}

const offer = (name: 'single' | 'coop', land: string, house: string, onClick: () => void) =>
  raisedField(
    {},
    column(
      { ...BANNER },
      picture(`${ResPath.TexQuest}Bg_Quest_${land}-2x`, { ...BANNER, left: 0, top: 0 }),
      picture(`${ResPath.TexQuest}Pic_Quest_${house}-2x`, { width: 182, height: 156, left: 204, top: 25 }),
    ),
    row(
      { gap: GAP },
      column(
        { ...rest, gap: 2 },
        text(`CampaignResetPage.${name}.title`),
        text(`CampaignResetPage.${name}.desc`, { size: 'note', lines: 3 }),
      ),
      button(`CampaignResetPage.${name}.btn`, 'green', { name: `${name}Btn`, minWidth: 190 }).addClickListener(onClick),
    ),
  );
