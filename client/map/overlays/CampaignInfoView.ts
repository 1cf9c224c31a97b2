/*
 * Keeps one board per campaign member in a list and fills it anew when members change or a refresh
 * completes. Camera updates take another path: they are reduced to a single event, sent only when
 * the answer to whether the bars are transparent changes. Both work only while the view is
 * enabled.
 */
import type { ICampaignMember } from '../../../rules/campaign';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import { onTap } from '../../engine/touch';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { vlt } from '../../framework/vlt';
import { CampaignCampBoard } from '../CampaignCampBoard';

/** A board over the camp of each member. It also tells the buildings' bars when the map is too far away for them. */
export class CampaignInfoView extends Node {
  private readonly campBoardList = new ListViewCtrl<ICampaignMember, CampaignCampBoard>(createBoard);
  /**
   * Undefined until the first answer, so that one is sent on whether it is true or false.
   */
  private isTransparent?: boolean;

  constructor() {
    super('info');
    this.addChild(this.campBoardList);
  }

  getSelfCampBoard(): Node | undefined {
    return this.campBoardList.itemViews.find(({ belongSelf }) => belongSelf);
  }

  protected override onEnable() {
    vlt.event.on(EventName.CAMPAIGN_MEMBER_CHANGED, this.showBoards, this);
    vlt.event.on(EventName.CAMPAIGN_REFRESH_COMPLETE, this.showBoards, this);
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.checkDistance, this);
    // Events that came while the view was disabled were not heard, so the boards are filled at
    // once.
    this.showBoards();
  }
  protected override onDisable() {
    vlt.event.offs(this);
  }

  private showBoards() {
    this.campBoardList.init(Object.values(GameContext.getCampaign()?.member ?? {}));
  }

  private checkDistance() {
    const isTransparent = CampaignManager.Page?.camera.isBuildingProgressBarTransparent();
    if (isTransparent === undefined || isTransparent === this.isTransparent) return;
    this.isTransparent = isTransparent;
    vlt.event.emit(EventName.CAMPAIGN_BUILDING_PROGRESS_BAR_OPACITY_UPDATE, isTransparent);
  }
}

/** Whoever taps it means the camp below. */
function createBoard() {
  const board = new CampaignCampBoard();
  // The camp is looked up at the tap, not when the board is made, as the board has no member yet
  // at that point.
  onTap(board, () => CampaignManager.Page?.getCampaignCell(board.vm?.camp.cellId ?? '')?.onCellClick());
  return board;
}
