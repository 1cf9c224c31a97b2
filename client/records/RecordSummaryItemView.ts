import { ListViewItemView } from '../framework/ListViewCtrl';
import { type Figure, FigureView } from './FigureView';

export type FigurePair = readonly [Figure, Figure];

/** Two figures side by side: a number, and a time, which is longer. */
export class RecordSummaryItemView extends ListViewItemView<FigurePair> {
  private readonly figures = [new FigureView(), new FigureView({ flexGrow: 1.15 })];

  constructor() {
    super({ flexDirection: 'row', gap: 12 });
    this.add(this.figures);
  }

  protected override showItem(pair: FigurePair) {
    for (const [i, figure] of pair.entries()) this.figures[i]?.show(figure);
  }
}
