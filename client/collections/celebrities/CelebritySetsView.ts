import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { worldPos } from '../../engine/space';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { GAP, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { describe } from './CelebrityController';

interface SetBuffViewModel {
  buffId: string;
  /** The team's celebrities match. */
  active: boolean;
  icon: string;
}

const PALE = '#8a8393';

class SetBuffView extends ListViewItemView<SetBuffViewModel> {
  private readonly icon = sign('', 56);
  private readonly btn = new BaseButton({ width: 76, height: 76 }, this.icon).addClickListener(() => this.explain());

  constructor() {
    super({ flexShrink: 0 });
    this.add(this.btn);
  }

  protected override showItem({ active, icon }: SetBuffViewModel) {
    this.icon.path = ResPath.AtlasCelebrity + icon;
    this.btn.setBack(`ui/round-${active ? 'green' : 'sand'}`);
  }

  private explain() {
    const config = vlt.config.get(ConfigName.GreatPersonSetBuff, this.vm?.buffId);
    if (!config) return;
    const lines = describe(config.AttributeID).join('<br/>');
    vlt.ui.open(PageID.StickerTipPage, {
      title: i18n.t(`CelebritySetBuff.desc.${config.Desc}`),
      desc: this.vm?.active ? lines : GameUtil.formatWithColor(GameUtil.withoutColours(lines), PALE),
      worldPos: worldPos(this),
    });
  }
}

/** What the team earns when its celebrities go well together. */
export class CelebritySetsView extends BaseView {
  private readonly list = new ListViewCtrl<SetBuffViewModel, SetBuffView>(() => new SetBuffView(), {
    flexDirection: 'row',
    gap: 10,
  });

  constructor() {
    super({ flexShrink: 0 });
    const words = text('CampaignCelebrityView.buff.desc', { ...rest, size: 'note', lines: 3 });
    this.add(row({ padding: 12, gap: GAP, back: 'ui/inset-raised' }, this.list, column(rest, words)));
  }

  refresh() {
    const buffs = GameContext.getCampaign()?.celebritySetBuff;
    this.active = buffs !== undefined;
    const vms = Object.entries(buffs ?? {}).flatMap(([buffId, active]): SetBuffViewModel[] => {
      const icons = vlt.config.get(ConfigName.GreatPersonSetBuff, buffId)?.IconName;
      return icons ? [{ buffId, active, icon: icons[active ? 1 : 0] ?? '' }] : [];
    });
    this.list.init(vms);
  }
}
