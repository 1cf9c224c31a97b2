import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, middle, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { FactionController } from './FactionController';

/** The history of a people. */
export class BookFactionInfoView extends AlertPage {
  readonly pageId = PageID.BookFactionInfoView;
  private readonly banner = picture('', { width: 190, height: 220 });
  private readonly desc = label('', { lines: 200 });
  private readonly scroll = new ScrollView({ flexGrow: 1, fade: colours.sunk }, this.desc);
  protected override readonly board = popup(
    { title: '', height: 1000 },
    row({ ...middle, flexShrink: 0 }, this.banner),
    section(rest, this.scroll),
    actions(this.closeBtn),
  );

  override onEnter(factionId: string) {
    const config = vlt.config.get(ConfigName.Faction, factionId);
    if (!config) return this.closePage();
    this.banner.path = ResPath.TexFaction + config.IconName;
    if (this.board.ribbon) this.board.ribbon.string = FactionController.getFactionName(config.Name);
    this.desc.string = FactionController.getFactionDesc(config.Desc);
    this.scroll.scrollToTop();
  }
}
