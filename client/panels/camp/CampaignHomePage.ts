import { BuildingType } from '../../../rules/card';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { FullPage } from '../../campaign/FullPage';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { LocalizedLabel } from '../../framework/LocalizedLabel';
import { button, leave, mainButton, Token } from '../../framework/look/buttons';
import { fullPage, Pair } from '../../framework/look/frames';
import { colours, equal, GAP, middle, rest } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { type Buff, explainBuff, getBuffs, MainUIBuffType } from '../../home/overlay/buffs';
import { BadgeView } from '../../toolkit/BadgeView';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { explain, tip } from '../../toolkit/tip';
import { CampaignHomeStatisticItemView } from './StatisticItemView';
import { getStatistics, type Statistic } from './statistics';
import { getTownFunctions, type TownFunction } from './townFunctions';

const TYPES = Object.values(BuildingType);
/** Figures beside each other. */
const MOST = 3;

const house = (x: number, y: number, size: number) => ({ x, y, size });
/** On this side of the lake. */
const BEHIND = [house(-320, 992, 0.42), house(338, 1030, 0.42), house(-250, 1048, 0.42), house(254, 1062, 0.42)];
/** On the other side of the road, where the picture is so high: beside the figures, in a wide window. */
const BEFORE = [
  house(-230, 1345, 0.7),
  house(20, 1360, 0.7),
  house(250, 1375, 0.7),
  house(-110, 1480, 0.7),
  house(150, 1500, 0.7),
];
const HIGH = 850;

/** A lasting bonus of the town. */
class BuffView extends ListViewItemView<Buff> {
  private readonly icon = sign('', 52);
  private readonly badge = new BadgeView();
  private readonly btn = new BaseButton({ width: 80, height: 80, back: 'ui/circle' }, this.icon, this.badge);

  constructor() {
    super();
    this.add(this.btn);
    this.btn.addClickListener(() => {
      const campaign = GameContext.getCampaign();
      if (!campaign || !this.vm) return;
      const { title, descList } = explainBuff(this.vm.type, campaign);
      explain(this.btn, title, ...descList);
    });
  }

  protected override showItem({ type, icon }: Buff) {
    const isPopulation = type === MainUIBuffType.Population;
    this.btn.label = isPopulation ? 'populationBuff' : '';
    this.badge.setBadge(isPopulation ? BadgeType.Camp_Population_Buff : BadgeType.None);
    this.icon.path = ResPath.AtlasHome + icon;
  }
}

/** How many finished buildings of a type there are. */
class TypeCountView extends ListViewItemView<{ type: string; icon: string; value: number }> {
  private readonly icon = sign('', 48);
  private readonly value = label('');
  private readonly btn = new BaseButton({ flexDirection: 'row', height: 56, gap: 8 }, this.icon, this.value);

  constructor() {
    super();
    this.add(this.btn);
    this.btn.addClickListener(() => {
      const { type, value } = this.vm ?? {};
      const desc = GameUtil.stringFormat(i18n.t(`BuildingType.tip.desc.${type}`), value);
      explain(this.btn, i18n.t(`BuildingType.tip.title.${type}`), desc);
    });
  }

  protected override showItem({ icon, value }: { icon: string; value: number }) {
    this.icon.path = icon;
    this.value.string = String(value);
  }
}

/** A function of the hall. Places not open yet keep their lock. */
class CampaignHomeFuncItemView extends ListViewItemView<TownFunction> {
  private readonly btn = new Token('', { alignSelf: 'stretch' });
  private readonly title = new LocalizedLabel('', { size: 'note', align: 'center', lines: 2 });
  private readonly badge = new BadgeView();

  constructor() {
    super({ ...equal, alignItems: 'center' });
    this.btn.setBack('ui/token', colours.sand);
    this.btn.add(this.badge);
    const open = () => this.vm?.onClick();
    this.add(this.btn.addClickListener(open), new BaseButton({}, this.title).addClickListener(open));
  }

  protected override showItem({ name, icon, badge = BadgeType.None, isLocked = false }: TownFunction) {
    this.btn.sign.path = icon;
    this.title.key = name;
    this.title.alpha = isLocked ? 0.62 : 1;
    this.badge.setBadge(badge);
  }
}

/** The town hall: how the town is doing, what can be done with its people, and the step to the next level. */
export class CampaignHomePage extends FullPage {
  readonly pageId = PageID.CampaignHomePage;

  private readonly level = new Plate('', { height: 56, paddingHorizontal: 18 });
  private readonly buffList = new ListViewCtrl<Buff, BuffView>(() => new BuffView(), {
    name: 'buffList',
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    gap: 8,
  });
  private readonly taskBtn = button('CampaignHomePage.btn.task', 'sand', {
    name: 'taskBtn',
    icon: 'scroll',
  }).addClickListener(this.openRequests, this);
  private readonly industryBtn = button('CampaignHomePage.btn.industrial', 'sand', {
    name: 'industryBtn',
    icon: 'set',
  }).addClickListener(() => vlt.ui.open(PageID.CampaignIndustrialView));
  private readonly view = new Valley(
    {
      name: 'infoView',
      flexGrow: 1,
      flexShrink: 1,
      padding: 14,
      justifyContent: 'space-between',
      from: 700,
      ground: 120, // where the buttons are
      zoom: 0.91,
    },
    row({ justifyContent: 'space-between', alignItems: 'flex-start' }, this.buffList, this.level),
    row({ name: 'mainFunc', justifyContent: 'space-between' }, this.taskBtn, this.industryBtn),
  );

