import type { Row } from '../../../content/tables/read';
import type { IFaction } from '../../../rules/member';
import { AttributeController } from '../../campaign/AttributeController';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { isPageRegistered } from '../../core/PageRegistry';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { SOFT } from '../../engine/measure';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { colours, GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { CampaignTradeController } from '../../trade_shop/trade/CampaignTradeController';

interface City {
  id: string;
  name: string;
  icon: string;
  isFound: boolean;
}

const CELL = 168;
const UNKNOWN = 'Icon_City_00-2x';

class CityView extends ListViewItemView<City> {
  private readonly view = picture('', { width: 120, height: 100 });
  private readonly nameLabel = label('', { size: 'note', lines: 2, align: 'center' });
  private readonly btn = new BaseButton(
    { flexGrow: 1, height: CELL, padding: 4, back: 'ui/inset-raised' },
    this.view,
    column({ height: 54, ...middle }, this.nameLabel),
  ).addClickListener(() => this.vm && openCity(this.vm));

  constructor() {
    super({ flexDirection: 'row', height: CELL });
    this.add(this.btn);
  }

  protected override showItem({ name, icon, isFound }: City) {
    this.view.path = ResPath.TexSettlement + icon;
    this.nameLabel.string = name.replaceAll('-', `-${SOFT}`); // long names may go on below
    this.btn.alpha = isFound ? 1 : 0.7;
  }
}

function openCity({ id, isFound }: City) {
  if (!isFound) return GameContext.showTips(i18n.t('BookFactionDetailView.tip.collect'));
  if (isPageRegistered(PageID.SettlementInfoView)) vlt.ui.open(PageID.SettlementInfoView, id);
}

/** The cities of a people. Whoever has found them all earns its bonus. */
export class FactionCitiesView extends BaseView {
  private readonly bonus = richText('', { ...rest, size: 'note', lines: 4 });
  private readonly medal = sign('medal', 52);
  private readonly board = row(
    { padding: 12, gap: GAP, flexShrink: 0, back: 'ui/inset-raised' },
    this.medal,
    this.bonus,
  );
  private readonly list = new SuperLayout<City, CityView>(() => new CityView(), {
    cellHeight: CELL,
    columns: 3,
    gap: 10,
    fade: colours.sunk,
  });

  constructor() {
    super({ ...rest, gap: 10 });
    this.add(this.board, this.list);
  }

  show({ SettlementID, AttributeID = [] }: Row<'Faction'>, { settlements = {} }: IFaction) {
    const isComplete = SettlementID.length > 0 && Object.keys(settlements).length >= SettlementID.length;
    const effects = AttributeID.flatMap((id) => vlt.config.get(ConfigName.Attribute, id) ?? []);
    const lines = effects.map((one) => AttributeController.getAttributeDesc(one));
    const { gold, goldOl, desc } = Global.font;
    const invitation = i18n.t('BookFactionDetailView.tip.collectAttribute');
    this.bonus.string = isComplete
      ? GameUtil.formatWithColor(lines.join('<br/>'), gold, goldOl)
      : GameUtil.formatWithColor([invitation, ...lines].join('<br/>'), desc);
    this.medal.isGrey = !isComplete;
    this.medal.alpha = isComplete ? 1 : 0.5;
    this.board.active = lines.length > 0;

    const cities = SettlementID.flatMap((id): City[] => {
      const city = vlt.config.get(ConfigName.Settlement, id);
      if (!city) return [];
      if (settlements[id] === undefined)
        return [{ id, name: i18n.t('Settlement.name.unknown'), icon: UNKNOWN, isFound: false }];
      return [{ id, name: CampaignTradeController.getSettlementName(city.Name), icon: city.IconName, isFound: true }];
    });
    void this.list.init(cities);
    this.list.scrollToTop();
  }
}
