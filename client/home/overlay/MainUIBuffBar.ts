import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { worldPos } from '../../engine/space';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { ResPath } from '../../toolkit/ResPath';
import { type Buff, explainBuff, getBuffs } from './buffs';

interface MainUIBuffViewModel extends Buff {
  onClick(view: MainUIBuffItemView): void;
}

const ICON = 56;
const GAP = 10;
const EDGE = 14;
const ARROW = 60;
/** With a single icon. */
const SHORT = 130;

const widthFor = (icons: number) => (icons > 1 ? EDGE + ICON * icons + GAP * (icons - 1) + ARROW : SHORT);

/** One kind of bonus; one that ends tells when. */
class MainUIBuffItemView extends ListViewItemView<MainUIBuffViewModel> {
  private readonly iconSprite = sign('', 50);
  private readonly timeText = new CountdownText({ size: 22, look: 'title', bottom: -14, left: -24, right: -24 });
  readonly btn = new BaseButton({ width: ICON, height: ICON }, this.iconSprite, this.timeText);

  constructor() {
    super();
    this.btn.addClickListener(() => this.vm?.onClick(this));
    this.add(this.btn);
  }

  protected override showItem({ icon, expiredAt }: MainUIBuffViewModel) {
    this.iconSprite.path = ResPath.AtlasHome + icon;
    this.timeText.active = expiredAt !== undefined;
    this.timeText.setText('');
    if (expiredAt === undefined) return;
    this.timeText.addEndEvent(() => vlt.event.emit(EventName.MAIN_UI_BUFF_UPDATE));
    this.timeText.refreshTimer(expiredAt);
  }
}

/** For the whole run of the app. */
let isExpanded = true;

/** What helps or hinders the town now. It folds up to the first. */
export class MainUIBuffBar extends BaseView {
  private readonly buffList = new ListViewCtrl<MainUIBuffViewModel, MainUIBuffItemView>(
    () => new MainUIBuffItemView(),
    {
      flexDirection: 'row',
      gap: GAP,
    },
  );
  private readonly arrow = sign('ui/chevron-white', 28);
  private readonly arrowBtn = new BaseButton({ width: ARROW, height: ICON }, this.arrow);

  constructor() {
    super({
      name: 'buffBar',
      flexDirection: 'row',
      alignItems: 'center',
      height: 68,
      justifyContent: 'space-between',
      paddingLeft: EDGE,
      back: 'ui/glass',
    });
    this.arrowBtn.addClickListener(this.toggle, this);
    this.add(this.buffList, this.arrowBtn);
  }

  protected override addListeners() {
    vlt.event.on(EventName.MAIN_UI_BUFF_UPDATE, this.updateContent, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, this.updateContent, this);
  }

  updateContent() {
    const campaign = GameContext.getCampaign();
    const buffs = campaign ? getBuffs(campaign) : [];
    const shown = isExpanded ? buffs : buffs.slice(0, 1);
    this.buffList.init(shown.map((buff) => ({ ...buff, onClick: explain })));
    this.setStyle({ width: widthFor(shown.length) });
    this.arrowBtn.active = buffs.length > 1;
    this.arrow.angle = isExpanded ? 180 : 0;
    this.visible = this.active && buffs.length > 0; // it must go on hearing
  }

  private toggle() {
    isExpanded = !isExpanded;
    this.updateContent();
  }
}

function explain({ vm, btn }: MainUIBuffItemView) {
  const campaign = GameContext.getCampaign();
  if (!campaign || !vm) return;
  const place = worldPos(btn, { x: 0, y: -btn.boxHeight / 2 });
  vlt.ui.open(PageID.StickerTipPage, {
    ...explainBuff(vm.type, campaign),
    worldPos: place,
    hangs: true,
  });
}
