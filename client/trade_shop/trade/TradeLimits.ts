import type { ICampaignTrade } from '../../../rules/campaign';
import { Box, row } from '../../engine/box';
import { label } from '../../engine/label';
import { text } from '../../framework/LocalizedLabel';
import { rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { CountdownText } from '../../toolkit/CountdownText';

/** When the goods of all cities change, and how often one may still trade. */
export class TradeLimits extends Box {
  private readonly time = new CountdownText({ align: 'right' });
  private readonly times = label('', { align: 'right', flexShrink: 0 });

  constructor() {
    super({ justifyContent: 'center' });
    this.time.useRealTime(false);
    const line = { minHeight: 52, gap: 12 };
    const words = { ...rest, lines: 2 };
    this.add(
      row(line, sign('hourglass', 44), text('TradePage.label.refresh', words), this.time),
      row(line, sign('trade', 44), text('TradePage.label.tradeTimes', words), this.times),
    );
  }

  showTimes({ leftTimes }: ICampaignTrade) {
    this.times.string = String(leftTimes);
  }
  /** `ended` when the goods are out of date. */
  count({ refreshAt }: ICampaignTrade, ended?: () => void) {
    this.time.clearEvent();
    if (ended) this.time.addEndEvent(ended);
    this.time.refreshTimer(refreshAt);
  }
}
