import { REFUSALS } from '../../rules/refusals';
import { writeLanguage } from './faces';
import { Logger } from './Logger';

/** Its text names the code, and serves for all codes that have none: a refusal must not be silent. */
const GENERAL = `${REFUSALS.generalError}`;

export type TextTable = Readonly<Record<string, string>>;

async function fetchTable(code: string): Promise<TextTable> {
  const answer = await fetch(`/assets/texts/${code}.json`);
  if (!answer.ok) throw new Error(`status ${answer.status}`);
  return answer.json();
}

/** The texts of the active language. */
class LanguageData {
  /** Where a language's table comes from. Can be replaced. */
  load = fetchTable;
  private readonly languages = new Map<string, TextTable>();
  private wanted = '';
  private active: TextTable = {};

  /** Makes the language active once its table and its letters are there; without a table the old one stays. */
  async init(code: string): Promise<boolean> {
    this.wanted = code;
    const [table] = await Promise.all([this.languages.get(code) ?? this.fetch(code), writeLanguage(code)]);
    if (table && this.wanted === code) this.active = table;
    return table !== undefined;
  }

  /** The text of the whole key, placeholders unfilled; empty when there is none. */
  t(key: string): string {
    const text = Object.hasOwn(this.active, key) ? this.active[key] : undefined;
    if (text !== undefined) return text;
    const code = /^Error\.(\d+)$/.exec(key)?.[1];
    if (code && code !== GENERAL) return this.t(`Error.${GENERAL}`).replace(GENERAL, code);
    Logger.e(`no text for "${key}"`);
    return '';
  }

  private async fetch(code: string) {
    try {
      const table = await this.load(code);
      this.languages.set(code, table);
      return table;
    } catch (error) {
      Logger.e(`no texts for the language "${code}"`, error);
      return undefined;
    }
  }
}

export const i18n = new LanguageData();
