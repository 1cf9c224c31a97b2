import { ApiMethods } from '../../core/ApiMethods';
import { NetManager } from '../../core/NetManager';
import { i18n } from '../../framework/LanguageData';
import { getQualityIcon } from '../../toolkit/quality';

/** The peoples around, whose favor is won with gifts. The server keeps the ties. */
export class FactionController {
  /** `values`: how much of each thing that this people likes. */
  static donate(factionId: string, values: readonly number[]) {
    return NetManager.request(ApiMethods.FactionDonate, { factionId, values });
  }
  static purchase(factionId: string, itemId: string) {
    return NetManager.request(ApiMethods.FactionPurchase, { factionId, itemId });
  }

  static getFactionName(name: string): string {
    return i18n.t(`Faction.name.${name}`);
  }
  static getFactionDesc(desc: string): string {
    return i18n.t(`Faction.desc.${desc}`);
  }
  static getFavorName(level: number | string): string {
    return i18n.t(`Faction.favor.${level}`);
  }
  /** The ties have the colours of the qualities, from grey to gold. */
  static getFavorSprite(level: number | string): string | undefined {
    return getQualityIcon(String(Number(level) + 1));
  }
}
