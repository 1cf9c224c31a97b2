import type { Row } from '../../../content/tables/read';
import { development } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row, space } from '../../engine/box';
import { label } from '../../engine/label';
import { SkeletonData } from '../../engine/skeletonData';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, Token } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { SpineAnimView } from '../../map/actors/SpineAnimView';
import { ExploreDirection, ScoutStyleType } from '../../map/actors/scouts';
import { LandWindow } from '../../map/LandWindow';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { MathUtil } from '../../toolkit/MathUtil';
import { CampaignTradeController } from './CampaignTradeController';
import { getTrade } from './trade';

const { EAST, SOUTH, WEST, NORTH } = ExploreDirection;

/** For each way: its words, how the arrow is turned, and how the scout looks when he takes it. */
const WAYS: Readonly<Record<ExploreDirection, { words: string; turn: number; walk: string; mirror?: true }>> = {
  [EAST]: { words: 'east', turn: 0, walk: 'walk_side', mirror: true },
  [SOUTH]: { words: 'south', turn: 90, walk: 'walk_front' },
  [WEST]: { words: 'west', turn: 180, walk: 'walk_side' },
  [NORTH]: { words: 'north', turn: -90, walk: 'walk_back' },
};
const FIGURES: Readonly<Record<string, ScoutStyleType>> = {
  '1': ScoutStyleType.A,
  '2': ScoutStyleType.B,
  '3': ScoutStyleType.C,
};
const SIZE = 1.9;

/** Sends a scout out; the way is chosen on the player's own map. */
export class ScoutExploreView extends AlertPage {
  readonly pageId = PageID.ScoutExploreView;
  private scoutId = '';
  private dir = EAST;

  private readonly ways = new Map(
    [EAST, SOUTH, WEST, NORTH].map((dir) => [dir, new Token('ui/chevron').addClickListener(() => this.choose(dir))]),
  );
  private readonly scout = new SpineAnimView();
  private readonly land = new LandWindow(
    { zoom: 0.42, height: 520, flexShrink: 1, padding: 14, alignItems: 'center' },
    this.ways.get(NORTH),
    row({ ...rest, alignSelf: 'stretch' }, this.ways.get(WEST), space(), this.ways.get(EAST)),
    this.ways.get(SOUTH),
  );
  private readonly desc = label('', { lines: 2, align: 'center' });
  private readonly btn = priceButton('ScoutExploreView.btn.explore', 'green', { name: 'btn' }).addClickListener(
    () => void this.explore(),
  );
  protected override readonly board = popup(
    { title: 'ScoutExploreView.title' },
    this.land,
    this.desc,
    actions(this.closeBtn, this.btn),
  );

  constructor() {
    super();
    this.land.addChild(this.scout);
    for (const [dir, { sign }] of this.ways) {
      sign.angle = WAYS[dir].turn;
      sign.flex?.set({ width: 28, height: 28 });
    }
  }

  override onEnter(scoutId: string) {
    this.scoutId = scoutId;
    const value = getTrade().scout[this.scoutId]?.dispatchPrice ?? 0;
    this.btn.init([development(value)]);
    this.choose(MathUtil.randomInt(EAST, NORTH));
    void this.showScout(vlt.config.get(ConfigName.Scout, this.scoutId));
    const campaign = GameContext.getCampaign();
    if (campaign) this.land.showLand(Object.values(campaign.map), campaign.mapRadius, campaign.oneself.camp.cellId);
  }

  private async showScout(scout: Row<'Scout'> | undefined) {
    const name = FIGURES[scout?.Quality ?? ''];
    const data = name && (await vlt.res.loadSpine(`anim/npc/${name}/${name}`));
    if (!(data instanceof SkeletonData) || this.destroyed) return;
    this.scout.setAtlas(data);
    this.walk();
  }

  private choose(dir: ExploreDirection) {
    this.dir = dir;
    for (const [way, token] of this.ways) {
      token.setBack('ui/token', way === dir ? '#8FDB57' : '#ffffff');
      token.sign.path = way === dir ? 'ui/chevron-white' : 'ui/chevron';
    }
    this.desc.string = i18n.t(`ScoutExploreView.tip.${WAYS[dir].words}`);
    this.walk();
  }
  private walk() {
    const { walk, mirror } = WAYS[this.dir];
    this.scout.setScale(mirror ? -SIZE : SIZE, SIZE);
    this.scout.play(walk, true);
  }

  private async explore() {
    const { scoutId, dir } = this;
    if (!this.btn.IsActive) return GameContext.showTips(i18n.t('CampaignRes.tip.notEnough.development'));
    await CampaignTradeController.startExplore(scoutId, dir);
    vlt.event.emit(EventName.CAMPAIGN_TRADE_SCOUT_REFRESH, scoutId);
    this.closePage();
  }
}
