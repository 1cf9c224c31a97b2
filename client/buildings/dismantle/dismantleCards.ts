/** Asks once more, dismantles, and shows what it brought. */
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { askLoss } from '../../toolkit/askLoss';
import { GameUtil } from '../../toolkit/GameUtil';
import type { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { BuildingController } from '../BuildingController';

/** `done` is called after the answer, whatever it says. */
export function askToDismantle(cardIds: readonly string[], done: () => void) {
  askLoss('Dismantle', () => dismantle(cardIds, false, done));
}

/** For gems: the button tells the price. */
export function askToDismantleForGems(cardIds: readonly string[], priceBtn: CurrencyButton, done: () => void) {
  if (!priceBtn.IsActive) return GameContext.showTips(i18n.t('Currency.tip.notEnough.gem'));
  const words = GameUtil.stringFormat(i18n.t('AdvanceDismantle.confirm.desc'), priceBtn.getCurrency()?.value);
  askLoss('AdvanceDismantle', () => dismantle(cardIds, true, done), GameUtil.handleIconString(words));
}

async function dismantle(cardIds: readonly string[], isAdvanced: boolean, done: () => void) {
  const { isSuccess, data } = await BuildingController.dismantle(cardIds, isAdvanced);
  if (isSuccess) vlt.ui.open(PageID.ClaimRewardViewLite, { rewards: data?.rewards ?? [] });
  vlt.event.emit(EventName.BAG_BUILDING_DISMANTLED);
  done();
}
