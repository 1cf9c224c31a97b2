import { CampaignSettingType, MODE_SINGLE_ID } from '../../../rules/setting';
import { CampaignManager } from '../../campaign/CampaignManager';
import type { CampaignSetting } from '../../campaign/campaignRequests';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton, wordsOf } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { equal, GAP } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { type FilterSelection, FilterType } from '../../toolkit/filter/options';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignQuestController } from '../quests/CampaignQuestController';
import { CampaignCoopController } from './CampaignCoopController';
import { CampaignSettingItemView, type SettingOption } from './CampaignSettingItemView';
import { LandOutlook } from './LandOutlook';

const { MAP_AREA, CAMPAIGN_LIMIT, STAGE } = CampaignSettingType;

interface Kind {
  mode: string;
  title: string;
  /** Family of the other texts. */
  texts: string;
  sizeType: string;
}

/** Where the people will live next: the player sees such a land while he chooses. */
export abstract class CampaignCreatePage extends AlertPage {
  private settings: CampaignSetting = {};

  private readonly stage = label('', { size: 'text' });
  private readonly nextStage = label('', { size: 'note', lines: 2 });
  private readonly outlook = new LandOutlook(
    { height: 330, flexShrink: 0, padding: 14, alignItems: 'flex-start' },
    column(
      { maxWidth: 460, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 14, back: 'ui/plank' },
      this.stage,
      this.nextStage,
    ),
  );
  private readonly sizes = new ListViewCtrl<SettingOption, CampaignSettingItemView>(
    () => new CampaignSettingItemView(),
    {
      flexDirection: 'row',
      gap: GAP,
    },
  );
  private readonly area = new FilterMenuView(FilterType.CampaignLand);
  private readonly limit = new FilterMenuView(FilterType.CampaignLimit);
  private readonly createBtn;
  protected override readonly board;

  constructor(private readonly kind: Kind) {
    super();
    this.createBtn = mainButton(`${kind.texts}.btn`, 'green', { name: 'btn' }).addClickListener(
      this.onCreateClick,
      this,
    );
    this.board = popup(
      { title: kind.title },
      this.outlook,
      text(`${kind.texts}.desc`, { lines: 3, align: 'center' }),
      this.sizes,
      row(
        { gap: GAP, alignItems: 'flex-end' },
        picker(MAP_AREA, this.area),
        kind.mode !== MODE_SINGLE_ID && picker(CAMPAIGN_LIMIT, this.limit),
      ),
      actions(this.closeBtn, this.createBtn),
    );
  }

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onPicked, this);
    vlt.event.on(EventName.CAMPAIGN_EXIT, () => this.closePage(), this);
  }

  override onEnter() {
    this.settings = withinReach(CampaignCoopController.getSettingList(this.kind.mode));
    this.showStage();
    this.area.init(getMenuOptions(MAP_AREA), String(this.settings[MAP_AREA]));
    this.limit.init(getMenuOptions(CAMPAIGN_LIMIT), String(this.settings[CAMPAIGN_LIMIT]));
    this.showLand();
  }

  private showStage() {
    const stage = vlt.config.get(ConfigName.Stage, String(this.settings[STAGE]));
    this.stage.string = CampaignManager.getCampaignName(stage?.StageID);
    this.nextStage.string = GameUtil.stringFormat(i18n.t('CampaignSetting.tip.stage'), stage?.CivilizationLevel);
    this.nextStage.active = stage?.RearStageID !== stage?.StageID;
  }

  private showLand() {
    const { sizeType } = this.kind;
    const options = getOptions(sizeType);
    const onChoose = (id: string) => this.choose(sizeType, id);
    this.sizes.init(
      options.map(({ StageSettingID: id }, size) => ({
        id,
        name: CampaignCoopController.getSettingOptionName(id),
        size,
        isChosen: this.settings[sizeType] === id,
        onChoose,
      })),
    );
    this.outlook.show(this.settings);
  }

  private choose(type: string, id: string) {
    if (this.settings[type] === id) return;
    this.settings[type] = id;
    this.showLand();
  }
  private onPicked(_name: string, { type, selectId }: FilterSelection) {
    if (type === FilterType.CampaignLand) {
      this.area.updateView(selectId);
      this.choose(MAP_AREA, selectId);
    } else if (type === FilterType.CampaignLimit) {
      this.limit.updateView(selectId);
      this.settings[CAMPAIGN_LIMIT] = selectId;
    }
  }

  /** Beginners are not asked twice. */
  private onCreateClick() {
    if (!CampaignQuestController.canOpenResetPage()) return; // a goal was reached while he chose
    const callback = () => void this.create();
    if (this.kind.mode === MODE_SINGLE_ID && !GameContext.hasResetCampaignTwice()) return callback();
    const { settings } = this;
    vlt.ui.open(PageID.CampaignResetConfirmView, {
      creat: true,
      settings,
      callback,
    });
  }

  private async create() {
    CampaignCoopController.cacheSetting(this.settings);
    const answer = await CampaignManager.create(this.settings);
    if (answer.isSuccess) await CampaignManager.enterCampaign(answer, true);
    else CampaignManager.checkEnterCampaignFail(answer);
  }
}

/** Those that the player's culture has opened. */
function getOptions(type: string) {
  const level = MilestoneController.getCultureLevel();
  const rows = [...vlt.config.getAll(ConfigName.StageSetting).values()];
  return rows.filter((row) => row.Type === type && (row.CivilizationLevel ?? 0) <= level);
}

const getMenuOptions = (type: string) =>
  getOptions(type).map(({ StageSettingID: id, IconName }) => ({
    id,
    name: CampaignCoopController.getSettingOptionName(id),
    icon: IconName,
    iconPath: ResPath.AtlasCommon,
  }));

/** The last choices may be those of another player on this device, who has come farther: the server would refuse them. */
function withinReach(settings: CampaignSetting): CampaignSetting {
  const entries = Object.entries(settings).map(([type, id]) => {
    const options = getOptions(type);
    const isOpen = !options.length || options.some(({ StageSettingID }) => StageSettingID === id);
    return [type, isOpen ? id : options[0]?.StageSettingID];
  });
  return Object.fromEntries(entries);
}

const picker = (type: string, menu: FilterMenuView) =>
  column({ ...equal, gap: 6 }, wordsOf(`CampaignSetting.type.${type}`, { size: 'note' }), row({}, menu));
