import { TEAM_SIZE } from '../../../rules/setting';
import { MemberController } from '../../core/MemberController';
import { Box } from '../../engine/box';
import { middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { PlayerAvatarView } from '../../toolkit/PlayerAvatarView';
import type { CampaignCoopInfo } from '../settings/CampaignCoopController';

/** Who is in a team, and the places that are still free. */
export class SeatsView extends Box {
  constructor(private readonly size: number) {
    super({ flexDirection: 'row', gap: size / 12, flexShrink: 0 });
  }

  show(members: CampaignCoopInfo['member']) {
    for (const old of this.children.slice()) old.destroy();
    for (const [shortId, { avatar, cultureLevel }] of Object.entries(members)) {
      const player = new PlayerAvatarView(this.size);
      player.initItemView({ ...MemberController.generateAvatarViewModel(avatar), shortId, cultureLevel });
      this.add(player);
    }
    for (let free = TEAM_SIZE - Object.keys(members).length; free > 0; free--) this.add(this.freeSeat());
  }

  private freeSeat() {
    const seat = new Box({ width: this.size, height: this.size * 1.14, ...middle, back: 'ui/slot' });
    return seat.add(sign('plus', this.size * 0.4, { tint: '#C9A27A' }));
  }
}
