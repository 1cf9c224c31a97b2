import { AttributeType } from '../../../rules/attribute';
import type { ICampaignMemberCellEarnRate, IMaterialEarnRate } from '../../../rules/campaign';
import { CampaignCellState } from '../../../rules/cell';
import { CampaignResource, ItemType } from '../../../rules/items';
import type { BuildingModel } from '../../campaign/BuildingModel';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { AppContext } from '../../core/AppContext';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { Box, box, type Piece, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { touchArea } from '../../engine/touch';
import { i18n } from '../../framework/LanguageData';
import { GAP, rankColours, rankOf } from '../../framework/look/shapes';
import { plate, StarListView, sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CampaignBuildingProgressBar } from '../../map/bars/CampaignBuildingProgressBar';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { getBuildingEnvAttributes, getBuildingLandBuffs } from '../cardBuffs';

const { PRE_CLAIM, IN_CLAIM, PRE_BUILD, IN_BUILD, BUILT } = CampaignCellState;
const WIDTH = 420;
const INNER = 372;
const ICON = 44;
/** The name juts out so far above the sign, and the tip below it. */
const NAME = 30;
const TIP = 22;

/** Tells what stands or rises on a cell: its name, how far it is, what it earns and what helps it. */
export class OperationSign extends Box {
  private readonly time = new VTProgressBar({ height: 36 });
  private from = 0;
  private end = 0;

  constructor(cell: CampaignCellModel, building: BuildingModel | null) {
    super({
      width: WIDTH,
      paddingTop: building ? 42 : 24,
      paddingBottom: 26,
      paddingHorizontal: 24,
      gap: 10,
      back: 'ui/plank',
    });
    this.add(...this.contentFor(cell, building));
    if (building) {
      const rank = rankOf(building.quality ?? '');
      const name = row(
        { height: 60, maxWidth: 380, paddingHorizontal: 22, paddingBottom: 6, back: `ui/nameplate-${rank}` },
        label(building.name, { look: 'title' }),
      );
      this.add(row({ top: -NAME, left: 0, right: 0, justifyContent: 'center' }, name));
    }
    this.add(picture('ui/bubble-tip', { bottom: -TIP, left: WIDTH / 2 - 26 }));
  }

  /** It stands here only while something is under way. */
  protected override onDestroy() {
    this.time.destroy();
  }

  private contentFor(cell: CampaignCellModel, building: BuildingModel | null): Piece[] {
    if (cell.state === BUILT && building) return [rankOfCard(building), yieldsOf(building), helpsOf(building)];
    if (cell.state === IN_BUILD && !cell.belongSelf()) return [];
    if (cell.state === IN_CLAIM) this.follow(cell.claimCheckTime, cell.claimEndTime);
    if (cell.state === IN_BUILD) this.follow(cell.buildCheckTime, cell.buildEndTime);
    const waiting = queued[cell.state];
    return [
      this.end > 0 && this.time,
      waiting !== undefined && row({ justifyContent: 'center' }, sign(waiting, 72)),
      describe(cell.state),
    ];
  }

  /** Milliseconds of the campaign's clock; in the focus edition that of the player, which moves while he focuses. */
  private follow(from = 0, end = 0) {
    this.from = from;
    this.end = end;
    this.schedule(this.showTime, 0.2, Number.POSITIVE_INFINITY, 0);
    this.showTime();
  }
  private readonly showTime = () => {
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    const now = AppContext.IS_FOCUS_EDITION ? campaign.getMemberNowTime() : campaign.getNowTime();
    this.time.progress = (now - this.from) / Math.max(1, this.end - this.from);
    this.time.words.string = TimeUtil.stringCoolDownTime(Math.max(0, Math.ceil((this.end - now) / 1000)));
  };

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height + 2 * TIP, NAME - TIP); // a finger on it is not on the map
  }
}

