import { gems } from '../../../rules/items';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, wordsOf } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { BuildingController } from '../BuildingController';

/** Sells a few more places in the bag. */
export class BuildingCapacityView extends AlertPage {
  readonly pageId = PageID.BuildingCapacityView;
  private readonly now = label('', { size: 'title' });
  private readonly later = label('', { size: 'title' });
  private readonly buyBtn = priceButton('BuildingCapacityView.btn.upgrade', 'green', {
    name: 'enlargeBtn',
  }).addClickListener(this.buy, this);
  protected override readonly board = popup(
    { title: 'BuildingCapacityView.title' },
    wordsOf('BuildingCapacityView.desc', { lines: 3, align: 'center', marginTop: 8 }),
    raisedField(
      { flexDirection: 'row', height: 140, gap: 24, ...middle },
      row({ gap: 10 }, sign('cards', 72), this.now),
      sign('arrow', 56),
      this.later,
    ),
    actions(this.closeBtn, this.buyBtn),
  );

  override onEnter() {
    const member = GameContext.getMember();
    const next = BuildingController.getNextPlaces();
    if (!member || !next) return this.closePage();
    this.now.string = String(member.buildingBagLimit);
    this.later.string = String(member.buildingBagLimit + next.SlotNum);
    this.buyBtn.init([gems(next.Price)]);
  }

  private async buy() {
    if (!this.buyBtn.IsActive) return GameContext.showTips(i18n.t('Currency.tip.notEnough.gem'));
    const { isSuccess } = await BuildingController.upgradeBag();
    if (isSuccess) this.closePage();
  }
}
