import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

/** The next alert comes when the last one has gone. */
const PAUSE = 300;

/** The app starts only with the player's consent where the law or the store wants it. */
export class PrivacyController {
  static handlePrivacy() {
    const isAsked = AppContext.IS_ANDROID_CHINA || AppContext.IS_TEST_PLATFORM;
    if (!isAsked) vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED);
    else if (vlt.storage.getBoolean(StorageItemKey.PRIVACY_CONFIRM)) PrivacyController.onPrivacyConfirm();
    else PrivacyController.showPopup();
  }

  static showPopup() {
    // The notice for China is Chinese in English, too: elsewhere another one is read.
    const words = (part: string) => i18n.t(`PrivacyPopup.${AppContext.isChinaServer ? '' : 'worldwide.'}${part}`);
    vlt.ui.open(PageID.CommonAlert, {
      title: words('title'),
      desc: vlt.storage.isLasting ? words('desc') : `${words('desc')}\n\n${i18n.t('Browser.forgetful')}`,
      leftBtnLabel: words('btn.reject'),
      rightBtnLabel: words('btn.confirm'),
      onLeftBtnClick: () => GameContext.showExitGameAlert(() => void closeAlert().then(PrivacyController.showPopup)),
      onRightBtnClick() {
        vlt.storage.set(StorageItemKey.PRIVACY_CONFIRM, true);
        void closeAlert().then(PrivacyController.onPrivacyConfirm);
      },
      noCloseBtn: true,
      blockNoClick: true,
    });
  }

  /** Services that had to wait for the consent start now. */
  static onPrivacyConfirm() {
    VeltariSDK.initOtherSdk();
    GameContext.initSdk();
    vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED);
  }
}

function closeAlert() {
  vlt.ui.close(PageID.CommonAlert);
  return TimeUtil.delay(PAUSE);
}
