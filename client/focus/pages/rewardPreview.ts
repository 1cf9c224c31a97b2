/** What a session of some length will bring. */
import { CurrencyType, ItemType } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { FocusController } from '../FocusController';
import type { FocusReward } from './FocusRewardItemView';

/** The rate of a stopwatch: so much in the shortest time that counts. */
const per = (amount: number) =>
  `${amount}/${FocusController.getMinDuration() / 60}${GameUtil.getLanguageUnitSpace()}${TimeUtil.getMinuteUnit()}`;

/** Without a length, as on a stopwatch, there is no figure. */
export function previewDevelopTime(seconds: number): FocusReward {
  const valueStr = seconds ? FocusController.formatDevelopTime(seconds) : ' ';
  return { type: ItemType.Currency, id: CurrencyType.DevelopTime, valueStr };
}

/** All that strict mode may bring. */
export function previewRewards(seconds: number): FocusReward[] {
  const row = vlt.config.get(ConfigName.FocusReward, '1');
  const length = seconds || FocusController.getMinDuration();
  const base = (row?.BaseRewardType ?? []).map((type, i) => {
    const times = Math.floor(length / (row?.BaseRewardParameter?.[i] ?? length));
    const value = times * (row?.BaseRewardNum?.[i] ?? 0);
    return { type, id: row?.BaseRewardID?.[i] ?? '', value, ...(!seconds && { valueStr: per(value) }) };
  });
  const extra = (row?.ExtraRewardType ?? []).map((type, i) => ({
    type,
    id: row?.ExtraRewardID?.[i] ?? '',
    valueStr: '?', // they are found by luck
  }));
  return [previewDevelopTime(seconds), ...base.filter(({ value }) => !seconds || value >= 1), ...extra];
}
