import { CurrencyType, gems } from '../../../rules/items';
import { getLastStep } from '../../../rules/pass';
import { REFUSALS } from '../../../rules/refusals';
import { tables } from '../../campaign/rulebook';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, button, IconButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { GAP, middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { Showcase } from '../Showcase';
import { PassController } from './PassController';

/** Sells points of the season pass for gems. */
export class PassUpgradeView extends AlertPage {
  readonly pageId = PageID.PassUpgradeView;
  private count = 1;
  private most = 1;

  private readonly amount = label('', { size: 64, look: 'title', align: 'center', width: 150 });
  private readonly fewerBtn = new IconButton('ui/minus', 'blue').addClickListener(() => this.choose(this.count - 1));
  private readonly moreBtn = new IconButton('ui/plus', 'blue').addClickListener(() => this.choose(this.count + 1));
  private readonly mostBtn = button('PassUpgradeView.max', 'gold').addClickListener(() => this.choose(this.most));
  private readonly buyBtn = priceButton('PassUpgradeView.btn.buy', 'green', { name: 'buyBtn' }).addClickListener(
    () => void this.buy(),
  );
  protected override readonly board = popup(
    { title: 'PassUpgradeView.title' },
    new Showcase('green', { height: 250, flexDirection: 'row', ...middle, gap: GAP }, sign('medal', 170), this.amount),
    text('PassUpgradeView.desc', { align: 'center', lines: 2 }),
    row({ ...middle, gap: GAP }, this.fewerBtn, this.moreBtn, this.mostBtn),
    actions(this.closeBtn, this.buyBtn),
  );

  override onEnter() {
    const owned = CurrencyController.getCurrencyValue(CurrencyType.Gem);
    const affordable = Math.floor(owned / GameContext.serverConfig.member.passPointCost);
    this.most = Math.max(1, Math.min(this.room, affordable));
    this.choose(1);
  }

  /** Points to the end of the road. */
  private get room() {
    return getLastStep(tables) - (GameContext.getMember()?.pass?.point ?? 0);
  }
  private get cost() {
    return Math.round(this.count * GameContext.serverConfig.member.passPointCost);
  }

  private choose(count: number) {
    this.count = Math.max(1, Math.min(this.most, count));
    this.amount.string = `+${this.count}`;
    this.fewerBtn.setBack(`ui/button-${this.count > 1 ? 'blue' : 'grey'}`);
    this.moreBtn.setBack(`ui/button-${this.count < this.most ? 'blue' : 'grey'}`);
    this.mostBtn.showStyle(this.count < this.most);
    this.buyBtn.init([gems(this.cost)]);
  }

  private async buy() {
    if (this.room <= 0) return GameContext.showTips(i18n.t(`Error.${REFUSALS.noMorePassPoints}`));
    if (!this.buyBtn.IsActive) return GameContext.showTips(i18n.t('Currency.tip.notEnough.gem'));
    const { cost } = this;
    const { isSuccess } = await PassController.buyPassPoint(this.count);
    if (isSuccess) {
      GameContext.showTips(i18n.t('Pass.tip.passBuyPointSuccess'));
      features.TrackingManager.gemSpentBuyPassPoint(cost);
    }
    vlt.event.emit(EventName.PASS_REFRESH);
    this.closePage();
  }
}
