import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { PageID } from '../../core/PageID';
import { localPos, worldPos } from '../../engine/space';
import { vlt } from '../../framework/vlt';
import type { CommonItemView } from '../items/CommonItemView';
import { EffectController } from './EffectController';
import { EffectPage } from './EffectPage';

interface Flight {
  /** Which of the goods fly. */
  flies(item: IConsumable): boolean;
  /** As many icons, whatever the amount. */
  count: number;
  /** The counter at the top that fits the goods, unless it is named. */
  target?: Container;
}

/** Goods leap out of the cells that show them and fly to where they are counted. */
export function flyGains(cells: readonly CommonItemView[], { flies, count, target }: Flight) {
  const page = vlt.ui.getPage(PageID.EffectPage);
  if (!(page instanceof EffectPage)) return;
  for (const cell of cells) {
    if (!cell.vm || !flies(cell.vm)) continue;
    const { type, id } = cell.vm;
    const startPos = localPos(page, worldPos(cell));
    const item = { type, id, value: count };
    void EffectController.outputResources({ root: page, flyRoot: page, item, startPos, targetNode: target }, true);
  }
}
