import { StorageItemKey } from '../core/StorageItemKey';
import { Box, row } from '../engine/box';
import { BaseButton } from '../framework/BaseButton';
import { i18n } from '../framework/LanguageData';
import { ListViewCtrl } from '../framework/ListViewCtrl';
import { rest } from '../framework/look/shapes';
import { chevron } from '../framework/look/signs';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import {
  addFigures,
  getFormatDurationStr,
  getHistoryFocusData,
  type KindFigures,
  type PeriodHistory,
  toMinutes,
} from './figures';
import { RecordController } from './RecordController';
import { type FigurePair, RecordSummaryItemView } from './RecordSummaryItemView';

const KINDS = [
  { name: 'countDownFocus', icon: 'hourglass' },
  { name: 'pomodoroFocus', icon: 'tomato' },
  { name: 'stopWatchFocus', icon: 'clock' },
];

/** Sessions and time of the period. It unfolds to those of each kind. */
export class RecordFocusDataView extends Box {
  private figures: KindFigures[] = [];
  private readonly arrow = chevron(90);
  private readonly extendBtn = new BaseButton({ width: 56, height: 76 }, this.arrow).addClickListener(() => {
    vlt.storage.set(StorageItemKey.RECORD_SHOW_EXTEND, !this.isExtended);
    this.show();
  });
  private readonly list = new ListViewCtrl<FigurePair, RecordSummaryItemView>(() => new RecordSummaryItemView(), {
    ...rest,
    gap: 8,
  });

  constructor() {
    super({ paddingHorizontal: 6 });
    this.add(row({ alignItems: 'flex-start' }, this.list, this.extendBtn));
  }

  updateView(history: PeriodHistory) {
    this.figures = getHistoryFocusData(history);
    RecordController.noteToday(history);
    this.show();
  }

  private get isExtended() {
    return vlt.storage.getBoolean(StorageItemKey.RECORD_SHOW_EXTEND);
  }

  private show() {
    this.arrow.angle = this.isExtended ? -90 : 90;
    const kinds = KINDS.flatMap(({ name, icon }, i) => {
      const figures = this.figures[i];
      return figures ? [toPair(name, icon, figures)] : [];
    });
    this.list.init([toPair('focus', 'clock', addFigures(this.figures)), ...(this.isExtended ? kinds : [])]);
  }
}

const toPair = (name: string, icon: string, { times, duration }: KindFigures): FigurePair => [
  { icon: 'target', title: i18n.t(`RecordPage.${name}Times.title`), value: GameUtil.getTimesUnitStr(times) },
  { icon, title: i18n.t(`RecordPage.${name}Duration.title`), value: getFormatDurationStr(toMinutes(duration)) },
];
