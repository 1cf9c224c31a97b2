import { REFUSALS } from '../../../rules/refusals';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { GiftView } from './GiftView';
import { PurchaseProductType, ShopController } from './ShopController';

/** A present for whoever has bought anything. */
export class ChargeGiftPage extends AlertPage {
  readonly pageId = PageID.ChargeGiftPage;
  private readonly gift = new GiftView();
  private readonly claimBtn = mainButton('ChargeGiftPage.btn.claim', 'gold', { name: 'claimBtn' }).addClickListener(
    () => void this.claim(),
  );
  protected override readonly board = popup({ title: '' }, this.gift, actions(this.closeBtn, this.claimBtn));

  override onEnter() {
    const [row] = ShopController.getPurchaseConfigList(PurchaseProductType.CHARGE_GIFT);
    if (!row) return this.closePage();
    if (this.board.ribbon) this.board.ribbon.string = ShopController.getPurchaseItemName(row.Name);
    this.gift.show(row);
    this.claimBtn.showStyle(ShopController.canClaimChargeRewards());
  }

  private async claim() {
    if (!ShopController.canClaimChargeRewards())
      return GameContext.showTips(i18n.t(`Error.${REFUSALS.nothingBoughtYet}`));
    const { isSuccess } = await ShopController.claimChargeRewards();
    if (isSuccess) GameContext.showTips(i18n.t('ChargeGiftPage.tip.claimSuccess'));
    this.closePage();
  }
}