/** As the map marks them. */
const queued: Partial<Record<CampaignCellState, string>> = { [PRE_CLAIM]: 'axe', [PRE_BUILD]: 'hammer' };
const words: Partial<Record<CampaignCellState, string>> = {
  [PRE_CLAIM]: 'preClaim',
  [IN_CLAIM]: 'inClaim',
  [PRE_BUILD]: 'preBuild',
  [IN_BUILD]: 'inBuild',
};
function describe(state: CampaignCellState) {
  const isUnderWay = state === IN_CLAIM || state === IN_BUILD;
  const edition = isUnderWay && !AppContext.IS_FOCUS_EDITION ? '.game' : '';
  const text = i18n.t(`BuildingOperation.desc.${words[state]}${edition}`);
  return richText(GameUtil.handleIconString(text), { size: 'note', align: 'center', lines: 4 });
}

const rankOfCard = ({ level, star, maxStarLevel = 0, quality = '' }: BuildingModel) =>
  row(
    { gap: 12, justifyContent: 'center' },
    plate(level, { colour: rankColours[rankOf(quality)] }),
    new StarListView(34).showStar(star, maxStarLevel),
  );

/** In the focus edition nothing moves here: there one earns while one focuses. */
function yieldsOf({ config, cellId }: BuildingModel) {
  const own = GameContext.getCampaign()?.oneself;
  if (AppContext.IS_FOCUS_EDITION || !own) return undefined;
  const here = (rate: { cellId: string }) => rate.cellId === cellId;
  const yields = (config?.BaseAttributeID ?? []).flatMap((id): Yield[] => {
    const attribute = vlt.config.get(ConfigName.Attribute, id);
    const { CampaignRes, Material } = ItemType;
    switch (attribute?.Type) {
      case AttributeType.DEVELOPMENT_RATE:
        return [{ type: CampaignRes, id: CampaignResource.Development, rate: own.developmentEarnRate.find(here) }];
      case AttributeType.POPULATION_RATE:
        return [{ type: CampaignRes, id: CampaignResource.Population, rate: own.populationEarnRate.find(here) }];
      case AttributeType.MATERIAL_RATE: {
        const rate = own.materialEarnRate.find((one) => here(one) && one.attributeId === id);
        return [{ type: Material, id: attribute.ParameterA?.[0] ?? '', rate }];
      }
      default:
        return [];
    }
  });
  const running = yields.filter(({ rate }) => rate !== undefined);
  const width = (INNER - (running.length - 1) * GAP) / running.length - ICON - 4;
  return row({ gap: GAP }, ...running.map((one) => yieldView(one, width)));
}

interface Yield {
  type: ItemType;
  id: string;
  rate?: ICampaignMemberCellEarnRate | IMaterialEarnRate;
}

function yieldView({ type, id, rate }: Yield, width: number) {
  const isPaused = rate !== undefined && 'pauseTime' in rate && rate.pauseTime !== undefined;
  const icon = sign(
    ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id, true) ?? ''),
    ICON,
  );
  icon.isGrey = isPaused;
  const bar = new CampaignBuildingProgressBar(width);
  if (rate) bar.initProgress(rate);
  return row({ gap: 4 }, icon, isPaused ? box({}, bar, sign('pause', 36, { left: width / 2 - 18, top: -3 })) : bar);
}

/** Its sets, the land around it and its own land: a sign for each effect. */
function helpsOf(building: BuildingModel) {
  const own = GameContext.getCampaign()?.oneself;
  const sets = building.config?.HouseSetID?.filter((id) => vlt.config.get(ConfigName.HouseSet, id)) ?? [];
  const all = sets.flatMap((id) => vlt.config.get(ConfigName.HouseSet, id)?.AttributeID ?? []).length;
  const won = sets.flatMap((id) => own?.buildingSet?.[id]?.attributes ?? []).length;
  const ofSets = Array.from({ length: all }, (_, i) => `${ResPath.AtlasBag}Icon_Combination_0${i < won ? 1 : 2}-2x`);
  const ofLand = getBuildingLandBuffs(building).map(
    (id) => ResPath.AtlasHome + (vlt.config.get(ConfigName.LandBuff, id)?.IconName[0] ?? ''),
  );
  const around = getBuildingEnvAttributes(building).map(() => `${ResPath.AtlasHome}Icon_EnvironmentBuff_01-2x`);
  const helps = [...ofSets, ...around, ...ofLand];
  if (!helps.length) return undefined;
  return row(
    { flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
    helps.map((path) => sign(path, 40)),
  );
}
