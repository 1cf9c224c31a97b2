import { GameContext } from '../../core/GameContext';
import { box, column, row, space } from '../../engine/box';
import { label } from '../../engine/label';
import { Panel, picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { button, Token } from '../../framework/look/buttons';
import { Plate, sign } from '../../framework/look/signs';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { ResPath } from '../../toolkit/ResPath';
import type { CampaignQuestGroupModel } from './CampaignQuestGroupModel';

/** A goal on the road through the campaign. */
export interface CampaignQuestGroupViewModel {
  model: CampaignQuestGroupModel;
  claimed: boolean;
  /** The player has outgrown the land: there are no rewards. */
  isLowEarning: boolean;
  /** Of the age that this goal leads into. */
  ageIcon?: string;
  /** The road goes on behind it. */
  showLine: boolean;
  /** How much of the road to the goal's stone, and from it to the next goal, lies behind the player. */
  before: number;
  behind: number;
  onClaimBtnClick(): void;
}

export const ROW = 252;
const STONE = 100;
const LINE = 14;
/** So far the road runs under what follows: edges that only meet would show. */
const OVERLAP = 4;
const LENGTH = ROW / 2 + OVERLAP;
const VIEW = { width: 556, height: 236 };
/** Higher than the picture is made for: its ends are cut off. */
const BANNER = { width: 731, height: 224 };
const EDGE = 6;
const AHEAD = '#DDBB8C';
const PASSED = '#7ACB3F';

const tip = (name: string) => () => GameContext.showTips(i18n.t(`CampaignQuestPage.tip.${name}`));

/** Half of a row's road, with the part that was walked. */
function road(top: number) {
  const walked = box({ top: 0, left: 0, right: 0, height: 0, back: 'ui/pixel', backTint: PASSED });
  const whole = box(
    { left: (STONE - LINE) / 2, top, width: LINE, height: LENGTH, back: 'ui/pixel', backTint: AHEAD },
    walked,
  );
  const walk = (share: number) => {
    walked.active = share > 0;
    walked.setStyle({ height: LENGTH * share });
  };
  return { whole, walk };
}

/** A goal: its stone at the road, and a view of what will stand there with the gifts in front. */
export class CampaignQuestGroupView extends ListViewItemView<CampaignQuestGroupViewModel> {
  private readonly before = road(0);
  private readonly behind = road(ROW / 2);
  private readonly marker = picture('', { width: 88, height: 88 });
  private readonly mark = picture('', { width: 48, height: 48, left: (STONE - 48) / 2, top: 15 });
  private readonly goalIcon = sign('', 40);
  private readonly goalLabel = new Plate('', { marginTop: -14, gap: 2, paddingLeft: 2 });
  private readonly goalBtn = new BaseButton({ width: STONE }, this.marker, this.mark, this.goalLabel).addClickListener(
    tip('target'),
  );

  private readonly banner = picture('', { left: (VIEW.width - BANNER.width) / 2 - EDGE, top: 0, ...BANNER });
  private readonly house = picture('', { left: 226, top: 70, width: 182, height: 156 });
  private readonly ageIcon = new Token('', { right: 8, top: 8 }).addClickListener(tip('ageEvolve'));
  private readonly rewards = new ListViewCtrl<CommonItemViewModel>(() => new CommonItemView(84), {
    flexDirection: 'row',
    gap: 6,
    flexShrink: 0,
  });
  private readonly tick = sign('check', 76);
  /** The guide points at it. */
  readonly getBtn = button('CampaignQuestPage.btn.get', 'gold', { name: 'getBtn', size: 'text' }).addClickListener(() =>
    this.vm?.onClaimBtnClick(),
  );
  private readonly tip = label('', { size: 'note', look: 'title', lines: 2, align: 'center' });

  constructor() {
    super({ name: 'questGroup', flexDirection: 'row', alignItems: 'center', height: ROW, gap: 10 });
    this.goalLabel.addChildAt(this.goalIcon, 1);
    const stone = column(
      { width: STONE, height: ROW, justifyContent: 'center', flexShrink: 0 },
      this.before.whole,
      this.behind.whole,
      this.goalBtn,
    );
    const view = column(
      { name: 'board', ...VIEW, padding: 14, justifyContent: 'flex-end' },
      box({ left: EDGE, right: EDGE, top: EDGE, bottom: EDGE, clip: true }, this.banner),
      new Panel('ui/frame', { left: 0, top: 0, right: 0, bottom: 0, tint: '#C98553' }),
      this.house,
      row({ gap: 10 }, this.rewards, space(), this.tick, this.getBtn),
      this.tip,
      this.ageIcon,
    );
    this.add(stone, view);
  }

  protected override showItem(vm: CampaignQuestGroupViewModel) {
    const { model, claimed, isLowEarning, ageIcon, showLine } = vm;
    const { clear, mainQuest, mainQuestConfig, banner, resource } = model;
    this.banner.path = banner ? ResPath.TexQuest + banner : '';
    this.house.path = resource ? ResPath.TexQuest + resource : '';
    this.house.alpha = clear ? 1 : 0.75;
    this.marker.path = `${ResPath.AtlasHome}Button_Tollgate_0${clear ? 1 : 2}-2x`;
    this.mark.path = clear ? 'ui/check-white' : 'icon/flag';
    this.goalLabel.active = mainQuest !== undefined;
    this.goalLabel.string = GameUtil.toUnitString(mainQuest?.goal ?? 0);
    this.goalLabel.words.restyle({ look: clear ? 'title' : 'red' });
    this.goalIcon.path = mainQuestConfig?.IconName ? ResPath.AtlasCommon + mainQuestConfig.IconName : '';
    this.ageIcon.active = ageIcon !== undefined;
    this.ageIcon.sign.path = ageIcon ? ResPath.AtlasCommon + ageIcon : '';
    this.behind.whole.active = showLine;
    this.updateRoad();

    const onClick = ItemController.handleItemClick;
    const rewards = isLowEarning ? [] : model.rewards;
    this.rewards.init(rewards.map((item) => ({ ...item, showMask: claimed, onClick })));
    this.tick.active = clear && claimed && !isLowEarning;
    this.getBtn.active = clear && !claimed && !isLowEarning;
    this.tip.string = isLowEarning ? i18n.t('CampaignQuestPage.tip.lowEarning') : '';
  }

  /** After `before` and `behind` were changed. */
  updateRoad() {
    this.before.walk(this.vm?.before ?? 0);
    this.behind.walk(this.vm?.behind ?? 0);
  }
}
