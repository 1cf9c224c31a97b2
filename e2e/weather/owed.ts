/** What he is owed by what has really happened and by the server's records, whatever his devices know of it. */

import type { TableMaps } from '../../content/tables/read';
import type { ICampaign } from '../../rules/campaign';
import { getRewardsOf, ItemType } from '../../rules/items';
import type { IMember } from '../../rules/member';
import { isQuestDue } from '../../rules/pass';
import { isQuestGroupClear } from '../../rules/quest';
import { getDueDays } from '../../server/plan';

/** How much of what. */
export type Tally = Readonly<Partial<Record<string, number>>>;

const countGoals = ({ quest }: ICampaign) => Object.values(quest).filter(isQuestGroupClear).length;

export class Owed {
  /** Minutes that his mates have given him by jumps through time. */
  presents = 0;
  /** How often he has paid. */
  purchases = 0;
  /** What lay ready for him, and then neither there nor in his purse. */
  readonly lost: string[] = [];
  /** What each land had reached when he came there. */
  private readonly lands = new Map<string, { goal: number; age: number }>();
  private last?: IMember;

  constructor(private readonly tables: TableMaps) {}

  /** To be told how things stand as often as he does something. */
  watch(member: IMember, campaign: ICampaign) {
    if (!this.lands.has(campaign._id)) {
      this.lands.set(campaign._id, { goal: countGoals(campaign), age: Number(campaign.age) });
    }
    if (this.last) this.lost.push(...this.compare(this.last, member));
    this.last = member;
  }

  /** What he has to be told of the land where he lives, and of his mates. */
  getNews(campaign: ICampaign) {
    const { goal = 0, age = 0 } = this.lands.get(campaign._id) ?? {};
    return { goal: countGoals(campaign) - goal, age: Number(campaign.age) - age, present: this.presents };
  }

  private compare(before: IMember, now: IMember): string[] {
    const [due, had, has] = [this.getDue(now), getPurse(before), getPurse(now)];
    const isNewSeason = before.pass.startTime !== now.pass.startTime; // its points begin at 0
    return Object.entries(this.getDue(before)).flatMap(([item, value = 0]) => {
      const gone = value - (due[item] ?? 0);
      const won = (has[item] ?? 0) - (had[item] ?? 0);
      const isPaid = won >= gone || (isNewSeason && item === POINTS);
      return isPaid ? [] : `of ${gone} ${item} that lay ready, ${won} came`;
    });
  }
  /** What he has only to take, be it of the pass or of the challenge. The pass itself says until when its presents wait. */
  private getDue({ pass, trainingPlan }: IMember): Tally {
    const days = [...this.tables.FocusDailyReward.values()];
    const due = [
      ...Object.values(pass.quests).flatMap((quest) => (isQuestDue(quest) ? quest.rewards : [])),
      ...(trainingPlan ? getDueDays(trainingPlan) : []).flatMap((day) => getRewardsOf(days[day - 1])),
    ];
    const tally: Record<string, number> = {};
    for (const { type, id, value } of due) {
      const item = type === ItemType.PASS_POINT ? POINTS : `currency ${id}`;
      if (type === ItemType.PASS_POINT || type === ItemType.Currency) tally[item] = (tally[item] ?? 0) + value;
    }
    return tally;
  }
}

const POINTS = 'pass points';
/** All that he has ever had of it. */
const getPurse = ({ currency, pass }: IMember): Tally => ({
  [POINTS]: pass.point,
  ...Object.fromEntries(Object.entries(currency).map(([id, { gained }]) => [`currency ${id}`, gained])),
});
