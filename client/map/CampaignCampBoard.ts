import type { ICampaignMember } from '../../rules/campaign';
import { CampaignResource } from '../../rules/items';
import { CampaignCampController } from '../campaign/CampaignCampController';
import { CampaignManager } from '../campaign/CampaignManager';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { MemberController } from '../core/MemberController';
import { FrameAnimation } from '../engine/frames';
import { Node } from '../engine/node';
import { FreePicture, Panel } from '../engine/picture';
import type { Place } from '../engine/space';
import { ListViewItemView } from '../framework/ListViewCtrl';
import { vlt } from '../framework/vlt';
import { PlayerAvatarView } from '../toolkit/PlayerAvatarView';
import { ResPath } from '../toolkit/ResPath';
import { Overlay } from './cells/Overlay';

/** From the middle of the camp to the foot of the board, at least: tall halls need more. */
const ABOVE = 160;
const WIDTH = { near: 232, far: 168 };
const FAR = 0.75;
const HEIGHT = 72;
/** The ends of the ribbon flutter beyond its box. */
const ENDS = 38;
const ICON = 0.62;
const ribbons = ['white', 'red', 'blue', 'purple', 'green', 'gold', 'white'];

/** The board over a member's camp: the own one tells what there is to do, the others whose they are. */
export class CampaignCampBoard extends ListViewItemView<ICampaignMember> {
  private readonly boardTrans = new Node('board');
  private readonly boardSprite = new Panel();
  private readonly boardIcon = new FreePicture();
  private readonly actor = new FrameAnimation('anim/camp/Camp');
  private readonly avatar = new Overlay(() => this.boardTrans.addChild(new PlayerAvatarView()));
  private campWorldPos: Place = { x: 0, y: 0 };
  private selfCamp = false;

  constructor() {
    super({ left: 0, top: 0, width: WIDTH.near, height: HEIGHT });
    this.boardTrans.posY = HEIGHT / 2;
    this.boardIcon.uniformScale = ICON;
    this.actor.posY = 4;
    this.boardTrans.addChild(this.boardSprite, this.boardIcon, this.actor);
    this.addChild(this.boardTrans);
  }

  get belongSelf() {
    return this.selfCamp;
  }

  protected override showItem({ shortId, camp, color, avatar }: ICampaignMember) {
    this.selfCamp = shortId === GameContext.getMember()?.shortId;
    const { x = 0, y = 0 } = GameContext.getCampaign()?.getGridPosition(camp.cellId) ?? {};
    const { BoardPosition = 0 } = vlt.config.get(ConfigName.TownHall, camp.level) ?? {};
    this.campWorldPos = { x, y: y + Math.max(ABOVE, BoardPosition) };
    this.boardSprite.path = `ui/ribbon-${ribbons[color] ?? 'white'}`;
    if (this.selfCamp) {
      this.avatar.remove();
      this.showCampInfo();
    } else {
      this.showSign('');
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
    if (CampaignCampController.showTaskBadge()) this.showSign('', 'camp_task');
    else if (!campaign.isTutorial() && campaign.canCampUpgrade()) this.showSign('', 'camp_arrow', 0.5);
    else this.showSign(ResPath.AtlasCommon + campaign.age.icon);
  }

  /** A picture at rest, or a clip that goes on when it is running already. */
  private showSign(icon: string, clip?: string, scale = 1) {
    this.boardIcon.path = icon;
    this.actor.active = clip !== undefined;
    if (!clip) return;
    this.actor.uniformScale = scale;
    this.actor.play(clip, true, false);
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
    this.boardSprite.resize((camera.zoomRatio < FAR ? WIDTH.far : WIDTH.near) - 2 * ENDS, HEIGHT);
  }
}
