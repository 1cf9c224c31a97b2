/** What the drop-down menus of card lists offer. */
import { ConfigName } from '../../core/ConfigName';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { getQualityIcon, getQualityName } from '../quality';
import { ResPath } from '../ResPath';

export enum FilterType {
  BuildingType = '1',
  Quality = '2',
  Material = '3',
  BuildingSort = '4',
  Age = '5',
  FactionFavor = '6',
  ClaimStrategy = '7',
  CelebrityType = '8',
  CelebrityQuality = '9',
  DismantleQuality = '10',
  CampaignLand = '11',
  CampaignLimit = '12',
}

/** Filters nothing. */
export const ALL = '0';

export interface FilterOption {
  id: string;
  name: string;
  icon?: string;
  /** Its folder; that of the bag, if none is given. */
  iconPath?: string;
  /** In the list its picture says enough. */
  disableName?: boolean;
}

export const iconPathOf = ({ icon, iconPath = ResPath.AtlasBag }: FilterOption) => (icon ? iconPath + icon : '');

/** Told when something else was picked. */
export interface FilterSelection {
  type?: FilterType;
  selectId: string;
}

const everything = (name: string): FilterOption => ({
  id: ALL,
  name,
  icon: 'Icon_BuildingSort_00-2x',
  iconPath: ResPath.AtlasCommon,
});

export const buildingTypeOptions = (): FilterOption[] => [
  everything(i18n.t('BuildingType.filter.all')),
  ...[...vlt.config.getAll(ConfigName.HouseType)].map(([id, { IconName }]) => ({
    id,
    name: i18n.t(`Building.type.name.${id}`),
    icon: IconName,
  })),
];

export const qualityOptions = (): FilterOption[] => [
  everything(getQualityName(ALL)),
  ...['5', '4', '3', '2', '1'].map((id) => ({
    id,
    name: getQualityName(id),
    icon: getQualityIcon(id),
    iconPath: ResPath.AtlasCommon,
  })),
];

export const materialOptions = (
  materials: readonly { MaterialID: string; Name: string; IconName: readonly string[] }[],
): FilterOption[] => [
  everything(i18n.t('Material.filter.all')),
  ...materials.map(({ MaterialID, Name, IconName }) => ({
    id: MaterialID,
    name: i18n.t(`Material.name.${Name}`),
    icon: IconName[0],
    iconPath: ResPath.AtlasMaterial,
  })),
];

/** The best quality that may be dismantled. */
export const dismantleQualityOptions = (): FilterOption[] =>
  ['4', '3', '2'].map((id) => ({
    id,
    name: i18n.t(`DismantleQuality.name.${id}`),
    icon: getQualityIcon(id),
    iconPath: ResPath.AtlasCommon,
  }));
