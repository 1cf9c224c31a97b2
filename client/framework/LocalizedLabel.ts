import { Label, type LabelStyle } from '../engine/label';
import { i18n } from './LanguageData';

const shown = new Set<LocalizedLabel>();

/** Words by their key, in the language of the moment. */
export class LocalizedLabel extends Label {
  constructor(
    private textKey: string,
    style: LabelStyle = {},
  ) {
    super('', style);
    shown.add(this);
    this.setDirty();
  }

  get key() {
    return this.textKey;
  }

  set key(key: string) {
    this.textKey = key;
    this.setDirty();
  }

  /** Reads the text again. */
  setDirty() {
    this.string = this.textKey && i18n.t(this.textKey);
  }

  override destroy(options?: Parameters<Label['destroy']>[0]) {
    shown.delete(this);
    super.destroy(options);
  }
}

/** After another language was chosen. */
export function readTextsAgain() {
  for (const one of shown) one.setDirty();
}

export const text = (key: string, style?: LabelStyle) => new LocalizedLabel(key, style);
