import { PageID } from '../../../core/PageID';
import { vlt } from '../../../framework/vlt';
import { BottomMenuBar } from '../../menu/BottomMenuBar';
import type { BottomMenuType } from '../../menu/BottomMenuController';

/** The first of them that is there. */
export function menuItem(...types: BottomMenuType[]) {
  const bar = vlt.ui.isPageOpen(PageID.BottomMenuBar) && vlt.ui.getPage(PageID.BottomMenuBar);
  return bar instanceof BottomMenuBar ? types.map((type) => bar.getMenuItemView(type)).find(Boolean) : undefined;
}
