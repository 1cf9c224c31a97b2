import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { vlt } from '../../framework/vlt';

const RISE = 60;

/** A panel about one place of the map, which stays in sight above it. */
export abstract class MapPanelPage extends AlertPage {
  protected cellId = '';

  /** The map moves the place to where it is seen. */
  protected focusPlace(cellId: string) {
    this.cellId = cellId;
    CampaignManager.HideMainInterface();
    vlt.event.emit(EventName.CAMPAIGN_CELL_PREVIEW_FOCUS, cellId);
  }

  override onExit(_args?: unknown, done?: () => void) {
    CampaignManager.showMainInterface();
    vlt.event.emit(EventName.CAMPAIGN_CELL_PREVIEW_EXIT, this.cellId);
    done?.();
  }

  /** Nothing lies between the player and the map. */
  override set isDark(_on: boolean) {
    super.isDark = false;
  }

  override appear() {
    const { board } = this;
    if (!board) return;
    stopTweens(board);
    Object.assign(board, { posY: -RISE, opacity: 0 });
    tween(board).to(0.2, { posY: 0, opacity: 255 }, { easing: 'sineOut' }).start();
  }
}
