import { FullPage } from '../../campaign/FullPage';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { leave } from '../../framework/look/buttons';
import { fullPage } from '../../framework/look/frames';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { TabView } from '../../toolkit/TabView';
import { BagBuildingView } from './BagBuildingView';
import { BagStockView, getItems, getMaterials } from './BagStockView';

const TABS = ['building', 'material', 'item'] as const;

/** The player's storage: cards, the materials of this campaign, and what else he keeps. */
export class BagPage extends FullPage {
  readonly pageId = PageID.BagPage;
  private readonly cards = new BagBuildingView();
  private readonly tabs = new TabView().addClickListener((index) => this.showTab(index));
  private readonly views = [
    this.cards,
    new BagStockView(getMaterials, 'log', 'CampaignIndustrialView.desc.materialEmpty'),
    new BagStockView(getItems, 'chest', 'BagPage.tip.itemEmpty'),
  ] as const;
  private readonly closeBtn = leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage());
  protected override readonly board = fullPage(
    {
      title: 'BagPage.title.building',
      isBroad: true,
      foot: [this.closeBtn, this.cards.capacity, this.cards.dismantleBtn],
    },
    this.tabs,
    ...this.views,
  );

  override onEnter() {
    CurrencyController.showResBar(ResBarType.Bag);
    if (this.tabs.getTabCount()) this.tabs.reset();
    else this.tabs.init(TABS.map((name) => ({ text: `BagPage.tab.${name}` })));
  }

  private showTab(index: number) {
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`BagPage.title.${TABS[index]}`);
    const { capacity, dismantleBtn } = this.cards;
    capacity.active = index === 0;
    dismantleBtn.active = false;
    for (const [i, view] of this.views.entries()) view.active = i === index;
    this.views[index]?.updateContent();
  }
}
