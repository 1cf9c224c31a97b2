import { CampaignCellState } from '../../../rules/cell';
import { gems } from '../../../rules/items';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CampaignReclaimController } from '../../campaign/CampaignReclaimController';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { PageEvent } from '../../core/PageManager';
import { column, row } from '../../engine/box';
import { settleLayouts } from '../../engine/flex';
import { Node } from '../../engine/node';
import { DRAG, onTouch, screen, type Touch, touchArea } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { button, IconButton } from '../../framework/look/buttons';
import { GAP, notch } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import type { CampaignGridCell } from '../../map/cells/CampaignGridCell';
import { askLoss } from '../../toolkit/askLoss';
import { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { BuildingController } from '../BuildingController';
import { OperationSign } from './OperationSign';

const { PRE_CLAIM, IN_CLAIM, PRE_BUILD, IN_BUILD, BUILT } = CampaignCellState;
/** These may open over the board. */
const WELCOME: ReadonlySet<PageID> = new Set([
  PageID.BuildingOperationView,
  PageID.CommonAlert,
  PageID.TutorialPage,
  PageID.WaitingAlert,
  PageID.TinyTipsPage,
]);
/** What the home screen covers; its gifts are wider than its ways. */
const EDGE = { top: 330, foot: 320, left: 176, right: 126 };
/** Of a new player's home screen. */
const HEAD = 210;
const ROOM = 700;

/** What it needs of the map's cell. */
type Shown = Pick<
  CampaignGridCell,
  'model' | 'GroundPosition' | 'showLight' | 'clearLight' | 'setBuildingProgressbarVisible' | 'setOperationViewVisible'
>;

/** Stands over a cell of the map: the sign above it, what can be done below. */
export class BuildingOperationView extends BasePage {
  readonly pageId = PageID.BuildingOperationView;
  private cell?: Shown;
  private sign?: OperationSign;
  private playAnim = false;
  /** Of the map, while it gives way. */
  private readonly way = { gone: 0 };
  /** The finger that came down beside the board. */
  private finger?: number;

  /** Its foot is that of the sign. */
  private readonly above = column({ height: ROOM, justifyContent: 'flex-end', alignItems: 'center' });
  private readonly recoverBtn = new IconButton('bag', 'sand', { name: 'recoverBtn' }).addClickListener(
    this.remove,
    this,
  );
  private readonly flipBtn = new IconButton('mirror', 'blue', { name: 'flipBtn' }).addClickListener(this.flip, this);
  readonly detailBtn = button('CampaignConstructView.btn.detail', 'green', {
    name: 'detailBtn',
    paddingHorizontal: 44,
  }).addClickListener(this.openCard, this);
  private readonly cancelBtn = button('', 'red', { name: 'cancelBtn' }).addClickListener(this.cancel, this);
  private readonly skipBtn = new CurrencyButton('BuildingOperation.btn.skip', 'blue', {
    name: 'skipBtn',
  }).addClickListener(this.skip, this);
  private readonly btns = row(
    { name: 'btns', gap: GAP },
    ...[this.recoverBtn, this.flipBtn, this.detailBtn, this.cancelBtn, this.skipBtn],
  );
  protected override readonly board = new Node('board');

  constructor() {
    super();
    this.board.addChild(this.above, this.btns);
    onTouch(this, {
      start: ({ id }) => {
        this.finger = id;
      },
      move: (touch) => this.drag(touch),
      end: (touch) => this.release(touch),
      cancel: () => {
        this.finger = undefined;
      },
    });
  }

  protected override addListeners() {
    vlt.event.on(PageEvent.PAGE_OPEN, this.onPageOpen, this);
    vlt.event.on(EventName.CAMPAIGN_CELL_OPERATION_CLOSE, this.onCellDone, this);
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.place, this);
  }
  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }

  override onEnter(cell: Shown) {
    this.leaveCell();
    this.cell = cell;
    cell.setBuildingProgressbarVisible(false);
    cell.setOperationViewVisible(true);
    cell.showLight();
    this.sign?.destroy();
    this.sign = new OperationSign(cell.model, this.building ?? null);
    this.above.add(this.sign);
    this.showButtons();
    settleLayouts();
    this.place();
    this.bringIntoView();
    this.playAnim = true;
    stopTweens(this.board);
    this.board.uniformScale = 0.2;
    tween(this.board)
      .to(0.1, { uniformScale: 1 }, { easing: 'sineIn' })
      .call(() => {
        this.playAnim = false;
      })
      .start();
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.leaveCell();
    done?.();
  }
  private leaveCell() {
    this.cell?.clearLight();
    this.cell?.setBuildingProgressbarVisible(true);
    this.cell?.setOperationViewVisible(false);
    this.cell = undefined;
  }

  private get building() {
    return this.cell?.model.building;
  }
  private get camera() {
    return CampaignManager.Page?.camera;
  }

  /** For the guide, which points at the board and speaks below it: so much of the screen's foot is its own. */
  moveToCenter(foot: number) {
    this.bringIntoView(foot);
  }

  private place() {
    const { cell, camera } = this;
    if (!cell || !camera) return;
    const { x, y } = camera.toScreen(cell.GroundPosition);
    const zoom = camera.zoomRatio;
    Object.assign(this.board, { posX: x, posY: y });
    this.above.posY = 40 + 200 * zoom + ROOM / 2;
    this.btns.posY = -70 - 140 * zoom;
  }

  /** The map gives way until all of the board can be seen, on low phones up to the purse. */
  private bringIntoView(foot = EDGE.foot) {
    const { posX, posY } = this.board;
    const half = { x: screen.width / 2, y: screen.height / 2 };
    const most = half.y - EDGE.top - notch.top - (this.above.posY - ROOM / 2) - (this.sign?.boxHeight ?? 0) - 30;
    const least = foot - half.y - this.btns.posY + 48;
    const wide = Math.max(this.btns.boxWidth, this.sign?.boxWidth ?? 0) / 2;
    const left = EDGE.left + wide - half.x;
    const right = Math.max(left, half.x - EDGE.right - wide);
    const shift = {
      x: Math.max(left, Math.min(right, posX)) - posX,
      y: Math.min(most + EDGE.top - HEAD, Math.max(least, Math.min(most, posY))) - posY,
    };
    if (!shift.x && !shift.y) return;
    let done = 0;
    stopTweens(this.way);
    this.way.gone = 0;
    const onUpdate = (share: number) => {
      this.camera?.move({ x: shift.x * (share - done), y: shift.y * (share - done) });
      done = share;
    };
    tween(this.way).to(0.2, { gone: 1 }, { onUpdate }).start();
  }

  private showButtons() {
    const { model } = this.cell ?? {};
    if (!model) return;
    const { state } = model;
    const isOwn = model.belongSelf() || state === PRE_CLAIM || state === IN_CLAIM;
    const isVeteran = GameContext.hasResetCampaignOnce();
    const isFocus = AppContext.IS_FOCUS_EDITION;
    const isBuilt = state === BUILT;
    const { building } = this;
    this.recoverBtn.active = isBuilt && isVeteran;
    this.flipBtn.active = isBuilt && isVeteran;
    this.detailBtn.active = isBuilt;
    this.detailBtn.hasAlert =
      isBuilt &&
      building !== undefined &&
      building !== null &&
      (BuildingController.canBuildingLevelUp(building) || BuildingController.canBuildingStarUp(building));

    const canCancel =
      state === PRE_BUILD || (state === PRE_CLAIM && isVeteran) || (state === IN_BUILD && (isVeteran || !isFocus));
    this.cancelBtn.active = isOwn && canCancel;
    this.cancelBtn.string = i18n.t(`BuildingOperation.btn.${state === PRE_CLAIM ? 'cancelPreClaim' : 'cancelBuild'}`);

    const { completeClaimCost, completeBuildCost } = GameContext.serverConfig.campaign;
    this.skipBtn.active = isOwn && !isFocus && (state === IN_CLAIM || state === IN_BUILD);
    const value = state === IN_CLAIM ? completeClaimCost : completeBuildCost;
    this.skipBtn.init([gems(value)]);
  }

  // What can be done. The board never waits for an answer.
  private cancel() {
    const { model } = this.cell ?? {};
    const { id } = this.building ?? {};
    if (!model) return;
    if (model.state === PRE_CLAIM) {
      void CampaignReclaimController.cancelClaimLand(model.id);
      return this.closePage();
    }
    if (!id) return;
    const stop = () => {
      void BuildingController.cancelConstructBuilding(id, model.id);
      this.closePage();
    };
    if (model.state === PRE_BUILD) stop();
    if (model.state === IN_BUILD) askLoss('BuildingCancel', stop);
  }

  private skip() {
    const { model } = this.cell ?? {};
    if (!model) return;
    if (!this.skipBtn.IsActive) return GameContext.showTips(i18n.t('Currency.tip.notEnough.gem'));
    const now = GameContext.getCampaign()?.getNowTime() ?? 0;
    const isClaim = model.state === IN_CLAIM;
    const end = isClaim ? model.claimEndTime : model.buildEndTime;
    if (!end || end <= now) return; // it is over, the map will say so
    void (isClaim ? CampaignReclaimController.completeClaim(model.id) : BuildingController.completeBuild(model.id));
    this.closePage();
  }

  private remove() {
    const id = this.cell?.model.id;
    if (!id) return;
    askLoss('BuildingDestroy', () => {
      void BuildingController.destroyBuilding(id);
      this.closePage();
    });
  }
  private flip() {
    if (this.cell) void BuildingController.flipBuilding(this.cell.model.id);
  }
  private openCard() {
    const { building } = this;
    if (!building || !this.cell) return;
    vlt.ui.open(PageID.BuildingDetailPage, { building, cellId: this.cell.model.id });
  }

  private onPageOpen(_name: string, id: PageID) {
    if (!WELCOME.has(id)) this.closePage();
  }
  private onCellDone(_name: string, id?: string) {
    if (id === this.cell?.model.id) this.closePage();
  }

  // Beside the board a drag moves the map, a tap closes, and on another house it counts for that one.
  private drag({ id, dx, dy, travel }: Touch) {
    if (id === this.finger && travel > DRAG) this.camera?.move({ x: dx, y: dy });
  }
  private release(touch: Touch) {
    if (touch.id !== this.finger) return;
    this.finger = undefined;
    const isBeside = !this.sign || !touch.isOver(this.sign);
    if (touch.travel > DRAG || !isBeside || this.playAnim) return;
    const { cell } = this;
    const next = CampaignManager.Page?.cellUnder(touch);
    this.closePage();
    if (next && next !== cell && next.model.building && next.model.belongSelf()) next.onCellClick();
  }
}
