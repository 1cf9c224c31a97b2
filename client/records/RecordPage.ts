import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { column, row } from '../engine/box';
import { ScrollView } from '../engine/scroll';
import { touchArea } from '../engine/touch';
import { stopTweens, tween } from '../engine/tween';
import { BasePage } from '../framework/BasePage';
import { ListViewCtrl } from '../framework/ListViewCtrl';
import { button, leave } from '../framework/look/buttons';
import { section } from '../framework/look/fields';
import { fullPage, isBroad, Pair } from '../framework/look/frames';
import { colours, rest } from '../framework/look/shapes';
import { vlt } from '../framework/vlt';
import { TabView } from '../toolkit/TabView';
import { ChartField } from './charts/ChartField';
import { getLinePoints } from './charts/linePoints';
import { RecordLineChartView } from './charts/RecordLineChartView';
import { RecordPieChartView } from './charts/RecordPieChartView';
import { RecordPieTagItemView } from './charts/RecordPieTagItemView';
import { RecordTimeLineDataView } from './charts/RecordTimeLineDataView';
import { getSlices, inOrder, type Slice } from './charts/slices';
import type { PeriodHistory } from './figures';
import { RecordTabType, toDayKey } from './periods';
import { RecordController } from './RecordController';
import { RecordDateView } from './RecordDateView';
import { RecordFocusDataView } from './RecordFocusDataView';
import type { SharedChart } from './RecordSharePage';

/** The height of the totals, and the gaps around them. */
const TOTALS = 100;

/** What became of the time: a day, a week, a month or a year at once. */
export class RecordPage extends BasePage {
  readonly pageId = PageID.RecordPage;
  private history: PeriodHistory = [];

  private readonly tabs = new TabView().addClickListener((index) => void this.showTab(index + 1));
  private readonly date = new RecordDateView();
  private readonly totals = new RecordFocusDataView();
  private readonly timeline = new RecordTimeLineDataView(() => this.closePage());
  private readonly lineChart = new RecordLineChartView();
  private readonly lineField = new ChartField('lineChart', this.lineChart, undefined, { flexGrow: 1 });
  private readonly pieChart = new RecordPieChartView();
  private readonly tagList = new ListViewCtrl<Slice, RecordPieTagItemView>(() => new RecordPieTagItemView(), rest);
  private readonly pieField = new ChartField('pieChart', row({ gap: 20 }, this.pieChart, this.tagList));
  private readonly scroll = new ScrollView(
    { fade: colours.sunk, gap: 12, paddingBottom: 12 },
    this.totals,
    new Pair({ gap: 12 }, column({}, this.timeline, this.lineField), this.pieField),
  );
  protected override readonly board = fullPage(
    {
      title: 'BottomMenu.name.record',
      isBroad: true,
      foot: [
        leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage()),
        row(rest),
        button('RecordPage.summaryBtn.desc', 'blue', { name: 'summaryBtn' }).addClickListener(() =>
          vlt.ui.open(PageID.RecordSummaryPage),
        ),
      ],
    },
    this.tabs,
    section({ ...rest, gap: 12, paddingBottom: 0 }, this.date, this.scroll),
  );

  constructor() {
    super();
    this.timeline.shareBtn.addClickListener(() => this.shareLine());
    this.lineField.shareBtn.addClickListener(() => this.shareLine());
    this.scroll.flex?.onResize(() => this.makeRoom());
    this.pieField.shareBtn.addClickListener(() => this.share({ slices: getSlices(this.history) }));
  }

  protected override addListeners() {
    vlt.event.on(EventName.RECORD_DATA_REFRESH, (_, history) => this.show(history), this);
    vlt.event.on(EventName.RECORD_DATE_STR_REFRESH, this.fadeOut, this);
    vlt.event.on(EventName.TAG_CHANGED, () => this.show(this.history), this);
    vlt.event.on(EventName.ResDataRefreshHistoryDay, this.refreshDay, this);
  }

  override onEnter() {
    const names = ['dayTab', 'weekTab', 'monthTab', 'yearTab'];
    this.tabs.init(
      names.map((name) => ({ text: `RecordPage.${name}.desc` })),
      RecordController.currentRecordTabType - 1,
    );
    // A tap on the chosen tab leads back to the current period.
    for (const [i, tab] of this.tabs.views.entries()) tab.addClickListener(() => this.tabs.reset(i));
  }

  /** Nothing below takes the taps beside the board. */
  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }

  /** On a broad board the sessions of a day may take all that is below the totals. */
  private makeRoom() {
    this.timeline.room = isBroad(this.scroll.boxWidth) ? this.scroll.boxHeight - TOTALS : 0;
  }

  private async showTab(tab: RecordTabType) {
    RecordController.currentRecordTabType = tab;
    RecordController.initParams();
    this.date.updateView();
    this.scroll.active = false; // nobody reads "No data", or another tab's, before the answer is there
    GameContext.showWaitingAlert();
    this.show(await RecordController.getHistoryData());
    GameContext.closeWaitingAlert();
    this.scroll.scrollToTop();
  }

  /** Another date stands above: on a slow line nobody takes these figures for its own. */
  private fadeOut() {
    tween(this.scroll).to(0.5, { opacity: 0 }).start();
  }

  private show(history: PeriodHistory) {
    this.history = history;
    stopTweens(this.scroll);
    this.scroll.opacity = 255;
    this.scroll.active = true;
    const isDay = RecordController.currentRecordTabType === RecordTabType.RECORD_DAY;
    this.date.updateView();
    this.totals.updateView(history);
    this.timeline.active = isDay;
    this.lineField.active = !isDay;
    if (isDay) this.timeline.showView(history);
    else this.lineChart.updateView(this.points);
    this.lineField.isEmpty = history.length === 0;
    this.showPie(getSlices(history));
  }
  private showPie(slices: Slice[]) {
    this.pieField.isEmpty = slices.length === 0;
    this.pieChart.updateView(slices);
    this.tagList.init(inOrder(slices));
  }

  /** An answer may bring a day along. */
  private refreshDay() {
    const { historyDay, currentRecordTabType, curFirstDate } = RecordController;
    const isShown = currentRecordTabType === RecordTabType.RECORD_DAY && historyDay?.date === toDayKey(curFirstDate);
    if (historyDay && isShown) this.show([historyDay]);
  }

  private get points() {
    return getLinePoints(RecordController.currentRecordTabType, RecordController.curFirstDate, this.history);
  }
  private shareLine() {
    this.share({ points: this.points });
  }
  private share(chart: Omit<SharedChart, 'dateStr'>) {
    vlt.ui.open(PageID.RecordSharePage, { ...chart, dateStr: RecordController.curDateStr });
  }
}
