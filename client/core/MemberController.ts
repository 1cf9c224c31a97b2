import type { IResponse } from '../../rules/answer';
import type { CampaignType } from '../../rules/campaign';
import type { IMember } from '../../rules/member';
import { getNextStageId } from '../../rules/stage';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { ApiMethods, type BodyOf } from './ApiMethods';
import { BadgeContext } from './BadgeContext';
import { BadgeType } from './BadgeType';
import { ConfigName } from './ConfigName';
import { EventName } from './EventName';
import { features } from './Features';
import { NetManager } from './NetManager';
import { UserContext } from './UserContext';

/** Parts of a member's picture. */
export enum AvatarType {
  Totem = '1',
  Flag = '2',
  Frame = '3',
  Color = '4',
}

export const DefaultAvatar = {
  totem: 'PortraitTotem_03-2x',
  flag: 'PortraitBanner_A_01-2x',
  frame: 'PortraitFrame_01 -2x', // the picture is named with the blank
  color: '#9D88BC',
};

/** The member's own requests, and what the member's records mean. */
export class MemberController {
  static init() {
    vlt.event.on(EventName.ResDataRefreshAvatar, MemberController.onAvatarGained, MemberController);
  }

  /** At midnight. Nobody has asked for it, so nobody is told when the line is down. */
  static refresh(): Promise<IResponse> {
    return NetManager.request(ApiMethods.MemberRefresh, {}, undefined, 'running');
  }
  /** One setting at a time. */
  static updateField(field: BodyOf<typeof ApiMethods.MemberUpdate>): Promise<IResponse> {
    return NetManager.request(ApiMethods.MemberUpdate, field);
  }
  /** Sound ids. */
  static setCurrent(choice: Partial<Pick<IMember['current'], 'mainBgm' | 'whiteNoise'>>): Promise<IResponse> {
    return NetManager.request(ApiMethods.MemberSetCurrent, choice);
  }
  /** Only the switches that changed. */
  static setNotification(switches: Readonly<Record<string, boolean>>): Promise<IResponse> {
    return NetManager.request(ApiMethods.MemberSetNotification, switches);
  }
  static claimOneTimeReward(rewardAction: 'like' | 'rate'): Promise<IResponse> {
    return NetManager.request(ApiMethods.MemberClaimOneTimeReward, { rewardAction });
  }

  /** The pictures and the colour of a member's portrait. */
  static generateAvatarViewModel(avatar: Readonly<Partial<Record<string, string>>> = {}) {
    const row = (type: AvatarType) => vlt.config.get(ConfigName.Avatar, avatar[type]);
    return {
      totem: row(AvatarType.Totem)?.ResourceName || DefaultAvatar.totem,
      flag: row(AvatarType.Flag)?.ResourceName || DefaultAvatar.flag,
      frame: row(AvatarType.Frame)?.ResourceName || DefaultAvatar.frame,
      color: row(AvatarType.Color)?.Colour || DefaultAvatar.color,
    };
  }
  static getAvatarTypeName(type: string): string {
    return i18n.t(`Avatar.type.name.${type}`);
  }
  static getAvatarTypeDesc(type: string): string {
    return i18n.t(`Avatar.type.desc.${type}`);
  }

  /** The stage of the member's next campaign: one further, once their culture has reached it. */
  static getNextStageId(type: CampaignType): string {
    const reached = UserContext.current?.member ?? { stageSingleId: '', stageCoopId: '' };
    const culture = features.MilestoneController.getCultureLevel();
    return getNextStageId(type, reached, culture, { Stage: vlt.config.getAll(ConfigName.Stage) });
  }

  private static onAvatarGained() {
    BadgeContext.updateBadgeState(BadgeType.Setting_Avatar, true);
  }
}
