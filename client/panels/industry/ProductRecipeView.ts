/*
 * Draws one recipe as a row: the inputs, an arrow, the product and a button for details. The
 * detail page builds the models and decides what the button does; the row just hands back the
 * product's id. Inputs and product use different item views, so each gets its data in its own
 * shape.
 */
import type { IConsumable } from '../../../rules/campaign';
import { material } from '../../../rules/items';
import type { FormulaInput } from '../../buildings/attributeRows';
import { AttributeFormulaItemView } from '../../buildings/detail/AttributeItemView';
import { row, space } from '../../engine/box';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { button } from '../../framework/look/buttons';
import { GAP } from '../../framework/look/shapes';
import { chevron } from '../../framework/look/signs';
import { CommonItemView } from '../../toolkit/items/CommonItemView';
import { MaterialController } from '../../toolkit/MaterialController';
import { Ingredients } from './Ingredients';

/** Something that is made of the material. */
export interface ProductRecipe {
  productId: string;
  /** In one go. */
  value: number;
  rawMaterial: readonly IConsumable[];
  /**
   * Used by the detail page to sort the recipes, lowest first; the row itself doesn't read it.
   */
  priority: number;
  onDetailClick(productId: string): void;
}

export class IndustrialFormulaItemView extends ListViewItemView<ProductRecipe> {
  private readonly inputs = new Ingredients<FormulaInput>(() => new AttributeFormulaItemView());
  private readonly product = new CommonItemView(88);
  private readonly detailBtn = button('IndustrialDetailView.btn.detail', 'sand', { small: true });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', padding: 10, paddingHorizontal: GAP, back: 'ui/inset-raised' });
    this.add(row({ gap: 14 }, this.inputs, chevron(), this.product), space(), this.detailBtn);
    // Asks for the model at the tap, as the row may have been given another recipe since it was
    // built.
    this.detailBtn.addClickListener(() => this.vm?.onDetailClick(this.vm.productId));
  }

  protected override showItem({ productId, value, rawMaterial }: ProductRecipe) {
    // The amount is called `value` in a recipe but `count` in the view of an input, hence the
    // renaming. An input without an icon gets an empty path.
    this.inputs.show(
      rawMaterial.map(({ id, value: count }) => ({ icon: MaterialController.getMaterialIcon(id) ?? '', count })),
    );
    this.product.initItemView(material(productId, value));
  }
}
