import { MilestoneAttribute } from '../../../rules/milestone';
import { hasClearsFor } from '../../../rules/openings';
import { FullPage } from '../../campaign/FullPage';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { leave } from '../../framework/look/buttons';
import { fullPage } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { BadgeView } from '../../toolkit/BadgeView';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { TabView } from '../../toolkit/TabView';
import { BookCelebrityView } from '../celebrities/BookCelebrityView';
import { BookFactionView } from '../factions/BookFactionView';
import { BookBuildingView } from './BookBuildingView';
import { BookController } from './BookController';
import { BookWonderView } from './BookWonderView';

const FACTION = 1;
const WONDER = 2;

/** What the player has found, and the peoples that he knows. */
export class BookPage extends FullPage {
  readonly pageId = PageID.BookPage;
  private bookUpdated = false;
  private readonly tabs = new TabView()
    .addClickCheck((index) => this.isOpen(index))
    .addClickListener((index) => this.showTab(index));
  private readonly views = [
    { name: 'building', icon: 'house', bar: ResBarType.None, view: new BookBuildingView() },
    { name: 'faction', icon: 'flag', bar: ResBarType.BookFaction, view: new BookFactionView() },
    { name: 'wonder', icon: 'temple', bar: ResBarType.None, view: new BookWonderView() },
    { name: 'celebrity', icon: 'crown', bar: ResBarType.BookCelebrity, view: new BookCelebrityView() },
  ].filter(({ name }) => name !== 'celebrity' || !AppContext.IS_FOCUS_EDITION); // nobody joins there
  private readonly closeBtn = leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage());
  protected override readonly board = fullPage(
    { title: '', isBroad: true, foot: [this.closeBtn, ...this.views.map(({ view }) => view.menus)] },
    this.tabs,
    ...this.views.map(({ view }) => view),
  );

  protected override addListeners() {
    vlt.event.on(EventName.ResDataRefreshBook, this.onBookRefresh, this);
  }

  override onEnter() {
    this.bookUpdated = false;
    const open = this.getOpenTabs();
    this.tabs.init(this.views.map(({ icon }, index) => ({ icon, inactive: !open[index] })));
    this.tabs.views[FACTION]?.addChild(new BadgeView(BadgeType.Book_Faction));
    this.markWonders();
  }

  override onExit(args?: unknown, done?: () => void) {
    super.onExit(args, done);
    if (this.bookUpdated) BadgeContext.updateBookBadge();
  }

  private getOpenTabs() {
    const { tradeActive = false, campaignClearTimes = 0 } = GameContext.getMember() ?? {};
    const hasCelebrities = MilestoneController.isAttributeActive(MilestoneAttribute.Celebrity);
    return [true, tradeActive, hasClearsFor('wonders', campaignClearTimes), hasCelebrities];
  }
  private isOpen(index: number) {
    const isOpen = this.getOpenTabs()[index] ?? false;
    if (!isOpen) GameContext.showTips(i18n.t('Function.tip.notOpen'));
    return isOpen;
  }

  private showTab(index: number) {
    const chosen = this.views[index];
    if (!chosen) return;
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`BookPage.title.${chosen.name}`);
    for (const { view } of this.views) {
      view.active = view === chosen.view;
      view.menus.active = view.active;
    }
    chosen.view.updateContent();
    CurrencyController.showResBar(chosen.bar);
    if (index !== FACTION) return;
    BadgeContext.updateBadgeState(BadgeType.Book_Faction, false);
    BadgeContext.updateBookBadge();
  }

  /** The red dot that led into the book goes on here. */
  private markWonders() {
    const tab = this.tabs.views[WONDER];
    if (tab) tab.hasAlert = this.getOpenTabs()[WONDER] === true && BookController.canBookWonderShowBadge();
  }

  private onBookRefresh() {
    this.bookUpdated = true;
    this.markWonders();
    if (this.tabs.getCurrentIndex() === WONDER) this.showTab(WONDER);
  }
}
