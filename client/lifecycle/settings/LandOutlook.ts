import { createCampaign } from '../../../rules/create';
import { CampaignCellModel } from '../../campaign/CampaignCellModel';
import type { CampaignSetting } from '../../campaign/campaignRequests';
import { getRulebook } from '../../campaign/rulebook';
import { GameContext } from '../../core/GameContext';
import type { BoxStyle, Piece } from '../../engine/box';
import { LandWindow } from '../../map/LandWindow';

/** A land such as these settings bring, seen from above. Which one it will be, only the server knows. */
export class LandOutlook extends LandWindow {
  constructor(style: BoxStyle, ...pieces: Piece[]) {
    super({ zoom: 0.27, ...style }, ...pieces);
  }

  show(setting: CampaignSetting) {
    const member = GameContext.getMember();
    if (!member) return;
    const seed = `outlook ${Object.values(setting).join(' ')}`;
    const options = { id: seed, shortId: seed, stageId: '', setting: { ...setting }, now: 0 };
    const { map, mapRadius, member: members } = createCampaign(options, member, getRulebook());
    const cells = Object.values(map).map((cell) => new CampaignCellModel(cell));
    this.showLand(cells, mapRadius, members[member.shortId]?.camp.cellId ?? '');
  }
}
