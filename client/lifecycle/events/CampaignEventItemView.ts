import { CampaignEventType } from '../../../rules/campaign';
import { EventName } from '../../core/EventName';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { GAP, rest } from '../../framework/look/shapes';
import { chevron, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { ResPath } from '../../toolkit/ResPath';
import { countDown } from './countDown';

const KIND_ICONS: Readonly<Record<string, string>> = {
  [CampaignEventType.ALTERNATIVE]: 'Icon_EventRewardsType_01-2x',
  [CampaignEventType.WHOLE]: 'Icon_EventRewardsType_03-2x',
  [CampaignEventType.DRAW]: 'Icon_EventRewardsType_02-2x',
  [CampaignEventType.FREE]: 'Icon_EventRewardsType_03-2x',
};

export interface CampaignEventItemViewModel {
  eventId: string;
  /** Seconds. */
  expiredAt: number;
  /** `CampaignEventType` */
  type: string;
  icon: string;
  name: string;
  onClick(eventId: string): void;
}

/** A visitor, and how long he stays. */
export class CampaignEventItemView extends ListViewItemView<CampaignEventItemViewModel> {
  private readonly visitor = picture('', { width: 156, height: 119 });
  private readonly title = label('', { lines: 2 });
  private readonly time = new CountdownText({ size: 'note', align: 'left' });
  private readonly gift = sign('', 76);

  constructor() {
    super();
    const btn = new BaseButton(
      {
        name: 'visitor',
        flexDirection: 'row',
        minHeight: 144,
        paddingVertical: 10,
        paddingHorizontal: GAP,
        gap: GAP,
        back: 'ui/inset-raised',
      },
      this.visitor,
      column({ ...rest, gap: 4 }, this.title, row({ gap: 6 }, sign('hourglass', 36), this.time)),
      this.gift,
      chevron(),
    );
    btn.addClickListener(() => this.vm?.onClick(this.vm.eventId));
    this.add(btn);
  }

  protected override showItem({ name, icon, type, eventId, expiredAt }: CampaignEventItemViewModel) {
    this.title.string = name;
    this.visitor.path = ResPath.AtlasCampaignEvent + icon;
    this.gift.path = ResPath.AtlasCampaignEvent + (KIND_ICONS[type] ?? '');
    countDown(this.time, expiredAt, () => vlt.event.emit(EventName.CAMPAIGN_EVENT_EXPIRED, eventId));
  }
}
