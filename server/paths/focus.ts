import Type, { type TProperties } from 'typebox';
import type { ActivityType } from '../../rules/member';
import { getGuideDuration, isFocusTutorialComplete } from '../../rules/session';
import * as session from '../focus';
import { Count, Flag, Id, Index, post } from '../path';
import { fail } from '../refusal';

const Choices = { useWhitelist: Type.Optional(Flag), easyMode: Type.Optional(Flag) };
const Seconds = Index;
/** Milliseconds: from, to. */
const Pauses = Type.Optional(Type.Array(Type.Tuple([Type.Number(), Type.Number()])));
const Ending = {
  useWhitelist: Type.Optional(Flag),
  duration: Type.Optional(Seconds),
  pausedDuration: Type.Optional(Type.Integer({ minimum: 0 })), // a pause may last for weeks
  pauses: Pauses,
  failThenQuit: Type.Optional(Flag),
  restsSince: Type.Optional(Type.Number()),
};
const Leaving = {
  /** Milliseconds. */
  lastCheckedTime: Type.Union([Type.Number(), Type.Null()]),
  duration: Type.Optional(Seconds),
  pauses: Pauses,
} satisfies TProperties;

/** What can happen to a session of any kind once it has begun. */
const course = <Kind extends ActivityType>(kind: Kind) =>
  under(kind, {
    success: post(Ending, (state, ending) => {
      session.succeed(state, kind, ending);
    }),
    fail: post({}, (state) => session.breakOff(state, kind)),
    revive: post(Leaving, (state, leaving) => {
      session.revive(state, kind, leaving);
    }),
    giveUp: post({}, (state) => session.giveUp(state, kind)),
    claimRewards: post({ tagId: Id }, (state, { tagId }) => session.claim(state, kind, tagId)),
  });

/** The compiler does not put names together by itself. */
const under = <Family extends string, Steps extends object>(family: Family, steps: Steps) =>
  Object.fromEntries(Object.entries(steps).map(([step, path]) => [`/${family}/${step}`, path])) as {
    [Step in keyof Steps & string as `/${Family}/${Step}`]: Steps[Step];
  };

const within = (value: number, least: number, most: number) => value >= least && value <= most;

export const focus = {
  ...course('focusSolo'),
  ...course('focusPomodoro'),
  ...course('focusStopwatch'),

  '/focusSolo/start': post({ duration: Seconds, ...Choices }, (state, { duration, ...choices }) => {
    const { member, config } = state;
    const { minDuration, maxDuration } = config.focusSolo;
    const isGuided = !isFocusTutorialComplete(member) && duration === getGuideDuration(member.focusSoloTimes);
    if (!isGuided && !within(duration, minDuration, maxDuration)) fail('invalidFocusDuration');
    session.start(state, 'focusSolo', choices, { duration });
  }),

  '/focusPomodoro/start': post(
    { focusDuration: Seconds, restDuration: Seconds, pomodoroCount: Count, ...Choices },
    (state, { focusDuration, restDuration, pomodoroCount, ...choices }) => {
      const limits = state.config.focusPomodoro;
      const isPossible =
        within(focusDuration, limits.minDuration, limits.maxDuration) &&
        within(restDuration, limits.minRestDuration, limits.maxRestDuration) &&
        within(pomodoroCount, limits.minPomodoroCount, limits.maxPomodoroCount);
      if (!isPossible) fail('invalidFocusDuration');
      const pomodoroSettings = { pomodoroCount, focusDuration, restDuration };
      const phase = { pomodoroStatus: 'focus', pomodoroCurrent: 1, pomodoroSettings } as const;
      session.start(state, 'focusPomodoro', choices, { duration: focusDuration, ...phase });
    },
  ),
  '/focusPomodoro/startNext': post({ tappedAt: Type.Optional(Type.Number()) }, (state, { tappedAt }) => {
    session.startNext(state, tappedAt);
  }),

  '/focusStopwatch/start': post(Choices, (state, choices) => {
    session.start(state, 'focusStopwatch', choices, { duration: 0 });
  }),

  '/focusSyncVeltari/success': post({}, (state) => {
    session.takeOver(state);
  }),
  '/focusSyncVeltari/claimRewards': post({}, (state) => session.claim(state, 'focusSyncVeltari')),
};
