import type { ICampaignMember } from '../../rules/campaign';
import { CampaignResource } from '../../rules/items';
import { CampaignCampController } from '../campaign/CampaignCampController';
import { CampaignConst } from '../campaign/CampaignConst';
import { CampaignManager } from '../campaign/CampaignManager';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { MemberController } from '../core/MemberController';
import { FrameAnimation } from '../engine/frames';
import { Panel } from '../engine/picture';
import type { Place } from '../engine/space';
import { ListViewItemView } from '../framework/ListViewCtrl';
import { middle } from '../framework/look/shapes';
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
  private readonly actor = new FrameAnimation('anim/camp/Camp');
  private readonly avatar = new Overlay(() => this.addAvatar());
  private campWorldPos: Place = { x: 0, y: 0 };
  private selfCamp = false;

  constructor() {
    super({ left: 0, top: 0, width: WIDTH.near, height: HEIGHT, ...middle });
    this.boardIcon.uniformScale = ICON;
    this.actor.posY = 4;
    this.addChild(this.board, this.boardIcon, this.actor);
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
      this.actor.active = false;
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
    this.actor.active = hasTask || canUpgrade;
    this.boardIcon.path = this.actor.active ? '' : ResPath.AtlasCommon + campaign.age.icon;
    this.actor.uniformScale = hasTask ? 1 : 0.5;
    if (this.actor.active) this.actor.play(hasTask ? 'camp_task' : 'camp_arrow', true, false);
  }
  protected override onDisable() {
    super.onDisable();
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
