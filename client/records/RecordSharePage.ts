import { Graphics } from 'pixi.js';
import { AppContext } from '../core/AppContext';
import { PageID } from '../core/PageID';
import { column, row, space } from '../engine/box';
import { capture } from '../engine/capture';
import { label } from '../engine/label';
import { Landscape } from '../focus/scene/Landscape';
import { getLight } from '../focus/scene/light';
import { AlertPage } from '../framework/AlertPage';
import { ListViewCtrl } from '../framework/ListViewCtrl';
import { text } from '../framework/LocalizedLabel';
import { button, mainButton } from '../framework/look/buttons';
import { raisedField } from '../framework/look/fields';
import { GAP, middle, notch, rest } from '../framework/look/shapes';
import { sign } from '../framework/look/signs';
import { GameUtil } from '../toolkit/GameUtil';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { writableFolder } from '../toolkit/writableFolder';
import type { LinePoint } from './charts/linePoints';
import { RecordLineChartView } from './charts/RecordLineChartView';
import { RecordPieChartView } from './charts/RecordPieChartView';
import { RecordPieTagItemView } from './charts/RecordPieTagItemView';
import { inOrder, type Slice } from './charts/slices';

/** One of the charts, and the period that it shows. */
export interface SharedChart {
  points?: readonly LinePoint[];
  slices?: readonly Slice[];
  dateStr: string;
}

const FILE = 'share.png';
const WIDE = 640;
/** On a low screen it is less: the purse hangs above. */
const HIGH = 1020;
const PURSE = 130;
/** The scene's page is 750 wide; so much of its sky is cut off. */
const SCALE = WIDE / 750;
const SKY = 240;
/** Seconds after the start of the scene's day. */
const EVENING = 142;
const MORNING = 290;
const LARGEST_TAGS = 2;

/** A chart on a card with the land at the end of the day: what is sent is a picture of the card. */
export class RecordSharePage extends AlertPage {
  readonly pageId = PageID.RecordSharePage;
  private readonly total = label('', { size: 105, edgeWidth: 14, look: 'title', align: 'center' });
  private readonly lineChart = new RecordLineChartView();
  private readonly pieChart = new RecordPieChartView();
  private readonly tagList = new ListViewCtrl<Slice, RecordPieTagItemView>(() => new RecordPieTagItemView(), rest);
  private readonly pie = row({ gap: 20 }, this.pieChart, this.tagList);
  private readonly none = text('RecordPage.pieChart.empty.desc', { align: 'center' });
  private readonly dateLabel = label('', { size: 'note', align: 'center' });
  private readonly card = column(
    { width: WIDE, height: HIGH, padding: 24, paddingTop: 34, gap: 6, alignItems: 'center', flexShrink: 1 },
    column({ width: 92, height: 92, ...middle, back: 'ui/flat-22', backTint: '#9AD6F0' }, sign('house', 68)),
    text('RecordSharePage.title', { look: 'title', lines: 2, align: 'center', marginTop: 12 }),
    this.total,
    space(),
    raisedField({ alignSelf: 'stretch', gap: 10 }, this.lineChart, this.pie, this.none, this.dateLabel),
  );
  protected override readonly board = column(
    { alignItems: 'center', gap: 24, flexShrink: 1, marginTop: PURSE + notch.top, marginBottom: 40 + notch.foot },
    this.card,
    row(
      { width: WIDE, gap: GAP },
      button('Btn.cancel', 'sand', { width: 200 }).addClickListener(() => this.closePage()),
      mainButton('Btn.share').addClickListener(() => void this.shareCard()),
    ),
  );

  constructor() {
    super();
    const land = new Landscape();
    land.shine(getLight(AppContext.isChinaServer ? MORNING : EVENING));
    land.uniformScale = SCALE;
    const frame = new Graphics();
    land.mask = frame;
    this.card.addChildAt(frame, 0);
    this.card.addChildAt(land, 0);
    this.card.flex?.onResize(() => {
      const { boxHeight } = this.card;
      land.posY = HIGH + SKY - boxHeight / 2; // the sky gives way
      frame
        .clear()
        .roundRect(-WIDE / 2, -boxHeight / 2, WIDE, boxHeight, 40)
        .fill('#ffffff');
    });
    for (const chart of [this.lineChart, this.pieChart]) chart.eventMode = 'none';
  }

  override onEnter({ points, slices = [], dateStr }: SharedChart) {
    this.lineChart.active = points !== undefined && points.length > 0;
    this.pie.active = slices.length > 0;
    this.none.active = !this.lineChart.active && !this.pie.active;
    this.dateLabel.string = dateStr;
    this.lineChart.updateView(points ?? []);
    this.pieChart.updateView(slices);
    this.tagList.init(inOrder(slices).slice(0, LARGEST_TAGS));
    const minutes = (points ?? []).reduce((sum, { duration }) => sum + duration, 0);
    this.total.string = inLargestUnit(minutes * 60 + slices.reduce((sum, { duration }) => sum + duration, 0));
  }

  /** Only its own buttons close it, and the back key. */
  override onCloseBtnClick() {}
  override onClose() {
    this.closePage();
  }

  private async shareCard() {
    const png = await capture(this.card);
    if (!png) return;
    writableFolder.set(FILE, new Blob([png], { type: 'image/png' }));
    VeltariSDK.nativeShare(FILE);
  }
}

/** Whole days, else whole hours, and so on. */
export function inLargestUnit(seconds: number): string {
  if (seconds >= 86_400) return GameUtil.getDayUnitStr(Math.floor(seconds / 86_400));
  if (seconds >= 3600) return GameUtil.getHourUnitStr(Math.floor(seconds / 3600));
  if (seconds >= 60) return GameUtil.getMinuteUnitStr(Math.floor(seconds / 60));
  return GameUtil.getSecondUnitStr(seconds);
}
