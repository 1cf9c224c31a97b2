import type { IAutoStrategy } from '../../../rules/campaign';
import { AutoStrategyConst, CLAIM_STRATEGY_LIST } from '../../campaign/AutoStrategyConst';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import { CampaignMemberController } from '../../campaign/CampaignMemberController';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import {
  ALL,
  buildingTypeOptions,
  type FilterOption,
  type FilterSelection,
  FilterType,
  qualityOptions,
} from '../../toolkit/filter/options';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';

const claimOptions = (): FilterOption[] =>
  CLAIM_STRATEGY_LIST.map((id) => ({
    id,
    name: AutoStrategyConst.getClaimStrategyName(id),
    icon: 'Icon_Log_02-2x',
    iconPath: ResPath.AtlasHome,
  }));
/** In place of all types stands none. */
const typeOptions = (): FilterOption[] => [
  { id: ALL, name: i18n.t('Strategy.filter.disable') },
  ...buildingTypeOptions().filter(({ id }) => id !== ALL),
];

/** What the town does by itself while its player focuses. */
export class CampaignStrategyView extends AlertPage {
  readonly pageId = PageID.CampaignStrategyView;
  private choice: IAutoStrategy = structuredClone(AutoStrategyConst.getAutoStrategy());

  private readonly claimQueue = label('', { size: 'note', lines: 3 });
  private readonly claimMenu = new FilterMenuView(FilterType.ClaimStrategy);
  private readonly claimDesc = richText('', { size: 'note', lines: 3 });
  private readonly buildQueue = label('', { size: 'note', lines: 3 });
  private readonly typeMenu = new FilterMenuView(FilterType.BuildingType);
  private readonly qualityMenu = new FilterMenuView(FilterType.Quality);
  private readonly buildDesc = richText('', { size: 'note', lines: 3 });
  private readonly saveBtn = mainButton('Btn.save', 'green', { name: 'saveBtn' }).addClickListener(this.save, this);
  protected override readonly board = popup(
    { title: 'CampaignHomePage.btn.strategy' },
    section({}, text('CampaignStrategyView.title.claim'), this.claimQueue, row({}, this.claimMenu), this.claimDesc),
    section(
      {},
      text('CampaignStrategyView.title.build'),
      this.buildQueue,
      row({ gap: 10 }, this.typeMenu, this.qualityMenu),
      this.buildDesc,
    ),
    actions(this.closeBtn, this.saveBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.choose, this);
  }

  override onEnter() {
    this.choice = structuredClone(this.stored);
    const tell = (name: string, limit: number) =>
      GameUtil.stringFormat(i18n.t(`CampaignStrategyView.desc.${name}`), limit, limit);
    this.claimQueue.string = tell('claim', CampaignMemberController.getClaimQueueLimit());
    this.buildQueue.string = tell('build', CampaignMemberController.getBuildQueueLimit());
    const [type, quality] = this.choice.build.data;
    this.claimMenu.init(claimOptions(), this.choice.claim.type);
    this.typeMenu.init(typeOptions(), type);
    this.qualityMenu.init(
      qualityOptions().filter(({ id }) => id !== ALL),
      quality,
    );
    this.describe();
  }

  private get stored(): IAutoStrategy {
    return AutoStrategyConst.getAutoStrategy(GameContext.getMember());
  }

  private choose(_name: string, { type, selectId }: FilterSelection) {
    const { claim, build } = this.choice;
    const menu = [this.claimMenu, this.typeMenu, this.qualityMenu].find((one) => one.type === type);
    if (!menu) return;
    menu.updateView(selectId);
    if (menu === this.claimMenu) claim.type = selectId;
    else build.data[menu === this.typeMenu ? 0 : 1] = selectId;
    this.describe();
  }

  private describe() {
    const { claim, build } = this.choice;
    const [type = ALL, quality = ''] = build.data;
    this.claimDesc.string = AutoStrategyConst.getClaimStrategyDesc(claim.type);
    this.qualityMenu.active = type !== ALL;
    const { white } = Global.font;
    const outline = ItemController.getQualityTextOutlineColor(quality);
    const name = GameUtil.formatWithColor(ItemController.getQualityName(quality), white, outline);
    this.buildDesc.string =
      type === ALL
        ? i18n.t('BuildStrategy.desc.disable')
        : GameUtil.stringFormat(
            AutoStrategyConst.getBuildStrategyDesc(build.type),
            i18n.t(`Building.type.name.${type}`),
            name,
          );
  }

  private async save() {
    const { claim, build } = this.stored;
    const isChanged =
      claim.type !== this.choice.claim.type || build.data.some((one, i) => one !== this.choice.build.data[i]);
    if (isChanged) await CampaignCampController.updateAutoStrategy(this.choice);
    this.closePage();
  }
}
