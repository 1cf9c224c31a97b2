import { Box, type BoxStyle, column, type Piece, row } from '../../engine/box';
import { BaseButton } from '../../framework/BaseButton';
import { text } from '../../framework/LocalizedLabel';
import { GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';

/** Stands where a chart has nothing to show yet. */
const pictures = { timeline: 'hourglass', lineChart: 'sprout', pieChart: 'target' };

/** A chart with its name. The sign at the right makes it a picture to share. */
export class ChartField extends Box {
  readonly shareBtn = new BaseButton({ width: 60, height: 60 }, sign('share', 50));
  private readonly none: Box;

  constructor(
    name: keyof typeof pictures,
    private readonly chart: Box,
    more?: Piece,
    style: BoxStyle = {},
  ) {
    super({ padding: GAP, paddingTop: 8, back: 'ui/inset-raised', ...style });
    this.none = column(
      { height: 194, gap: 8, ...middle },
      sign(pictures[name], 120),
      text(`RecordPage.${name}.empty.desc`),
    );
    const title = text(`RecordPage.${name}.title`, rest);
    this.add(row({ height: 60, flexShrink: 0, gap: 24 }, title, more, this.shareBtn), this.none, chart);
  }

  set isEmpty(on: boolean) {
    this.none.active = on;
    this.chart.active = !on;
  }
}
