import { GameIdentifier } from '../core/GameIdentifier';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { FocusNoticeType } from './FocusDefines';

/** How the player wants to be told that a phase is over. */
export class InFocusFunctionController {
  /** Where nothing vibrates, whoever wants to be told hears it. */
  static getCurrentNotifySelectId(): FocusNoticeType {
    const { FOCUS_NOTIFY_DEFAULT_SELECT_ID } = GameIdentifier;
    const chosen = vlt.storage.getNumber(StorageItemKey.FOCUS_NOTIFY_SELECTED, FOCUS_NOTIFY_DEFAULT_SELECT_ID);
    return chosen >= FocusNoticeType.shock && !VeltariSDK.canVibrate() ? FocusNoticeType.bell : chosen;
  }
  static setCurrentNotifySelectId(type: FocusNoticeType) {
    vlt.storage.set(StorageItemKey.FOCUS_NOTIFY_SELECTED, type);
  }
  static getFocusNoticeDesc = (type: FocusNoticeType) => i18n.t(`TrainingPage.notifyView.notifyType${type}`);
}
