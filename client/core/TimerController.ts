import { Logger } from '../framework/Logger';
import { Timer } from '../framework/Timer';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { EventName } from './EventName';
import { MemberController } from './MemberController';
import { getUtcNow, getUtcNowTime } from './ServerClock';

export enum TimerCategory {
  MidNightRefresh = '1001',
  /** Every 300 ms. */
  CampaignResEarn = '2001',
  /** Every 8 s. */
  CampaignRefresh = '2002',
  CampaignEvent = '3001',
  CampaignTask = '4001',
  TradeExplore = '5001',
  Tutorial = '6001',
}

/** The server's day must have ended too. */
const AFTER_MIDNIGHT = 5000;

export class TimerController {
  /** By the server's clock. */
  private static readonly dueAt = new Map<TimerCategory, number>();

  /** A second start of the same timer replaces the first. */
  static startTimerOnce(id: TimerCategory, milliseconds: number | undefined, onComplete: () => void) {
    if (!milliseconds || milliseconds < 0) return;
    const timer = vlt.timer.getTimer(id) ?? new Timer(id, milliseconds);
    timer.durationMilliseconds = milliseconds;
    timer.onComplete = onComplete;
    vlt.timer.addTimer(timer);
    TimerController.dueAt.set(id, getUtcNowTime() + milliseconds);
    vlt.event.offs(TimerController);
    vlt.event.on(EventName.GAME_ON_SHOW, TimerController.catchUp, TimerController);
    vlt.event.on(EventName.SERVER_TIME_CORRECTED, TimerController.catchUp, TimerController);
    Logger.d(`timer ${id} runs for ${milliseconds} ms`);
  }

  /** Timers stand still while the phone sleeps; the time of day does not, and on a flight midnight moves. */
  private static catchUp() {
    for (const [id, dueAt] of TimerController.dueAt) {
      const timer = vlt.timer.getTimer(id);
      if (!timer || !vlt.timer.isRunning(id)) continue;
      const left = dueAt - getUtcNowTime();
      const isDay = id === TimerCategory.MidNightRefresh;
      timer.durationMilliseconds = Math.max(1, isDay ? Math.min(left, untilTheDayEnds(getUtcNow())) : left);
      vlt.timer.restartTimer(id);
    }
  }

  static refreshMidNightTimer() {
    TimerController.startTimerOnce(TimerCategory.MidNightRefresh, untilTheDayEnds(getUtcNow()), async () => {
      await MemberController.refresh();
      vlt.event.emit(EventName.DAY_CHANGE);
      TimerController.refreshMidNightTimer();
    });
  }
}

const untilTheDayEnds = (now: Date) => TimeUtil.endOfDay(now).getTime() + AFTER_MIDNIGHT - now.getTime();
