import { CampaignProgressController } from '../../campaign/CampaignProgressController';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { section } from '../../framework/look/fields';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { type FilterOption, FilterType } from '../../toolkit/filter/options';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { BookTab } from '../book/BookTab';
import { BookFactionItemView, type BookFactionItemViewModel, CELL } from './BookFactionItemView';
import { FactionController } from './FactionController';

const FIRST_AGE = '1';

/** The peoples of an age. */
export class BookFactionView extends BookTab {
  private readonly ageMenu: FilterMenuView;
  private isFilled = false;
  private readonly layout = new SuperLayout<BookFactionItemViewModel, BookFactionItemView>(
    () => new BookFactionItemView(),
    { cellHeight: CELL, widest: 700, gap: 12, padding: 4, fade: colours.sunk },
  );

  constructor() {
    const menu = new FilterMenuView(FilterType.Age);
    super([menu]);
    this.ageMenu = menu;
    this.add(section({ ...rest, padding: 12, paddingBottom: 4 }, this.layout));
  }

  protected override addListeners() {
    super.addListeners();
    vlt.event.on(EventName.FACTION_FAVOR_CHANGED, this.onFavorChange, this);
  }

  override updateContent() {
    if (!this.isFilled) this.ageMenu.initCustomView(ageOptions(), FIRST_AGE);
    this.isFilled = true;
    this.updateList();
  }

  protected override updateList() {
    const peoples = [...vlt.config.getAll(ConfigName.Faction)]
      .filter(([, { Age }]) => this.ageMenu.isOptionValid(Age))
      .flatMap(([id]) => getFaction(id) ?? []);
    void this.layout.init(peoples);
    this.layout.scrollToTop();
  }

  private onFavorChange(_name: string, factionId: string) {
    const index = this.layout.itemViewModels.findIndex((vm) => vm.factionId === factionId);
    const vm = this.layout.itemViewModels[index];
    if (!vm) return;
    Object.assign(vm, getFaction(factionId));
    this.layout.refreshCell(index);
  }
}

function getFaction(factionId: string): BookFactionItemViewModel | undefined {
  const row = vlt.config.get(ConfigName.Faction, factionId);
  const ties = GameContext.getMember()?.getFaction(factionId);
  if (!row || !ties) return undefined;
  const { favor, favorLevel } = ties;
  return {
    ...{ factionId, favor, favorLevel },
    name: FactionController.getFactionName(row.Name),
    icon: row.IconName,
    favorLevelMax: row.DiplomaticFavor.length,
    favorTarget: row.DiplomaticFavor[favorLevel] ?? 0,
    onClick: (id) => vlt.ui.open(PageID.BookFactionDetailView, id),
  };
}

/** The ages in which there are peoples to meet. */
function ageOptions(): FilterOption[] {
  const ages = new Set([...vlt.config.getAll(ConfigName.Faction).values()].map(({ Age }) => Age));
  return [...ages].flatMap((id): FilterOption[] => {
    const age = vlt.config.get(ConfigName.Age, id);
    const name = CampaignProgressController.getAgeName(age?.Name ?? '');
    return age ? [{ id, name, icon: age.IconName, iconPath: ResPath.AtlasCommon }] : [];
  });
}
