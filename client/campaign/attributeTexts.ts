/** The sentences about attributes: which values their templates take. */
import type { Row } from '../../content/tables/read';
import { AttributeCategory, AttributeEffectTarget, AttributeType, getAttributeCategory } from '../../rules/attribute';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { Global } from '../core/Global';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import { getQualityTextOutlineColor } from '../toolkit/quality';
import type { LiveRate } from './cellBuffs';

/** Works out what a template may ask for. */
interface Values {
  rate(): LiveRate;
  value(): number;
  interval(seconds: number): string;
  material(id: string, amount: number): string;
  consumed(): string;
}

const signed = GameUtil.signValue;
/** 0.1 is "+10%". */
const percent = (value: number) => GameUtil.toPercent(value, 1, true);

const { green, greenOl, red, redOl } = Global.font;
/** The texts write what is gained in green. */
const asLoss = (text: string) => text.replace(green.toLowerCase(), red).replace(greenOl.toLowerCase(), redOl);

/** Their effect is a number of pieces, or a share. */
const COUNTS: readonly string[] = [
  AttributeType.CLAIM_QUEUE_COUNT,
  AttributeType.BUILD_QUEUE_COUNT,
  AttributeType.BUILDING_LEVEL_LIMIT,
  AttributeType.NPC_QUEST_COUNT,
  AttributeType.TIME_JUMP_LIMIT,
  AttributeType.REMAINS_REFRESH_LIMIT,
];
const SHARES: readonly string[] = [
  AttributeType.CLAIM_TIME_PERCENTAGE,
  AttributeType.CLAIM_PRICE_PERCENTAGE,
  AttributeType.BUILD_PRICE_PERCENTAGE,
  AttributeType.NPC_QUEST_REFRESH_TIME_PERCENTAGE,
  AttributeType.EVENT_OBTAIN_TIME_PERCENTAGE,
  AttributeType.EVENT_DURATION_TIME_PERCENTAGE,
  AttributeType.SCOUT_DISPATCH_PRICE_PERCENTAGE,
  AttributeType.SCOUT_DISPATCH_TIME_PERCENTAGE,
  AttributeType.SETTLEMENT_REFRESH_TIME_PERCENTAGE,
];
/** What a town makes of its own is told by fewer templates than what it earns. */
const HAS_BONUS_TEXT = /^[124]/;

