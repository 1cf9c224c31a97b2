/** Marks lines that can be silenced together. */
export enum LogTag {
  Api = '[Api]',
  Focus = '[Focus]',
}

const silenced = new Set<unknown>();

export const Logger = {
  /** A line with a tag, or with a value printed after it. */
  d(message: string, detail?: unknown) {
    if (!silenced.has(detail)) console.debug(...line(message, detail));
  },
  w(message: string, detail?: unknown) {
    console.warn(...line(message, detail));
  },
  e(message: string, detail?: unknown) {
    console.error(...line(message, detail));
  },
  /** Ask first when a line is dear to write. */
  isOn: (tag: LogTag) => !silenced.has(tag),
  addTag(tag: LogTag) {
    silenced.delete(tag);
  },
  removeTag(tag: LogTag) {
    silenced.add(tag);
  },
};

function line(message: string, detail: unknown) {
  return detail === undefined ? [message] : [message, detail];
}
