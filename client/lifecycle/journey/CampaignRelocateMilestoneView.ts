import { getCulture, type Milestone, MilestoneController } from '../../campaign/milestones/MilestoneController';
import {
  MilestoneLevelUpItemView,
  type MilestoneLevelUpItemViewModel,
} from '../../campaign/milestones/MilestoneLevelUpItemView';
import { box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { rest } from '../../framework/look/shapes';
import { Plate, VTProgressBar } from '../../framework/look/signs';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { ResPath } from '../../toolkit/ResPath';
import { StepView } from './StepView';

const RUN = 0.7;
const EACH = 0.2;

/** The milestone that culture has reached with this move, or the way to the next one. */
export class CampaignRelocateMilestoneView extends StepView {
  private readonly level = new Plate('', { height: 56, paddingHorizontal: 16, colour: '#7F57B3' });
  private readonly bar = new VTProgressBar({ ...rest, height: 40, colour: 'purple' });
  private readonly rays = picture('ui/rays', { width: 340, height: 340, left: -70, top: -70, tint: '#B48AE0' });
  private readonly window = picture('', { width: 200, height: 200 });
  private readonly desc = label('', { lines: 3, align: 'center' });
  private readonly list = new ListViewCtrl<MilestoneLevelUpItemViewModel, MilestoneLevelUpItemView>(
    () => new MilestoneLevelUpItemView(),
  );
  /** Of a milestone that opens nothing. */
  private readonly rewards = new ListViewCtrl<CommonItemViewModel>(() => new CommonItemView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 14,
  });

  constructor(onNext: () => void) {
    super('milestone', 'CampaignRelocatePage.milestone.btn', onNext);
    this.fill(
      row({ gap: 14, height: 200 }, this.level, this.bar, box({ width: 200, height: 200 }, this.rays, this.window)),
      column({}, this.desc),
      column({ minHeight: 120, justifyContent: 'center' }, this.list, this.rewards),
    );
  }

  /** No milestone is left to reach. */
  isPathWalked(before: number) {
    return before >= MilestoneController.getPath().length;
  }

  /** `before`: the level of culture before the move. */
  showView(before: number) {
    const path = MilestoneController.getPath();
    const reached = MilestoneController.getReached().length;
    const target = path[Math.min(path.length, Math.max(reached, before + 1)) - 1];
    const isLevelUp = reached > before;
    if (!target) return;
    const [closed = '', open = ''] = target.IconName.map((name) => ResPath.TexMilestone + name);
    this.level.string = MilestoneController.getLevelName(before);
    this.window.path = closed;
    this.rays.alpha = 0;
    this.list.init([]);
    this.rewards.init([]);
    this.desc.string = describe(target, isLevelUp);
    this.appear();
    this.run(isLevelUp ? 1 : getShare(path, target), () => {
      if (isLevelUp) this.celebrate(MilestoneController.getLevelName(reached), open);
      this.showGains(target, isLevelUp);
    });
  }

  private run(progress: number, done: () => void) {
    stopTweens(this.bar);
    this.bar.progress = 0;
    tween(this.bar).delay(0.3).to(RUN, { progress }, { easing: 'sineInOut' }).call(done).start();
  }

  private celebrate(level: string, open: string) {
    const { window, rays } = this;
    tween(this.level)
      .to(0.08, { uniformScale: 1.15 })
      .call(() => {
        this.level.string = level;
      })
      .to(0.08, { uniformScale: 1 })
      .start();
    tween(window)
      .to(0.1, { uniformScale: 1.2 })
      .call(() => {
        window.path = open;
      })
      .to(0.1, { uniformScale: 1 })
      .start();
    tween(rays).to(0.2, { alpha: 1 }).start();
    tween(rays)
      .repeat(tween(rays).by(14, { angle: -360 }))
      .start();
  }

  private showGains(target: Milestone, active: boolean) {
    const codes = MilestoneController.getAttributeTypes(target) ?? [];
    if (!codes.length) return this.showRewards(target);
    this.list.init(
      codes.map((code, index) => ({
        index,
        active,
        desc: i18n.t(`Milestone.attributeType.${code}`),
        delay: EACH * index,
        duration: EACH,
      })),
    );
  }

  private showRewards(target: Milestone) {
    const onClick = ItemController.handleItemClick;
    this.rewards.init(MilestoneController.getRewards(target).map((item) => ({ ...item, onClick })));
    this.rewards.opacity = 0;
    tween(this.rewards).to(EACH, { opacity: 255 }, { easing: 'fade' }).start();
  }

  protected override onDisable() {
    for (const one of [this.bar, this.rewards, this.rays, this.window, this.level]) stopTweens(one);
  }
}

function describe(target: Milestone, isLevelUp: boolean) {
  const tip = i18n.t(`CampaignRelocatePage.milestone.tip${isLevelUp ? '.upgrade' : ''}`);
  const words = GameUtil.stringFormat(tip, MilestoneController.getMilestoneName(target.Name));
  const hasFeatures = MilestoneController.getAttributeTypes(target)?.length;
  return hasFeatures ? words : `${words}\n${i18n.t('CampaignRelocatePage.milestone.rewards')}`;
}

/** Of the way from the milestone before. */
function getShare(path: readonly Milestone[], target: Milestone) {
  const from = path[path.indexOf(target) - 1]?.UnlockCondition ?? 0;
  const way = target.UnlockCondition - from;
  return way > 0 ? Math.min(1, Math.max(0.08, (getCulture() - from) / way)) : 1;
}
