import { Logger } from './Logger';

/** Where failures end up that nobody could do anything about. The player goes on. */
export const CrashHelper = {
  /** Hears what nobody has caught. */
  init() {
    addEventListener('error', (event) => {
      event.preventDefault(); // it is told here
      CrashHelper.report('something', event.error ?? event.message);
    });
    addEventListener('unhandledrejection', (event) => {
      event.preventDefault();
      CrashHelper.report('something unawaited', event.reason);
    });
  },

  report(what: string, error: unknown) {
    Logger.e(`${what} failed`, error);
  },
};
