import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { column, row } from '../engine/box';
import { label } from '../engine/label';
import { picture } from '../engine/picture';
import { AlertPage } from '../framework/AlertPage';
import { BaseButton } from '../framework/BaseButton';
import { ListViewCtrl, ListViewItemView } from '../framework/ListViewCtrl';
import { actions, button, mainButton } from '../framework/look/buttons';
import { section } from '../framework/look/fields';
import { popup } from '../framework/look/frames';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { getMonthName, getWeekNameAbbr } from './figures';
import { addDays, daysBetween, getPageLimit, RecordTabType, turnPeriod } from './periods';
import { PagingButton } from './RecordDateView';

const CELL = { width: 84, height: 72 };
const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0];

interface RecordDateSelectDayViewModel {
  date: Date;
  curMonth: boolean;
  select: boolean;
  /** Before the player's first day or after today. */
  disable: boolean;
  onClick(date: Date): void;
}

/** Whole weeks, Monday first, that hold the month of `date`. */
export function getMonthGrid(date: Date): Date[] {
  const last = TimeUtil.getMonthLastDay(date);
  const first = TimeUtil.getWeekFirstDay(TimeUtil.getMonthFirstDay(date));
  return daysBetween(first, addDays(TimeUtil.getWeekFirstDay(last), 6));
}

class RecordDateSelectDayView extends ListViewItemView<RecordDateSelectDayViewModel> {
  private readonly mark = picture('ui/round-green', { left: 6, top: 0, width: 72, height: 72 });
  private readonly day = label('', { align: 'center' });
  private readonly btn = new BaseButton({ ...CELL }, this.mark, this.day);

  constructor() {
    super();
    this.add(this.btn.addClickListener(() => this.vm?.onClick(this.vm.date)));
  }

  protected override showItem({ date, curMonth, select, disable }: RecordDateSelectDayViewModel) {
    this.day.string = String(date.getDate());
    this.day.restyle({ look: select ? 'title' : 'brown' });
    this.day.alpha = select || (curMonth && !disable) ? 1 : 0.4;
    this.mark.visible = select;
    this.btn.interactable = !disable;
  }
}

/** A calendar for the records: any day from the player's first to today. */
export class RecordDateSelectPage extends AlertPage {
  readonly pageId = PageID.RecordDateSelectPage;
  private today = new Date();
  private created = new Date();
  private selectDate = new Date();
  /** First day of the shown month. */
  private month = new Date();

  private readonly monthLabel = label('', { size: 'title' });
  private readonly yearLabel = label('', { size: 'note', marginTop: -6 });
  private readonly leftBtn = new PagingButton(180).addClickListener(() => this.turn(-1));
  private readonly rightBtn = new PagingButton(0).addClickListener(() => this.turn(1));
  private readonly weekdays = MONDAY_FIRST.map(() => label('', { width: CELL.width, size: 'note', align: 'center' }));
  private readonly days = new ListViewCtrl<RecordDateSelectDayViewModel, RecordDateSelectDayView>(
    () => new RecordDateSelectDayView(),
    { flexDirection: 'row', flexWrap: 'wrap', width: 7 * CELL.width, minHeight: 6 * CELL.height },
  );
  protected override readonly board = popup(
    {},
    row(
      { justifyContent: 'space-between' },
      this.leftBtn,
      column({ alignItems: 'center' }, this.monthLabel, this.yearLabel),
      this.rightBtn,
    ),
    section({ alignItems: 'center', gap: 4 }, row({}, this.weekdays), this.days),
    actions(
      this.closeBtn,
      button('RecordSelectDatePage.today.desc', 'blue', { name: 'todayBtn' }).addClickListener(() =>
        this.choose(this.today),
      ),
      mainButton('Btn.confirm', 'green', { name: 'okBtn' }).addClickListener(() => this.confirm()),
    ),
  );

  override onEnter(day?: Date) {
    this.today = TimeUtil.startOfDay(GameContext.getUtcNow());
    this.created = TimeUtil.startOfDay(new Date(GameContext.getMember()?.createDate ?? this.today));
    for (const [i, weekday] of MONDAY_FIRST.entries()) {
      const name = this.weekdays[i];
      if (name) name.string = getWeekNameAbbr(weekday);
    }
    this.choose(day ? TimeUtil.startOfDay(day) : this.today);
  }

  private choose(date: Date) {
    this.selectDate = date;
    this.month = TimeUtil.getMonthFirstDay(date);
    this.show();
  }
  private turn(months: number) {
    this.month = turnPeriod(RecordTabType.RECORD_MONTH, this.month, months);
    this.show();
  }
  private confirm() {
    vlt.event.emit(EventName.DATE_SELECT_VIEW_DATE_SELECT, this.selectDate);
    this.closePage();
  }

  private show() {
    const { month, today, created, selectDate } = this;
    this.monthLabel.string = getMonthName(month.getMonth());
    this.yearLabel.string = String(month.getFullYear());
    this.leftBtn.leadsOn = getPageLimit(RecordTabType.RECORD_MONTH, created, month) > 0;
    this.rightBtn.leadsOn = getPageLimit(RecordTabType.RECORD_MONTH, month, today) > 0;
    this.days.init(
      getMonthGrid(month).map((date) => ({
        date,
        curMonth: date.getMonth() === month.getMonth(),
        select: TimeUtil.checkIsSameDay(date, selectDate),
        disable: date > today || date < created,
        onClick: (chosen) => this.choose(chosen),
      })),
    );
  }
}
