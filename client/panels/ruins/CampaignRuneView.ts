import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, GAP, middle, rest } from '../../framework/look/shapes';
import { CampaignRuneController } from './CampaignRuneController';
import { RuneItemView, type RuneItemViewModel, runeRows } from './RuneItemView';

type RuneLevel = ReturnType<typeof CampaignRuneController.getLevels>[number];

/** What one level of a rune brings; those not reached yet are grey. */
class CampaignRuneAttributeView extends ListViewItemView<RuneLevel> {
  private readonly level = label('', { look: 'title' });
  private readonly plate = row({ width: 92, height: 52, flexShrink: 0, ...middle, back: 'ui/flat-16' }, this.level);
  private readonly desc = richText('', { ...rest, size: 'note', lines: 3 });

  constructor() {
    super({
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 84,
      padding: 12,
      gap: GAP,
      back: 'ui/inset-raised',
    });
    this.add(this.plate, this.desc);
  }

  protected override showItem({ level, desc, active }: RuneLevel) {
    this.level.string = `LV ${level}`;
    this.plate.setBackTint(active ? '#4E8F2C' : '#A08F86');
    this.desc.string = desc;
    this.alpha = active ? 1 : 0.62;
  }
}

/** The player's runes and what they do. */
export class CampaignRuneView extends AlertPage {
  readonly pageId = PageID.CampaignRuneView;
  private readonly runes = new ListViewCtrl<RuneItemViewModel, RuneItemView>(() => new RuneItemView(), runeRows);
  private readonly levels = new ListViewCtrl<RuneLevel, CampaignRuneAttributeView>(
    () => new CampaignRuneAttributeView(),
    { gap: 12 },
  );
  private readonly list = section(
    { ...rest, paddingBottom: 4 },
    text('CampaignRuneView.label.levels', { size: 'note', align: 'center', lines: 2 }),
    new ScrollView({ fade: colours.sunk }, this.levels),
  );
  private readonly nothing = empty('rocks', 'CampaignRuneView.tip.empty');
  protected override readonly board = popup(
    { title: 'CampaignRuneView.title', height: 900 },
    this.runes,
    this.list,
    this.nothing,
    actions(this.closeBtn),
  );

  override onEnter() {
    const [first] = Object.keys(GameContext.getCampaign()?.oneself.rune ?? {});
    this.select(first);
  }

  private select(runeId?: string) {
    this.runes.init(CampaignRuneController.getSlots((id) => this.select(id), runeId));
    this.levels.init(runeId ? CampaignRuneController.getLevels(runeId) : []);
    this.list.active = runeId !== undefined;
    this.nothing.active = runeId === undefined;
  }
}
