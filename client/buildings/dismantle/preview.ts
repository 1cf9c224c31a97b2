/** What dismantling will bring, card by card. */
import type { IConsumable } from '../../../rules/campaign';
import { getBackDust } from '../../../rules/card';
import { allowAdvancedDismantle } from '../../../rules/dismantle';
import { CurrencyType, dust, gems, ItemType } from '../../../rules/items';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { tables } from '../../campaign/rulebook';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';

export class DismantleResultModel {
  /** Cards whose luck gems can force. */
  advancedCount = 0;
  readonly baseRewards: IConsumable[] = [];
  /** They may come. */
  readonly extraRewards: IConsumable[] = [];

  get advanced() {
    return this.advancedCount > 0;
  }
  /** Gems for the advanced dismantle. */
  get price(): IConsumable {
    const value = GameContext.serverConfig.member.advancedDismantleCost * this.advancedCount;
    return gems(value);
  }
}

export const increaseDismantleResult = (model: DismantleResultModel, building: BuildingModel) =>
  count(model, building, 1);
export const decreaseDismantleResult = (model: DismantleResultModel, building: BuildingModel) =>
  count(model, building, -1);

function count(model: DismantleResultModel, { quality = '', star }: BuildingModel, times: 1 | -1) {
  const row = vlt.config.get(ConfigName.HouseQuality, quality);
  if (!row) return;
  if (allowAdvancedDismantle(quality)) model.advancedCount += times;
  const isDust = (type: string, i: number) =>
    type === ItemType.Currency && row.DeconstructBaseRewardID[i] === CurrencyType.CardDust;
  const sure = row.DeconstructBaseRewardNum[row.DeconstructBaseRewardType.findIndex(isDust)] ?? 0;
  const back = getBackDust(quality, star, GameContext.serverConfig.member.dismantleBackDustPercent, tables);
  const value = times * (sure + back);
  ItemController.addItemToList(dust(value), model.baseRewards);
  for (const [i, probability] of row.DeconstructExtraRewardProbability.entries()) {
    const [type, id] = [row.DeconstructExtraRewardType[i], row.DeconstructExtraRewardID[i]];
    if (probability > 0 && type && id) ItemController.addItemToList({ type, id, value: times }, model.extraRewards);
  }
}
