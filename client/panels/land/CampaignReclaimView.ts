/*
 * Shows what clearing a plot costs and brings, and sends the request. onEnter fills pictures,
 * notes, finds, time and price for one cell; the button then leads through confirm either to mark,
 * which in the focus edition merely reserves the plot, or to claim, which needs enough
 * development. The time read in onEnter is kept, because it helps to decide whether the pictures
 * of the clearing are loaded ahead there and waited for in claim.
 */
import type { Row } from '../../../content/tables/read';
import { development, ItemType } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { CampaignSettingType } from '../../../rules/setting';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import { CampaignManager } from '../../campaign/CampaignManager';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import { CampaignReclaimController } from '../../campaign/CampaignReclaimController';
import { AppContext } from '../../core/AppContext';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, Token } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { equal, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { MaterialController } from '../../toolkit/MaterialController';
import { explain, tip } from '../../toolkit/tip';
import { Duration } from './Duration';
import { LandChange } from './LandChange';
import { describeLandBuffs } from './plotBonuses';

/**
 * Id of the name and description used for cleared land, and for a cell without its own.
 */
const CLEARED = '0';

/** What a plot is called and what it is good for. */
class LandNote {
  private readonly name = label('', { align: 'center' });
  private readonly desc = richText('', { size: 'note', lines: 5, align: 'center' });
  readonly view = column({ ...equal, alignItems: 'center', gap: 2 }, this.name, this.desc);

  /**
   * Takes the id of a name, not the name itself. Lines that are false, empty or undefined vanish
   * without a gap, so callers can write a condition in place of a line.
   */
  show(name: string, ...lines: (string | false | undefined)[]) {
    this.name.string = CampaignManager.getCellName(name);
    this.desc.string = lines.filter(Boolean).join('\n');
  }
}

/** Clears wild land for the player's town: at once for development, or by the focus time to come. */
export class CampaignReclaimView extends AlertPage {
  readonly pageId = PageID.CampaignReclaimView;
  private cell?: CampaignCellModel;
  private seconds = 0;

  private readonly duration = new Duration({ backOpacity: 0.78 });
  /**
   * The duration lies over the pictures, in a row pinned to their top.
   */
  private readonly pictures = new LandChange(
    row({ left: 0, right: 0, top: 14, justifyContent: 'center' }, this.duration),
  );
  private readonly wild = new LandNote();
  private readonly cleared = new LandNote();
  private readonly finds = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(96), {
    flexDirection: 'row',
    gap: 12,
  });
  private readonly buffBtn = new Token('sprout', { name: 'buffBtn', height: 88, minWidth: 88 }).addClickListener(
    this.explainBuffs,
    this,
  );
  private readonly promise = text('', { ...rest, lines: 3 });
  private readonly chances = section(
    { flexDirection: 'row', alignItems: 'center' },
    this.promise,
    this.finds,
    this.buffBtn,
  );
  private readonly btn = priceButton('CampaignReclaimView.btn.confirm', 'green', { name: 'btn' }).addClickListener(
    this.confirm,
    this,
  );
  protected override readonly board = popup(
    { title: 'CampaignReclaimView.title' },
    this.pictures,
    row({ gap: 32, alignItems: 'flex-start', flexShrink: 0 }, this.wild.view, this.cleared.view),
    this.chances,
    actions(this.closeBtn, this.btn),
  );

  override onEnter(cell: CampaignCellModel) {
    this.cell = cell;
    this.pictures.show(cell);
    this.showNotes(cell);
    this.showFinds(cell);
    // Must be set before isPlayedAtOnce is asked further down, which relies on it.
    this.seconds = CampaignMemberController.getLandClaimTime();
    this.duration.active = this.seconds > 0 && (AppContext.IS_FOCUS_EDITION || GameContext.hasResetCampaignOnce());
    this.duration.show(this.seconds);
    const value = CampaignMemberController.getReclaimPrice();
    const price = development(value);
    // Marking asks no price, hence the empty list in the focus edition.
    this.btn.init(AppContext.IS_FOCUS_EDITION ? [] : [price]);
    if (this.isPlayedAtOnce(cell)) void loadClearing(cell); // ready before the player has read all this
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.pictures.clear();
    done?.();
  }

  private showNotes(cell: CampaignCellModel) {
    const { Name = CLEARED, Desc = CLEARED } = cell.cellConfig ?? {};
    const helps = cell.canShowEnvInfo();
    this.wild.show(Name, helps && cell.getEnvDesc(), CampaignManager.getCellDesc(Desc));
    this.cleared.show(CLEARED, CampaignManager.getCellDesc(CLEARED), helps && i18n.t('CampaignReclaimView.tip.claim'));
  }

  private get hasRewards() {
    return GameContext.getCampaign()?.isLandClaimRewardsEnable() ?? false;
  }

  private showFinds({ cellTypeConfig }: CampaignCellModel) {
    // Without the reward setting or a cell type the list is empty, which also removes the finds of
    // the plot shown before.
    const materials = this.hasRewards && cellTypeConfig ? materialsOf(cellTypeConfig) : [];
    this.finds.init(
      materials.map((id) => ({
        ...{ type: ItemType.Material, id, value: 0, count: ' ' },
        ...MaterialController.getMaterialFlag(id),
        onClick: ItemController.handleItemClick,
      })),
    );
    this.buffBtn.active = Boolean(GameContext.getCampaign()?.setting?.[CampaignSettingType.LAND_BUFF]);
    // With materials the text speaks of them; with the buff button alone it speaks of land buffs;
    // with neither the section is hidden, and the text does not matter.
    this.chances.active = materials.length > 0 || this.buffBtn.active;
    this.promise.key = materials.length > 0 ? 'Cell.desc.material' : 'CampaignReclaimView.tip.landBuff';
  }

  private explainBuffs() {
    // The whole table is listed, not the buffs of this plot.
    const buffs = [...vlt.config.getAll(ConfigName.LandBuff).values()];
    explain(this.buffBtn, i18n.t('CampaignReclaimView.tip.landBuff'), ...describeLandBuffs(buffs));
  }

  private confirm() {
    return AppContext.IS_FOCUS_EDITION ? this.mark() : this.claim();
  }

  private async mark() {
    const { FOCUS_PRE_LAND_CLAIM_LIMIT } = CampaignConst;
    // Checked before the request. With a limit of five, the sixth plot gets the hint and the page
    // stays open.
    if (CampaignMemberController.getPreClaimLandCount() >= FOCUS_PRE_LAND_CLAIM_LIMIT)
      return tip(`Error.${REFUSALS.tooManyLandsMarked}`);
    await CampaignReclaimController.preClaimLand(this.cell?.id ?? '');
    this.closePage();
  }

  /** The people clear the land as soon as the answer is there. */
  private isPlayedAtOnce(cell: CampaignCellModel) {
    // A waiting time, an animal cell or the focus edition each rule it out.
    return !AppContext.IS_FOCUS_EDITION && this.seconds === 0 && !cell.isAnimalCell;
  }

  private async claim() {
    // Held in a local, as this.cell may be another plot after the waits below.
    const { cell } = this;
    if (!cell) return;
    // An inactive button means that the price is not covered; the hint is shown and no request
    // goes out.
    if (!this.btn.IsActive) return tip('CampaignRes.tip.notEnough.development');
    if (this.isPlayedAtOnce(cell)) {
      GameContext.showWaitingAlert();
      await loadClearing(cell);
      GameContext.closeWaitingAlert();
    }
    const answer = await CampaignReclaimController.reclaimLand(cell.id);
    if (answer.isSuccess) {
      vlt.event.emit(EventName.CAMPAIGN_SELF_LAND_CLAIMED, undefined);
      features.TrackingManager.landCleared();
    }
    // Closes after a refusal as well; the event and the tracking need a success.
    this.closePage();
  }
}

/**
 * RewardType and RewardID run in parallel: the type at index i belongs to the id at i. With types
 * Material, other, Material and ids a, b, c the result is a and c, provided both are in the
 * Material table. Missing columns count as empty.
 */
const materialsOf = ({ RewardType = [], RewardID = [] }: Row<'CellType'>): string[] =>
  RewardID.filter((id, i) => RewardType[i] === ItemType.Material && vlt.config.get(ConfigName.Material, id));

/**
 * A rejected load is swallowed, so that claim() still closes the waiting alert and sends the
 * request, even without the pictures.
 */
const loadClearing = ({ cellConfig }: CampaignCellModel) =>
  CampaignReclaimController.loadReclaimTextures(cellConfig?.CellResourceName ?? '').catch(() => {});
