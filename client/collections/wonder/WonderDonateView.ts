import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { Slider } from '../../engine/bar';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, rest } from '../../framework/look/shapes';
import { sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView } from '../../toolkit/items/CommonItemView';
import { CampaignWonderController } from './CampaignWonderController';

/** How much of one thing is given for the wonder: each unit brings it a point further. */
export class WonderDonateView extends AlertPage {
  readonly pageId = PageID.WonderDonateView;
  private index = 0;
  private most = 1;
  private count = 1;
  private readonly goods = new CommonItemView(140);
  private readonly nameLabel = label('', { size: 'text' });
  private readonly slider = new Slider();
  private readonly points = new VTProgressBar({ ...rest, height: 44 });
  private readonly limit = label('', { size: 'note', lines: 2, align: 'center' });
  private readonly donateBtn = mainButton('WonderPage.btn.donate', 'green', { name: 'donateBtn' }).addClickListener(
    () => void this.donate(),
  );
  protected override readonly board = popup(
    { title: 'WonderDonateView.title' },
    text('WonderDonateView.desc', { size: 'note', lines: 3, align: 'center' }),
    raisedField({}, row({ gap: GAP }, this.goods, column(rest, this.nameLabel, this.slider))),
    row({ gap: 10 }, sign('temple', 56), this.points),
    this.limit,
    actions(this.closeBtn, this.donateBtn),
  );

  constructor() {
    super();
    this.slider.onSlide = (progress) => this.choose(Math.round(1 + progress * (this.most - 1)));
  }

  /** With the stage its donations are gone: another one would stand in the place of what is shown here. */
  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_WONDER_STAGE_CHANGE, () => this.closePage(), this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, this.follow, this);
  }

  override onEnter(index: number) {
    this.index = index;
    this.count = 1;
    if (this.entry) this.nameLabel.string = ItemController.getItemName(this.entry.type, this.entry.id);
    this.follow();
  }

  /** Team mates give, too: then less is needed. */
  private follow() {
    const { wonder, entry } = this;
    if (!wonder || !entry || wonder.isPointFull()) return this.closePage();
    const { type, id, base, limit, value } = entry;
    const affordable = Math.floor(CampaignWonderController.getExchangeItemCount(type, id) / base);
    const free = limit ? limit - value : Number.POSITIVE_INFINITY;
    this.most = Math.max(1, Math.min(affordable, free, wonder.pointCondition - wonder.point));
    this.limit.active = limit > 0;
    this.limit.string = GameUtil.stringFormat(i18n.t('WonderDonateView.tip.limit'), free, limit);
    this.slider.active = this.most > 1;
    this.choose(Math.min(this.count, this.most));
    this.slider.progress = this.most > 1 ? (this.count - 1) / (this.most - 1) : 0;
  }

  private get wonder() {
    return GameContext.getCampaign()?.wonder;
  }
  private get entry() {
    return this.wonder?.exchange[this.index];
  }

  private choose(count: number) {
    const { wonder, entry } = this;
    if (!wonder || !entry) return;
    this.count = count;
    const { type, id, base } = entry;
    this.goods.initItemView({ type, id, value: base * count });
    const { point, pointCondition } = wonder;
    this.points.progress = (point + count) / pointCondition;
    this.points.words.string = `${i18n.t('Wonder.point.name')} ${point}/${pointCondition} (+${count})`;
  }

  private async donate() {
    await CampaignWonderController.donateItem(this.index, this.count);
    this.closePage();
  }
}
