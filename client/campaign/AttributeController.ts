import type { Row } from '../../content/tables/read';
import { AttributeType, getAttributeCategory, getAttributeResource, getLevelAttribute } from '../../rules/attribute';
import { AppContext } from '../core/AppContext';
import { ConfigName } from '../core/ConfigName';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { CurrencyController } from '../toolkit/CurrencyController';
import { GameUtil } from '../toolkit/GameUtil';
import { MaterialController } from '../toolkit/MaterialController';
import { MathUtil } from '../toolkit/MathUtil';
import { TimeUtil } from '../toolkit/TimeUtil';
import { fillAttributeText, getEffectConditionDesc } from './attributeTexts';
import type { BuildingModel } from './BuildingModel';
import { getMapBuildingEarnRate, type LiveRate } from './cellBuffs';

type AttributeRow = Row<'Attribute'>;

export enum AttributeShowType {
  RATE = '1',
  VALUE = '2',
  FORMULA = '3',
  RATE_DEC = '4',
}

const EARN_RATES: readonly string[] = [
  AttributeType.DEVELOPMENT_RATE,
  AttributeType.POPULATION_RATE,
  AttributeType.MATERIAL_RATE,
  AttributeType.PRODUCTION_INCREASE_RATE,
  AttributeType.PRODUCTION_DECREASE_RATE,
];
const LEVEL_RELATED: readonly string[] = [
  AttributeType.DEVELOPMENT_RATE,
  AttributeType.POPULATION_RATE,
  AttributeType.MATERIAL_RATE,
  AttributeType.POPULATION_LIMIT,
  AttributeType.HAPPINESS,
];

const MINUTE = 60;

/** What attributes are worth and how they are told to the player. */
export class AttributeController {
  static getAttributeCategory = getAttributeCategory;
  static getAttributeResource = getAttributeResource;
  static getEffectConditionDesc = getEffectConditionDesc;

  static isEarnRateType(type: string): boolean {
    return EARN_RATES.includes(type);
  }
  static isLevelRelated(type: string): boolean {
    return LEVEL_RELATED.includes(type);
  }

  /** A rate for what is earned, else a number. A building on the map tells what it really earns there. */
  static getAttributeValue(
    row: AttributeRow,
    told?: { value: number; interval?: number },
    building?: BuildingModel | null,
  ): number | LiveRate {
    if (AttributeController.isEarnRateType(row.Type)) return AttributeController.getEarnRate(row, told, building);
    return AttributeController.getPlainValue(row, told, building);
  }

  static getEarnRate(
    row: AttributeRow,
    told?: { value: number; interval?: number },
    building?: BuildingModel | null,
  ): LiveRate {
    const { value, interval = 0 } = told ?? getLevelAttribute(row, building?.level);
    const live = building?.inUse ? getMapBuildingEarnRate(building.cellId, row) : null;
    const rate = live ?? { valuePerTick: value, interval };
    AttributeController.checkConvertEarnRate(rate);
    rate.valuePerTick = Math.floor(MathUtil.strip(rate.valuePerTick));
    return rate;
  }
  static getPlainValue(row: AttributeRow, told?: { value: number }, building?: BuildingModel | null): number {
    const level = AttributeController.isLevelRelated(row.Type) ? building?.level : undefined;
    const { value } = told ?? getLevelAttribute(row, level);
    return row.Type === AttributeType.POPULATION_LIMIT ? Math.floor(MathUtil.strip(value)) : value;
  }

  /** The focus edition tells no rate faster than by the minute. */
  static checkConvertEarnRate(rate: LiveRate) {
    if (!AppContext.IS_FOCUS_EDITION || !rate.interval || rate.interval >= MINUTE) return;
    rate.valuePerTick *= MINUTE / rate.interval;
    rate.interval = MINUTE;
  }

  static formatInterval(seconds: number): string {
    if (AppContext.IS_FOCUS_EDITION) {
      return `${Number((seconds / MINUTE).toFixed(2))}${CurrencyController.getDevelopTimeUnit()}`;
    }
    if (seconds <= MINUTE) return `${Number(seconds.toFixed(1))}${TimeUtil.getSecondUnitLower()}`;
    const whole = Math.round(seconds);
    const rest = whole % MINUTE;
    const minutes = `${Math.floor(whole / MINUTE)}${TimeUtil.getMinuteUnitLower()}`;
    return rest ? `${minutes}${rest}${TimeUtil.getSecondUnitLower()}` : minutes;
  }

  /** What it does, in words. */
  static getAttributeDesc(row: AttributeRow, building?: BuildingModel | null): string {
    return fillAttributeText(i18n.t(`Attribute.desc.${row.Type}`), row, {
      rate: () => AttributeController.getEarnRate(row, undefined, building),
      value: () => AttributeController.getPlainValue(row, undefined, building),
      interval: AttributeController.formatInterval,
      material: AttributeController.getMaterialCountDesc,
      consumed: () => AttributeController.getMaterialConsumeDesc(row),
    });
  }
  static getAttributeValueDesc(showType: string): string {
    return showType === AttributeShowType.FORMULA ? '' : i18n.t(`Attribute.value.desc.${showType}`);
  }

  /** What a tick uses up; nothing for what needs nothing. */
  static getMaterialConsumeDesc({ ParameterB, ParameterC }: AttributeRow): string {
    if (!ParameterB || !ParameterC) return '';
    const materials = ParameterB.map((id, i) =>
      AttributeController.getMaterialCountDesc(id, Number(ParameterC[i] ?? 0)),
    );
    return GameUtil.stringFormat(i18n.t('Attribute.desc.materialConsume'), materials.join(', '));
  }
  static getMaterialCountDesc(id: string, amount: number): string {
    const name = vlt.config.get(ConfigName.Material, id)?.Name ?? '';
    return `${MaterialController.getMaterialName(name)}*${amount}`;
  }
}
