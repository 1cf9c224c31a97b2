import { CardChestType } from '../../../rules/draw';
import { REFUSALS } from '../../../rules/refusals';
import { BuildingController } from '../../buildings/BuildingController';
import { BuildingItemView, type BuildingItemViewModel } from '../../buildings/BuildingItemView';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, GAP, rankOf, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { CardPackController } from './CardPackController';
import { openPreview } from './openPreview';

export interface CardChestDetailModel {
  chestId: string;
  /** Only to look at. */
  preview?: boolean;
}

/** A chest of cards: one takes all of them, or picks some. */
export class CardChestDetailView extends AlertPage {
  readonly pageId = PageID.CardChestDetailView;
  private model: CardChestDetailModel = { chestId: '' };
  private targetCount = 0;
  /** Places in the chest's list, in the order in which they were picked. */
  private selectIndexList: number[] = [];
  private readonly iconSprite = picture('', { width: 150, height: 136 });
  private readonly desc = label('', { lines: 3 });
  private readonly limitLabel = label('', { size: 'note', lines: 2 });
  private readonly list = new SuperLayout<BuildingItemViewModel, BuildingItemView>(() => new BuildingItemView(), {
    columns: 4,
    gap: 14,
    cellHeight: 172,
    padding: 4,
    fade: colours.sunk,
  });
  private readonly claimBtn = mainButton('CardChestDetail.btn.claim', 'gold', { name: 'claimBtn' }).addClickListener(
    () => void this.claim(),
  );
  protected override readonly board = popup(
    { title: '', height: 1000 },
    row({ gap: GAP }, this.iconSprite, column({ ...rest, gap: 8 }, this.desc, this.limitLabel)),
    section({ ...rest, padding: 12, paddingBottom: 4 }, this.list),
    actions(this.closeBtn, this.claimBtn),
  );

  override onEnter(model: CardChestDetailModel) {
    this.model = model;
    const chest = vlt.config.get(ConfigName.CardChest, this.model.chestId);
    if (!chest) return this.closePage();
    const { ribbon } = this.board;
    if (ribbon) {
      ribbon.string = i18n.t(`CardChest.name.${chest.Name}`);
      ribbon.rank = rankOf(chest.Quality);
    }
    this.iconSprite.path = ResPath.AtlasCardPack + chest.IconName;
    this.desc.string = i18n.t(`CardChest.desc.${chest.Desc}`);
    this.targetCount = chest.Type === CardChestType.OPTIONAL ? chest.CardLimit : 0;
    this.selectIndexList = [];
    this.claimBtn.active = !this.model.preview;
    const cards = chest.HouseID.flatMap((configId, index) => {
      const vm = BuildingController.generateBuildingItemVM({ configId });
      return vm ? Object.assign(vm, { index, disableLevel: true, ...this.deeds }) : [];
    });
    void this.list.init(cards);
    this.list.scrollToTop();
    this.showChoice();
  }

  private get isPicking() {
    return this.targetCount > 0 && !this.model.preview;
  }
  private get deeds() {
    if (!this.isPicking) return { onClick: openPreview };
    return { onClick: (vm: BuildingItemViewModel) => this.pick(vm), onPress: openPreview };
  }

  private pick({ index = 0 }: BuildingItemViewModel) {
    const isPicked = this.selectIndexList.includes(index);
    if (isPicked) this.selectIndexList = this.selectIndexList.filter((one) => one !== index);
    else if (this.selectIndexList.length < this.targetCount) this.selectIndexList.push(index);
    this.showChoice();
  }
  private showChoice() {
    for (const vm of this.list.itemViewModels) vm.selected = this.selectIndexList.includes(vm.index ?? -1);
    for (const cell of this.list.cells.values()) cell.refreshSelect();
    const limit = GameUtil.stringFormat(i18n.t('CardChestDetail.label.limit'), this.targetCount);
    const count = this.isPicking ? ` (${this.selectIndexList.length}/${this.targetCount})` : '';
    this.limitLabel.string = this.targetCount ? limit + count : '';
    this.claimBtn.showStyle(this.selectIndexList.length === this.targetCount);
  }

  private async claim() {
    const { targetCount, selectIndexList } = this;
    if (selectIndexList.length !== targetCount) return GameContext.showTips(i18n.t(`Error.${REFUSALS.invalidPicks}`));
    if (BuildingController.isBuildingBagFull(targetCount || this.list.itemViewModels.length)) {
      return BuildingController.refuseForRoom();
    }
    const picks = targetCount ? selectIndexList : undefined;
    const { isSuccess } = await CardPackController.claimChest(this.model.chestId, picks);
    if (isSuccess) GameContext.showTips(i18n.t('CardChestDetail.tip.claimSuccess'));
    this.closePage();
  }
}
