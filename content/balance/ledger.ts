/** What a player has earned and spent, to see which goods are useless and which are always short. */
import type { IQuantity } from '../../rules/campaign';
import type { Player } from '../../server/play';

const CURRENCIES: Readonly<Record<string, string>> = { 1: 'gems', 2: 'trade coins', 4: 'card dust', 7: 'reputation' };

export class Ledger {
  /** Materials stay behind with each campaign. */
  private readonly materials = new Map<string, IQuantity>();

  constructor(private readonly player: Player) {}

  look() {
    const { campaign, own } = this.player;
    for (const [id, stock] of Object.entries(own.material)) this.materials.set(`${campaign._id} ${id}`, { ...stock });
  }

  report() {
    const { currency, buildingCore, celebrityEmblem, wonderPiece } = this.player.member;
    const lines = Object.entries(CURRENCIES).map(([id, name]) => tell(name, [currency[id]]));
    for (const [name, stocks] of Object.entries({ buildingCore, celebrityEmblem, wonderPiece })) {
      for (const [id, stock] of Object.entries(stocks)) lines.push(tell(`${name} ${id}`, [stock]));
    }
    const ids = [...new Set([...this.materials.keys()].map((key) => key.split(' ')[1] ?? ''))].sort();
    for (const id of ids) {
      const stocks = [...this.materials].filter(([key]) => key.endsWith(` ${id}`)).map(([, stock]) => stock);
      lines.push(tell(`material ${id}`, stocks));
    }
    return lines.join('\n');
  }
}

function tell(name: string, stocks: readonly (IQuantity | undefined)[]) {
  const sum = (of: (stock: IQuantity) => number) =>
    Math.round(stocks.reduce((total, stock) => total + (stock ? of(stock) : 0), 0));
  const [earned, spent] = [sum(({ gained }) => gained), sum(({ lost }) => lost)];
  return `${name.padEnd(24)} earned ${String(earned).padStart(7)}, spent ${String(spent).padStart(7)}`;
}
