import { Logger } from './Logger';

/** Where the device keeps texts: the browser's `localStorage`, or a map. */
export type TextStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

export class MemoryStore implements TextStore {
  private readonly texts = new Map<string, string>();

  getItem(key: string) {
    return this.texts.get(key) ?? null;
  }
  setItem(key: string, text: string) {
    this.texts.set(key, text);
  }
  removeItem(key: string) {
    this.texts.delete(key);
  }
  clear() {
    this.texts.clear();
  }
}

/** The browser's own store, or one for this run where there is none, or where the player allows none. */
export function openStore(): TextStore {
  try {
    return localStorage ?? new MemoryStore(); // some apps that show pages switch it off
  } catch {
    return new MemoryStore();
  }
}

/** What the device remembers between two starts. Keys and texts are stored unchanged, all else as JSON. */
export class StorageManager {
  /** What this run knows whatever the store says. */
  private readonly held = new Map<string, string>();

  constructor(private readonly store: TextStore) {}

  /** Whether the next start finds anything of it. */
  get isLasting() {
    return !(this.store instanceof MemoryStore);
  }

  set(key: string, value: string | number | boolean | object) {
    const text = typeof value === 'string' ? value : JSON.stringify(value);
    this.held.delete(key);
    try {
      this.store.setItem(key, text);
    } catch (error) {
      this.held.set(key, text); // the store is full
      Logger.e(`"${key}" was not stored`, error);
    }
  }

  /** Stores a text, and keeps to it for this run even if another window stores another, or somebody clears the store. */
  hold(key: string, text: string) {
    this.set(key, text);
    this.held.set(key, text);
  }

  get(key: string): string | undefined;
  get(key: string, absent: string): string;
  get(key: string, absent?: string) {
    return this.held.get(key) ?? this.store.getItem(key) ?? absent;
  }

  getBoolean(key: string, absent = false): boolean {
    const text = this.get(key);
    return text === undefined ? absent : text === 'true';
  }

  getNumber(key: string): number | undefined;
  getNumber(key: string, absent: number): number;
  getNumber(key: string, absent?: number) {
    const text = this.get(key);
    return text === undefined || text === '' || Number.isNaN(Number(text)) ? absent : Number(text);
  }

  /** The stored list or record. Its shape is what the writer of this key stored. */
  getJson<Value extends object>(key: string): Value | undefined;
  getJson<Value extends object>(key: string, absent: Value): Value;
  getJson<Value extends object>(key: string, absent?: Value) {
    const text = this.get(key);
    if (text === undefined) return absent;
    try {
      const value: Value | null = JSON.parse(text);
      return value !== null && typeof value === 'object' ? value : absent;
    } catch {
      return absent;
    }
  }

  has(key: string): boolean {
    return this.get(key) !== undefined;
  }
  remove(key: string) {
    this.held.delete(key);
    this.store.removeItem(key);
  }
  clear() {
    this.held.clear();
    this.store.clear();
  }
}
