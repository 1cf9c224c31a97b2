/*
 * Lists the town's goods in two groups and opens the detail page for the one that is tapped.
 * Entering has `CampaignCampController` generate a map of all goods and keeps it there, so that
 * this page and the detail page work on the same objects. `show` sorts and splits that map; it
 * runs on entering and again when the update event tells that makers were switched. Leaving drops
 * the map.
 */
import { ItemType, MaterialType } from '../../../rules/items';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import type { IndustrialItem } from '../../campaign/industrial';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CommonItemView } from '../../toolkit/items/CommonItemView';
import { MaterialController } from '../../toolkit/MaterialController';
import { SuperLayout } from '../../toolkit/SuperLayout';

const SIZE = 106;
/**
 * The products use both numbers; the materials take the gap alone and wrap by width.
 */
const GRID = { columns: 5, gap: 14 };

/** Goods in stock; a sign tells that some building has stopped making them. */
class IndustrialItemView extends ListViewItemView<IndustrialItem> {
  private readonly item = new CommonItemView(SIZE);
  private readonly pause = sign('pause', 46, { right: -8, top: -10 });

  constructor() {
    super({ flexShrink: 0 });
    this.add(this.item, this.pause);
  }

  protected override showItem(vm: IndustrialItem) {
    const { materialId, count, hasPause } = vm;
    this.item.initItemView({
      ...{ type: ItemType.Material, id: materialId, value: count, showMask: hasPause },
      ...MaterialController.getMaterialFlag(materialId),
      // Passes the item itself, not a copy: what the detail page has recalculated is then already
      // in the map when `show` runs again.
      onClick: () => vlt.ui.open(PageID.CampaignIndustrialDetailView, vm),
    });
    this.pause.active = hasPause;
  }
}

/** What a kind of goods is, as long as there is any, and else how to get it. */
const heading = (title: string) => {
  // Starts without a text and is returned beside the view, so that `show` can set its key once the
  // number of goods is known.
  const desc = text('', { size: 'note', lines: 2 });
  return { desc, view: column({ flexShrink: 0 }, text(title), desc) };
};

/** All that the town makes, raw goods apart from products. */
export class CampaignIndustrialView extends AlertPage {
  readonly pageId = PageID.CampaignIndustrialView;
  private readonly materialHead = heading('CampaignIndustrialView.title.material');
  private readonly productHead = heading('CampaignIndustrialView.title.product');
  private readonly materials = new ListViewCtrl<IndustrialItem, IndustrialItemView>(() => new IndustrialItemView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GRID.gap,
  });
  private readonly products = new SuperLayout<IndustrialItem, IndustrialItemView>(() => new IndustrialItemView(), {
    ...GRID,
    padding: 6,
    cellWidth: SIZE,
    cellHeight: SIZE * 1.125,
    fade: colours.sunk,
  });
  protected override readonly board = popup(
    { title: 'IndustrialDetailView.title', height: 1090 },
    section({ flexShrink: 0 }, this.materialHead.view, this.materials),
    section({ ...rest, paddingBottom: 4 }, this.productHead.view, this.products),
    actions(this.closeBtn),
  );

  /**
   * The detail page sends this event on its exit if something was switched, which moves paused
   * goods to the front here.
   */
  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_INDUSTRIAL_UPDATE, this.show, this);
  }

  override onEnter() {
    // Must be set before `show`, which reads the map from the controller and would take a missing
    // one for an empty town.
    CampaignCampController.campaignIndustrial = CampaignCampController.generateCampaignIndustrial();
    this.show();
    this.products.scrollToTop();
  }
  override onExit(_args?: unknown, done?: () => void) {
    // From here on the map is gone for the detail page too, whose links to products look it up.
    CampaignCampController.campaignIndustrial = undefined;
    done?.();
  }

  /** What has stopped stands first. */
  private show() {
    // `hasPause` counts as 1 or 0, so paused goods come first, and `priority` decides within each
    // group, lowest first. Paused goods of priority 9 stand before running goods of priority 1.
    const items = Object.values(CampaignCampController.campaignIndustrial ?? {}).sort(
      (a, b) => Number(b.hasPause) - Number(a.hasPause) || a.priority - b.priority,
    );
    const isRaw = ({ type }: IndustrialItem) => type === MaterialType.Raw;
    // Filtering keeps the order, so one sort serves both lists.
    const [materials, products] = [items.filter(isRaw), items.filter((one) => !isRaw(one))];
    this.materials.init(materials);
    void this.products.init(products);
    // The heading explains the goods if the list has any; the key ending in `Empty` is used for
    // none.
    this.materialHead.desc.key = `CampaignIndustrialView.desc.material${materials.length ? '' : 'Empty'}`;
    this.productHead.desc.key = `CampaignIndustrialView.desc.product${products.length ? '' : 'Empty'}`;
  }
}
