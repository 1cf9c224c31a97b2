import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { AppContext } from './AppContext';
import { ErrorCode } from './ErrorCode';
import { features } from './Features';
import { clearUserData, reload, skipToAppStore } from './LocalData';
import { PageID } from './PageID';
import { PageLayer } from './PageLayer';

/** What the common alert shows. A button that has a callback does not close the alert by itself. */
export interface CommonAlertArgs {
  title?: string;
  desc?: string;
  rightBtnLabel?: string;
  /** The right button gives something up: it is red. */
  isLoss?: boolean;
  onRightBtnClick?: () => void;
  leftBtnLabel?: string;
  onLeftBtnClick?: () => void;
  /** Only the right button. */
  oneBtn?: boolean;
  noCloseBtn?: boolean;
  /** A tap beside the board does nothing. */
  blockNoClick?: boolean;
  oncloseBtnClick?: () => void;
}

export interface ErrorAlertArgs extends CommonAlertArgs {
  errorCode?: string;
  restart?: boolean;
  /** Runs after the button has done its work. */
  callback?: () => void;
}

export function showTips(text: string, hideAfterSeconds?: number) {
  vlt.ui.open(PageID.TinyTipsPage, { text, hideAfterSeconds });
}

/** Swallows every touch, unseen. */
export function showBlockView() {
  vlt.ui.open(PageID.BlockView);
}
export function closeBlockView() {
  vlt.ui.close(PageID.BlockView);
}

export function showExitGameAlert(onCancel?: () => void) {
  vlt.ui.open(PageID.CommonAlert, {
    title: i18n.t('Exit.confirm.title'),
    desc: i18n.t('Exit.confirm.desc'),
    leftBtnLabel: i18n.t('Btn.cancel'),
    onLeftBtnClick: onCancel,
    oncloseBtnClick: onCancel,
    blockNoClick: onCancel !== undefined, // whoever waits for an answer must get one
    rightBtnLabel: i18n.t('Btn.confirm'),
    onRightBtnClick: () => AppContext.device.quit(),
  });
}

/** Something to know. */
export const noticeOf = (desc: string): CommonAlertArgs => ({
  title: i18n.t('CommonPage.default_title'),
  desc,
  oneBtn: true,
  rightBtnLabel: i18n.t('Btn.ok'),
});

/** `isLoss`: to confirm gives something up. */
export function showConfirmAlert(title: string, desc: string, onConfirm: () => void, isLoss = false) {
  vlt.ui.open(PageID.CommonAlert, {
    title,
    desc,
    isLoss,
    leftBtnLabel: i18n.t('Btn.cancel'),
    rightBtnLabel: i18n.t('Btn.confirm'),
    onRightBtnClick() {
      onConfirm();
      vlt.ui.close(PageID.CommonAlert);
    },
  });
}

/** Lies above every other alert and leaves one way out: its button. */
export function showErrorAlert(alert: ErrorAlertArgs = {}) {
  vlt.ui.open(
    PageID.CommonAlert,
    {
      ...alert,
      title: alert.title || i18n.t('ErrorPopup.default_title'),
      desc: alert.desc || i18n.t('Network.generic_error'),
      rightBtnLabel: alert.rightBtnLabel || i18n.t('ErrorPopup.default_confirm_btn_desc'),
      onRightBtnClick:
        alert.onRightBtnClick ??
        (() => {
          handleErrorAction(alert);
          alert.callback?.();
        }),
      oneBtn: true,
      noCloseBtn: true,
      blockNoClick: true,
    },
    PageLayer.ERROR,
  );
}

export function handleErrorAction({ errorCode, restart }: ErrorAlertArgs) {
  const accountDeleted = errorCode === ErrorCode.ACCOUNT_DELETED;
  const isOutdated = errorCode === ErrorCode.HOT_UPDATE_REQUIRED;
  if (accountDeleted) clearUserData();
  if (isOutdated) void features.LoadingController.renewApp();
  else if (restart || accountDeleted) return reload();
  else if (errorCode === ErrorCode.MUST_UPGRADE) return skipToAppStore();
  vlt.ui.close(PageID.CommonAlert);
}

/** The campaign is lost, or what came does not belong to it: nothing that is known can be trusted. */
export function handleCampaignException() {
  features.CampaignManager.stopCampaignRefreshTimer();
  features.CampaignManager.stopResourcesEarnTimer();
  features.CampaignManager.setDisableRefresh(true);
  clearUserData();
  showErrorAlert({ desc: i18n.t('ErrorPopup.campaignException'), restart: true });
}
