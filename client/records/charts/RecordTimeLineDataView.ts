import type { IHistoryDayActivity } from '../../../rules/history';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { StorageItemKey } from '../../core/StorageItemKey';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { Panel, picture } from '../../engine/picture';
import { TagController } from '../../focus/TagController';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { mainButton } from '../../framework/look/buttons';
import { colours, middle, rest } from '../../framework/look/shapes';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { getFormatDurationStr, type PeriodHistory, toMinutes } from '../figures';
import { ChartField } from './ChartField';
import { getTagMark } from './RecordPieTagItemView';

const ROW = 88;
const FOLDED = 400;
/** Of the field, above and below the sessions. */
const AROUND = 84;
const STRING = '#E8D0A8';
const knot = () => picture('ui/circle', { tint: STRING, width: 7, height: 7 });

interface Session extends IHistoryDayActivity {
  isLast: boolean;
}

/** A session on the string of its day: its end above its start. */
class RecordTimeLineDataItemView extends ListViewItemView<Session> {
  private readonly topTimeLabel = label('', { size: 'note' });
  private readonly bottomTimeLabel = label('', { size: 'note' });
  /** To the next one. */
  private readonly string = new Panel('ui/flat-8', { tint: STRING, left: 21, top: ROW / 2, width: 6, height: ROW });
  private readonly end = column({ left: 21, top: 73, gap: 5 }, knot(), knot());
  private readonly tagIcon = sign('', 48);
  private readonly tagNameLabel = label('', rest);
  private readonly durationLabel = label('', { flexShrink: 0 });

  constructor() {
    super();
    const btn = new BaseButton(
      { flexDirection: 'row', height: ROW, gap: 14 },
      column({ width: 74, alignItems: 'flex-end' }, this.topTimeLabel, this.bottomTimeLabel),
      column({ width: 48, height: ROW, ...middle }, this.string, this.end, this.tagIcon),
      this.tagNameLabel,
      this.durationLabel,
    );
    this.add(btn.addClickListener(() => GameContext.showTips(i18n.t('Function.tip.notOpen'))));
  }

  protected override showItem({ startTime, endTime, duration, tagId, isLast }: Session) {
    this.topTimeLabel.string = endTime;
    this.bottomTimeLabel.string = startTime;
    this.durationLabel.string = getFormatDurationStr(toMinutes(duration));
    this.tagNameLabel.string = TagController.getTagName(tagId);
    this.tagIcon.path = getTagMark(tagId);
    this.string.active = !isLast;
    this.end.active = isLast;
  }
}

/** The sessions of a day, the latest on top. More than a few are folded until the player unfolds them. */
export class RecordTimeLineDataView extends ChartField {
  private readonly extendBtn: BaseButton;
  private readonly arrow;
  private readonly list;
  private readonly fade;
  private folded = FOLDED;
  private readonly gotoFocusBtn = mainButton('RecordPage.gotoFocusBtn.desc', 'green', { flexGrow: 0, flexShrink: 0 });

  constructor(goToFocus: () => void) {
    const list = new ListViewCtrl<Session, RecordTimeLineDataItemView>(() => new RecordTimeLineDataItemView());
    const fade = new Panel('ui/fade', { tint: colours.raised, left: 0, right: 0, bottom: 0, height: 56 });
    fade.eventMode = 'none'; // taps are for the session below
    const arrow = chevron(90);
    const extendBtn = new BaseButton({ width: 60, height: 60 }, arrow);
    super('timeline', column({ flexGrow: 1, flexShrink: 1, clip: true }, list, fade), extendBtn);
    this.list = list;
    this.fade = fade;
    this.arrow = arrow;
    this.extendBtn = extendBtn.addClickListener(() => {
      vlt.storage.set(StorageItemKey.RECORD_TIME_LINE_IS_EXTENDED, !this.isExtended);
      this.fold();
    });
    this.add(this.gotoFocusBtn.addClickListener(goToFocus));
  }

  showView([day]: PeriodHistory) {
    const sessions = getSessions(day?.activity);
    this.list.init(sessions);
    this.isEmpty = sessions.length === 0;
    this.gotoFocusBtn.active = sessions.length < 2;
    this.fold();
  }

  /** Folded, it may be as high as this. */
  set room(height: number) {
    this.folded = Math.max(FOLDED, height);
    this.fold();
  }

  private get isExtended() {
    return vlt.storage.getBoolean(StorageItemKey.RECORD_TIME_LINE_IS_EXTENDED);
  }

  private fold() {
    const { length } = this.list.itemViewModels;
    const isLong = length * ROW > this.folded - AROUND;
    const canFold = isLong && length > GameIdentifier.RECORD_TIMELINE_EXTEND_ACTIVITY_CONDITION;
    this.extendBtn.active = canFold;
    this.arrow.angle = this.isExtended ? -90 : 90;
    this.fade.active = canFold && !this.isExtended;
    this.setStyle({ height: canFold && this.isExtended ? 'auto' : this.folded });
  }
}

/** Very old records have no times. */
function getSessions(activity: PeriodHistory[number]['activity'] | undefined): Session[] {
  if (!Array.isArray(activity)) return [];
  const timed = activity.filter(({ startTime, endTime }) => startTime && endTime);
  const sorted = timed.sort((a, b) => b.endTime.localeCompare(a.endTime));
  return sorted.map((one, i) => ({ ...one, isLast: i === sorted.length - 1 }));
}
