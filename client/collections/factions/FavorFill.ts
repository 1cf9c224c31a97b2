import type { IFaction } from '../../../rules/member';

type Ties = Pick<IFaction, 'favor' | 'favorLevel'>;

/** Bar lengths a second. */
const SPEED = 2;

/** The bar of a people's favor on its way from what it was to what a gift has made of it: through a level, if need be. */
export class FavorFill {
  /** From 0 to 1. */
  progress: number;
  /** Where it is heading; above 1 while the next level still lies ahead. */
  private target: number;
  private from: number;
  private gain: number;
  /** What the level on the way takes. */
  goal: number;
  private readonly next: number;

  constructor(before: Ties, after: Ties, steps: readonly number[]) {
    const old = steps[before.favorLevel] ?? 1;
    this.next = steps[after.favorLevel] ?? 0;
    this.progress = before.favor / old;
    this.from = before.favor;
    if (!this.next) {
      this.target = 1; // the last level: its bar stays full
      this.gain = after.favor - before.favor;
      this.goal = after.favor;
    } else if (after.favorLevel > before.favorLevel) {
      this.target = 1 + after.favor / this.next;
      this.gain = old - before.favor + after.favor;
      this.goal = old;
    } else {
      this.target = after.favor / this.next;
      this.gain = after.favor - before.favor;
      this.goal = this.next;
    }
  }

  /** Tells when a level is reached, and when the bar has come to its end within one. */
  advance(seconds: number): 'level' | 'end' | undefined {
    const end = Math.min(1, this.target);
    this.progress = Math.min(end, this.progress + SPEED * seconds);
    if (this.progress < end) return undefined;
    return end < 1 ? 'end' : 'level';
  }

  /** After a level was celebrated: whether there is a rest for the next one. */
  goOn(): boolean {
    if (this.target <= 1) return false;
    this.progress = 0;
    this.target -= 1;
    this.gain -= this.goal - this.from;
    this.goal = this.next;
    this.from = 0;
    return true;
  }

  get favor() {
    return Math.round(this.goal * this.progress);
  }
  /** Of the gift, still to be added. */
  get left() {
    return this.gain - (this.favor - this.from);
  }
}
