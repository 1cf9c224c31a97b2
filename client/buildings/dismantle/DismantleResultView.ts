import type { IConsumable } from '../../../rules/campaign';
import { column, row } from '../../engine/box';
import { richText } from '../../engine/richText';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { wordsOf } from '../../framework/look/buttons';
import { equal, GAP } from '../../framework/look/shapes';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import type { DismantleResultModel } from './preview';

const goods = () =>
  new ListViewCtrl<CommonItemViewModel>(() => new CommonItemView(96), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 14,
    minHeight: 108,
  });

/** What dismantling brings: left what is sure, right what may come. */
export class DismantleResultView extends BaseView {
  private readonly sure = goods();
  private readonly lucky = goods();
  private readonly luck = column(
    { ...equal, alignItems: 'center', gap: 8 },
    wordsOf('BatchDismantlePage.label.chanceGet', { size: 'note' }),
    this.lucky,
  );
  private readonly tip = richText('', { size: 'note', align: 'center', lines: 3 });

  constructor() {
    super({ padding: GAP, gap: 8, back: 'ui/inset-raised' });
    const gain = column(
      { ...equal, alignItems: 'center', gap: 8 },
      wordsOf('BatchDismantlePage.label.canGet', { size: 'note' }),
      this.sure,
    );
    this.add(row({ gap: GAP, alignItems: 'flex-start' }, gain, this.luck), this.tip);
  }

  updateContent({ advanced, baseRewards, extraRewards }: DismantleResultModel) {
    this.sure.init(shown(baseRewards));
    this.lucky.init(shown(extraRewards).map((item) => ({ ...item, count: ' ' }))); // how many is up to luck
    this.luck.active = advanced;
    this.tip.active = advanced;
    this.tip.string = GameUtil.handleIconString(i18n.t('BatchDismantlePage.tip.advanceEffect'));
  }
}

const shown = (rewards: readonly IConsumable[]): CommonItemViewModel[] =>
  rewards.filter(({ value }) => value > 0).map((item) => ({ ...item, onClick: ItemController.handleItemClick }));
