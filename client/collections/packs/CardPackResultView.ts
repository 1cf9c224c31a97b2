import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { BuildingModel } from '../../campaign/BuildingModel';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { PageLayer } from '../../core/PageLayer';
import { column, row } from '../../engine/box';
import { touchArea } from '../../engine/touch';
import { tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { leave } from '../../framework/look/buttons';
import { MARGIN, notch, PHONE } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import type { BuildingAnimViewModel } from './BuildingAnimView';
import { CardPackController, SERIES } from './CardPackController';
import { RevealStage } from './RevealStage';

export interface CardPackResultModel {
  cardPackId: string;
  /** Cards in the order in which they were drawn, then what dismantled ones have brought. */
  result: readonly IConsumable[];
  drawOnce: boolean;
}

const FOOT = 290;
/** As high as ten of them stand; small phones show them smaller. */
const TEN_CARDS = 1010;

/** What a draw has brought. Once the cards lie open they can be looked at, or the next ones drawn. */
export class CardPackResultView extends BasePage {
  readonly pageId = PageID.CardPackResultView;
  private model: CardPackResultModel = { cardPackId: '', result: [], drawOnce: true };
  private readonly stage = new RevealStage();
  private readonly dismantleRewardList = new ListViewCtrl<CommonItemViewModel>(() => new CommonItemView(72), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
  });
  private readonly dismantleResult = column(
    { alignItems: 'center', gap: 6 },
    text('CardPackResultView.label.dismantleResult', { size: 'note', look: 'title' }),
    this.dismantleRewardList,
  );
  private readonly closeBtn = leave('close', { name: 'closeBtn' }).addClickListener(() => this.closePage());
  private readonly continueBtn = priceButton('').addClickListener(this.drawAgain, this);
  protected override readonly board = column(
    { name: 'root', alignSelf: 'center', width: PHONE, padding: MARGIN, paddingBottom: 40 + notch.foot, gap: 20 },
    this.dismantleResult,
    row({ name: 'btns', gap: 16 }, this.closeBtn, this.continueBtn),
  );

  constructor() {
    super({ justifyContent: 'flex-end' }); // the board leaves the cards to the finger
    this.addChild(this.stage);
    this.continueBtn.list.short = { font: Global.font.gray, outline: Global.font.grayOl }; // no alarm over new cards
  }

  /** The cards are still turning. */
  get isWaiting() {
    return this.stage.isPlaying;
  }

  override onEnter(model: CardPackResultModel) {
    this.model = model;
    this.reveal();
  }
  override onExit(_args?: unknown, done?: () => void) {
    this.stage.clear();
    CardPackController.drawComplete = true;
    done?.();
  }
  override onClose() {
    if (!this.isWaiting) this.closePage();
  }

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
    this.stage.posY = (FOOT + notch.foot - notch.top - 40) / 2;
    this.stage.uniformScale = Math.min(1, (height - FOOT - notch.foot - notch.top - 40) / TEN_CARDS);
  }

  private get count() {
    return this.model.drawOnce ? 1 : SERIES;
  }

  private reveal() {
    const member = GameContext.getMember();
    const onClick = (vm: BuildingAnimViewModel) => {
      if (!this.isWaiting) openCard(vm);
    };
    const cards = this.model.result
      .filter(({ type }) => type === ItemType.Building)
      .map(({ id }) => new BuildingModel({ configId: id }))
      .filter((building) => building.isValid)
      .map((building) => {
        const isUnwanted =
          GameContext.isFunctionOpen_Dismantle() && member?.matchDismantleCondition(building.quality ?? '');
        return { building, dismantled: isUnwanted ?? false, onClick };
      });
    this.board.active = false;
    this.stage.play(cards, () => this.showFoot());
    vlt.event.emit(EventName.CARD_PACK_PAGE_REFRESH);
  }

  private showFoot() {
    const { cardPackId, result } = this.model;
    const goods = result.filter(({ type }) => type !== ItemType.Building);
    this.dismantleResult.active = goods.length > 0;
    this.dismantleRewardList.init(
      goods.map((item) => ({ ...item, iconSmallSize: true, onClick: ItemController.handleItemClick })),
    );
    const price = CardPackController.getPrice(cardPackId, this.count);
    this.continueBtn.active = CardPackController.canDraw(cardPackId, this.count);
    this.continueBtn.string = `${i18n.t('CardPackPage.btn.draw')}${this.model.drawOnce ? '' : ` x${SERIES}`}`;
    this.continueBtn.init(price && [price], !CardPackController.checkDrawCostEnough(price, this.count));
    this.board.active = true;
    this.board.opacity = 0;
    tween(this.board).to(0.15, { opacity: 255 }).start();
    features.TutorialController.checkTutorialRefresh();
  }

  private async drawAgain() {
    const { cardPackId } = this.model;
    if (this.isWaiting) return;
    if (!CardPackController.canDraw(cardPackId, this.count)) return this.closePage();
    if (!CardPackController.checkDraw(cardPackId, this.count)) return;
    const price = CardPackController.getPrice(cardPackId, this.count);
    const draw = this.model.drawOnce ? CardPackController.drawOnce : CardPackController.drawSeries;
    const { isSuccess, data } = await draw(cardPackId, price);
    if (!isSuccess) return this.closePage();
    this.model = { ...this.model, result: data?.rewards ?? [] };
    this.reveal();
  }
}

const openCard = ({ building }: BuildingAnimViewModel) =>
  vlt.ui.open(PageID.BuildingDetailPage, { building }, PageLayer.ALERT);
