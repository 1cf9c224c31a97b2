/*
 * Foretells and shows what a building would bring on a given cell. show() empties the strip, has
 * the rules work out the gain from campaign, player and cell, turns it into entries and draws the
 * first five, with a line on the building's first effect below. Without a building, or while
 * campaign or player is absent, a hint stands there instead.
 */
import { type Gain, getGain } from '../../../rules/gain';
import { AttributeController } from '../../campaign/AttributeController';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { getRulebook } from '../../campaign/rulebook';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { Box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { text } from '../../framework/LocalizedLabel';
import { middle } from '../../framework/look/shapes';
import { plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { MaterialController } from '../../toolkit/MaterialController';
import { ResPath } from '../../toolkit/ResPath';

const MINUTE = 60;
const HOUR = 3600;
/** More would be too small to read; what matters most comes first. */
const MOST = 5;

interface Entry {
  icon: string;
  amount: number;
  /** Seconds in which it comes, if it comes again and again. */
  time?: number;
}

/**
 * What the town gains by a card where it would stand, with neighbours, land and surroundings counted, and what the card is
 * known for.
 */
export class GainStrip extends Box {
  constructor() {
    super({ name: 'gains', height: 112, gap: 4, flexShrink: 0, ...middle });
  }

  show(building?: BuildingModel, cellId = '') {
    // A copy is walked, as destroying a child may change the list of children.
    for (const old of this.children.slice()) old.destroy();
    const gain = building && foretell(building, cellId);
    if (!gain) {
      this.add(text('CampaignConstructView.tip.noSelect', { size: 'note' }));
      return;
    }
    // entriesOf has dropped the tiny amounts already, so they take none of the five places.
    // Development, two materials, room, people and workers make six entries, and workers, the
    // last, is cut.
    const entries = entriesOf(gain).slice(0, MOST).map(showEntry);
    this.add(row({ alignSelf: 'stretch', height: 68, justifyContent: 'space-evenly' }, entries), knownFor(building));
  }
}

/** The first of its effects, with the level at which it begins. */
function knownFor({ config, level }: BuildingModel) {
  const effect = vlt.config.get(ConfigName.Attribute, config?.StarAttributeID[0]);
  const from = config?.StarAttributeNeedLevel[0] ?? 0;
  if (!effect) return undefined;
  return row(
    { gap: 8, justifyContent: 'center' },
    level < from && plate(`LV ${from}`),
    richText(AttributeController.getAttributeDesc(effect), { size: 'note' }),
  );
}

function foretell(building: BuildingModel, cellId: string): Gain | undefined {
  const [campaign, player] = [GameContext.getCampaign(), GameContext.getMember()];
  if (!campaign || !player) return undefined;
  const { map, mapRadius, cellBuffList, celebritySetBuff, timeJumpExpiredAt, ageId: age, oneself } = campaign;
  const town = { map, mapRadius, cellBuffList, celebritySetBuff, timeJumpExpiredAt, age };
  return getGain(town, oneself, player, building, cellId, getRulebook());
}

/**
 * The order of the entries decides what is cut. Development is given by the minute, materials and
 * people by the hour; room, happiness and workers have no interval.
 */
function entriesOf({ development, people, room, happiness, workers, material }: Gain): Entry[] {
  const goods = Object.entries(material).map(([id, amount]) => ({
    icon: ResPath.AtlasMaterial + (MaterialController.getMaterialIcon(id) ?? ''),
    amount,
    time: HOUR,
  }));
  // Workers are a cost and get a minus. Amounts under 0.1 either way are dropped: 0.05 goes, -2
  // stays.
  return [
    { icon: 'icon/flame', amount: development, time: MINUTE },
    ...goods,
    { icon: 'icon/house', amount: room },
    { icon: 'icon/smile', amount: happiness },
    { icon: 'icon/people', amount: people, time: HOUR },
    ...(GameContext.isFunctionOpen_PopulationBuff() ? [{ icon: 'icon/people', amount: -workers }] : []),
  ].filter(({ amount }) => Math.abs(amount) >= 0.1);
}

function showEntry({ icon, amount, time }: Entry) {
  // Formatted without its sign, which is put back in front: -3 becomes the text for 3 with a
  // minus, in red ink, while a gain gets a plus.
  const value = GameUtil.toUnitString(Math.abs(amount));
  return row(
    { gap: 4, flexShrink: 0 },
    sign(icon, 44),
    column(
      {},
      label((amount < 0 ? '-' : '+') + value, { look: amount < 0 ? 'redInk' : 'brown' }),
      time !== undefined && richText(AttributeController.formatInterval(time), { size: 'note' }),
    ),
  );
}
