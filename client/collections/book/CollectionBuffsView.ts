import { CollectionProgressConditionType } from '../../../rules/collection';
import { ConfigName } from '../../core/ConfigName';
import { row } from '../../engine/box';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { equal, GAP, rest } from '../../framework/look/shapes';
import { sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { BookController, type BookType, type CollectionBuffViewModel } from './BookController';

const DISC = 68;
const WAITING = 0.6;

/** How far one has come to the next bonus; its sign is bright once the first is won. */
class CollectionBuffView extends ListViewItemView<CollectionBuffViewModel> {
  private readonly icon = sign('', 48);
  private readonly disc = row({ width: DISC, height: DISC, justifyContent: 'center', flexShrink: 0 }, this.icon);
  private readonly bar = new VTProgressBar({ ...rest, height: 36 });
  private readonly btn = new BaseButton(
    { flexGrow: 1, flexDirection: 'row', gap: 6 },
    this.disc,
    this.bar,
  ).addClickListener(() => this.vm && BookController.handleCollectionBuffClick(this.disc, this.vm));

  constructor() {
    super({ ...equal, flexDirection: 'row' });
    this.add(this.btn);
  }

  protected override showItem({ type, icon, isReached, share, tip }: CollectionBuffViewModel) {
    const isOfCelebrities = type >= CollectionProgressConditionType.CELEBRITY_LEADER_COUNT;
    this.icon.path = (isOfCelebrities ? ResPath.AtlasCelebrity : ResPath.AtlasBook) + icon;
    this.icon.isGrey = !isReached;
    this.icon.alpha = isReached ? 1 : WAITING;
    this.disc.setBack(`ui/round-${isReached ? 'green' : 'sand'}`);
    this.bar.progress = share;
    this.bar.words.string = tip;
  }
}

/** The bonuses of one collection, above all that can be found for it. */
export class CollectionBuffsView extends ListViewCtrl<CollectionBuffViewModel, CollectionBuffView> {
  constructor(private readonly collection: BookType) {
    super(() => new CollectionBuffView(), { name: 'buffList', flexDirection: 'row', gap: GAP, flexShrink: 0 });
  }

  refresh() {
    const config = vlt.config.get(ConfigName.Collection, this.collection);
    this.init(config ? BookController.generateCollectionBuffViewModels(config) : []);
  }
}