  private readonly buildingTypes = new ListViewCtrl(() => new TypeCountView(), {
    flexDirection: 'row',
    justifyContent: 'space-around',
  });
  private readonly figures = [1, 2].map(
    () =>
      new ListViewCtrl<Statistic, CampaignHomeStatisticItemView>(() => new CampaignHomeStatisticItemView(), {
        flexDirection: 'row',
        alignItems: 'stretch',
        gap: 12,
      }),
  );
  private readonly functions = new ListViewCtrl<TownFunction, CampaignHomeFuncItemView>(
    () => new CampaignHomeFuncItemView(),
    { flexDirection: 'row', gap: 10, marginBottom: 12 },
  );
  private readonly closeBtn = leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage());
  private readonly upgradeBtn = mainButton('CampaignHomePage.btn.upgrade', 'green', {
    name: 'upgradeBtn',
  }).addClickListener(() => vlt.ui.open(PageID.CampaignHomeUpgradeView));
  private readonly page = fullPage(
    { title: 'CampaignHomePage.title', name: 'page', isBroad: true, foot: [this.closeBtn, this.upgradeBtn] },
    new Pair(
      { ...rest },
      this.view,
      column(
        { gap: GAP, flexShrink: 0, justifyContent: 'center' },
        this.buildingTypes,
        column({ gap: 12 }, this.figures),
        this.functions,
      ),
    ),
  );
  protected override readonly board = column({ name: 'root', width: '100%', height: '100%', ...middle }, this.page);

  protected override onLoad() {
    super.onLoad();
    this.view.flex?.onResize(() => this.showTown());
    this.page.label = 'board'; // what the guide points at stands on it or on its shelf
    this.taskBtn.add(new BadgeView(BadgeType.Camp_Task));
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.onResources, this);
  }

  override onEnter() {
    this.refresh();
    this.showTown();
  }

  override onExit(args?: unknown, done?: () => void) {
    BadgeContext.updateBadgeState(BadgeType.Camp_Population_Buff, false);
    super.onExit(args, done);
  }

  /** What is earned from moment to moment changes nothing that matters here. */
  private onResources(_name: string, ticked?: readonly string[]) {
    if (!ticked) this.refresh();
  }

  private refresh() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    this.level.string = `LV ${campaign.camp.level}`;
    this.buffList.init(getBuffs(campaign));
    this.taskBtn.active = campaign.isNpcTaskEnable();
    this.industryBtn.active = GameContext.isFunctionOpen_IndustrialSet();
    this.showBuildingTypes(campaign);
    this.showFigures(getStatistics(campaign));
    this.functions.init(getTownFunctions(campaign));
    this.upgradeBtn.active = !campaign.camp.reachMaxLevel();
    this.upgradeBtn.hasAlert = campaign.canCampUpgrade();
  }

  private showBuildingTypes(campaign: CampaignModel) {
    const clears = GameContext.getMember()?.campaignClearTimes ?? 0;
    const counts = campaign.getAllBuildingTypeCount();
    const types = clears > 1 ? TYPES : TYPES.slice(0, clears + 1);
    this.buildingTypes.init(
      types.flatMap((type) => {
        const row = vlt.config.get(ConfigName.HouseType, type);
        return row ? [{ type, icon: ResPath.AtlasBag + row.IconName, value: counts[type] ?? 0 }] : [];
      }),
    );
  }

  /** In rows of about the same length. */
  private showFigures(figures: readonly Statistic[]) {
    const first = figures.length > MOST ? Math.ceil(figures.length / 2) : figures.length;
    this.figures[0]?.init(figures.slice(0, first));
    this.figures[1]?.init(figures.slice(first));
  }

  /** The hall with villagers at its door, and some of the town's houses around it. */
  private showTown() {
    const campaign = GameContext.getCampaign();
    this.view.clear();
    if (!campaign) return;
    const houses = Object.values(campaign.map).filter((cell) => cell.hasBuilding && cell.belongSelf());
    const places = this.view.boxHeight > HIGH ? [...BEHIND, ...BEFORE] : BEHIND;
    for (const [i, { x, y, size }] of places.entries()) {
      const icon = houses[i]?.building?.icon;
      if (icon) this.view.place(ResPath.TexBuilding + icon, x, y, size);
    }
    const hall = campaign.getBaseCamp();
    if (hall?.content) this.view.place(hall.contentResPath + hall.content, 0, 1040);
    this.view.place(`${ResPath.AtlasNpc}Pic_Villager_02-2x`, -200, 1124, 0.55, 100);
    this.view.place(`${ResPath.AtlasNpc}Pic_Villager_04-2x`, 180, 1120, 0.55, 100);
  }

  private async openRequests() {
    const requests = GameContext.getCampaign()?.oneself.npcQuest;
    if (!requests) return tip('Function.tip.notOpen');
    if (!requests.refresh) return tip('CampaignHomePage.tip.taskNotOpen');
    const answer = await CampaignCampController.getTasks();
    if (!answer.isSuccess) return;
    vlt.ui.open(PageID.CampaignTaskView);
    CampaignCampController.updateCacheTaskRefreshTime();
    BadgeContext.updateBadgeState(BadgeType.Camp_Task, false);
  }
}
