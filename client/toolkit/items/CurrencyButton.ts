import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { CurrencyType, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { REACTION } from '../../engine/touch';
import { ActionButton, type ButtonKind, type ButtonStyle } from '../../framework/look/buttons';
import { vlt } from '../../framework/vlt';
import { PriceList } from '../PriceList';
import { MultiCurrency } from './MultiCurrency';

/**
 * A button that costs something. It turns grey while the player cannot pay, and back as soon as he can, but it hears
 * taps in both: its owner asks `IsActive` and says what is missing.
 */
export class CurrencyButton extends ActionButton {
  readonly multiCurrency = new MultiCurrency();
  readonly list = new PriceList();
  private isDisabled = false;
  private badge?: Container;
  private isSpending = false;

  constructor(words = '', kind: ButtonKind = 'green', style: ButtonStyle = {}) {
    super(words, kind, style);
    this.add(this.multiCurrency);
  }

  /** `disabled`: grey for another reason than the price. */
  init(prices: readonly IConsumable[] = [], disabled = false) {
    this.list.set(prices);
    this.isDisabled = disabled;
    this.draw();
  }

  /** Whether everything can be paid. */
  get IsActive() {
    return this.list.isAffordable;
  }

  get IsDisable() {
    return this.isDisabled;
  }

  setDisable(disabled: boolean) {
    this.isDisabled = disabled;
    this.draw();
  }

  /** Shown only while the button would do its work. */
  setBadge(badge: Container) {
    this.badge = badge;
    this.draw();
  }

  /** A price, as requests that pay name it. */
  getCurrency(index = 0) {
    return this.list.prices[index];
  }

  getCurrencyValue(type: string, id: string) {
    return this.list.getCurrencyValue(type, id);
  }

  /** Levels are bought as fast as somebody taps, but a double tap does not spend gems twice. */
  protected override tapped() {
    if (this.isSpending) return;
    this.isSpending = this.list.prices.some(isGems);
    this.scheduleOnce(this.rest, REACTION);
    super.tapped();
  }
  private readonly rest = () => {
    this.isSpending = false;
  };

  protected override onEnable() {
    this.rest();
    vlt.event.on(EventName.CURRENCY_CHANGE, this.follow, this);
    vlt.event.on(EventName.CAMPAIGN_RES_CHANGE, this.follow, this);
    this.follow();
  }

  protected override onDisable() {
    vlt.event.offs(this);
  }

  private follow() {
    if (this.list.refresh()) this.draw();
  }

  private draw() {
    const isReady = this.list.isAffordable && !this.isDisabled;
    this.multiCurrency.init(this.list.prices);
    this.showStyle(isReady);
    if (this.badge) this.badge.active = isReady;
  }
}

const isGems = ({ type, id }: IConsumable) => type === ItemType.Currency && id === CurrencyType.Gem;

/** The next step of a board, with its price. */
export const priceButton = (words: string, kind: ButtonKind = 'green', style: ButtonStyle = {}) =>
  new CurrencyButton(words, kind, { size: 'title', flexGrow: 1, ...style });
