import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { button } from '../../framework/look/buttons';
import { middle, rest } from '../../framework/look/shapes';
import { sign, VTProgressBar } from '../../framework/look/signs';

export interface PassQuestViewModel {
  questId: string;
  /** What kind of deed it asks for. */
  condition: string;
  title: string;
  progress: number;
  goal: number;
  /** Points of the pass. */
  points: number;
  claimed: boolean;
  complete: boolean;
  onClaim(from: PassQuestItemView): void;
}

const SIGNS: Readonly<Record<string, string>> = {
  1: 'axe',
  2: 'cards',
  3: 'bell',
  4: 'hourglass',
  5: 'flag',
  6: 'temple',
  7: 'smile',
  8: 'rise',
  9: 'star',
  10: 'trade',
  11: 'crown',
  12: 'heart',
  13: 'target',
};

/** A task of today. */
export class PassQuestItemView extends ListViewItemView<PassQuestViewModel> {
  private readonly icon = sign('', 80);
  private readonly title = label('', { ...rest, lines: 3 });
  private readonly points = label('', { flexShrink: 0 });
  private readonly claimBtn = button('PassPage.btn.claimQuest', 'gold', {
    name: 'claimBtn',
    height: 84,
    paddingHorizontal: 10,
    flexGrow: 1,
  });
  private readonly bar = new VTProgressBar({ flexGrow: 1 });
  private readonly tick = sign('check', 60);

  constructor() {
    super();
    this.claimBtn.addClickListener(() => this.vm?.onClaim(this));
    const points = row({ gap: 2 }, sign('medal', 48), this.points);
    this.add(
      row(
        { minHeight: 116, paddingHorizontal: 12, gap: 12, back: 'ui/inset-raised' },
        this.icon,
        this.title,
        points,
        row({ width: 156, ...middle }, this.claimBtn, this.bar, this.tick),
      ),
    );
  }

  protected override showItem({ condition, title, progress, goal, points, claimed, complete }: PassQuestViewModel) {
    this.icon.path = `icon/${SIGNS[condition] ?? 'scroll'}`;
    this.title.string = title;
    this.title.alpha = claimed ? 0.6 : 1;
    this.points.string = String(points);
    this.claimBtn.active = complete && !claimed;
    this.tick.active = claimed;
    this.bar.active = !complete;
    this.bar.progress = progress / goal;
  }
}
