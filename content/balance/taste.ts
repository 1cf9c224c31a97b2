/** How people choose: what to build where, and what to raise. */
import type { IBuilding, ICampaignMapCell } from '../../rules/campaign';
import { isBuilt, isFreePlot } from '../../rules/cell';
import { getConfig } from '../../rules/config';
import { clone } from '../../rules/merge';
import { refreshMember } from '../../rules/strength';
import type { Edition, Tables } from '../../rules/tables';
import type { Player } from '../../server/testing/play';
import { readTables } from '../tables/read';

const tables: Tables = readTables();
/** What share of the town each type of building should have. */
const MIX: Readonly<Record<string, number>> = { 1: 0.3, 2: 0.15, 3: 0.1, 4: 0.3, 5: 0.15 };
const GATHERING = '2';
/** So many cards and plots are weighed against each other. */
const [CARDS, PLOTS] = [3, 6];

export interface Site {
  card: IBuilding;
  plot: ICampaignMapCell;
}

export interface Taste {
  /** Pays for time jumps. */
  jumps?: boolean;
  chooseSite(player: Player, cards: IBuilding[], edition: Edition): Site | undefined;
  /** Of buildings that can be paid for; `price` is that of the next level. */
  chooseLevel(cards: IBuilding[], price: (card: IBuilding) => number): IBuilding | undefined;
}

/** Knows what the town lacks, and which place suits a card. */
export const thoughtful: Taste = {
  jumps: true,
  chooseSite(player, cards, edition) {
    const worth = worthIn(player);
    const best = [...cards].sort((a, b) => worth(b) - worth(a)).slice(0, CARDS);
    const lead = worth(best[0]);
    const fitting = best.filter((card) => worth(card) > lead - 0.5);
    const sites = plotsOf(player)
      .slice(0, PLOTS)
      .flatMap((plot) => fitting.map((card) => ({ card, plot })));
    const [first] = sites;
    if (!first || sites.length === 1) return first;
    const yields = sites.map((site) => yieldWith(player, site, edition));
    return sites[yields.indexOf(Math.max(...yields))];
  },
  chooseLevel: (cards, price) => least(cards, (card) => price(card) / growthOf(card)),
};

/** Takes whatever comes first. */
export const careless: Taste = {
  chooseSite(player, [card]) {
    const [plot] = plotsOf(player);
    return card && plot && { card, plot };
  },
  chooseLevel: ([card]) => card,
};

const plotsOf = ({ campaign, member }: Player) =>
  Object.values(campaign.map).filter((cell) => isFreePlot(cell, member.shortId, tables));

function least<One>(list: readonly One[], measure: (one: One) => number): One | undefined {
  const measures = list.map(measure);
  return list[measures.indexOf(Math.min(...measures))];
}

function worthIn({ member }: Player) {
  const built = Object.values(member.building).filter(({ cellId }) => cellId);
  const types = built.map(typeOf);
  const gathered = new Set(built.map(rawOf));
  const lack = (type: string) => (MIX[type] ?? 0) * (built.length + 1) - types.filter((one) => one === type).length;
  return (card?: IBuilding) =>
    card
      ? 2 * lack(typeOf(card)) + 0.3 * qualityOf(card) + 0.05 * card.level + (gathered.has(rawOf(card)) ? 0 : 2)
      : Number.NEGATIVE_INFINITY;
}

/** Development a second once the card stands there, by the rules of the game. */
function yieldWith({ campaign, member }: Player, { card, plot }: Site, edition: Edition) {
  const { shortId } = member;
  const trial = { ...campaign, member: clone(campaign.member), map: { ...campaign.map } };
  trial.map[plot.id] = { ...plot, building: { ...card, cellId: plot.id } };
  const book = { tables: readTables(edition), edition, config: getConfig(edition).campaign };
  refreshMember({ campaign: trial, players: { [shortId]: member }, book, now: campaign.createdAt, deeds: [] }, shortId);
  const own = trial.member[shortId];
  return own?.developmentEarnRate.reduce((sum, { valuePerTick, interval }) => sum + valuePerTick / interval, 0) ?? 0;
}

export const isStanding = ({ map }: Player['campaign'], { cellId = '' }: IBuilding) =>
  map[cellId] !== undefined && isBuilt(map[cellId]);

const houseOf = ({ configId }: IBuilding) => tables.House.get(configId);
export const typeOf = (card: IBuilding) => houseOf(card)?.Type ?? '';
const qualityOf = (card: IBuilding) => Number(houseOf(card)?.Quality);
/** The raw material that a building gathers; the same nothing for all others. */
const rawOf = (card: IBuilding) =>
  typeOf(card) === GATHERING
    ? houseOf(card)
        ?.BaseAttributeID.map((id) => tables.Attribute.get(id)?.ParameterA?.[0])
        .find(Boolean)
    : undefined;
export const worthOf = (card: IBuilding) => qualityOf(card) * 10 + card.star * 10 + card.level;
/** Development a second that a level adds. */
export function growthOf(card: IBuilding) {
  const attribute = tables.Attribute.get(houseOf(card)?.BaseAttributeID[0] ?? '');
  return attribute ? (attribute.BaseValueLevelCoefficient ?? 0) / (attribute.IntervalTime ?? 1) : Number.MIN_VALUE;
}
