import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import type { Place } from '../../engine/space';

/** What an actor knows of the cell it is in: the map's view of that cell. */
export interface MapCell {
  readonly model: Pick<CampaignCellModel, 'id' | 'cellConfig' | 'ownerId'>;
  readonly GridPosition: Place;
  /** The same place on ground that may be raised. */
  readonly GroundPosition: Place;
}
