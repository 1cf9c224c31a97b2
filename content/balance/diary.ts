/** What somebody meets in his weeks of play, and when. */
import type { Resident } from './resident';

/** Deeds that are more than routine, by their path. Levels, gifts and bargains are routine. */
const NEWS: Readonly<Record<string, string>> = {
  '/tutorialQuest/claim': 'tasks',
  '/campaign/claimAllQuestRewards': 'goals',
  '/campaignLand/claim': 'plots',
  '/campaignLand/preClaim': 'plots',
  '/campaignBuilding/construct': 'buildings',
  '/cardPack/drawOnce': 'cards',
  '/cardPack/drawSeries': 'ten cards at once',
  '/cardPack/claimChest': 'card chests',
  '/campaignCamp/level': 'a greater town hall',
  '/milestone/claim': 'milestones',
  '/campaign/create': 'the second land',
  '/campaignCamp/completeNpcQuest': 'villagers’ requests',
  '/campaign/timeJump': 'time jumps',
  '/campaignRemains/claim': 'ruins',
  '/campaignEvent/claim': 'visitors',
  '/campaignTrade/completeExplore': 'scouts',
  '/campaignTrade/upgradeCaravansary': 'a greater posthouse',
  '/faction/donate': 'foreign friends',
  '/campaignBuilding/star': 'stars',
  '/celebrity/unlock': 'celebrities',
  '/campaignWonder/claimRankRewards': 'stages of a wonder',
  '/book/unlockWonder': 'wonders of the book',
};
/** New, but too small to fill a visit. */
const SMALL = ['/faction/donate'];

interface Visit {
  /** Milliseconds since the beginning. */
  at: number;
  news: number;
  emptyPlots: number;
  isPurseIdle: boolean;
}
/** Days in a land, and what the town was in the end. */
interface Stay {
  days: number;
  plots: number;
  gained: number;
}
const DAY = 86_400_000;

export class Diary {
  readonly visits: Visit[] = [];
  readonly stays: Stay[] = [];
  /** When each thing was met first. */
  readonly firsts = new Map<string, number>();
  private readonly begun: number;
  private arrived: number;
  /** The time of each piece of news, sessions of focus left out. */
  private readonly news: number[] = [0];
  private absent = 0;
  private away = 0;
  private town: Omit<Stay, 'days'> = { plots: 0, gained: 0 };

  constructor(private readonly game: { readonly time: number }) {
    this.begun = game.time;
    this.arrived = game.time;
  }

  private get now() {
    return this.game.time - this.begun;
  }

  readonly hear = (url: string, { own }: Resident['player']) => {
    if (url === '/focusSolo/start') this.away = this.game.time;
    if (url === '/focusSolo/success') this.absent += this.game.time - this.away;
    if (url === '/campaign/create') {
      this.stays.push({ ...this.town, days: (this.game.time - this.arrived) / DAY });
      this.arrived = this.game.time;
    }
    this.town = { plots: own.landProgress, gained: own.development.gained };
    const news = NEWS[url];
    if (!news) return;
    if (!this.firsts.has(news)) this.firsts.set(news, this.now);
    if (!SMALL.includes(url)) this.news.push(this.now - this.absent);
  };

  /** After each visit. */
  look({ leisure }: Resident) {
    const known = this.visits.reduce((sum, { news }) => sum + news, 0);
    this.visits.push({ at: this.now, news: this.news.length - 1 - known, ...leisure });
  }

  /** Stretches of this length without any news so far. */
  countQuiet(length: number) {
    const lively = new Set(this.news.map((at) => Math.floor(at / length)));
    return Math.max(0, Math.floor((this.now - this.absent) / length) - lively.size);
  }
}
