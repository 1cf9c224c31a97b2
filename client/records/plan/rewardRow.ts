import type { IConsumable } from '../../../rules/campaign';
import type { BoxStyle } from '../../engine/box';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';

/** Goods side by side; a tap tells more of them. */
export const rewardRow = (size: number, style: BoxStyle = {}) =>
  new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(size), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 14,
    ...style,
  });

export const toItems = (rewards: readonly IConsumable[]): CommonItemViewModel[] =>
  rewards.map((one) => ({ ...one, onClick: ItemController.handleItemClick }));

/** Marks what the pass adds. */
export const PASS_FLAG = 'Icon_TrainPassCard_02-2x';
/** In rules, for the weeks in a row. */
export const WEEK_SIGN = "<img src='Icon_TrainWeek_01-2x' height=35 offset=-4 />";
