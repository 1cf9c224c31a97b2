import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { ScrollView } from '../../engine/scroll';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { button, IconButton, leave, mainButton, Token } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { fullPage } from '../../framework/look/frames';
import { colours, GAP, rest } from '../../framework/look/shapes';
import { Plate } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { ALL, type FilterSelection } from '../../toolkit/filter/options';
import { explain } from '../../toolkit/tip';
import { CampaignCoopController, type CampaignCoopInfo } from '../settings/CampaignCoopController';
import { CampaignCoopItemView } from './CampaignCoopItemView';
import { getStageOptions } from './stages';

const PAGE_SIZE = 6;
const PAUSE = 10_000;

/** The teams of others that may be joined, some at a time. */
export class CampaignCoopView extends BasePage {
  readonly pageId = PageID.CampaignCoopView;
  private pageIndex = 1;
  private pageCount = 0;
  /** Milliseconds of the server's clock; until then the next teams have to wait. */
  private coolDownEnd = 0;
  private isFetched = false;

  private readonly list = new ListViewCtrl<CampaignCoopInfo, CampaignCoopItemView>(() => new CampaignCoopItemView(), {
    gap: 12,
  });
  private readonly nobody = empty('people', 'CampaignCoopSearchView.desc');
  private readonly stages = new FilterMenuView(undefined);
  private readonly infoBtn = new Token('info').addClickListener(this.showRules, this);
  private readonly refreshBtn = new IconButton('again', 'green', { name: 'refreshBtn' }).addClickListener(
    this.showNext,
    this,
  );
  private readonly wait = new Plate('', { right: -6, bottom: 2 });
  protected override readonly board = fullPage(
    {
      title: 'CampaignResetPage.coop.title',
      foot: [
        leave('back', { name: 'closeBtn' }).addClickListener(() => this.onClose()),
        button('CampaignCoopView.btn.search', 'blue', { name: 'searchBtn', icon: 'lens' }).addClickListener(() =>
          vlt.ui.open(PageID.CampaignCoopSearchView),
        ),
        mainButton('CampaignCoopView.btn.create', 'green', { name: 'createBtn' }).addClickListener(() =>
          vlt.ui.open(PageID.CampaignCreateCoopPage),
        ),
      ],
    },
    section(rest, new ScrollView({ fade: colours.sunk }, this.list), this.nobody),
    row({ gap: GAP, height: 100, flexShrink: 0 }, this.stages, this.infoBtn, this.refreshBtn),
  );

  protected override onLoad() {
    super.onLoad();
    this.refreshBtn.add(this.wait);
  }

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onStagePicked, this);
    vlt.event.on(EventName.CAMPAIGN_EXIT, () => this.onClose(), this);
  }

  override onEnter() {
    this.stages.init(getStageOptions(), this.stages.SelectId || ALL);
    this.showWait();
    if (!this.isFetched) void this.fetch();
  }

  /** Whoever comes again finds the teams of that time. */
  override onClose() {
    this.closePage(true);
  }

  private async fetch() {
    this.isFetched = true;
    this.refreshBtn.hasAlert = false;
    this.showTeams([]);
    this.nobody.active = false;
    const stage = this.stages.SelectId || ALL;
    const { isSuccess, data } = await CampaignCoopController.list(ALL, stage, PAGE_SIZE, this.pageIndex);
    if (this.destroyed) return;
    if (isSuccess && data?.pageCount) this.pageCount = data.pageCount;
    this.showTeams((isSuccess && data?.campaignCoops) || []);
  }
  private showTeams(teams: readonly CampaignCoopInfo[]) {
    this.list.init(teams);
    this.list.active = teams.length > 0;
    this.nobody.active = teams.length === 0;
  }

  /** The next page of teams, and after the last one the first. */
  private showNext() {
    if (this.coolDownEnd) return;
    this.coolDownEnd = GameContext.getUtcNowTime() + PAUSE;
    this.showWait();
    this.pageIndex = this.pageIndex < this.pageCount ? this.pageIndex + 1 : 1;
    void this.fetch();
  }

  private showWait() {
    const seconds = Math.floor((this.coolDownEnd - GameContext.getUtcNowTime()) / 1000);
    const isWaiting = seconds >= 0;
    if (!isWaiting) this.coolDownEnd = 0;
    this.refreshBtn.setBack(`ui/button-${isWaiting ? 'grey' : 'green'}`);
    this.wait.active = isWaiting;
    this.wait.string = `00:${String(seconds).padStart(2, '0')}`;
    this.unschedule(this.tick);
    if (isWaiting) this.schedule(this.tick, 1);
  }
  private readonly tick = () => this.showWait();

  /** Menus of pages above have a type. The stage counts from the next refresh on, which waits to be asked for. */
  private onStagePicked(_name: string, { type, selectId }: FilterSelection) {
    if (type !== undefined) return;
    this.stages.updateView(selectId);
    this.refreshBtn.hasAlert = true;
  }
  private showRules() {
    explain(this.infoBtn, i18n.t('CampaignCoopView.rule.title'), i18n.t('CampaignCoopView.rule.desc'));
  }
}
