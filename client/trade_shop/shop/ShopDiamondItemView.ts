import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { ActionButton } from '../../framework/look/buttons';
import { Plate } from '../../framework/look/signs';
import { Showcase } from '../Showcase';

export interface ShopDiamondItemViewModel {
  itemId: string;
  count: number;
  /** What comes on top the first time. */
  extra?: string;
  productId?: string;
  /** Empty until the store has told it. */
  price: string;
  onPurchase(vm: ShopDiamondItemViewModel): void;
}

type Piece = readonly [icon: string, x: number, y: number, size: number];
const gems = (...stones: readonly (readonly [number, number, number])[]) =>
  stones.map(([x, y, size]): Piece => ['gem', x, y, size]);

/** The more gems, the bigger the heap. */
const HEAPS: readonly (readonly Piece[])[] = [
  gems([0, 8, 84]),
  gems([-28, 18, 70], [28, 20, 66], [0, -16, 72]),
  gems([-50, 24, 62], [50, 24, 62], [-24, -14, 68], [24, -16, 66], [0, 26, 78]),
  [['bag', 0, -8, 132], ...gems([-50, 34, 54], [48, 36, 52], [0, 42, 58])],
  [['chest', 0, 8, 140], ...gems([-28, -28, 58], [28, -28, 58], [0, -42, 66])],
  [['chest', 0, 8, 158], ...gems([-36, -32, 62], [36, -32, 62], [0, -54, 80], [-66, 42, 54], [66, 42, 54])],
];

/** A pack of gems. The whole card is the button. */
export class ShopDiamondItemView extends ListViewItemView<ShopDiamondItemViewModel> {
  private readonly heap = new Node('heap');
  private readonly count = label('', { size: 'title', look: 'title', align: 'center' });
  private readonly bonus = new Plate('', { top: 8, right: 8, height: 40, colour: '#D98A1B' });
  private readonly field = new Showcase(
    'purple',
    { width: 198, height: 236, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: 22 },
    this.count,
  );
  private readonly btn = new ActionButton('', 'green', { name: 'btn', height: 88, marginTop: -18 });

  constructor() {
    super();
    this.heap.posY = 14;
    this.field.addChildAt(this.heap, this.field.getChildIndex(this.count));
    const card = new BaseButton({ alignItems: 'stretch' }, this.field, this.btn, row({ right: 0, top: 0 }, this.bonus));
    for (const one of [card, this.btn]) one.addClickListener(() => this.vm?.onPurchase(this.vm));
    this.add(card);
  }

  protected override showItem({ count, extra, price }: ShopDiamondItemViewModel) {
    this.count.string = String(count);
    this.bonus.string = extra ?? '';
    this.bonus.active = extra !== undefined;
    this.btn.string = price;
    this.btn.showStyle(price !== '');
  }

  /** One of six sizes. */
  set size(place: number) {
    for (const old of this.heap.children.slice()) old.destroy();
    for (const [icon, posX, y, size] of HEAPS[place] ?? []) {
      const stone = this.heap.addChild(new FreePicture(`icon/${icon}`));
      Object.assign(stone, { posX, posY: -y, uniformScale: size / 100 });
    }
  }
}
