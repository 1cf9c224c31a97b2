import { CARD } from '../../buildings/BuildingItemView';
import { BuildingModel } from '../../campaign/BuildingModel';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { section } from '../../framework/look/fields';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { buildingTypeOptions, FilterType, qualityOptions } from '../../toolkit/filter/options';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { openPreview } from '../packs/openPreview';
import { BookBuildingItemView, type BookBuildingItemViewModel } from './BookBuildingItemView';
import { BookType } from './BookController';
import { BookTab } from './BookTab';
import { CollectionBuffsView } from './CollectionBuffsView';

/** Every building card that there is. */
export class BookBuildingView extends BookTab {
  private readonly typeFilter: FilterMenuView;
  private readonly qualityFilter: FilterMenuView;
  private readonly buffList = new CollectionBuffsView(BookType.BUILDING);
  private readonly buildingLayout = new SuperLayout<BookBuildingItemViewModel, BookBuildingItemView>(
    () => new BookBuildingItemView(),
    { columns: 4, widest: 165, gap: 14, padding: 4, cellHeight: CARD.height, fade: colours.sunk },
  );

  constructor() {
    const menus = [new FilterMenuView(FilterType.BuildingType), new FilterMenuView(FilterType.Quality)] as const;
    super(menus);
    [this.typeFilter, this.qualityFilter] = menus;
    this.add(section({ ...rest, padding: 12, paddingBottom: 4 }, this.buffList, this.buildingLayout));
  }

  override updateContent() {
    this.typeFilter.init(buildingTypeOptions());
    this.qualityFilter.init(qualityOptions());
    this.buffList.refresh();
    this.updateList();
  }

  protected override updateList() {
    const ids = vlt.config.get(ConfigName.Collection, BookType.BUILDING)?.CollectionItemIDs ?? [];
    const member = GameContext.getMember();
    const cards = ids.flatMap((configId): BookBuildingItemViewModel[] => {
      const house = vlt.config.get(ConfigName.House, configId);
      if (!house || !this.typeFilter.isOptionValid(house.Type) || !this.qualityFilter.isOptionValid(house.Quality)) {
        return [];
      }
      const unlocked = member?.isBuildingCollected(configId) ?? false;
      return [{ configId, building: new BuildingModel({ configId }), unlocked, onClick: openPreview }];
    });
    void this.buildingLayout.init(cards);
    this.buildingLayout.scrollToTop();
  }
}
