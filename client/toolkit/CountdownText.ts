import { GameContext } from '../core/GameContext';
import { Box, type BoxStyle } from '../engine/box';
import { type Label, type LabelStyle, label } from '../engine/label';
import { TimeUtil } from './TimeUtil';

interface Moment {
  /** Seconds before the end. */
  triggerTime: number;
  callback: () => void;
}

/**
 * Counts down once a second while it is shown. Owners set it anew at every showing:
 * `clearEvent`, `addEndEvent`, then `refreshTimer`.
 */
export class CountdownText extends Box {
  readonly timeLabel: Label;
  private endTime = 0;
  private moments: Moment[] = [];
  private format = (time: string) => time;
  private isReal = true;
  private hasDays = false;
  private isAbbr = false;

  constructor({ size = 'text', look, colour, edge, align = 'center', ...style }: LabelStyle & BoxStyle = {}) {
    super({ flexShrink: 0, ...style });
    this.timeLabel = label('', { size, look, colour, edge, align });
    this.add(this.timeLabel);
  }

  /** `endTime` in whole seconds. */
  refreshTimer(endTime: number) {
    this.endTime = endTime;
    this.schedule(this.tick, 1);
    this.tick();
  }

  /** Words in place of a time. */
  setText(text: string) {
    this.clearEvent();
    this.unschedule(this.tick);
    this.timeLabel.string = text;
  }

  /** Calls once, as soon as less than `triggerTime` seconds are left. */
  addEvent(triggerTime: number, callback: () => void) {
    this.moments.push({ triggerTime, callback });
  }

  addEndEvent(callback: () => void) {
    this.addEvent(0, callback);
  }

  clearEvent() {
    this.moments = [];
  }

  /** Puts the time into a sentence. */
  setStringFormat(format: (time: string) => string) {
    this.format = format;
  }

  /** `dayFormat`: days and hours from one day on. */
  setTimeFormat(dayFormat: boolean, isAbbr = false) {
    this.hasDays = dayFormat;
    this.isAbbr = isAbbr;
  }

  /** Off: the campaign's clock, which may run ahead. */
  useRealTime(isReal: boolean) {
    this.isReal = isReal;
  }

  setColor(colour: string, edge?: string) {
    this.timeLabel.restyle({ colour, ...(edge && { edge }) });
  }

  protected override onDisable() {
    this.unschedule(this.tick);
  }

  private readonly tick = () => {
    const now = this.isReal ? GameContext.getUtcNowTime(true) : GameContext.getCampaign()?.getNowTime(true);
    const left = this.endTime - (now ?? this.endTime);
    if (left < 0) this.unschedule(this.tick);
    const time = TimeUtil.stringCoolDownTime(Math.max(0, left), true, this.hasDays, this.isAbbr);
    this.timeLabel.string = this.format(time);
    for (const moment of this.moments.filter(({ triggerTime }) => triggerTime > left)) {
      if (!this.moments.includes(moment)) continue; // an earlier one cleared them
      this.moments = this.moments.filter((one) => one !== moment);
      moment.callback();
    }
  };
}
