import { CrashHelper } from './CrashHelper';
import { Logger } from './Logger';

export const AwaitTo = {
  /** `[error, value]`: one of the two is there. Never fails itself. */
  async default<Value>(
    operation: PromiseLike<Value>,
  ): Promise<[error: Error, value?: undefined] | [error: undefined, value: Value]> {
    try {
      return [undefined, await operation];
    } catch (error) {
      return [error instanceof Error ? error : new Error(String(error))];
    }
  },

  /** Lets the operation run on its own. A failure ends at `CrashHelper`, under `tag`, and reaches nobody. */
  wait(operation: PromiseLike<unknown>, report = true, tag = 'operation') {
    operation.then(undefined, (error) => {
      if (report) CrashHelper.report(tag, error);
      else Logger.w(`${tag} failed`, error);
    });
  },
};
