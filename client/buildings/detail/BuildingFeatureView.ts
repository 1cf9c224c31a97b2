/*
 * Shows two panes for one card: the sets that it belongs to, and its picture with a story text.
 * updateContent turns the set ids in the card's config into rows, and the list gives each row to a
 * BuildingSetItemView, which counts how many members stand in the campaign and draws the gains
 * with that count. Tabs choose the pane. The position of a tab carries its meaning, so
 * updateContent and showTab have to agree on the order.
 */
import type { Row } from '../../../content/tables/read';
import { AttributeController } from '../../campaign/AttributeController';
import { BuildingModel } from '../../campaign/BuildingModel';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { wordsOf } from '../../framework/look/buttons';
import { cell, section } from '../../framework/look/fields';
import { colours, GAP, rankOf, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { TabView } from '../../toolkit/TabView';
import { CardStage } from './CardStage';

type HouseSet = Row<'HouseSet'>;

interface SetMember {
  house: BuildingModel;
  isBuilt: boolean;
}

/** One building of a set, and whether the player has it on the map. */
class SetMemberView extends ListViewItemView<SetMember> {
  private readonly card = column({ width: 96, height: 96, alignItems: 'center', justifyContent: 'center' });
  private readonly house = sign('', 88);
  private readonly title = label('', { lines: 2 });
  private readonly check = sign('check', 56);

  constructor() {
    super();
    this.card.add(this.house);
    this.add(cell(this.card, this.title, null, this.check));
  }

  protected override showItem({ house, isBuilt }: SetMember) {
    this.card.setBack(`ui/item-${rankOf(house.quality ?? '')}`);
    // A building without an icon gets an empty path, not the bare folder name.
    this.house.path = house.icon ? ResPath.TexBuilding + house.icon : '';
    this.card.alpha = isBuilt ? 1 : 0.5;
    this.title.string = house.name;
    this.check.active = isBuilt;
  }
}

/** What a set of buildings brings, step by step, and who belongs to it. */
export class BuildingSetItemView extends ListViewItemView<HouseSet> {
  private readonly gains = column({ padding: 20, paddingBottom: 24, gap: 8, back: 'ui/plank' });
  private readonly members = new ListViewCtrl<SetMember>(() => new SetMemberView(), { gap: 12 });

  constructor() {
    super({ gap: 12 });
    this.add(this.gains, wordsOf('Building.set.condition', { size: 'note' }), this.members);
  }

  protected override showItem({ HouseID, EffectiveCondition, AttributeID }: HouseSet) {
    const campaign = GameContext.getCampaign();
    // Ids that give no valid building drop out here, so they neither appear in the list nor count
    // towards a step.
    const houses = HouseID.map((configId) => new BuildingModel({ configId })).filter((house) => house.isValid);
    const members = houses.map((house) => ({
      house,
      isBuilt: campaign?.containsBuilding(house.configId, campaign.selfShortId) ?? false,
    }));
    // Without a campaign each isBuilt is false, so the count is 0 and no step that needs a
    // building is won.
    const built = members.filter(({ isBuilt }) => isBuilt).length;
    this.members.init(members);
    // The rows are built anew on every call. Those of the set shown before must go first, or they
    // would stay in the box beside the new ones.
    for (const old of this.lines) old.destroy();
    // EffectiveCondition and AttributeID run in parallel: entry i of one belongs to entry i of the
    // other. With conditions 2 and 4 and three members built, the rows read 2/2 in green and 3/4
    // in brown. A step whose attribute isn't in the config gets no row.
    this.lines = EffectiveCondition.flatMap((needed, i) => {
      const attribute = vlt.config.get(ConfigName.Attribute, AttributeID[i]);
      if (!attribute) return [];
      const isWon = built >= needed;
      return row(
        { gap: 12, minHeight: 44 },
        sign(`${ResPath.AtlasBag}Icon_Combination_0${isWon ? 1 : 2}-2x`, 40),
        richText(AttributeController.getAttributeDesc(attribute), { ...rest, size: 'note', lines: 3 }),
        label(`${Math.min(built, needed)}/${needed}`, { look: isWon ? 'greenInk' : 'brown', flexShrink: 0 }),
      );
    });
    this.gains.add(this.lines);
  }
  private lines: ReturnType<typeof row>[] = [];
}

/** The sets that a card belongs to, and its story. */
export class BuildingFeatureView extends BaseView {
  private readonly tabs = new TabView().addClickListener((index) => this.showTab(index));
  private readonly sets = new ListViewCtrl<HouseSet>(() => new BuildingSetItemView(), { gap: 24, paddingBottom: 12 });
  private readonly setScroll = new ScrollView({ fade: colours.sunk }, this.sets);
  private readonly stage = new CardStage();
  private readonly story = richText('', { lines: 12 });
  private readonly about = column({ ...rest, gap: 20, paddingBottom: 12 }, this.stage, this.story);

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(this.tabs, section({ ...rest, paddingBottom: 4 }, this.setScroll, this.about));
  }

  updateContent(building: BuildingModel) {
    // Unknown set ids turn into empty arrays, which flatMap removes. A card without config or sets
    // ends with an empty list.
    const sets = building.config?.HouseSetID?.flatMap((id) => vlt.config.get(ConfigName.HouseSet, id) ?? []) ?? [];
    this.sets.init(sets);
    this.setScroll.scrollToTop();
    this.stage.show(building);
    this.story.string = i18n.t(`Building.desc.${building.config?.Desc ?? ''}`);
    const hasSets = sets.length > 0;
    // A tab that leads to nothing is not offered.
    const set = { text: 'BuildingDetailPage.btn.set', icon: `${ResPath.AtlasBag}Icon_Combination_01-2x` };
    const story = { text: 'BuildingDetailPage.btn.cyclopedia', icon: `${ResPath.AtlasBag}Icon_Encyclopedia_01-2x` };
    // Sets come first when there are any; showTab reads the index by this order.
    this.tabs.init(hasSets ? [set, story] : [story]);
  }

  private showTab(index: number) {
    // Index 0 means the sets only when both tabs exist. With the story tab alone, index 0 is the
    // story, hence the check of the count.
    const isSets = this.tabs.getTabCount() > 1 && index === 0;
    this.setScroll.active = isSets;
    this.about.active = !isSets;
  }
}
