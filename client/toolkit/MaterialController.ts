import type { Row } from '../../content/tables/read';
import { getQuantityValue, getWholeValue } from '../../rules/amount';
import type { IBuilding, ICampaignMember, IConsumable, IQuantity } from '../../rules/campaign';
import { material } from '../../rules/items';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { Global } from '../core/Global';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { GameUtil } from './GameUtil';
import { getQualityTextOutlineColor } from './quality';
import { ResPath } from './ResPath';

type Materials = Readonly<Record<string, IQuantity>>;
type Holder = Pick<ICampaignMember, 'material'> | undefined;

const oneself = () => GameContext.getCampaign()?.oneself;

/** The materials that the members of a campaign hold, and who makes them. */
export class MaterialController {
  static getMaterialName(name: string): string {
    return i18n.t(`Material.name.${name}`);
  }
  static getMaterialDesc(desc: string): string {
    return i18n.t(`Material.desc.${desc}`);
  }
  static getMaterialIcon(id: string, small = true): string | undefined {
    return vlt.config.get(ConfigName.Material, id)?.IconName[small ? 0 : 1];
  }

  /** The sign at the corner of its cell. */
  static getMaterialFlag(id: string) {
    const flagIcon = vlt.config.get(ConfigName.Material, id)?.TypeIconName?.[0];
    return flagIcon ? { flagIcon, flagIconPath: ResPath.AtlasMaterial, flagPos: { x: -45, y: 43 } } : undefined;
  }

  static getMaterialValue(member: Holder, id: string): number {
    return getWholeValue(member?.material?.[id]);
  }
  static hasEnoughMaterial(id: string, amount: number, member: Holder = oneself()): boolean {
    return MaterialController.getMaterialValue(member, id) >= amount;
  }
  static hasEnoughMaterials(amounts: readonly IConsumable[], member: Holder = oneself()): boolean {
    return amounts.every(({ id, value }) => MaterialController.hasEnoughMaterial(id, value, member));
  }

  /** Whether the member has what an attribute uses up to produce so many times. */
  static checkMaterialCollect(member: Holder, attribute: Row<'Attribute'> | string | undefined, times = 1): boolean {
    const row = typeof attribute === 'string' ? vlt.config.get(ConfigName.Attribute, attribute) : attribute;
    if (!row) return false;
    const { ParameterB: materials, ParameterC: amounts } = row;
    if (!materials || !amounts) return true;
    return materials.every(
      (id, i) => MaterialController.getMaterialValue(member, id) >= Number(amounts[i] ?? 0) * times,
    );
  }

  /** What has grown. */
  static getMaterialIncremental(before: Materials, after: Materials): IConsumable[] {
    return Object.entries(after).flatMap(([id, stock]): IConsumable[] => {
      const value = getQuantityValue(stock) - getQuantityValue(before[id]);
      return value > 0 ? [material(id, value)] : [];
    });
  }

  /** Which buildings make it, and whether the player has them. */
  static getProductionDesc(material: string): string {
    const makers = vlt.config.get(ConfigName.Material, material)?.ProductionHouseID ?? [];
    const cards = GameContext.getMember()?.building ?? {};
    const withState = (state: number) =>
      makers.filter((house) => MaterialController.getBuildingState(cards, house) === state);
    const [built, owned] = [withState(1), withState(0)];
    const list = (key: string, houses: readonly string[], end = '') =>
      houses.length > 0 ? i18n.t(key) + MaterialController.getBuildingNameList(houses) + end : '';
    if (built.length + owned.length === 0) return list('Material.label.notOwned', makers);
    return list('Material.label.built', built, '\n') + list('Material.label.owned', owned);
  }

  /** 1 when a card of this house stands on the map, 0 when one is owned, -1 when there is none. */
  static getBuildingState(cards: Readonly<Record<string, IBuilding>>, house: string): 1 | 0 | -1 {
    const own = Object.values(cards).filter(({ configId }) => configId === house);
    if (own.length === 0) return -1;
    return own.some(({ cellId }) => cellId) ? 1 : 0;
  }

  static getBuildingNameList(houses: readonly string[]): string {
    const names = houses.flatMap((id) => {
      const house = vlt.config.get(ConfigName.House, id);
      if (!house) return [];
      const name = `[${i18n.t(`Building.name.${house.Name}`)}]`;
      return ` ${GameUtil.formatWithColor(name, Global.font.white, getQualityTextOutlineColor(house.Quality))}`;
    });
    return names.join('');
  }
}
