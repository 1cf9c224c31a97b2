import { EventName } from '../core/EventName';
import { PageID } from '../core/PageID';
import { label } from '../engine/label';
import { BaseButton } from '../framework/BaseButton';
import { BaseView } from '../framework/BaseView';
import { chevron, sign } from '../framework/look/signs';
import { vlt } from '../framework/vlt';
import { RecordTabType } from './periods';
import { RecordController } from './RecordController';

/** The arrow to another period; also turns the months of the date picker. */
export class PagingButton extends BaseButton {
  constructor(turn: 0 | 180) {
    super({ width: 88, height: 64, paddingBottom: 8, flexShrink: 0, back: 'ui/button-small-sand' }, chevron(turn));
  }

  /** Without a way on, its place stays empty. */
  set leadsOn(on: boolean) {
    this.interactable = on;
    this.alpha = on ? 1 : 0;
  }
}

/** Names the shown period and turns to others. A day opens a calendar. */
export class RecordDateView extends BaseView {
  private readonly leftBtn = new PagingButton(180).addClickListener(() => void RecordController.turnBack(1));
  private readonly rightBtn = new PagingButton(0).addClickListener(() => void RecordController.turnBack(-1));
  private readonly dateLabel = label('', { flexShrink: 1 });
  private readonly dayLabel = label('');
  private readonly dayBtn = new BaseButton(
    {
      flexDirection: 'row',
      height: 64,
      paddingHorizontal: 22,
      paddingBottom: 8,
      gap: 12,
      back: 'ui/button-small-sand',
    },
    sign('calendar', 42),
    this.dayLabel,
  ).addClickListener(() => vlt.ui.open(PageID.RecordDateSelectPage, RecordController.curFirstDate));

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 });
    this.add(this.leftBtn, this.dateLabel, this.dayBtn, this.rightBtn);
  }

  protected override addListeners() {
    vlt.event.on(EventName.DATE_SELECT_VIEW_DATE_SELECT, (_, date) => void RecordController.showDay(date), this);
    vlt.event.on(EventName.RECORD_DATE_STR_REFRESH, this.updateView, this);
    vlt.event.on(EventName.DAY_CHANGE, this.updateView, this);
  }

  updateView() {
    const { curDateStr, currentRecordTabType, pageIndex, pageLimit } = RecordController;
    const isDay = currentRecordTabType === RecordTabType.RECORD_DAY;
    this.dateLabel.string = curDateStr;
    this.dayLabel.string = curDateStr;
    this.dateLabel.active = !isDay;
    this.dayBtn.active = isDay;
    this.leftBtn.leadsOn = pageIndex < pageLimit;
    this.rightBtn.leadsOn = pageIndex > 0;
  }
}
