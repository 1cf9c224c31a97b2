import type { Row } from '../../content/tables/read';
import type { ICampaignAttribute, ICampaignCamp } from '../../rules/campaign';
import { ConfigName } from '../core/ConfigName';
import { vlt } from '../framework/vlt';

const rowOf = (level: number) => vlt.config.get(ConfigName.TownHall, level);

/** The player's own camp. */
export class CampaignCampModel {
  level: number;
  readonly cellId: string;
  attributes: ICampaignAttribute[];
  popAttributes: ICampaignAttribute[];
  private config?: Row<'TownHall'>;

  constructor({ level, cellId, attributes, popAttributes }: ICampaignCamp) {
    this.level = level;
    this.cellId = cellId;
    this.attributes = attributes;
    this.popAttributes = popAttributes;
    this.config = rowOf(level);
  }

  get Config() {
    return this.config;
  }
  /** People that the next level asks for. */
  get upgradeCondition() {
    return this.config?.UpgradeCondition ?? 0;
  }
  get resourceName() {
    return this.config?.ResourceName;
  }
  /** Of the name board, seen from the camp. */
  get boardPosition() {
    return { x: 0, y: this.config?.BoardPosition ?? 0 };
  }
  reachMaxLevel() {
    return !rowOf(this.level + 1);
  }

  updateModel({ level = this.level, attributes, popAttributes }: Partial<ICampaignCamp>) {
    this.level = level;
    this.config = rowOf(level);
    this.attributes = attributes ?? this.attributes;
    this.popAttributes = popAttributes ?? this.popAttributes;
  }
}
