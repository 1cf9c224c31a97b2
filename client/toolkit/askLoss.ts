import { PageID } from '../core/PageID';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';

/** Asks before something is lost. `family`: of the texts "….confirm.title" and "….confirm.desc". */
export function askLoss(family: string, onConfirm: () => void, desc = i18n.t(`${family}.confirm.desc`)) {
  vlt.ui.open(PageID.CommonAlert, {
    title: i18n.t(`${family}.confirm.title`),
    desc,
    leftBtnLabel: i18n.t('Btn.cancel'),
    rightBtnLabel: i18n.t('Btn.confirm'),
    isLoss: true,
    onRightBtnClick() {
      vlt.ui.close(PageID.CommonAlert);
      onConfirm();
    },
  });
}