export function fillAttributeText(template: string, row: Row<'Attribute'>, values: Values): string {
  const { Type: type, BaseValue: base } = row;
  const fill = (...filling: unknown[]) => GameUtil.stringFormat(template, ...filling);
  const condition = () => getEffectConditionDesc(row.EffectiveConditionType, row.EffectiveConditionParameter);
  const shift = Number(row.ParameterC?.[0] ?? 0);

  if (COUNTS.includes(type)) return fill(signed(base));
  if (SHARES.includes(type)) return fill(percent(base));
  switch (type) {
    case AttributeType.DEVELOPMENT_RATE:
    case AttributeType.POPULATION_RATE: {
      const { valuePerTick, interval } = values.rate();
      return fill(signed(valuePerTick), values.interval(interval));
    }
    case AttributeType.MATERIAL_RATE: {
      const { valuePerTick, interval } = values.rate();
      const made = values.material(row.ParameterA?.[0] ?? '', valuePerTick);
      return values.consumed() + fill(made, values.interval(interval));
    }
    case AttributeType.PRODUCTION_INCREASE_RATE:
    case AttributeType.PRODUCTION_DECREASE_RATE: {
      const { valuePerTick, interval } = values.rate();
      const sign = type === AttributeType.PRODUCTION_INCREASE_RATE ? '+' : '-';
      return fill(`${sign}${valuePerTick}`, values.interval(interval));
    }
    case AttributeType.POPULATION_LIMIT:
    case AttributeType.PRODUCTION_LIMIT:
    case AttributeType.HAPPINESS:
      return fill(signed(values.value()));
    case AttributeType.POPULATION_EXTRA_EARN:
    case AttributeType.MATERIAL_EXTRA_EARN:
      return fill(condition(), GameUtil.toPercent(base));
    case AttributeType.BUILD_TIME_PERCENTAGE:
      return fill(condition(), percent(base));
    case AttributeType.BUILD_TIME_CLEAR:
      return fill(condition());
    case AttributeType.POPULATION_BUFF_CONDITION:
      return fill(percent(shift));
    case AttributeType.HAPPINESS_BUFF_CONDITION:
      return fill(percent((GameContext.getCampaign()?.populationValue ?? 0) * shift));
    case AttributeType.PRODUCTION_BUFF_CONDITION:
      return fill(signed(shift));
    case AttributeType.SCOUT_DISCOVER_SETTLEMENT_PERCENTAGE:
      return fill(
        scoutNames(row.ParameterA),
        (row.ParameterC ?? []).map((chance) => GameUtil.toPercent(Number(chance), 10000, true)).join(', '),
      );
    default:
      return HAS_BONUS_TEXT.test(type) && type.length === 3 ? fillBonus() : template;
  }

  function fillBonus() {
    switch (getAttributeCategory(type)) {
      case AttributeCategory.BONUS:
        return fill(condition(), signed(base));
      case AttributeCategory.PERCENTAGE:
        return base < 0 ? asLoss(fill(condition(), percent(base))) : fill(condition(), percent(base));
      case AttributeCategory.INTERVAL_BONUS:
        return fill(condition(), (base < 0 ? '-' : '+') + values.interval(Math.abs(base)));
      default:
        return fill(condition(), percent(base));
    }
  }
}

const scoutNames = (ids: readonly string[] = []) =>
  ids
    .flatMap((id) => {
      const scout = vlt.config.get(ConfigName.Scout, id);
      return scout ? i18n.t(`Scout.name.${scout.Name}`) : [];
    })
    .join(', ');

const ageName = (id: string | undefined) =>
  i18n.t(`CampaignAge.name.${vlt.config.get(ConfigName.Age, id)?.Name ?? ''}`);
const typeName = (type: string) => i18n.t(type === '0' ? 'BuildingType.filter.all' : `Building.type.name.${type}`);

/** To which buildings it applies, in words. */
export function getEffectConditionDesc(type = '', list?: readonly string[]): string {
  const template = i18n.t(`Attribute.effectiveCondition.desc.${type}`);
  if (!list) return template;
  const named = (names: readonly string[]) => GameUtil.stringFormat(template, names.join(', '));
  switch (type) {
    case AttributeEffectTarget.SPECIFIC_BUILDING_ID:
      return named(list.flatMap(colouredHouse));
    case AttributeEffectTarget.SPECIFIC_BUILDING_TYPE:
    case AttributeEffectTarget.NEIGHBOURS:
      return named(list.map(typeName));
    case AttributeEffectTarget.SPECIFIC_AGE:
    case AttributeEffectTarget.SPECIFIC_BUILDING_AGE:
      return named(list.filter((id) => vlt.config.get(ConfigName.Age, id)).map(ageName));
    case AttributeEffectTarget.SPECIFIC_BUILDING_BASE_ID:
      return named(list.map((id) => i18n.t(`Building.name.${id}`)));
    case AttributeEffectTarget.SPECIFIC_BUILDING_AGE_AND_TYPE: {
      const [age, building] = list;
      return building === undefined ? template : GameUtil.stringFormat(template, ageName(age), typeName(building));
    }
    default:
      return template;
  }
}

function colouredHouse(id: string): string[] {
  const house = vlt.config.get(ConfigName.House, id);
  if (!house) return [];
  const outline = getQualityTextOutlineColor(house.Quality);
  return [GameUtil.formatWithColor(i18n.t(`Building.name.${house.Name}`), Global.font.white, outline)];
}
