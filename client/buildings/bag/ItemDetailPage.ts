import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { isPageRegistered } from '../../core/PageRegistry';
import { column } from '../../engine/box';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { actions, button, wordsOf } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rankOf } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel, qualityOf } from '../../toolkit/items/CommonItemView';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { MaterialController } from '../../toolkit/MaterialController';
import { ResPath } from '../../toolkit/ResPath';

export interface ItemDetailPageModel {
  item: Pick<IConsumable, 'type' | 'id'> & Partial<Pick<CommonItemViewModel, 'value' | 'count'>>;
  /** With tags. */
  bottomTip?: string;
  /** With prices there is a button; its owner hears every tap and says why nothing can be bought. */
  btnPrice?: readonly IConsumable[];
  btnText?: string;
  btnDisable?: boolean;
  onBtnClick?(): void;
}

/** What an item is for and where it comes from. Shops sell it here. */
export class ItemDetailPage extends AlertPage {
  readonly pageId = PageID.ItemDetailPage;
  private model?: ItemDetailPageModel;
  private readonly cell = new CommonItemView(150);
  private readonly outfit = picture('', { width: 180, height: 220 });
  private readonly desc = richText('', { align: 'center', lines: 8 });
  private readonly makers = richText('', { lines: 20 });
  private readonly makersScroll = new ScrollView({ maxHeight: 300 }, this.makers);
  private readonly sources = section(
    {},
    wordsOf('Material.tip.resetClear', { size: 'note', lines: 2 }),
    this.makersScroll,
  );
  private readonly previewBtn = button('ItemDetailPage.btn.cardPreview', 'blue', {
    alignSelf: 'center',
    minWidth: 260,
  }).addClickListener(() => this.model && vlt.ui.open(PageID.ItemCardPackPreviewPage, this.model.item.id));
  private readonly bottomTip = richText('', { align: 'center', lines: 3 });
  private readonly buyBtn = priceButton('').addClickListener(() => this.model?.onBtnClick?.());
  protected override readonly board = popup(
    { title: '' },
    column({ alignItems: 'center', gap: 16, paddingVertical: 12 }, this.cell, this.outfit, this.desc),
    this.sources,
    this.previewBtn,
    this.bottomTip,
    actions(this.closeBtn, this.buyBtn),
  );

  override onEnter(model: ItemDetailPageModel) {
    this.model = model;
    const { item, bottomTip = '', btnPrice, btnText = '', btnDisable } = this.model;
    const { type, id } = item;
    if (this.board.ribbon) {
      this.board.ribbon.string = ItemController.getItemName(type, id);
      const quality = qualityOf(type, id);
      this.board.ribbon.rank = quality ? rankOf(quality) : 'red';
    }
    this.desc.string = ItemController.getItemDesc(type, id);
    this.showFace(item);
    this.sources.active = type === ItemType.Material;
    this.makers.string = type === ItemType.Material ? MaterialController.getProductionDesc(id) : '';
    this.makersScroll.scrollToTop();
    this.previewBtn.active = type === ItemType.CardPack && isPageRegistered(PageID.ItemCardPackPreviewPage);
    this.bottomTip.string = bottomTip;
    this.buyBtn.active = btnPrice !== undefined;
    this.buyBtn.string = btnText;
    this.buyBtn.init(btnPrice, btnDisable);
  }

  private showFace(item: ItemDetailPageModel['item']) {
    const isOutfit = item.type === ItemType.NPC_Outfit;
    this.outfit.active = isOutfit;
    this.cell.active = !isOutfit;
    if (isOutfit) {
      const name = vlt.config.get(ConfigName.NPCOutfit, item.id)?.ThumbnailName;
      this.outfit.path = name ? ResPath.AtlasNpc + name : '';
      return;
    }
    const { type, id, value, count = value === undefined ? ' ' : undefined } = item; // openers may name the item alone
    const flag = type === ItemType.Material && MaterialController.getMaterialFlag(id);
    this.cell.initItemView({ type, id, value: value ?? 0, count, ...flag });
  }
}
