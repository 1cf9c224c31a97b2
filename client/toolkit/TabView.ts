import { Box, type BoxStyle } from '../engine/box';
import { BaseButton } from '../framework/BaseButton';
import { wordsOf } from '../framework/look/buttons';
import { GAP, middle } from '../framework/look/shapes';
import { alertDot, sign } from '../framework/look/signs';

/** What a tab says: words, a sign, or both. Owners may add what only they read. */
export interface TabModel {
  /** A key of the texts, or words. */
  text?: string;
  icon?: string;
  /** Not open yet. The bar takes the tap all the same: the owner's check says why not. */
  inactive?: boolean;
}

/** One tab. The chosen one stands on the section that it opens. */
export class TabItemView<Model extends TabModel = TabModel> extends BaseButton {
  readonly textLabel;
  readonly iconSprite;
  private readonly dot = alertDot({ right: 4, top: -6 });

  constructor(
    readonly vm: Model,
    name: string,
  ) {
    super({
      name,
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      height: 72,
      paddingHorizontal: 12,
      gap: 8,
      ...middle,
    });
    this.iconSprite = sign(vm.icon ?? '', 48);
    this.iconSprite.active = vm.icon !== undefined;
    this.textLabel = wordsOf(vm.text ?? '', { align: 'center' });
    this.dot.active = false;
    this.add(this.iconSprite, this.textLabel, this.dot);
  }

  set hasAlert(on: boolean) {
    this.dot.active = on;
  }

  showSelected(isSelected: boolean) {
    this.setBack(`ui/tab-${isSelected ? 'on' : 'off'}`);
    this.setStyle({ paddingTop: isSelected ? 0 : 8 });
    this.textLabel.restyle({ look: isSelected ? 'brown' : 'title' });
    const faded = this.vm.inactive ? 0.5 : 1;
    this.textLabel.alpha = faded;
    this.iconSprite.alpha = faded;
  }
}

/** Two to four tabs above the section that they change. */
export class TabView<Model extends TabModel = TabModel> extends Box {
  /** In the order of their models. */
  views: TabItemView<Model>[] = [];
  private currentIndex = -1;
  private check: (index: number) => boolean = () => true;
  private clicked?: (index: number) => void;
  private updated?: (tab: TabItemView<Model>, isSelected: boolean, vm: Model) => void;

  constructor(style: BoxStyle = {}) {
    super({
      name: 'tabView',
      flexDirection: 'row',
      height: 72,
      maxWidth: 700,
      flexShrink: 0,
      marginBottom: -GAP - 4,
      paddingHorizontal: 20,
      gap: 8,
      ...style,
    });
  }

  /** Shows a tab for each model and chooses one. */
  init(vms: readonly Model[], selected = 0) {
    for (const tab of this.views) tab.destroy();
    this.currentIndex = -1;
    this.views = vms.map((vm, i) => {
      const tab = new TabItemView(vm, `tab${i || ''}`);
      return tab.addClickListener(() => this.onTabClick(i));
    });
    this.add(this.views);
    this.show(selected);
    this.onTabClick(selected);
  }

  /** Chooses a tab anew, also when it is the current one. */
  reset(index = 0) {
    if (this.views.length) this.onTabClick(index, true);
  }

  /** After the owner changed its models. */
  refresh() {
    this.show(this.currentIndex);
  }

  onTabClick(index: number, force = false) {
    if ((index === this.currentIndex && !force) || !this.check(index)) return;
    this.show(index);
    this.currentIndex = index;
    this.clicked?.(index);
  }

  /** Asked before a tab is chosen; who refuses says why. */
  addClickCheck(check: (index: number) => boolean): this {
    this.check = check;
    return this;
  }

  /** Told when another tab is chosen, the first one included. */
  addClickListener(listener: (index: number) => void): this {
    this.clicked = listener;
    return this;
  }

  /** May change a tab after each drawing of it. */
  addTabUpdateListener(listener: (tab: TabItemView<Model>, isSelected: boolean, vm: Model) => void): this {
    this.updated = listener;
    return this;
  }

  /** -1 until a choice was accepted. */
  getCurrentIndex() {
    return this.currentIndex;
  }

  getTabCount() {
    return this.views.length;
  }

  private show(selected: number) {
    for (const [i, tab] of this.views.entries()) {
      tab.showSelected(i === selected);
      this.updated?.(tab, i === selected, tab.vm);
    }
  }
}
