import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { greyFilter } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { Token } from '../../framework/look/buttons';
import { middle } from '../../framework/look/shapes';
import { Valley } from '../../framework/look/Valley';
import { ResPath } from '../../toolkit/ResPath';

export interface BookWonderItemViewModel {
  wonderId: string;
  priority: number;
  /** Activated. */
  unlocked: boolean;
  claimed: boolean;
  /** Its picture, grey until it is activated. */
  splash: string;
  /** There are pieces enough. */
  canUnlock: boolean;
  name: string;
  onClick(vm: BookWonderItemViewModel): void;
}

export const WONDER_CELL = 236;
const PALE = 0.62;

/** A wonder of the collection. A gift waits for the one who has activated it, a key for the one who can. */
export class BookWonderItemView extends ListViewItemView<BookWonderItemViewModel> {
  private readonly view = new Valley({ left: 0, top: 0, width: '100%', height: '100%', from: 740, zoom: 0.5 });
  private readonly nameLabel = label('', { size: 'note', look: 'title', align: 'center' });
  private readonly mark = new Token('', { right: 10, top: 10 });
  private readonly btn = new BaseButton(
    { flexGrow: 1, height: WONDER_CELL, back: 'ui/inset-raised' },
    this.view,
  ).addClickListener(() => this.vm?.onClick(this.vm));

  constructor() {
    super({ flexDirection: 'row', height: WONDER_CELL });
    const plate = { height: 44, maxWidth: 280, paddingHorizontal: 16, ...middle, back: 'ui/glass' } as const;
    this.btn.add(
      row({ left: 0, right: 0, bottom: 10, justifyContent: 'center' }, row(plate, this.nameLabel)),
      this.mark,
    );
    this.mark.interactable = false;
    this.mark.hasAlert = true;
    this.add(this.btn);
  }

  protected override showItem({ unlocked, claimed, canUnlock, splash, name }: BookWonderItemViewModel) {
    this.view.clear();
    this.view.place(ResPath.TexBook + splash, 0, 980, 1.7);
    this.view.filters = unlocked ? [] : [greyFilter()];
    this.view.alpha = unlocked ? 1 : PALE;
    this.nameLabel.string = name;
    this.mark.active = canUnlock || (unlocked && !claimed);
    this.mark.sign.path = `icon/${canUnlock ? 'key' : 'gift'}`;
  }
}
