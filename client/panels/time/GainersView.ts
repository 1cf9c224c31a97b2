import type { ICampaignMember } from '../../../rules/campaign';
import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { type Box, column } from '../../engine/box';
import { Plate } from '../../framework/look/signs';
import { Valley } from '../../framework/look/Valley';
import { GameUtil } from '../../toolkit/GameUtil';
import { PlayerAvatarView } from '../../toolkit/PlayerAvatarView';

const SIZES = { own: 150, mate: 104 };

/** The valley at dusk, and who gains how much time. */
export class GainersView extends Valley {
  private gainers: Box[] = [];

  constructor() {
    super({
      ...{ mood: 'evening', from: 668, zoom: 0.76, height: 330, flexShrink: 1, minHeight: 220 },
      ...{ flexDirection: 'row', gap: 28, justifyContent: 'center', alignItems: 'center' },
    });
  }

  /** The player stands in the middle. */
  show() {
    for (const old of this.gainers) old.destroy({ children: true });
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const mates = Object.values(campaign.member).filter(({ shortId }) => shortId !== campaign.selfShortId);
    const [first, ...others] = mates.map((mate) => gainer(mate, false));
    this.gainers = [...(first ? [first] : []), gainer(campaign.oneself, true), ...others];
    this.add(this.gainers);
  }
}

function gainer({ avatar }: ICampaignMember, isOwn: boolean) {
  const { timeJumpEarningTime, timeJumpTeammateEarningTime } = GameContext.serverConfig.campaign;
  const minutes = isOwn ? timeJumpEarningTime : timeJumpTeammateEarningTime;
  const time = AppContext.IS_FOCUS_EDITION
    ? GameUtil.getMinuteUnitStr(minutes, false, false)
    : GameUtil.getHourUnitStr(minutes / 60, false, false);
  const portrait = new PlayerAvatarView(isOwn ? SIZES.own : SIZES.mate);
  portrait.initItemView(MemberController.generateAvatarViewModel(avatar));
  return column(
    { alignItems: 'center' },
    portrait,
    new Plate(`+${time}`, { height: 48, marginTop: -14, paddingHorizontal: 16 }),
  );
}
