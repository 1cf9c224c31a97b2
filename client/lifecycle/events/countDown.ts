import type { CountdownText } from '../../toolkit/CountdownText';

/** Seconds from which on it is late. */
const LATE = 600;

/** Runs down to the end of an offer; the last minutes are red. */
export function countDown(
  time: CountdownText,
  expiredAt: number,
  ended: () => void,
  look: 'brown' | 'title' = 'brown',
) {
  time.clearEvent();
  time.timeLabel.restyle({ look });
  time.addEvent(LATE, () => time.timeLabel.restyle({ look: look === 'title' ? 'red' : 'redInk' }));
  time.addEndEvent(ended);
  time.refreshTimer(expiredAt);
}
