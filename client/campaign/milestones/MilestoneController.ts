import type { Row } from '../../../content/tables/read';
import { CurrencyType, parseItemModels } from '../../../rules/items';
import { getCultureLevel, isMilestoneAttributeActive, MilestoneAttribute } from '../../../rules/milestone';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { ConfigName } from '../../core/ConfigName';
import { EventName, type Refreshed } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { tables } from '../rulebook';
import { usefulRewards } from '../usefulRewards';

export type Milestone = Row<'Milestone'>;

export const getCulture = () => CurrencyController.getCurrencyValue(CurrencyType.Culture);

/** Culture lasts from campaign to campaign. At certain scores it opens parts of the game and brings rewards. */
export class MilestoneController {
  private static cultureLevel = 0;

  static init() {
    vlt.event.offs(MilestoneController);
    vlt.event.on(EventName.ResDateRefreshCurrency, MilestoneController.onCultureUpdated, MilestoneController);
    vlt.event.on(EventName.ResDataRefreshTradeActive, MilestoneController.onTradeActiveUpdated, MilestoneController);
    MilestoneController.refreshCultureLevel();
  }

  static getCultureLevel(): number {
    return MilestoneController.cultureLevel;
  }
  static refreshCultureLevel() {
    MilestoneController.cultureLevel = getCultureLevel(getCulture(), tables);
  }
  private static onCultureUpdated(_name: string, { data }: Refreshed) {
    if (typeof data !== 'object' || !data || !(CurrencyType.Culture in data)) return;
    MilestoneController.refreshCultureLevel();
    BadgeContext.updateMilestoneBadge();
  }
  private static onTradeActiveUpdated() {
    BadgeContext.updateBookBadge();
  }

  static isAttributeActive(code: string): boolean {
    return isMilestoneAttributeActive(code, getCulture(), tables);
  }
  static getRewards({ RewardType, RewardID, RewardNum }: Milestone) {
    return usefulRewards(parseItemModels(RewardType, RewardID, RewardNum));
  }
  /** What a milestone opens, as players are told. Not all of them hear of the automatic collection. */
  static getAttributeTypes({ AttributeType: codes }: Milestone): string[] | undefined {
    const isTold = GameContext.getMember()?.abTest3 === 'A';
    return codes?.filter((code) => isTold || code !== MilestoneAttribute.AutoCollectResources);
  }

  /** The whole path, in order. */
  static getPath(): Milestone[] {
    const rows = [...vlt.config.getAll(ConfigName.Milestone).values()];
    return rows.slice(0, rows.findIndex((row) => row.RearMilestoneID === '0') + 1);
  }
  /** Those that so much culture has reached. */
  static getReached(culture = getCulture()): Milestone[] {
    return MilestoneController.getPath().slice(0, getCultureLevel(culture, tables));
  }

  static canClaimRewards(): boolean {
    const member = GameContext.getMember();
    return MilestoneController.getReached().some((row) => !member?.isMilestoneRewardsClaimed(row.MilestoneID));
  }
  static claimRewards(milestoneId: string) {
    return NetManager.request(ApiMethods.MilestoneClaim, { milestoneId });
  }

  static getMilestoneName(name: string): string {
    return i18n.t(`Milestone.name.${name}`);
  }
  static getMilestoneDesc(desc: string): string {
    return i18n.t(`Milestone.desc.${desc}`);
  }
  static getMilestoneAttributeDesc(codes: readonly string[]): string {
    return codes.map((code) => i18n.t(`Milestone.attributeType.${code}`)).join('\n');
  }
  static getLevelName(level: number): string {
    return `LV ${level}`;
  }
}
