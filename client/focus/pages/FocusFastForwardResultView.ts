import type { IConsumable } from '../../../rules/campaign';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GameUtil } from '../../toolkit/GameUtil';
import { CommonItemView } from '../../toolkit/items/CommonItemView';

interface Gain {
  rewards: IConsumable[];
  /** Days. */
  costMinutes: number;
}

/** What the days that were skipped have brought. */
export class FocusFastForwardResultView extends AlertPage {
  readonly pageId = PageID.FocusFastForwardResultView;
  private readonly desc = label('', { lines: 3, align: 'center', marginTop: 8 });
  private readonly rewardList = new ListViewCtrl(() => new CommonItemView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 14,
  });
  protected override readonly board = popup(
    { title: 'FocusFastForwardResult.title' },
    this.desc,
    section({ minHeight: 160 }, this.rewardList),
    actions(mainButton('TimeJumpResult.btn.ok').addClickListener(this.onCloseBtnClick, this)),
  );

  override onEnter({ rewards, costMinutes }: Gain) {
    this.desc.string = GameUtil.stringFormat(i18n.t('FocusFastForwardResult.desc'), costMinutes);
    this.rewardList.init(rewards);
  }
}
