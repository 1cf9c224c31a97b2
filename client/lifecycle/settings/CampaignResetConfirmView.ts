import { CampaignSettingType, MODE_SINGLE_ID } from '../../../rules/setting';
import { SettingTypeList } from '../../campaign/CampaignConst';
import { CampaignManager } from '../../campaign/CampaignManager';
import type { CampaignSetting } from '../../campaign/campaignRequests';
import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignQuestInfoView } from '../quests/CampaignQuestInfoView';
import { CampaignCoopController, type CampaignCoopInfo } from './CampaignCoopController';

export interface CampaignResetConfirmModel {
  /** A new campaign with these `settings`; else the one of `campaignInfo` is joined. */
  creat: boolean;
  settings?: CampaignSetting;
  campaignInfo?: CampaignCoopInfo;
  /** Once the player has agreed. */
  callback: () => void;
}

export interface SettingRow {
  type: string;
  icon?: string;
  value: string;
}

/** One thing that a campaign is like. */
export class SettingRowView extends ListViewItemView<SettingRow> {
  private readonly typeIcon = sign('', 44);
  private readonly typeName = label('', { ...rest, lines: 2 });
  private readonly icon = sign('', 44);
  private readonly value = label('', { align: 'right', flexShrink: 1 });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', minHeight: 54, gap: 12 });
    this.add(this.typeIcon, this.typeName, this.icon, this.value);
  }

  protected override showItem({ type, icon, value }: SettingRow) {
    this.typeIcon.path = ResPath.AtlasCommon + (CampaignCoopController.getSettingTypeIcon(type) ?? '');
    this.typeName.string = CampaignCoopController.getSettingTypeName(type);
    this.icon.path = icon ? ResPath.AtlasCommon + icon : '';
    this.icon.active = icon !== undefined;
    this.value.string = value;
  }
}

/** The last question before the people move on: where to, what comes along, what stays. */
export class CampaignResetConfirmView extends AlertPage {
  readonly pageId = PageID.CampaignResetConfirmView;
  private callback?: () => void;

  private readonly desc = label('', { lines: 3, align: 'center' });
  private readonly questInfo = new CampaignQuestInfoView();
  private readonly settings = new ListViewCtrl<SettingRow, SettingRowView>(() => new SettingRowView(), { gap: 2 });
  private readonly confirmBtn = mainButton('', 'green', { name: 'confirmBtn' }).addClickListener(this.confirm, this);
  protected override readonly board = popup(
    { title: '' },
    this.desc,
    this.questInfo,
    section({ paddingHorizontal: 20 }, this.settings),
    row({ gap: GAP, alignItems: 'stretch' }, luggage('retain', 'check'), luggage('reset', 'house')),
    actions(this.closeBtn, this.confirmBtn),
  );

  override onEnter({ creat, settings, campaignInfo, callback }: CampaignResetConfirmModel) {
    const family = creat ? 'CampaignCreate' : 'CampaignJoin';
    this.callback = callback;
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`${family}.confirm.title`);
    this.desc.string = i18n.t(`${family}.confirm.desc`);
    this.confirmBtn.string = i18n.t(creat ? 'CampaignResetPage.btn.create' : 'CampaignJoin.confirm.yes');
    this.questInfo.active = campaignInfo !== undefined;
    if (campaignInfo) this.questInfo.updateView(campaignInfo);
    this.settings.init(getSettingRows(settings ?? campaignInfo?.setting ?? {}));
  }

  private confirm() {
    this.closePage();
    this.callback?.();
  }
}

function getSettingRows(settings: CampaignSetting): SettingRow[] {
  const { MODE, STAGE, CAMPAIGN_LIMIT } = CampaignSettingType;
  const isSingle = settings[MODE] === MODE_SINGLE_ID;
  const types = SettingTypeList.filter((type) => settings[type] && !(isSingle && type === CAMPAIGN_LIMIT));
  return types.map((type) => {
    const id = String(settings[type]);
    if (type === STAGE) return { type, value: CampaignManager.getCampaignName(id) };
    const icon = vlt.config.get(ConfigName.StageSetting, id)?.IconName;
    return { type, icon, value: CampaignCoopController.getSettingOptionName(id) };
  });
}

/** What comes along, and what stays behind. */
const luggage = (name: 'retain' | 'reset', icon: string) =>
  column(
    { ...rest, padding: 14, gap: 4, back: 'ui/inset-raised' },
    row({ gap: 10 }, sign(icon, 40), text(`CampaignResetInfoView.${name}.title`)),
    text(`CampaignResetInfoView.${name}.desc`, { size: 'note', lines: 3 }),
  );
