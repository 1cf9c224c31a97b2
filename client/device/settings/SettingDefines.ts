import { i18n } from '../../framework/LanguageData';
import { MOST_ICONS, MOST_VILLAGERS } from '../../toolkit/displayOptions';
import { getGpuInfo } from './GpuUtil';

/** What is rewarded once. */
export enum RewardAction {
  LIKE = 'like',
  RATE = 'rate',
}

export enum SettingFunction {
  Notice = 0,
  Account = 1,
  Music = 2,
  Language = 3,
  Notification = 4,
  Optimize = 5,
  Community = 6,
  Review = 7,
  Privacy = 8,
  LikeUs = 9,
  Display = 10,
  AdTest = 11,
}

/** What the map shows. */
export enum DisplaySettingType {
  Weather = 'weather',
  Light = 'light',
  Resources = 'resources',
  Npc = 'npc',
}

/** The number of the chosen option of each. */
export type DisplaySetting = Record<DisplaySettingType, number>;

/** From this score on a device draws all that there is. */
const STRONG_DEVICE = 1000;

export const DisplaySettingConst = {
  RESOURCES_VALUES: MOST_ICONS,
  NPC_VALUES: MOST_VILLAGERS,

  getOptionList(type: DisplaySettingType): number[] {
    if (type === DisplaySettingType.Resources) return [...DisplaySettingConst.RESOURCES_VALUES.keys()];
    return type === DisplaySettingType.Npc ? [...DisplaySettingConst.NPC_VALUES.keys()] : [0, 1];
  },

  /** An option that does not exist counts as the first. */
  getAttributeValue(type: DisplaySettingType, index: number): number {
    const { RESOURCES_VALUES, NPC_VALUES } = DisplaySettingConst;
    if (type === DisplaySettingType.Resources) return RESOURCES_VALUES[index] ?? RESOURCES_VALUES[0];
    return type === DisplaySettingType.Npc ? (NPC_VALUES[index] ?? NPC_VALUES[0]) : index;
  },

  getAttributeDisplay(type: DisplaySettingType, index: number): string {
    if (type !== DisplaySettingType.Resources) return String(DisplaySettingConst.getAttributeValue(type, index));
    return i18n.t(`DisplaySetting.option.${index < 1 ? 'low' : 'high'}`);
  },

  getDefaultSetting(): DisplaySetting {
    const isStrong = getGpuInfo().gpuScore >= STRONG_DEVICE;
    return { weather: 1, light: 1, resources: isStrong ? 1 : 0, npc: isStrong ? 2 : 0 };
  },
};
