/** The wonder and its altar take what is left over, from the fourth campaign on. */
import * as F from './figures';
import type { Village } from './village';

export class Wonder {
  stage = 0;
  private points = 0;
  private given: Record<string, number> = {};
  private offerings = 0;

  donate(village: Village) {
    this.offer(village);
    const need = F.WONDER.points[this.stage];
    if (village.clears < 3 || need === undefined) return;
    const paid = Math.min(
      this.room('dev', need * F.WONDER.developmentShare, need),
      (village.dev * 0.1) / F.WONDER.development,
    );
    village.dev -= paid * F.WONDER.development;
    this.give('dev', paid);
    for (const place of [0, 2, 4]) {
      const id = F.RAWS[(this.stage + village.clears + place) % F.RAWS.length] ?? '';
      const amount = Math.min(this.room(id, need * F.WONDER.rawShare, need), Math.max(0, village.has(id) - 250));
      village.store(id, -amount);
      this.give(id, amount);
    }
    if (this.points >= need - 1) this.finishStage(village);
  }

  private offer(village: Village) {
    const product = Object.keys(village.made).find((id) => village.has(id) >= F.OFFERING.product);
    if (!this.offerings || !product) return;
    village.store(product, -F.OFFERING.product);
    village.gems += F.OFFERING.gems;
    this.offerings -= 1;
  }

  private room(key: string, most: number, need: number) {
    return Math.max(0, Math.min(most - (this.given[key] ?? 0), need - this.points));
  }
  private give(key: string, points: number) {
    this.given[key] = (this.given[key] ?? 0) + points;
    this.points += points;
  }

  private finishStage(village: Village) {
    village.gems += F.WONDER.gems[this.stage] ?? 0;
    this.offerings += F.WONDER.offerings[this.stage] ?? 0;
    this.stage += 1;
    this.points = 0;
    this.given = {};
    village.note('discovery', `wonder stage ${this.stage}`);
  }
}
