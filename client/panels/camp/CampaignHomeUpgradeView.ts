import { CampaignCampController } from '../../campaign/CampaignCampController';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { equal, middle } from '../../framework/look/shapes';
import { Plate, sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { amountOfNeeded, hasEnough } from '../../toolkit/items/needs';
import { ResPath } from '../../toolkit/ResPath';
import { tip } from '../../toolkit/tip';
import { ChangeStage } from '../land/LandChange';

const GROUND = `${ResPath.TexTerrain}Meadow_01-2x`;
const levelPlate = (side: 'left' | 'right', colour?: string) =>
  new Plate('', { top: 18, [side]: 20, height: 52, paddingHorizontal: 16, colour });

/** One level more for the town hall: what it brings, how many people it needs, what it costs. */
export class CampaignHomeUpgradeView extends AlertPage {
  readonly pageId = PageID.CampaignHomeUpgradeView;
  private hasPeople = false;
  private isAffordable = false;

  private readonly level = levelPlate('left');
  private readonly nextLevel = levelPlate('right', '#4E8F2C');
  private readonly growth = new ChangeStage({}, this.level, this.nextLevel);
  private readonly room = label('', { size: 'note', align: 'center', lines: 2 });
  private readonly requests = label('', { size: 'note', align: 'center', lines: 2 });
  private readonly gains = row(
    { gap: 16, alignItems: 'stretch' },
    raisedField({ ...equal, alignItems: 'center', gap: 2 }, sign('people'), this.room),
    raisedField({ ...equal, alignItems: 'center', gap: 2 }, sign('scroll'), this.requests),
  );
  private readonly condition = richText('', { size: 'note' });
  private readonly people = new VTProgressBar({ height: 40, flexGrow: 1 });
  private readonly tick = sign('check', 48);
  private readonly need = column(
    { gap: 6 },
    this.condition,
    row({ gap: 12, minHeight: 56 }, sign('people', 56), this.people, this.tick),
  );
  private readonly costs = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(144), {
    flexDirection: 'row',
    gap: 20,
    ...middle,
  });
  private readonly upgradeBtn = mainButton('CampaignHomePage.btn.upgrade', 'green', {
    name: 'upgradeBtn',
  }).addClickListener(this.upgrade, this);
  protected override readonly board = popup(
    { title: 'CampaignHomePage.btn.upgrade' },
    this.growth,
    this.gains,
    this.need,
    this.costs,
    actions(this.closeBtn, this.upgradeBtn),
  );

  override onEnter() {
    this.show();
  }

  private show() {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const { camp } = campaign;
    const isTop = camp.reachMaxLevel();
    this.level.string = `LV ${camp.level}`;
    this.nextLevel.string = `LV ${camp.level + 1}`;
    for (const piece of [this.nextLevel, this.gains, this.need, this.costs, this.upgradeBtn]) piece.active = !isTop;
    this.showGrowth(campaign);
    if (isTop) return;
    this.showCondition(campaign);
    this.showCosts(campaign);
    this.upgradeBtn.showStyle(this.hasPeople && this.isAffordable);
  }

  private showGrowth({ camp }: CampaignModel) {
    const next = vlt.config.get(ConfigName.TownHall, camp.level + 1);
    const hall = (name?: string) => (name ? ResPath.TexEnv + name : '');
    this.growth.before.show(GROUND, hall(camp.resourceName));
    this.growth.after.show(GROUND, hall(next?.ResourceName ?? camp.resourceName));
    this.growth.isSame = !next || next.ResourceName === camp.resourceName;
    if (!next || !camp.Config) return;
    const roomOf = CampaignCampController.getCampPopulationLimitValue;
    const more = `+${roomOf(next) - roomOf(camp.Config)}`;
    const say = (key: string, value: unknown) =>
      GameUtil.stringFormat(i18n.t(`CampaignHomeUpgradeView.desc.${key}`), value);
    this.room.string = say('populationLimit', more);
    this.requests.string = say('npcTask', next.NPCQuestLimit);
  }

  private showCondition({ populationValue, camp: { upgradeCondition } }: CampaignModel) {
    this.hasPeople = populationValue >= upgradeCondition;
    this.condition.string = GameUtil.stringFormat(i18n.t('CampaignHomePage.tip.upgradeCondition'), upgradeCondition);
    this.people.progress = populationValue / upgradeCondition;
    this.people.colour = this.hasPeople ? 'green' : 'red';
    this.people.words.string = `${populationValue}/${upgradeCondition}`;
    this.tick.active = this.hasPeople;
  }

  private showCosts({ camp: { Config } }: CampaignModel) {
    const costs = ItemController.parseItemModels(
      Config?.UpgradeCostType,
      Config?.UpgradeCostID,
      Config?.UpgradeCostNum,
    );
    this.isAffordable = hasEnough(costs);
    this.costs.init(
      costs.map((cost) => ({ ...cost, ...amountOfNeeded(cost), onClick: ItemController.handleItemClick })),
    );
  }

  private async upgrade() {
    if (!this.hasPeople) return tip('CampaignRes.tip.notEnough.population');
    if (!this.isAffordable) return tip('CampaignHomePage.tip.upgradeCostNotEnough');
    await CampaignCampController.upgradeCamp();
    if (GameContext.getCampaign()?.camp.reachMaxLevel()) this.closePage();
    else this.show();
  }
}
