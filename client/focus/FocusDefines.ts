/** Kinds of session, named as in their records and server paths. */
export enum FocusType {
  Solo = 'focusSolo',
  Pomodoro = 'focusPomodoro',
  Stopwatch = 'focusStopwatch',
}

/** Phase of a Pomodoro session; the last three tell why there is none. */
export enum TomatoActivityState {
  focus = 'focus',
  rest = 'rest',
  noActivity = 'noActivity',
  notTomatoActivity = 'notTomatoActivity',
  error = 'error',
}

/** What of a Pomodoro session can be set. */
export enum TomatoSliderType {
  focus = 0,
  rest = 1,
  loop = 2,
}

/** The screen, as the phone told it last. */
export enum ScreenAction {
  Normal = 0,
  On = 1,
  Off = 2,
}

/** How the end of a phase is told. */
export enum FocusNoticeType {
  no_remind = 1,
  bell = 2,
  shock = 3,
  bell_and_shock = 4,
}

/** What the permission page is opened for. */
export enum OptimizeScene {
  WhenFocus = 0,
  WhenWhiteList = 1,
  Setting = 2,
}

/** Settings that can be changed while a session runs. */
export enum FocusOnGoingSettingType {
  focusBgm = 0,
  notice = 1,
  whitelist = 2,
  tag = 3,
}

export enum TagManagerFrom {
  focusOnGoing = 0,
}
