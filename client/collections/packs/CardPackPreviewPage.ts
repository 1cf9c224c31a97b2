import { BuildingController } from '../../buildings/BuildingController';
import { BuildingItemView, type BuildingItemViewModel } from '../../buildings/BuildingItemView';
import { CampaignProgressController } from '../../campaign/CampaignProgressController';
import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { CardPackController } from './CardPackController';
import { percent, qualityOdds, sumChances } from './odds';
import { openPreview } from './openPreview';

/** All cards that a pack may bring, and how likely they are. */
export class CardPackPreviewPage extends AlertPage {
  readonly pageId: PageID = PageID.CardPackPreviewPage;
  private readonly desc = richText('', { ...rest, size: 'note', lines: 5 });
  private readonly odds = row({ justifyContent: 'center', gap: 20 });
  private readonly ages = row({ justifyContent: 'center', flexWrap: 'wrap', gap: 20 });
  private readonly list = new SuperLayout<BuildingItemViewModel, BuildingItemView>(() => new BuildingItemView(), {
    columns: 4,
    gap: 14,
    cellHeight: 172,
    padding: 4,
    fade: colours.sunk,
  });
  protected override readonly board = popup(
    { title: 'CardPackPreviewPage.title', height: 1130 },
    this.odds,
    this.ages,
    section({ ...rest, padding: 12, paddingBottom: 4 }, this.list),
    actions(this.closeBtn, this.desc),
  );

  override onEnter(packId: string) {
    const pack = vlt.config.get(ConfigName.Gacha, packId);
    if (!pack) return this.closePage();
    const chances = CardPackController.getChances(packId);
    this.desc.string = i18n.t(`CardPackPreviewPage.desc.${pack.Desc}`);
    this.odds.active = CardPackController.isEnriched(packId);
    this.desc.active = !this.odds.active;
    for (const old of [...this.odds.children, ...this.ages.children]) old.destroy();
    this.odds.add(qualityOdds(chances));
    this.ages.add(sumChances(chances, 'Age').reverse().map(ageOdds));
    const cards = pack.ShowHouseID.flatMap((configId) => BuildingController.generateBuildingItemVM({ configId }) ?? [])
      .map((vm) => {
        const showMask = !chances.has(vm.building.configId); // it will come with richer packs
        return Object.assign(vm, { disableLevel: true, showMask, onClick: openPreview });
      })
      .sort(byWorth);
    void this.list.init(cards);
    this.list.scrollToTop();
  }
}

function ageOdds([age, chance]: [string, number]) {
  const config = vlt.config.get(ConfigName.Age, age);
  const name = CampaignProgressController.getAgeName(config?.Name ?? '');
  return row(
    { gap: 6 },
    sign(ResPath.AtlasCommon + (config?.IconName ?? ''), 44),
    label(`${name} ${percent(chance)}`, { size: 'note' }),
  );
}

/** What can be drawn now, the best first. */
function byWorth(a: BuildingItemViewModel, b: BuildingItemViewModel) {
  const worth = ({ building: { quality, type, configId }, showMask }: BuildingItemViewModel) =>
    [Number(showMask), -Number(quality), Number(type), Number(configId)] as const;
  const [first, second] = [worth(a), worth(b)];
  return first.reduce((order, value, i) => order || value - (second[i] ?? 0), 0);
}
