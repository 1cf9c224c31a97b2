import { getRewardsOf, ItemType } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { usefulRewards } from '../../campaign/usefulRewards';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { capture } from '../../engine/capture';
import { label } from '../../engine/label';
import { greyFilter } from '../../engine/picture';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { celebrate } from '../../framework/look/feast';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rankOf } from '../../framework/look/shapes';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { amountOfNeeded } from '../../toolkit/items/needs';
import { ResPath } from '../../toolkit/ResPath';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { writableFolder } from '../../toolkit/writableFolder';
import { CampaignWonderController } from '../wonder/CampaignWonderController';
import { BookController } from './BookController';
import type { BookWonderItemViewModel } from './BookWonderItemView';
import { getWonder } from './BookWonderView';

const SHARED = 'share.png';

/** A wonder of history: what it was, what it takes to activate it, and what that brings. */
export class BookWonderDetailView extends AlertPage {
  readonly pageId = PageID.BookWonderDetailView;
  private vm?: BookWonderItemViewModel;
  private readonly view = new Valley({ name: 'view', height: 300, flexShrink: 0, from: 735, zoom: 0.76 });
  private readonly desc = label('', { size: 'note', lines: 30 });
  private readonly story = new ScrollView({ maxHeight: 230, fade: colours.cream }, this.desc);
  private readonly heading = text('', { size: 'note', lines: 3, align: 'center' });
  private readonly list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(112), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    maxWidth: 500,
    gap: 14,
  });
  private readonly shareBtn = button('BookWonderDetailView.btn.share', 'blue', {
    name: 'shareBtn',
    flexGrow: 1,
  }).addClickListener(() => void this.share());
  private readonly unlockBtn = mainButton('BookWonderDetailView.btn.unlock', 'green', {
    name: 'unlockBtn',
  }).addClickListener(() => void this.unlock());
  private readonly claimBtn = mainButton('CardChestDetail.btn.claim', 'gold', { name: 'claimBtn' }).addClickListener(
    () => void this.claim(),
  );
  protected override readonly board = popup(
    { title: '' },
    this.view,
    this.story,
    section({ gap: 12 }, this.heading, this.list),
    actions(this.closeBtn, this.shareBtn, this.unlockBtn, this.claimBtn),
  );

  /** Also when it is drawn again: the wonder may have been activated meanwhile. */
  override onEnter(vm: BookWonderItemViewModel) {
    this.vm = getWonder(vm.wonderId);
    this.story.scrollToTop();
    this.show();
  }

  private show() {
    const config = vlt.config.get(ConfigName.Wonder, this.vm?.wonderId);
    if (!this.vm || !config) return this.closePage();
    const { unlocked, claimed, canUnlock, splash, name } = this.vm;
    if (this.board.ribbon) {
      this.board.ribbon.string = name;
      this.board.ribbon.rank = rankOf(config.Quality);
    }
    this.view.clear();
    this.view.place(ResPath.TexBook + splash, 0, 932, 1.5);
    this.view.filters = unlocked ? [] : [greyFilter()];
    this.desc.string = CampaignWonderController.getWonderDesc(config.Desc);

    const rewards = usefulRewards(getRewardsOf(config));
    const price = config.UnlockItemID.map((id, i) => {
      const piece = { type: ItemType.WonderPiece, id, value: config.UnlockItemNum[i] ?? 0 };
      return { ...piece, ...amountOfNeeded(piece) };
    });
    this.heading.key = unlocked ? 'BookWonderReward.preview.desc' : '';
    this.heading.active = unlocked;
    const goods: CommonItemViewModel[] = unlocked ? rewards.map((one) => ({ ...one, showMask: claimed })) : price;
    this.list.init(goods.map((one) => ({ ...one, onClick: ItemController.handleItemClick })));
    this.shareBtn.active = unlocked;
    this.claimBtn.active = unlocked && !claimed;
    this.unlockBtn.active = !unlocked;
    this.unlockBtn.showStyle(canUnlock);
  }

  private async unlock() {
    if (!this.vm) return;
    const { wonderId, canUnlock } = this.vm;
    if (!canUnlock) return GameContext.showTips(i18n.t(`Error.${REFUSALS.notEnoughWonderPieces}`));
    await BookController.unlockWonder(wonderId);
    this.refresh();
    if (this.vm.unlocked) celebrate(this, this.board, 'wonder');
  }
  private async claim() {
    if (!this.vm) return;
    const { isSuccess, data } = await BookController.claimWonderRewards(this.vm.wonderId);
    this.refresh();
    if (!isSuccess) return;
    vlt.ui.open(PageID.ClaimRewardViewLite, { rewards: data?.rewards ?? [], showEffect: true, occasion: 'wonder' });
  }
  private refresh() {
    if (!this.vm) return;
    this.vm = getWonder(this.vm.wonderId);
    this.show();
  }

  private async share() {
    const bytes = await capture(this.view, 2);
    if (!bytes) return;
    writableFolder.set(SHARED, new Blob([bytes], { type: 'image/png' }));
    VeltariSDK.nativeShare(SHARED);
  }
}
