import { PageID } from '../../core/PageID';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';

export interface WonderRewards {
  title?: string;
  /** With tags. */
  desc?: string;
  rewards: readonly CommonItemViewModel[];
}

/** What a stage or an offering has brought, or what it may bring. */
export class WonderRewardView extends AlertPage {
  readonly pageId = PageID.WonderRewardView;
  private readonly desc = richText('', { align: 'center', lines: 6 });
  private readonly list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(124), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingVertical: 20,
    gap: 14,
  });
  private readonly okBtn = mainButton('Btn.confirm', 'gold', { name: 'okBtn' }).addClickListener(
    this.onCloseBtnClick,
    this,
  );
  protected override readonly board = popup({ title: '', rank: 'gold' }, this.desc, this.list, actions(this.okBtn));

  override onEnter({ title, desc, rewards }: WonderRewards) {
    if (this.board.ribbon) this.board.ribbon.string = title || i18n.t('ClaimRewardView.title');
    this.desc.string = desc || i18n.t('ClaimRewardView.desc');
    this.list.init(rewards.map((one) => ({ ...one, onClick: ItemController.handleItemClick })));
  }
}
