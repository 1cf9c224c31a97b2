/**
 * What a player has earned and spent, to see which goods are useless and which are always short, and what he has met of
 * all that there is to win.
 */
import type { IQuantity } from '../../rules/campaign';
import type { Player } from '../../server/testing/play';
import { readTables } from '../tables/read';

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
    return [...lines, ...this.tellMet()].join('\n');
  }

  private tellMet() {
    const { member } = this.player;
    const { Avatar, CardChest, Gacha, House, Material, NPCOutfit } = readTables();
    const materials = new Set([...this.materials.keys()].map((key) => key.split(' ')[1]));
    const kinds: Record<string, readonly [met: number, all: number]> = {
      cards: [Object.keys(member.book['3']).length, House.size],
      materials: [materials.size, Material.size],
      packs: [Object.keys(member.cardPack).length, Gacha.size],
      'packs open for a time': [count(member.cardPack, ({ expiredAt }) => expiredAt !== undefined), 2],
      chests: [Object.keys(member.cardChest).length, CardChest.size],
      'parts of portraits': [Object.keys(member.avatar).length, Avatar.size],
      outfits: [Object.keys(member.npcSkin.suit).length, NPCOutfit.size],
      'plans of wonders': [Object.keys(member.wonderPiece).length, 3],
      'building cores': [Object.keys(member.buildingCore).length, 2],
    };
    return Object.entries(kinds).map(([name, [met, all]]) => `met ${name}: ${met} of ${all}`);
  }
}

const count = <One>(record: Record<string, One>, test: (one: One) => boolean) =>
  Object.values(record).filter(test).length;

function tell(name: string, stocks: readonly (IQuantity | undefined)[]) {
  const sum = (of: (stock: IQuantity) => number) =>
    Math.round(stocks.reduce((total, stock) => total + (stock ? of(stock) : 0), 0));
  const [earned, spent] = [sum(({ gained }) => gained), sum(({ lost }) => lost)];
  return `${name.padEnd(24)} earned ${String(earned).padStart(7)}, spent ${String(spent).padStart(7)}`;
}
