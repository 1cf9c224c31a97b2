/** Between two answers the client lets stocks run on, tick by tick as the server does. */
import { gain, thousandths } from '../../rules/amount';
import type { ICampaignMember, ICampaignMemberCellEarnRate, ISystemMember } from '../../rules/campaign';
import { getEarning, getPopulationAt, getTicks, tick } from '../../rules/earning';
import { CampaignResource, ItemType } from '../../rules/items';
import { getEarners } from '../../rules/quest';
import { ConfigName } from '../core/ConfigName';
import { type CollectedResource, EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { vlt } from '../framework/vlt';
import { MaterialController } from '../toolkit/MaterialController';
import { MathUtil } from '../toolkit/MathUtil';
import type { CampaignModel } from './CampaignModel';

type Earner = ISystemMember & Partial<Pick<ICampaignMember, 'color' | 'camp' | 'materialEarnRate'>>;
type Rate = ICampaignMemberCellEarnRate;

const hasTicked = (rates: readonly Rate[], now: number) => rates.some((rate) => getTicks(rate, now) > 0);

/** All members earn. With `showsEffects`, what the player's own land brings flies out of it. */
export function earn(campaign: CampaignModel, showsEffects: boolean) {
  const now = campaign.getNowTime(true);
  const effects: CollectedResource[] = [];
  const changed = new Set<string>();
  for (const member of getEarners(campaign) as Earner[]) {
    const isOneself = member.color === campaign.oneself.color;
    if (isOneself && showsEffects && !campaign.manualCollect) effects.push(...getEffects(member, now));
    if (campaign.manualCollect) fillCaches(campaign, member, now);
    else for (const resource of earnStocks(member, now)) changed.add(resource);
    const materials = isOneself ? getRunning(member) : []; // the server's answers bring them
    for (const rate of [...member.developmentEarnRate, ...member.populationEarnRate, ...materials]) tick(rate, now);
  }
  for (const effect of effects) vlt.event.emit(EventName.CAMPAIGN_RESOURCES_COLLECT, effect);
  const { Development, Population } = CampaignResource;
  const list = [Development, Population].filter((resource) => changed.has(resource));
  if (list.length > 0) vlt.event.emit(EventName.CAMPAIGN_RES_CHANGE, list);
}

/** Gives the resources that have changed. */
function earnStocks(member: Earner, now: number): CampaignResource[] {
  const changed: CampaignResource[] = [];
  if (hasTicked(member.developmentEarnRate, now)) {
    gain(member.development, getEarning(member.developmentEarnRate, now));
    changed.push(CampaignResource.Development);
  }
  if (hasTicked(member.populationEarnRate, now)) {
    member.population.gained = thousandths(member.population.lost + getPopulationAt(member, now));
    changed.push(CampaignResource.Population);
  }
  return changed;
}

const getRunning = ({ materialEarnRate = [] }: Earner) =>
  materialEarnRate.filter((rate) => rate.pauseTime === undefined);
const getProduct = (attributeId: string) => vlt.config.get(ConfigName.Attribute, attributeId)?.ParameterA?.[0];

/** Where output is collected by hand, it waits on its cell. */
function fillCaches(campaign: CampaignModel, member: Earner, now: number) {
  const { CampaignRes, Material } = ItemType;
  const cache = (rate: Rate, type: ItemType, id: string) => {
    const amount = getEarning([rate], now);
    if (amount) campaign.cacheResource(rate.cellId, type, id, amount);
  };
  for (const rate of member.developmentEarnRate) cache(rate, CampaignRes, CampaignResource.Development);
  for (const rate of member.populationEarnRate) cache(rate, CampaignRes, CampaignResource.Population);
  if (member.color !== campaign.oneself.color) return;
  for (const rate of getRunning(member)) {
    const product = getProduct(rate.attributeId);
    if (product) cache(rate, Material, product);
  }
}

/** Icons for the camp's development, for new people anywhere, and for each kind of goods made. */
function getEffects(member: Earner, now: number): CollectedResource[] {
  const { CampaignRes, Material } = ItemType;
  const due = <Some extends Rate>(rates: readonly Some[]) => rates.filter((rate) => getTicks(rate, now) > 0);
  const development = due(member.developmentEarnRate)
    .filter(({ cellId }) => cellId === member.camp?.cellId)
    .map((rate) => ({
      cellId: rate.cellId,
      item: { type: CampaignRes, id: CampaignResource.Development, value: MathUtil.randomInt(1, 3) },
      flyAway: true,
      value: getEarning([rate], now),
    }));
  const people = due(member.populationEarnRate).map(({ cellId }) => ({
    cellId,
    item: { type: CampaignRes, id: CampaignResource.Population, value: 3 },
    flyAway: true,
  }));
  const goods = due(getRunning(member)).flatMap((rate) => {
    const product = getProduct(rate.attributeId);
    const own = GameContext.getCampaign()?.oneself;
    if (!product || !MaterialController.checkMaterialCollect(own, rate.attributeId, getTicks(rate, now))) return [];
    const item = { type: Material, id: product, value: Math.floor(rate.valuePerTick) };
    return { cellId: rate.cellId, item, flyAway: false };
  });
  return [...development, ...people, ...goods];
}
