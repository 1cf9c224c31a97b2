import { getQuantityValue, getWholeValue, strip } from '../../rules/amount';
import type { ICampaignMember, ICampaignMemberCellEarnRate, IConsumable, IQuantity } from '../../rules/campaign';
import { getReclaimConfigPrice } from '../../rules/land';
import { getEarners } from '../../rules/quest';
import { getResources } from '../../rules/resources';
import { CampaignSettingType } from '../../rules/setting';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { vlt } from '../framework/vlt';
import { CurrencyColorType } from '../toolkit/CurrencyController';
import { CampaignRecord } from './CampaignRecord';
import { tables } from './rulebook';

const perSecond = (rates: readonly ICampaignMemberCellEarnRate[] | undefined) =>
  (rates ?? []).reduce((sum, { valuePerTick, interval }) => sum + valuePerTick / interval, 0);

/** What the player has in the campaign, what it earns, and what helps or hinders. */
export class CampaignStocks extends CampaignRecord {
  get development() {
    return this.oneself.development;
  }
  get population() {
    return this.oneself.population;
  }
  get production(): IQuantity {
    return this.oneself.production ?? { gained: 0, lost: 0 };
  }
  get developmentValue() {
    return Math.floor(getQuantityValue(this.development));
  }
  get populationValue() {
    return getWholeValue(this.population);
  }
  get productionValue() {
    return getWholeValue(this.production);
  }
  get happiness() {
    return (this.oneself.happiness ?? 0) + (this.oneself.happinessFloat ?? 0);
  }
  get populationLimit() {
    return Math.floor(strip(this.oneself.populationLimit));
  }
  /** People that the buildings ask for. */
  get populationDemand() {
    return Math.floor(strip(this.oneself.populationOccupy ?? 0));
  }
  get productionLimit() {
    return Math.floor(strip(this.oneself.productionLimit ?? 0));
  }

  /** Development, population, production, then each material. */
  getResources(): IConsumable[] {
    return getResources(this.oneself);
  }

  /** A second. */
  getDevelopmentTotalEarnRate(): number {
    return perSecond(this.oneself.developmentEarnRate);
  }
  /** Seconds until one more comes; 0 when nobody does. */
  getPopulationTotalEarnRateUnitTime(): number {
    const rate = perSecond(this.oneself.populationEarnRate);
    return rate > 0 ? Math.ceil(strip(1 / rate)) : 0;
  }
  getBuildingDevelopmentEarnRate(cellId: string, shortId = this.selfShortId) {
    return this.member[shortId]?.developmentEarnRate.find((rate) => rate.cellId === cellId);
  }
  getBuildingPauseMaterialEarnRate(cellId: string) {
    return this.oneself.materialEarnRate.find((rate) => rate.cellId === cellId && rate.pauseTime);
  }

  getAvgHappiness(): number {
    const people = getQuantityValue(this.population);
    return people > 0 ? this.happiness / people : 0;
  }
  getPopulationFillRate(): number {
    const { populationOccupy } = this.oneself;
    return populationOccupy ? strip(getQuantityValue(this.population) / populationOccupy) : 0;
  }

  /** Of all members together. */
  getTotalDevelopmentGained(): number {
    return this.sumUp(({ development }) => development.gained);
  }
  getTotalPopulationGained(): number {
    return this.sumUp(({ population }) => population.gained);
  }
  getTotalPopulation(): number {
    return this.sumUp(({ population }) => getQuantityValue(population));
  }
  private sumUp(read: (member: Pick<ICampaignMember, 'development' | 'population'>) => number) {
    return Math.floor(getEarners(this).reduce((sum, member) => sum + read(member), 0));
  }

  getPopulationValueColor(): CurrencyColorType {
    const { populationBuffId } = this.oneself;
    if (!populationBuffId || populationBuffId === '102') return CurrencyColorType.WHITE;
    return populationBuffId === '101' ? CurrencyColorType.RED : CurrencyColorType.GREEN;
  }
  getHappinessValueColor(): CurrencyColorType {
    const { happinessBuffId } = this.oneself;
    if (happinessBuffId === '101') return CurrencyColorType.RED;
    return happinessBuffId === '103' ? CurrencyColorType.GREEN : CurrencyColorType.WHITE;
  }
  getPopulationBuffList(): readonly string[] {
    return this.populationBuff?.AttributeID ?? [];
  }
  getPopulationBuffIcon() {
    return this.populationBuff?.IconName;
  }
  getHappinessBuffList(): readonly string[] {
    return this.happinessBuff?.AttributeID ?? [];
  }
  getHappinessBuffIcon() {
    return this.happinessBuff?.IconName;
  }
  getProductivityBuffList(): readonly string[] {
    return this.productivityBuff?.AttributeID ?? [];
  }
  getProductivityBuffIcon() {
    return this.productivityBuff?.IconName;
  }
  private get populationBuff() {
    return vlt.config.get(ConfigName.PopulationBuff, this.oneself.populationBuffId);
  }
  private get happinessBuff() {
    return vlt.config.get(ConfigName.HappinessBuff, this.oneself.happinessBuffId);
  }
  private get productivityBuff() {
    return vlt.config.get(ConfigName.ProductivityBuff, this.oneself.productivityBuffId);
  }

  /** CellBuff ids that count here at all. */
  getActiveCellBuffList(): string[] {
    return [...(this.cellBuffList ?? []), ...Object.values(this.oneself.cellBuffList ?? {}).flat()];
  }
  isEnvBuffEnable() {
    return this.cellBuffList !== undefined;
  }
  isTimeJumpBuffEnable() {
    return Boolean(this.timeJumpExpiredAt) && this.timeJumpExpiredAt > this.getNowTime(true);
  }
  isNpcTaskEnable() {
    return this.oneself.npcQuest !== undefined;
  }
  isProductionEnable() {
    return this.oneself.productionEnable;
  }
  isLandClaimRewardsEnable() {
    return Boolean(this.setting?.[CampaignSettingType.LAND_CLAIM_REWARDS]);
  }

  isCelebrityTeamBuffEnable() {
    return this.celebritySetBuff !== undefined;
  }
  getCelebrityTeamBuffList(): string[] {
    const buffs = this.celebritySetBuff ?? {};
    return Object.keys(buffs).filter((id) => buffs[id]);
  }
  hasCelebrityActivated() {
    return this.getActivatedCelebrity() !== null;
  }
  getActivatedCelebrity(): string | null {
    return Object.keys(this.oneself.celebrity?.group ?? {})[0] ?? null;
  }
  isCelebrityActivated(id: string) {
    return this.oneself.celebrity?.group[id] ?? false;
  }
  getCelebrityReplaceCDExpireTime(): number {
    return this.oneself.celebrity?.replaceCoolDownTime ?? 0;
  }

  /** The campaign has become too easy for the player and earns less. */
  isLowStageEarning() {
    return this.oneself.stageEarningRate !== undefined;
  }
  getStageEarningRate(): number {
    return this.oneself.stageEarningRate ?? 1;
  }

  reachLandProgress(progress: number) {
    return this.oneself.landProgress >= progress;
  }
  /** There is none. */
  reachLandLimit() {
    return false;
  }
  /** Before what attributes do to it. */
  getReclaimPrice(): number {
    return getReclaimConfigPrice(this.oneself.landProgress, GameContext.getMember()?.campaignClearTimes ?? 0, tables);
  }

  getRemains(cellId: string) {
    return this.oneself.remains?.[cellId];
  }
  getCamp(shortId: string) {
    return this.member[shortId]?.camp;
  }
}
