import type { BuildingModel } from '../../campaign/BuildingModel';
import { ConfigName } from '../../core/ConfigName';
import { vlt } from '../../framework/vlt';
import { getAttributeIcon } from '../attributeRows';

/** An effect that a card gains with its stars and levels. */
export interface StarAttribute {
  id: string;
  /** Folder and name. */
  icon: string;
  needStar: number;
  unlockLevel: number;
  /** It lacks stars. */
  locked: boolean;
  active: boolean;
  /** Just switched on: it flies to its place, or waits for its turn. */
  animation: boolean;
}

/** The effects of the card that is shown, and which of them have yet to fly in. */
export class StarAttributes {
  rows: StarAttribute[] = [];
  private readonly queue: StarAttribute[] = [];
  private cardId?: string;

  /** Another card begins anew, and what was cut short is simply there. `isPreview`: nothing is locked. */
  update(building: BuildingModel, isPreview = false) {
    if (!building.id || building.id !== this.cardId || !this.rows.length) this.begin(building, isPreview);
    else for (const row of this.rows) if (!row.active) this.follow(row, building);
  }

  /** The next one that flies. */
  next(): StarAttribute | undefined {
    return this.queue.shift();
  }

  complete(row: StarAttribute) {
    row.animation = false;
    row.active = true;
  }

  private begin(building: BuildingModel, isPreview: boolean) {
    const { StarAttributeID = [], StarAttributeNeedStar = [], StarAttributeNeedLevel = [] } = building.config ?? {};
    this.cardId = building.id;
    this.queue.length = 0;
    this.rows = StarAttributeID.flatMap((id, i): StarAttribute[] => {
      const attribute = vlt.config.get(ConfigName.Attribute, id);
      if (!attribute) return [];
      const [needStar = 0, unlockLevel = 0] = [StarAttributeNeedStar[i], StarAttributeNeedLevel[i]];
      const locked = !isPreview && building.star < needStar;
      const active = !locked && building.level >= unlockLevel;
      return [{ id, icon: getAttributeIcon(attribute), needStar, unlockLevel, locked, active, animation: false }];
    });
  }

  private follow(row: StarAttribute, { star, level }: BuildingModel) {
    if (row.animation) {
      const place = this.queue.indexOf(row);
      if (place >= 0) this.queue.splice(place, 1);
      this.complete(row);
      return;
    }
    row.locked = star < row.needStar;
    if (row.locked || level < row.unlockLevel) return;
    row.animation = true;
    this.queue.push(row);
  }
}
