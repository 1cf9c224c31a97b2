/** How high a page lies: greater above smaller. */
export enum PageLayer {
  BASE = 10,
  FOCUS = 20,
  NORMAL = 50,
  EFFECT = 58,
  POPUP = 60,
  CURRENCY = 70,
  PANEL = 80,
  LOADING = 100,
  ALERT = 300,
  GUIDE = 500,
  WAITING_ALERT = 600,
  /** For error alerts, so that they cover every other. */
  ERROR = 700,
  TINY_TIP = 800,
}
