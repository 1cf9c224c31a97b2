import type { IConsumable } from '../../../rules/campaign';
import { CampaignResource, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { Node } from '../../engine/node';
import { BasePage } from '../../framework/BasePage';
import { vlt } from '../../framework/vlt';
import { EffectController } from './EffectController';
import { openPurse } from './purse';
import { type FlyAway, resIcons } from './ResIcon';

/** The layer over everything in which goods fly to their counters at the top. */
export class EffectPage extends BasePage {
  readonly pageId = PageID.EffectPage;
  /** Carries what flies up from the map. */
  readonly campaignRoot = new Node('campaignRoot');

  constructor() {
    super();
    this.eventMode = 'none';
    this.addChild(this.campaignRoot);
  }

  override onEnter() {
    this.campaignRoot.active = true;
  }

  override onClose() {}

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_RESOURCES_FLY_AWAY, this.fly, this);
    vlt.event.on(EventName.CAMPAIGN_TOGGLE_EFFECT_DISPLAY, this.toggle, this);
  }

  private toggle(_name: string, isOn: boolean) {
    this.campaignRoot.active = isOn;
  }

  private fly(_name: string, { nodes, root, target, item }: FlyAway) {
    const isSeen = root !== undefined || vlt.ui.isPageOpen(PageID.CampaignPage);
    const goal = isSeen ? (target ?? counterOf(item)) : undefined;
    if (goal) EffectController.flyToTarget(nodes, root ?? this.campaignRoot, goal);
    else for (const node of nodes) resIcons.put(node);
  }
}

function counterOf(item: IConsumable | undefined) {
  const purse = openPurse();
  const isPeople = item?.type === ItemType.CampaignRes && item.id === CampaignResource.Population;
  return isPeople ? purse?.getResView(item.type, item.id)?.iconSprite : purse?.developmentIconSprite;
}
