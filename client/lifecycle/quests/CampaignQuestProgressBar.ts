import type { IQuestBaseGroup } from '../../../rules/campaign';
import { type BoxStyle, box } from '../../engine/box';
import { VTProgressBar } from '../../framework/look/signs';
import { CampaignQuestController } from './CampaignQuestController';
import type { CampaignQuestGroupModel } from './CampaignQuestGroupModel';

type Groups = Readonly<Record<string, CampaignQuestGroupModel | IQuestBaseGroup>>;

/**
 * How far the ladder of goals has been climbed. Each step counts alike; on its way to a goal a campaign starts from
 * the goal before, unless that was no smaller (it counted something else).
 */
export function getLadder(groups: Groups): { passed: number; value: number } {
  const steps = Object.entries(groups);
  let passed = 0;
  let previous = 0;
  for (const [id, group] of steps) {
    const quest = CampaignQuestController.getMainQuest(id, group);
    if (!quest) break;
    const { progress, goal } = quest;
    if (progress < goal) {
      const start = goal > previous ? previous : 0;
      const fraction = Math.max(0, (progress - start) / (goal - start));
      return { passed, value: (passed + fraction) / steps.length };
    }
    previous = goal;
    passed++;
  }
  return { passed, value: steps.length ? passed / steps.length : 0 };
}

const LINE = { width: 4, inset: 5 };
const REACHED = '#30514F';
const AHEAD = '#B99AA0';

/** A bar in as many parts as the campaign has goals. */
export class CampaignQuestProgressBar extends VTProgressBar {
  private lines = [box()].slice(1);
  private shownValue = 0;

  constructor(style: BoxStyle = {}) {
    super(style);
  }

  initBar(groups: Groups) {
    const count = Object.keys(groups).length;
    for (const line of this.lines) line.destroy();
    const { passed } = getLadder(groups);
    this.lines = Array.from({ length: Math.max(0, count - 1) }, (_, i) =>
      box({
        left: `${(100 * (i + 1)) / count}%`,
        top: LINE.inset,
        bottom: LINE.inset,
        width: LINE.width,
        marginLeft: -LINE.width / 2,
        back: 'ui/pixel',
        backTint: i < passed ? REACHED : AHEAD,
      }),
    );
    this.add(this.lines);
    this.updateProgress(groups);
  }

  updateProgress(groups: Groups) {
    this.shownValue = getLadder(groups).value;
    this.progress = this.shownValue;
  }

  getProgressPercent(): string {
    return `${Math.floor(100 * this.shownValue)}%`;
  }
}
