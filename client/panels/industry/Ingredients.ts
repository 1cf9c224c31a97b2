/*
 * Draws a row of goods with plus signs between them, wrapping each model with the knowledge of
 * whether it comes first; the caller supplies the view for the goods.
 */
import { label } from '../../engine/label';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';

interface Ingredient<Model> {
  model: Model;
  isFirst: boolean;
}

class IngredientView<Model> extends ListViewItemView<Ingredient<Model>> {
  private readonly plus = label('+', { size: 'title' });

  constructor(private readonly goods: ListViewItemView<Model>) {
    super({ flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 0 });
    this.add(this.plus, goods);
  }

  protected override showItem({ model, isFirst }: Ingredient<Model>) {
    // The plus stands before its goods, so hiding the first one leaves two signs for three inputs.
    this.plus.active = !isFirst;
    this.goods.initItemView(model);
  }
}

/** What goes into a product, with a plus sign between any two. */
export class Ingredients<Model> extends ListViewCtrl<Ingredient<Model>> {
  constructor(createGoods: () => ListViewItemView<Model>) {
    super(() => new IngredientView(createGoods()), { flexDirection: 'row', gap: 8 });
  }

  show(models: readonly Model[]) {
    this.init(models.map((model, i) => ({ model, isFirst: i === 0 })));
  }
}
