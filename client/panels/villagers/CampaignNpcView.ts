import { CampaignCampController } from '../../campaign/CampaignCampController';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { NPCController } from '../../map/actors/NPCController';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { explain, tip } from '../../toolkit/tip';
import { CampaignNpcSuitItemView, type Choice, SkinView } from './ChoiceView';

const HIDDEN = '0';
const heading = (name: string) =>
  column(
    { flexShrink: 0 },
    text(`CampaignNpcView.title.${name}`),
    text(`CampaignNpcView.desc.${name}`, { size: 'note', lines: 2 }),
  );

/** From which skins and outfits the looks of new villagers are drawn. */
export class CampaignNpcView extends AlertPage {
  readonly pageId = PageID.CampaignNpcView;
  readonly skins = new ListViewCtrl<Choice, SkinView>(() => new SkinView(), { flexDirection: 'row', gap: GAP });
  private readonly suits = new SuperLayout<Choice, CampaignNpcSuitItemView>(() => new CampaignNpcSuitItemView(), {
    columns: 4,
    gap: 14,
    padding: 8,
    cellHeight: 204,
    fade: colours.sunk,
  });
  private readonly saveBtn = mainButton('CampaignNpcView.btn.save', 'green', { name: 'saveBtn' }).addClickListener(
    this.save,
    this,
  );
  protected override readonly board = popup(
    { title: 'CampaignHomePage.btn.npc', height: 1090 },
    heading('skin'),
    this.skins,
    heading('suit'),
    section({ ...rest, padding: 8, paddingBottom: 4 }, this.suits),
    actions(this.closeBtn, this.saveBtn),
  );

  override onEnter() {
    const { skin, suit } = GameContext.getMember()?.npcSkin ?? { skin: {}, suit: {} };
    this.skins.init(
      Object.entries(skin).map(([id, selected]) => ({
        ...{ id, selected, icon: NPCController.getNPCSkinIcon(id) },
        onSelect: (one) => this.toggle(one, this.skins.itemViewModels, () => this.showSkins()),
      })),
    );
    const outfits = [...vlt.config.getAll(ConfigName.NPCOutfit)].filter(
      ([id, { Display }]) => suit[id] || Display !== HIDDEN,
    );
    void this.suits.init(
      outfits.map(
        ([id, { ThumbnailName, Name, Desc }]): Choice => ({
          ...{ id, icon: ThumbnailName[0] ?? '', name: `NPCOutfit.name.${Name}` },
          ...{ selected: suit[id]?.enable ?? false, locked: !suit[id] },
          onSelect: (one) => this.toggle(one, this.suits.itemViewModels, () => this.suits.refreshCells()),
          onInfo: (_, view) => explain(view, NPCController.getNpcSuitName(Name), NPCController.getNpcSuitDesc(Desc)),
        }),
      ),
    );
    this.suits.scrollToTop();
  }

  /** One of each kind always stays. */
  private toggle(choice: Choice, all: readonly Choice[], show: () => void) {
    if (choice.locked) return tip('CampaignNpcView.tip.locked');
    if (choice.selected && chosenIn(all).length === 1) return tip('CampaignNpcView.tip.notEmpty');
    choice.selected = !choice.selected;
    show();
  }
  private showSkins() {
    this.skins.init(this.skins.itemViewModels);
  }

  private async save() {
    const [skins, suits] = [this.skins, this.suits].map(({ itemViewModels }) => chosenIn(itemViewModels));
    if (!skins?.length || !suits?.length) return tip('CampaignNpcView.tip.notEmpty');
    const { skin, suit } = GameContext.getMember()?.npcSkin ?? { skin: {}, suit: {} };
    const isChanged =
      Object.entries(skin).some(([id, enabled]) => enabled !== skins.includes(id)) ||
      Object.entries(suit).some(([id, { enable }]) => enable !== suits.includes(id));
    if (isChanged) {
      await CampaignCampController.updateNpcSkin(skins, suits);
      NPCController.refreshNpcSkinAndSuit();
    }
    this.closePage();
  }
}

const chosenIn = (choices: readonly Choice[]) => choices.filter(({ selected }) => selected).map(({ id }) => id);
