import { REFUSALS } from '../../../rules/refusals';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { isPageRegistered, type PlainPageID } from '../../core/PageRegistry';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { BadgeView } from '../../toolkit/BadgeView';
import { CountdownText } from '../../toolkit/CountdownText';
import { ResPath } from '../../toolkit/ResPath';

interface Offer {
  icon: string;
  page: PlainPageID;
  badge?: BadgeType;
  isShown(): boolean | undefined;
  /** In seconds. */
  getEnd?(): number;
  open?(): unknown;
}

const { ShopGiftPage, ChargeGiftPage, StageGiftPage, PassPage } = PageID;
const offers: readonly Offer[] = [
  {
    icon: 'Icon_Permit_01-2x',
    page: PassPage,
    badge: BadgeType.MainUI_Pass,
    isShown: () => features.PassController.isPassAvailable(),
    open: openPass,
  },
  {
    icon: 'Icon_Package_Main_01-2x',
    page: ShopGiftPage,
    isShown: () => features.ShopController.isShopGiftAvailable(),
  },
  {
    icon: 'Icon_Package_Main_03-2x',
    page: ChargeGiftPage,
    badge: BadgeType.MainUI_ChargeGift,
    isShown: () => features.ShopController.isChargeGiftAvailable(),
  },
  {
    icon: 'Icon_Package_Main_02-2x',
    page: StageGiftPage,
    isShown: () => features.ShopController.isStageGiftAvailable(),
    getEnd: getStageGiftEnd,
  },
];

/** The season may have ended since the bar was drawn. */
async function openPass() {
  await features.PassController.refresh();
  if (!features.PassController.isPassAvailable()) return GameContext.showTips(i18n.t(`Error.${REFUSALS.passNotOpen}`));
  vlt.ui.open(PassPage);
}

function getStageGiftEnd() {
  const [first] = Object.values(GameContext.getMember()?.getStageGift() ?? {});
  return Math.ceil((Date.parse(first?.end ?? '') || 0) / 1000);
}

const OFFER = 82;
const GAP = 18;
/** Above the first and below the last, where the arrow is. */
const EDGES = 148;
const SINGLE = 210;
const FOLDED = 230;

const heightFor = (there: number, shown: number) => {
  if (there < 2) return SINGLE;
  return shown > 1 ? EDGES + OFFER * shown + GAP * (shown - 1) : FOLDED;
};

class OfferView extends ListViewItemView<Offer & { onEnd(): void }> {
  private readonly icon = sign('', 66, { name: 'icon' });
  private readonly time = new CountdownText({ name: 'time', size: 'note', look: 'title', marginTop: -8 });
  private readonly badge = new BadgeView();
  private readonly btn = new BaseButton({ minWidth: 72, height: OFFER }, this.icon, this.time, this.badge);

  constructor() {
    super();
    this.btn.addClickListener(() => (this.vm?.open ? this.vm.open() : this.vm && vlt.ui.open(this.vm.page)));
    this.add(this.btn);
  }

  protected override showItem({ icon, badge, getEnd, onEnd }: Offer & { onEnd(): void }) {
    this.icon.path = ResPath.AtlasCommon + icon;
    this.badge.setBadge(badge ?? BadgeType.None);
    this.time.setText('');
    this.time.active = getEnd !== undefined;
    if (!getEnd) return;
    this.time.addEndEvent(onEnd);
    this.time.refreshTimer(getEnd());
  }
}

/** For the whole run of the app. */
let isExpanded = true;

/** Ways to the season pass and to the gifts of the shop, while there are any. It folds up to the first. */
export class MainUISubBar extends BaseView {
  private readonly funcList = new ListViewCtrl<Offer & { onEnd(): void }, OfferView>(() => new OfferView(), {
    name: 'funcList',
    alignItems: 'center',
    gap: GAP,
  });
  private readonly arrow = sign('ui/chevron-white', 28);
  private readonly arrowBtn = new BaseButton({ width: 72, height: 60 }, this.arrow);

  constructor() {
    super({
      name: 'subBar',
      paddingHorizontal: 10,
      paddingVertical: 10,
      alignItems: 'center',
      justifyContent: 'space-evenly',
      back: 'ui/glass',
    });
    this.arrowBtn.addClickListener(this.toggle, this);
    this.add(this.funcList, this.arrowBtn);
  }

  protected override addListeners() {
    vlt.event.on(EventName.ResDataRefreshChargeRewardClaimed, this.updateContent, this);
    vlt.event.on(EventName.ResDataRefreshStageGift, this.updateContent, this);
    vlt.event.on(EventName.MAIN_UI_SUB_BAR_UPDATE, this.updateContent, this);
  }

  updateContent() {
    const there = offers.filter((offer) => isPageRegistered(offer.page) && offer.isShown());
    const shown = isExpanded ? there : there.slice(0, 1);
    this.funcList.init(shown.map((offer) => ({ ...offer, onEnd: () => this.updateContent() })));
    this.setStyle({ height: heightFor(there.length, shown.length) });
    this.arrowBtn.active = there.length > 1;
    this.arrow.angle = isExpanded ? -90 : 90;
    this.visible = this.active && there.length > 0; // it must go on hearing
  }

  private toggle() {
    isExpanded = !isExpanded;
    this.updateContent();
  }
}
