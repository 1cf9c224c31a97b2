import { Box, row } from '../../engine/box';
import { label } from '../../engine/label';
import { Panel } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { LocalizedLabel } from '../../framework/LocalizedLabel';
import { equal } from '../../framework/look/shapes';
import { sign, VTProgressBar } from '../../framework/look/signs';
import { CurrencyColorType } from '../../toolkit/CurrencyController';
import { explain } from '../../toolkit/tip';
import { CampaignHomeController, keyOf } from './CampaignHomeController';
import type { Statistic } from './statistics';

const ZONES = ['#F4735A', '#FFC13B', '#7ACB3F'];
const EDGE = 5;

/** Three zones, each with a bonus of its own; the mark shows in which one the town lies. */
class Gauge extends Box {
  private readonly zones = ZONES.map((tint) => new Panel('ui/flat-8', { tint }));
  private readonly mark = new Panel('ui/flat-8', { tint: '#5A3B47' });
  private readonly core = new Panel('ui/flat-8', { tint: '#FFF7EA' });
  private at = 0.5;

  constructor() {
    super({ height: 24, marginTop: 6, back: 'ui/bar' });
    this.addChild(...this.zones, this.mark, this.core);
  }

  set share(share: number) {
    this.at = share;
    this.draw(this.boxWidth);
  }

  protected override onResize(width: number) {
    this.draw(width);
  }

  private draw(width: number) {
    const room = width - 2 * EDGE;
    for (const [i, zone] of this.zones.entries()) {
      zone.resize(room / 3 - 3, 14);
      zone.posX = ((i - 1) * room) / 3;
      zone.alpha = Math.floor(this.at * 3) === i ? 1 : 0.45;
    }
    this.mark.resize(18, 34);
    this.core.resize(10, 26);
    this.mark.posX = (this.at - 0.5) * room;
    this.core.posX = this.mark.posX;
  }
}

/** One figure of the town; a tap explains it. */
export class CampaignHomeStatisticItemView extends ListViewItemView<Statistic> {
  private readonly icon = sign('', 48);
  private readonly value = label('');
  private readonly title = new LocalizedLabel('', { size: 'note', align: 'center', lines: 2 });
  private readonly gauge = new Gauge();
  private readonly bar = new VTProgressBar({ height: 24, marginTop: 6 });
  private readonly btn = new BaseButton(
    { flexGrow: 1, padding: 12, gap: 2, alignItems: 'stretch', back: 'ui/inset-raised' },
    row({ gap: 8, justifyContent: 'center' }, this.icon, this.value),
    this.title,
    this.gauge,
    this.bar,
  );

  constructor() {
    super({ ...equal });
    this.add(this.btn);
    this.btn.addClickListener(() => {
      if (this.vm)
        explain(this.btn, i18n.t(keyOf(this.vm.type)), CampaignHomeController.getStatisticDesc(this.vm.type));
    });
  }

  protected override showItem({ type, icon, value, colour, mark, filled }: Statistic) {
    this.icon.path = icon;
    this.value.string = value;
    const looks = { [CurrencyColorType.RED]: 'redInk', [CurrencyColorType.GREEN]: 'greenInk' } as const;
    this.value.restyle({ look: colour ? looks[colour] : 'brown' });
    this.title.key = keyOf(type);
    this.gauge.active = mark !== undefined;
    this.bar.active = filled !== undefined;
    if (mark !== undefined) this.gauge.share = mark;
    if (filled !== undefined) this.bar.progress = filled;
  }
}
