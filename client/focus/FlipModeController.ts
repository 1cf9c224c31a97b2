import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';

/** A phone that lies on its face uses less power than a locked one, and still sees its session through. */
export class FlipModeController {
  /** Tells so, until the player has read enough of it. */
  static confirmFlipModePage() {
    if (vlt.storage.getBoolean(StorageItemKey.FLIP_PAGE_NEVER_SHOW) || vlt.ui.isPageOpen(PageID.CommonAlert)) return;
    const close = () => vlt.ui.close(PageID.CommonAlert);
    vlt.ui.open(PageID.CommonAlert, {
      title: i18n.t('FlipModePage.title'),
      desc: i18n.t('FlipModePage.desc'),
      leftBtnLabel: i18n.t('FlipModePage.notShowAgain.desc'),
      onLeftBtnClick() {
        vlt.storage.set(StorageItemKey.FLIP_PAGE_NEVER_SHOW, true);
        close();
      },
      rightBtnLabel: i18n.t('FlipModePage.confirmBtn.desc'),
      onRightBtnClick: close,
    });
  }
}
