import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { button } from '../../framework/look/buttons';
import { GAP, rest } from '../../framework/look/shapes';
import { StarListView, VTProgressBar } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import { favorPlate } from './FavorPlate';

export interface BookFactionItemViewModel {
  factionId: string;
  name: string;
  icon: string;
  favorLevel: number;
  favorLevelMax: number;
  favor: number;
  /** What the next level takes; 0 at the last one. */
  favorTarget: number;
  onClick(factionId: string): void;
}

export const CELL = 164;

/** A people, and how the player stands with it. */
export class BookFactionItemView extends ListViewItemView<BookFactionItemViewModel> {
  private readonly banner = picture('', { width: 110, height: 128 });
  private readonly nameLabel = label('');
  private readonly favor = favorPlate();
  private readonly stars = new StarListView(34);
  private readonly bar = new VTProgressBar({ height: 36 });
  private readonly btn = button('BookFactionView.btn.detail', 'green', { name: 'btn', size: 'note', maxWidth: 170 });

  constructor() {
    super({ flexDirection: 'row', height: CELL });
    this.btn.addClickListener(() => this.vm?.onClick(this.vm.factionId));
    this.add(
      row(
        { flexGrow: 1, height: CELL, padding: 14, gap: GAP, back: 'ui/inset-raised' },
        this.banner,
        column({ ...rest, gap: 6 }, this.nameLabel, row({ gap: 10 }, this.favor.plate, this.stars), this.bar),
        this.btn,
      ),
    );
  }

  protected override showItem(vm: BookFactionItemViewModel) {
    const { icon, name, favor, favorTarget, favorLevel, favorLevelMax } = vm;
    const isFull = favorLevel >= favorLevelMax;
    this.banner.path = ResPath.TexFaction + icon;
    this.nameLabel.string = name;
    this.favor.show(favorLevel);
    this.stars.showStar(favorLevel, favorLevelMax);
    this.bar.colour = isFull ? 'gold' : 'green';
    this.bar.progress = isFull ? 1 : favor / favorTarget;
    this.bar.words.string = isFull ? i18n.t('BookFactionView.label.max') : `${favor}/${favorTarget}`;
  }
}
