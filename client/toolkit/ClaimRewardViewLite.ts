import type { IConsumable } from '../../rules/campaign';
import { CurrencyType, ItemType } from '../../rules/items';
import { PageID } from '../core/PageID';
import { label } from '../engine/label';
import { ScrollView } from '../engine/scroll';
import { tween } from '../engine/tween';
import { AlertPage } from '../framework/AlertPage';
import { i18n } from '../framework/LanguageData';
import { ListViewCtrl } from '../framework/ListViewCtrl';
import { actions, mainButton } from '../framework/look/buttons';
import { popup } from '../framework/look/frames';
import { flyGains } from './effects/flyGains';
import { openPurse } from './effects/purse';
import { ItemController } from './ItemController';
import { CommonItemView, type CommonItemViewModel } from './items/CommonItemView';

export interface ClaimedRewards {
  rewards: readonly (IConsumable & Partial<CommonItemViewModel>)[];
  title?: string;
  desc?: string;
  /** Gems fly to the purse when it closes. */
  showEffect?: boolean;
}

const FLYING = 5;
const isGems = ({ type, id }: IConsumable) => type === ItemType.Currency && id === CurrencyType.Gem;
const CELL = 120;
const WIDE = 562;

/** What was just received. Its button closes it, or a tap beside it. */
export class ClaimRewardViewLite extends AlertPage {
  readonly pageId = PageID.ClaimRewardViewLite;
  private claimed: ClaimedRewards = { rewards: [] };
  private readonly desc = label('', { align: 'center', lines: 3 });
  private readonly list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(CELL), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    gap: 14,
  });
  private readonly okBtn = mainButton('Btn.ok', 'gold').addClickListener(this.onCloseBtnClick, this);
  protected override readonly board = popup(
    { title: '', rank: 'gold' },
    this.desc,
    new ScrollView({ maxHeight: 600, paddingVertical: 20 }, this.list),
    actions(this.okBtn),
  );

  override onEnter(claimed: ClaimedRewards) {
    this.claimed = claimed;
    const { rewards, title, desc } = this.claimed;
    if (this.board.ribbon) this.board.ribbon.string = title ?? i18n.t('ClaimRewardView.title');
    this.desc.string = desc ?? i18n.t('ClaimRewardView.desc');
    this.list.setStyle({ maxWidth: WIDE, justifyContent: rewards.length > 4 ? 'flex-start' : 'center' });
    this.list.init(rewards.map((reward) => ({ ...reward, onClick: ItemController.handleItemClick })));
    for (const [i, cell] of this.list.itemViews.entries()) popIn(cell, 0.1 + i * 0.04);
  }

  override onCloseBtnClick() {
    const gems = openPurse()?.getCurrencyView(CurrencyType.Gem);
    if (this.claimed.showEffect && gems) {
      flyGains(this.list.itemViews, { flies: isGems, count: FLYING, target: gems.iconSprite });
    }
    super.onCloseBtnClick();
  }
}

function popIn(cell: CommonItemView, delay: number) {
  cell.uniformScale = 0;
  tween(cell).delay(delay).to(0.2, { uniformScale: 1 }, { easing: 'backOut' }).start();
}
