import type { Container } from 'pixi.js';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { worldPos } from '../engine/space';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';

/** A short remark, by its key. */
export const tip = (key: string) => GameContext.showTips(i18n.t(key));

/** A small board that points at what was tapped. */
export function explain(view: Container, title: string, ...descList: string[]) {
  vlt.ui.open(PageID.StickerTipPage, { title, descList, worldPos: worldPos(view) });
}
