import { AttributeController } from '../../campaign/AttributeController';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import type { RuneItemViewModel } from './RuneItemView';

const LEAST_SLOTS = 5;

/** Runes: lasting bonuses from ruins. All levels that one has reached work together. */
export class CampaignRuneController {
  static getRuneName(name: string): string {
    return i18n.t(`CampaignRune.name.${name}`);
  }
  static getLevel(runeId: string): number {
    return GameContext.getCampaign()?.oneself.rune?.[runeId]?.level ?? 0;
  }
  /** What each level brings. */
  static getLevels(runeId: string): { level: number; desc: string; active: boolean }[] {
    const row = vlt.config.get(ConfigName.Rune, runeId);
    const reached = CampaignRuneController.getLevel(runeId);
    return (row?.AttributeID ?? []).flatMap((id, i) => {
      const attribute = vlt.config.get(ConfigName.Attribute, id);
      if (!attribute) return [];
      return [{ level: i + 1, desc: AttributeController.getAttributeDesc(attribute), active: i < reached }];
    });
  }

  /** The player's runes, and free places up to five. */
  static getSlots(onClick: RuneItemViewModel['onClick'], selected?: string): RuneItemViewModel[] {
    const owned = Object.entries(GameContext.getCampaign()?.oneself.rune ?? {}).flatMap(([runeId, { level }]) => {
      const row = vlt.config.get(ConfigName.Rune, runeId);
      if (!row) return [];
      const icon = ResPath.AtlasHome + row.IconName;
      return [{ runeId, level, icon, max: level >= row.MaxLevel, selected: runeId === selected, onClick }];
    });
    const free = Math.max(0, LEAST_SLOTS - owned.length);
    return [...owned, ...Array.from({ length: free }, () => ({ empty: true }))];
  }
}
