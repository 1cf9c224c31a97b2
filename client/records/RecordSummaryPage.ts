import { EventName } from '../core/EventName';
import { PageID } from '../core/PageID';
import { AlertPage } from '../framework/AlertPage';
import { i18n } from '../framework/LanguageData';
import { ListViewCtrl } from '../framework/ListViewCtrl';
import { actions } from '../framework/look/buttons';
import { section } from '../framework/look/fields';
import { popup } from '../framework/look/frames';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import { addFigures, getFocusMinutes, getFormatDurationStr, getKindFigures, toMinutes } from './figures';
import { RecordController } from './RecordController';
import { type FigurePair, RecordSummaryItemView } from './RecordSummaryItemView';

/** Today and a lifetime in figures. */
export class RecordSummaryPage extends AlertPage {
  readonly pageId = PageID.RecordSummaryPage;
  private readonly list = new ListViewCtrl<FigurePair, RecordSummaryItemView>(() => new RecordSummaryItemView(), {
    gap: 20,
  });
  protected override readonly board = popup(
    { title: 'RecordSummaryPage.title' },
    section({ minHeight: 310, paddingVertical: 24 }, this.list),
    actions(this.closeBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.ResDataRefreshHistoryLifetime, this.show, this);
  }

  override onEnter() {
    void this.load();
  }

  private async load() {
    const { isSuccess } = await RecordController.getHistoryLifetime();
    if (!isSuccess) this.closePage(); // an alert tells why there is nothing to show
  }

  private show() {
    this.list.init(getSummary());
  }
}

/** Whoever asks has been here for a day at least. */
const countDays = (days = 0) => GameUtil.getDayUnitStr(days || 1);

function getSummary(): FigurePair[] {
  const { historyLifetime } = RecordController;
  if (!historyLifetime) return [];
  const today = RecordController.getToday();
  const all = addFigures(getKindFigures(historyLifetime));
  const figure = (icon: string, name: string, value: string) => ({ icon, title: titleOf(name), value });
  return [
    [
      figure('target', 'todayFocusTimes', GameUtil.getTimeUnitStr(today.times)),
      figure('clock', 'todayFocusDuration', getFormatDurationStr(toMinutes(today.duration))),
    ],
    [
      figure('sun', 'totalActivityDays', countDays(historyLifetime.totalActivityDays)),
      figure('flag', 'focusStreakDaysMax', countDays(historyLifetime.focusStreakDaysMax)),
    ],
    [
      figure('trophy', 'allFocusTimes', GameUtil.getTimeUnitStr(all.times)),
      figure('hourglass', 'allFocusDuration', getFormatDurationStr(getFocusMinutes(historyLifetime))),
    ],
  ];
}

const titleOf = (name: string) => i18n.t(`RecordSummaryPage.${name}.title`);
