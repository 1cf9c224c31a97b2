import type { BuildingModel } from '../../campaign/BuildingModel';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, button } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { GAP, rankOf, rest } from '../../framework/look/shapes';
import { GameUtil } from '../../toolkit/GameUtil';
import { CurrencyButton } from '../../toolkit/items/CurrencyButton';
import { BuildingItemView } from '../BuildingItemView';
import { DismantleResultView } from './DismantleResultView';
import { askToDismantle, askToDismantleForGems } from './dismantleCards';
import { DismantleResultModel, increaseDismantleResult } from './preview';

/** Turns one card into goods. */
export class BuildingDismantleView extends AlertPage {
  readonly pageId = PageID.BuildingDismantleView;
  private cardIds: string[] = [];
  private readonly card = new BuildingItemView();
  private readonly desc = richText('', { ...rest, lines: 8 });
  private readonly result = new DismantleResultView();
  private readonly done = () => this.closePage();
  private readonly dismantleBtn = button('BuildingDismantleView.btn.dismantle', 'red', {
    flexGrow: 1,
  }).addClickListener(() => askToDismantle(this.cardIds, this.done));
  private readonly advancedBtn = new CurrencyButton('BuildingDismantleView.btn.advancedDismantle', 'blue', {
    flexGrow: 1,
  }).addClickListener(() => askToDismantleForGems(this.cardIds, this.advancedBtn, this.done));
  protected override readonly board = popup(
    { title: 'BuildingDismantleView.title' },
    row({ gap: GAP, paddingVertical: 8 }, this.card, this.desc),
    this.result,
    actions(this.closeBtn, this.dismantleBtn, this.advancedBtn),
  );

  override onEnter(building: BuildingModel) {
    this.cardIds = building.id ? [building.id] : [];
    if (this.board.ribbon) this.board.ribbon.rank = rankOf(building.quality ?? '');
    this.card.initItemView({ building });
    this.desc.string = GameUtil.handleIconString(i18n.t(`BuildingDismantleView.desc.${building.quality}`));
    const result = new DismantleResultModel();
    increaseDismantleResult(result, building);
    this.result.updateContent(result);
    this.advancedBtn.active = result.advanced;
    this.advancedBtn.init([result.price]);
  }
}
