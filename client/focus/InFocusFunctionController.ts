import { GameIdentifier } from '../core/GameIdentifier';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import type { FocusNoticeType } from './FocusDefines';

/** How the player wants to be told that a phase is over. */
export class InFocusFunctionController {
  static getCurrentNotifySelectId = (): FocusNoticeType =>
    vlt.storage.getNumber(StorageItemKey.FOCUS_NOTIFY_SELECTED, GameIdentifier.FOCUS_NOTIFY_DEFAULT_SELECT_ID);
  static setCurrentNotifySelectId(type: FocusNoticeType) {
    vlt.storage.set(StorageItemKey.FOCUS_NOTIFY_SELECTED, type);
  }
  static getFocusNoticeDesc = (type: FocusNoticeType) => i18n.t(`TrainingPage.notifyView.notifyType${type}`);
}
