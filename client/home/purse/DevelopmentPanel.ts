import { CampaignResource, development, ItemType } from '../../../rules/items';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { type Box, column, row } from '../../engine/box';
import { Panel } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { worldPos } from '../../engine/space';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { CountingLabel } from '../../framework/look/CountingLabel';
import { colours, middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { getArrived } from '../../toolkit/effects/flight';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { DevChangeAnimView } from './DevChangeAnimView';

/** The sign hangs from above the screen, however far down its lower edge is. */
const ABOVE = 160;
const GROWN = 1.1;
const { green, greenOl, red, redOl, white, blackOl2 } = Global.font;

const getRate = () => GameContext.getCampaign()?.getDevelopmentTotalEarnRate() ?? 0;
const writeRate = (rate: number) => CurrencyController.getDevRateString(rate);

/** What the whole game is paid with, and how fast it comes in. A change of the rate is shown off. */
export class DevelopmentPanel extends BaseButton {
  readonly iconSprite = sign(`${ResPath.AtlasCommon}Currency_Tinder_M_01-2x`, 70);
  private readonly bg = new Panel('ui/plank', { name: 'bg' });
  private readonly value = new CountingLabel((value) => GameUtil.toUnitString(Math.floor(value)), {
    size: 'title',
    marginBottom: -8,
    flexShrink: 0,
  });
  private readonly rate = richText('', { size: 'note', colour: colours.rate, flexShrink: 0 });
  private readonly content = row(
    { name: 'content', gap: 8, flexShrink: 0 },
    this.iconSprite,
    column({ alignItems: 'center', minWidth: 96, flexShrink: 0 }, this.value, this.rate),
  );
  private readonly arrowSign = sign('', 64);
  private readonly arrow = row({}, this.arrowSign);
  private readonly changeValue = richText('', { marginBottom: -4, flexShrink: 0 });
  private readonly changeRate = richText('', { size: 'note', flexShrink: 0 });
  private readonly change: Box = row(
    { name: 'change', left: 0, right: 0, top: 0, bottom: 0, gap: 4, ...middle },
    this.arrow,
    column({ alignItems: 'center', flexShrink: 0 }, this.changeValue, this.changeRate),
  );
  private readonly floating = new DevChangeAnimView();

  /** The rate that is shown. 0 gives way to any other without a word. */
  private shownRate = 0;
  private isPlaying = false;
  private hasChangedMeanwhile = false;

  constructor() {
    super({ name: 'development', height: 92, paddingLeft: 10, paddingRight: 24, flexShrink: 0 });
    const below = row({ left: 0, right: 0, bottom: -58, justifyContent: 'center' }, this.floating);
    this.addChild(this.bg);
    this.add(this.content, this.change, below);
    this.change.opacity = 0;
    this.addClickListener(this.explain, this);
  }

  /** The change is shown off no more, and the latest figures stand there. */
  show() {
    if (!this.isPlaying) this.showCurrent();
  }

  hide() {
    this.isPlaying = false;
    this.hasChangedMeanwhile = false;
    this.rest();
  }

  /** What a change between two rates looks like; one that comes meanwhile follows when this one is over. */
  playRateChange(rate = getRate()) {
    if (this.isPlaying) {
      this.hasChangedMeanwhile = true;
      return;
    }
    if (!this.shownRate) return this.showCurrent();
    const difference = rate - this.shownRate;
    if (difference === 0) return this.writeFigures();
    this.rest();
    this.shownRate = rate;
    this.writeChange(difference);
    this.playChange();
  }

  protected override onResize(width: number, height: number) {
    this.bg.resize(width, height + ABOVE);
    this.bg.posY = ABOVE / 2;
  }

  private showCurrent() {
    this.rest();
    this.shownRate = getRate();
    this.writeFigures();
  }

  private writeFigures() {
    const owned = GameContext.getCampaign()?.developmentValue ?? 0;
    this.value.count(getArrived(development(0), owned), 0.3);
    this.rate.string = writeRate(this.shownRate);
  }

  private rest() {
    for (const part of [this.content, this.change, this.bg]) {
      stopTweens(part);
      stopTweens(part.pivot);
      stopTweens(part.scale);
      part.pivot.y = 0;
    }
    stopTweens(this.arrow);
    stopTweens(this.changeValue);
    this.bg.uniformScale = 1;
    this.content.opacity = 255;
    this.change.opacity = 0;
    this.floating.stop();
  }

  private writeChange(difference: number) {
    const isGain = difference > 0;
    const [mark, colour, edge] = isGain ? ['+', green, greenOl] : ['-', red, redOl];
    const amount = Math.abs(difference);
    this.arrowSign.path = `${ResPath.AtlasTrade}Icon_SmallArrow_0${isGain ? 5 : 6}-2x`;
    const words = mark + CurrencyController.getDevRateString(amount, false);
    this.changeValue.string = GameUtil.formatWithColor(words, colour, edge);
    this.changeRate.string = GameUtil.formatWithColor(writeRate(this.shownRate), white, blackOl2);
    this.floating.playAction(mark + writeRate(amount), isGain);
  }

  /** Figures out, change in, and back: 2.1 seconds. */
  private playChange() {
    this.isPlaying = true;
    const fade = { easing: 'fade' } as const;
    const { content, change, bg, arrow, changeValue } = this;
    tween(bg).to(0.2, { uniformScale: GROWN }, fade).delay(1.7).to(0.2, { uniformScale: 1 }, fade).start();
    tween(content.pivot).to(0.2, { y: 20 }, fade).set({ y: 0 }).start();
    tween(change.pivot).delay(1.7).to(0.2, { y: 20 }, fade).set({ y: 0 }).start();
    tween(change).delay(0.2).set({ opacity: 255 }).delay(1.5).to(0.2, { opacity: 0 }, fade).start();
    tween(arrow)
      .delay(0.2)
      .to(0.1, { uniformScale: 1.2 })
      .to(0.1, { angle: -15 })
      .to(0.2, { angle: 15 })
      .to(0.1, { angle: 0, uniformScale: 1 })
      .start();
    const blink = tween(changeValue).to(0.125, { opacity: 0 }).to(0.125, { opacity: 255 });
    tween(changeValue).delay(0.2).repeat(blink, 2).start();
    tween(content)
      .to(0.2, { opacity: 0 }, fade)
      .delay(1.7)
      .call(() => this.writeFigures())
      .set({ opacity: 255 })
      .delay(0.2)
      .call(() => this.endChange())
      .start();
  }

  private endChange() {
    this.isPlaying = false;
    if (!this.hasChangedMeanwhile) return;
    this.hasChangedMeanwhile = false;
    this.playRateChange();
  }

  private explain() {
    const { CampaignRes } = ItemType;
    vlt.ui.open(PageID.StickerTipPage, {
      title: ItemController.getItemName(CampaignRes, CampaignResource.Development),
      desc: CurrencyController.getResTipDesc(CampaignResource.Development),
      worldPos: worldPos(this, { x: 0, y: -this.boxHeight / 2 }),
    });
  }
}
