import type { ICampaignMember } from '../../rules/campaign';
import { CampaignResource } from '../../rules/items';
import { CampaignCampController } from '../campaign/CampaignCampController';
import { CampaignConst } from '../campaign/CampaignConst';
import { CampaignManager } from '../campaign/CampaignManager';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { MemberController } from '../core/MemberController';
import { Panel } from '../engine/picture';
import type { Place } from '../engine/space';
import { stopTweens, tween } from '../engine/tween';
import { ListViewItemView } from '../framework/ListViewCtrl';
import { vlt } from '../framework/vlt';
import { ResPath } from '../toolkit/ResPath';
import { Overlay } from './cells/Overlay';
import { MapPicture } from './MapPicture';

/** Over the middle of its cell. */
const ABOVE = 205;
const WIDTH = { near: 112, far: 84 };
const FAR = 0.75;
const ICON = 0.6;
const HEIGHT = 84;

/** The board over a member's camp: the own one tells what there is to do, the others whose they are. */
export class CampaignCampBoard extends ListViewItemView<ICampaignMember> {
  private readonly board = new Panel('ui/nameplate-white');
  private readonly boardIcon = new MapPicture();
  private readonly avatar = new Overlay(() => this.addAvatar());
  private campWorldPos: Place = { x: 0, y: 0 };
  private selfCamp = false;

  constructor() {
    super({ left: 0, top: 0, width: WIDTH.near, height: HEIGHT });
    this.addChild(this.board, this.boardIcon);
  }

  get belongSelf() {
    return this.selfCamp;
  }

  protected override showItem({ shortId, camp, color, avatar }: ICampaignMember) {
    this.selfCamp = shortId === GameContext.getMember()?.shortId;
    const { x = 0, y = 0 } = GameContext.getCampaign()?.getGridPosition(camp.cellId) ?? {};
    this.campWorldPos = { x, y: y + ABOVE };
    this.board.tint = CampaignConst.MEMBER_OUTLINE_COLORS[color] ?? '#ffffff';
    if (this.selfCamp) {
      this.avatar.remove();
      this.showCampInfo();
    } else {
      this.boardIcon.path = '';
      if (features.PlayerAvatarView)
        this.avatar.get().initItemView({ ...MemberController.generateAvatarViewModel(avatar), shortId });
    }
    this.place();
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.place, this);
    vlt.event.on(EventName.CAMPAIGN_AGE_CHANGED, this.showCampInfo, this);
    vlt.event.on(EventName.CAMPAIGN_TASK_REFRESH, this.showCampInfo, this);
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.onResChange, this);
    this.showCampInfo();
  }
  private onResChange(_name: string, resources?: readonly string[]) {
    if (!resources || resources.includes(CampaignResource.Population)) this.showCampInfo();
  }

  private showCampInfo() {
    const campaign = GameContext.getCampaign();
    if (!this.selfCamp || !campaign) return;
    const hasTask = CampaignCampController.showTaskBadge();
    const canUpgrade = !campaign.isTutorial() && campaign.canCampUpgrade();
    const todo = (hasTask && 'icon/scroll') || (canUpgrade && 'icon/rise');
    const path = todo || ResPath.AtlasCommon + campaign.age.icon;
    if (path === this.boardIcon.path) return;
    this.boardIcon.path = path;
    stopTweens(this.boardIcon);
    this.boardIcon.uniformScale = ICON;
    if (!todo) return;
    const beat = tween(this.boardIcon)
      .to(0.4, { uniformScale: ICON * 1.15 })
      .to(0.4, { uniformScale: ICON })
      .delay(1.2);
    tween(this.boardIcon).repeatForever(beat).start();
  }
  protected override onDisable() {
    super.onDisable();
    stopTweens(this.boardIcon);
    this.boardIcon.path = '';
  }

  protected override onResize() {
    this.place();
  }
  private place() {
    const camera = CampaignManager.Page?.camera;
    if (!camera) return;
    const { x, y } = camera.toScreen(this.campWorldPos);
    this.posX = x;
    this.posY = y;
    this.board.resize(camera.zoomRatio < FAR ? WIDTH.far : WIDTH.near, HEIGHT);
  }

  private addAvatar() {
    if (!features.PlayerAvatarView) throw new Error('no portraits are there');
    return this.addChild(new features.PlayerAvatarView());
  }
}
