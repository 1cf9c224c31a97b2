import type { IConsumable } from '../../rules/campaign';
import { CurrencyType, ItemType } from '../../rules/items';
import { CampaignMemberController } from '../campaign/CampaignMemberController';

const isCulture = ({ type, id }: IConsumable) => type === ItemType.Currency && id === CurrencyType.Culture;

/** What leaving a finished campaign brings. Culture is shown by itself: it leads to the next milestone. */
export function getResetRewards(id: string) {
  const all = CampaignMemberController.getResetStageRewards(id);
  return { culture: all.findLast(isCulture), others: all.filter((item) => !isCulture(item)) };
}
