import type { Container } from 'pixi.js';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';

interface Counter {
  iconSprite: Container;
  /** Something has just arrived. */
  jump(): void;
}

/** The bar at the top of the screen, as those see it who send goods there. */
export interface Purse {
  developmentIconSprite: Container;
  getCurrencyView(currency: string): Counter | undefined;
  getResView(type: string, id: string): Counter | undefined;
}

const isPurse = (page: object | undefined): page is Purse => page !== undefined && 'getCurrencyView' in page;

/** Nothing while the bar is closed. */
export function openPurse(): Purse | undefined {
  const page = vlt.ui.getPage(PageID.CurrencyBar);
  return vlt.ui.isPageOpen(PageID.CurrencyBar) && isPurse(page) ? page : undefined;
}
