import type { ICampaignMember, IConsumable } from '../../../rules/campaign';
import { ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { AwaitTo } from '../../framework/AwaitTo';
import { i18n } from '../../framework/LanguageData';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { GameUtil } from '../../toolkit/GameUtil';
import { PlayerAvatarView } from '../../toolkit/PlayerAvatarView';
import { GainsView } from './GainsView';

export interface TimeJumpResult {
  /** The player's own jump; else what others did for him. */
  self: boolean;
  rewards: readonly IConsumable[];
  /** Milliseconds. */
  incProcessTime?: number;
}

/** What a jump through time has brought. */
export class TimeJumpResultView extends AlertPage {
  readonly pageId = PageID.TimeJumpResultView;
  private readonly desc = richText('', { align: 'center', lines: 4 });
  private readonly givers = row({ gap: 28, justifyContent: 'center' });
  private readonly gains = new GainsView();
  private readonly okBtn = mainButton('TimeJumpResult.btn.ok').addClickListener(this.onCloseBtnClick, this);
  protected override readonly board = popup({ title: '' }, this.givers, this.desc, this.gains, actions(this.okBtn));

  override onEnter({ self, rewards }: TimeJumpResult) {
    if (this.board.ribbon) {
      this.board.ribbon.string = i18n.t(self ? 'TimeJumpResult.title' : 'TimeJumpResult.title.teamMember');
      this.board.ribbon.rank = self ? 'red' : 'blue';
    }
    this.desc.string = self ? describeOwnJump() : i18n.t('TimeJumpResult.desc.teamMember');
    this.gains.show(rewards);
    this.showGivers(self ? [] : GameContext.getCampaign()?.oneself.helpedBy);
    if (self) return;
    const refresh = NetManager.request(ApiMethods.CampaignRefresh, { refreshDevelop: true }, undefined, false);
    AwaitTo.wait(refresh, true, 'what the team has earned');
  }

  /** Who has left since is not known any more. */
  private showGivers(shortIds: readonly string[] = []) {
    for (const old of [...this.givers.children]) old.destroy({ children: true });
    const { member = {} } = GameContext.getCampaign() ?? {};
    const mates = shortIds.flatMap((shortId) => member[shortId] ?? []);
    this.givers.add(mates.map(giver));
    this.givers.active = mates.length > 0;
  }

  override onCloseBtnClick() {
    this.gains.fly();
    super.onCloseBtnClick();
  }
}

function giver({ avatar, name }: ICampaignMember) {
  const portrait = new PlayerAvatarView(110);
  portrait.initItemView(MemberController.generateAvatarViewModel(avatar));
  return column({ alignItems: 'center', gap: 6, maxWidth: 260 }, portrait, label(name, { look: 'title' }));
}

function describeOwnJump() {
  const { timeJumpEarningTime: minutes } = GameContext.serverConfig.campaign;
  if (!AppContext.IS_FOCUS_EDITION) return GameUtil.stringFormat(i18n.t('TimeJumpResult.desc'), minutes / 60);
  return GameUtil.stringFormat(GameUtil.handleIconString(i18n.t('TimeJumpResult.desc.focus')), minutes);
}
