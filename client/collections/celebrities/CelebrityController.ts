import type { Row } from '../../../content/tables/read';
import { getCelebrityBundle } from '../../../rules/celebrity';
import { AttributeController } from '../../campaign/AttributeController';
import { tables } from '../../campaign/rulebook';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { ALL, type FilterOption } from '../../toolkit/filter/options';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';

/** The texts name the last two the other way round: a player reads "Pioneer" for "3". Only the values count. */
export enum CelebrityType {
  Leader = '1',
  Sage = '2',
  Craftsman = '3',
  Pioneer = '4',
}

const TYPES = Object.values(CelebrityType);
const QUALITIES = ['5', '4', '3'];

/** People of history: how they join, rise and help, and what is said about them. */
export class CelebrityController {
  static unlock(celebrityId: string) {
    return NetManager.request(ApiMethods.CelebrityUnlock, { celebrityId });
  }
  static upgrade(celebrityId: string) {
    return NetManager.request(ApiMethods.CelebrityUpgrade, { celebrityId });
  }
  /** The first in a campaign, or another one in his place. */
  static activate(celebrityId: string) {
    return NetManager.request(ApiMethods.CelebrityActivate, { celebrityId });
  }

  static generateFilterTypeViewModels(): FilterOption[] {
    return [
      everything(CelebrityController.getCelebrityTypeName(ALL)),
      ...TYPES.map((id) => ({
        id,
        name: CelebrityController.getCelebrityTypeName(id),
        icon: CelebrityController.getCelebrityTypeIcon(id),
        iconPath: ResPath.AtlasCelebrity,
      })),
    ];
  }
  static generateFilterQualityViewModels(): FilterOption[] {
    return [
      everything(CelebrityController.getCelebrityQualityName(ALL)),
      ...QUALITIES.map((id) => ({
        id,
        name: CelebrityController.getCelebrityQualityName(id),
        icon: ItemController.getQualityIcon(id),
        iconPath: ResPath.AtlasCommon,
      })),
    ];
  }

  static getCelebrityAttributeBundle(row: Row<'GreatPerson'>, level: number) {
    return getCelebrityBundle(row, level, tables);
  }
  /** What a celebrity brings at a level, a line for each. */
  static getCelebrityAttributeDesc(row: Row<'GreatPerson'>, level = 1): string {
    const bundle = CelebrityController.getCelebrityAttributeBundle(row, level);
    const base = describe(bundle?.BaseAttributeID).join('<br/>');
    const more = describe(bundle?.AdditionalAttributeID);
    if (!more.length) return base;
    const heading = base && `${base}<br/><br/>${i18n.t('CelebrityDesc.label.specialAttribute')}`;
    return [heading, ...more].join('<br/>');
  }

  static getCelebrityTypeName(type: string): string {
    return i18n.t(`Celebrity.type.${type === ALL ? 'all' : type}`);
  }
  static getCelebrityQualityName(quality: string): string {
    return i18n.t(`Celebrity.quality.${quality === ALL ? 'all' : quality}`);
  }
  static getCelebrityTypeIcon(type: string): string {
    return TYPES.some((one) => one === type) ? `Icon_CelebritySort_0${type}-2x` : '';
  }
  static getCelebrityName(name: string): string {
    return i18n.t(`Celebrity.name.${name}`);
  }
  static getCelebrityDesc(desc: string): string {
    return i18n.t(`Celebrity.desc.${desc}`);
  }

  /** Somebody could come, and nobody has been called. */
  static getCelebrityBadgeState(): boolean {
    const campaign = GameContext.getCampaign();
    const isOpen = GameContext.isFunctionOpen_Celebrity();
    return isOpen && !campaign?.hasCelebrityActivated() && (GameContext.getMember()?.ownCelebrity() ?? false);
  }
  static refreshCelebrityBadgeState() {
    BadgeContext.updateBadgeState(BadgeType.Camp_Celebrity, CelebrityController.getCelebrityBadgeState());
  }
}

const everything = (name: string): FilterOption => ({
  id: ALL,
  name,
  icon: ItemController.getFilterAllIcon(),
  iconPath: ResPath.AtlasCommon,
});

export const describe = (ids: readonly string[] = []) =>
  ids.flatMap((id) => {
    const row = vlt.config.get(ConfigName.Attribute, id);
    return row ? AttributeController.getAttributeDesc(row) : [];
  });
