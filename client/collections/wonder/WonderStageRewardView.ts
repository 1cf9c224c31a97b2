import { parseItemModels } from '../../../rules/items';
import { usefulRewards } from '../../campaign/usefulRewards';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { equal, middle } from '../../framework/look/shapes';
import { alertDot, sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import type { CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { CampaignWonderController } from './CampaignWonderController';
import type { CampaignWonderModel } from './CampaignWonderModel';

interface StageReward {
  stageId: string;
  /** The player has earned it. */
  available: boolean;
  claimed: boolean;
  rewards: CommonItemViewModel[];
  spinTimes: number;
}

const CHEST = 88;

/** The chest at the end of a stage. One that can be opened cannot keep still. */
class ChestView extends ListViewItemView<StageReward> {
  private readonly glow = picture('ui/glow', { width: 130, height: 130, left: -21, top: -17, tint: '#FFD96A' });
  private readonly icon = sign('chest', CHEST);
  private readonly tick = sign('check', 52, { right: -6, bottom: 0 });
  private readonly dot = alertDot();
  private readonly btn = new BaseButton(
    { width: CHEST, height: 96, ...middle },
    this.glow,
    this.icon,
    this.tick,
    this.dot,
  );

  constructor() {
    super({ ...equal, flexDirection: 'row', justifyContent: 'flex-end' });
    this.btn.addClickListener(() => this.vm && void openChest(this.vm));
    this.add(this.btn);
  }

  protected override showItem({ available, claimed }: StageReward) {
    const isReady = available && !claimed;
    this.tick.active = claimed;
    this.dot.active = isReady;
    this.glow.active = isReady;
    this.icon.isGrey = !available;
    this.wobble(isReady);
  }

  private isWobbling = false;
  private wobble(on: boolean) {
    if (on === this.isWobbling) return;
    this.isWobbling = on;
    stopTweens(this.icon);
    this.icon.angle = 0;
    if (!on) return;
    const turn = tween(this.icon)
      .to(0.3, { angle: -10 }, { easing: 'cubicOut' })
      .to(0.3, { angle: 10 }, { easing: 'cubicOut' });
    tween(this.icon).repeatForever(turn).start();
  }
  protected override onDisable() {
    super.onDisable();
    this.wobble(false);
  }
}

async function openChest({ available, claimed, stageId, rewards, spinTimes }: StageReward) {
  if (!available) return preview(stageId, spinTimes);
  if (!claimed && !(await CampaignWonderController.claimRankRewards(stageId)).isSuccess) return;
  open('claim', spinTimes, rewards);
}

function preview(stageId: string, spinTimes: number) {
  const { RewardType, RewardID, RewardNumMIN, RewardNumMAX } = vlt.config.get(ConfigName.WonderStage, stageId) ?? {};
  const least = usefulRewards(parseItemModels(RewardType, RewardID, RewardNumMIN));
  const most = usefulRewards(parseItemModels(RewardType, RewardID, RewardNumMAX));
  const rewards = most.map((one, i) => {
    const from = least[i]?.value ?? one.value;
    return { ...one, count: from === one.value ? `${from}` : `${from}-${one.value}` };
  });
  open('preview', spinTimes, rewards);
}

function open(kind: 'claim' | 'preview', spinTimes: number, rewards: CommonItemViewModel[]) {
  const { green, greenOl } = Global.font;
  const count = GameUtil.formatWithColor(String(spinTimes), green, greenOl);
  vlt.ui.open(PageID.WonderRewardView, {
    title: i18n.t(`WonderStageReward.${kind}.title`),
    desc: GameUtil.stringFormat(i18n.t(`WonderStageReward.${kind}.desc`), count),
    rewards,
  });
}

/** How far the wonder is on its whole way, and what each stage gives. */
export class WonderStageRewardView extends BaseView {
  private readonly bar = new VTProgressBar({ left: 0, right: 40, top: 34, height: 32 });
  private readonly list = new ListViewCtrl<StageReward, ChestView>(() => new ChestView(), { flexDirection: 'row' });

  constructor() {
    super({ height: 96, flexShrink: 0 });
    this.add(this.bar, row({ height: 96 }, this.list));
    this.list.setStyle({ flexGrow: 1 });
  }

  updateContent(wonder: CampaignWonderModel) {
    this.bar.progress = wonder.getTotalProgress();
    this.list.init(getStages(wonder));
  }
}

/** All stages of the chain, also those that have not begun. */
function getStages({ rank }: CampaignWonderModel): StageReward[] {
  const shortId = GameContext.getMember()?.shortId ?? '';
  const stages: StageReward[] = [];
  let row = vlt.config.get(ConfigName.WonderStage, Object.keys(rank)[0]);
  while (row) {
    const entry = rank[row.WonderStageID]?.member[shortId];
    stages.push({
      stageId: row.WonderStageID,
      available: entry?.rewards !== undefined,
      claimed: entry?.claimed ?? false,
      rewards: usefulRewards(entry?.rewards ?? []),
      spinTimes: row.AltarSpinNum,
    });
    row = vlt.config.get(ConfigName.WonderStage, row.RearStageID);
  }
  return stages;
}
