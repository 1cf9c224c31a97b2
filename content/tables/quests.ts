/**
 * The quests that lead a new player through the first three campaigns, in the order in which they come.
 * They give before they ask: who is to draw has just been given a pack, who is to build a home has just drawn one.
 */
import { type Amount, amounts, card, development, gems, material, pack } from './amounts';
import { table } from './table';

/** What is counted, by its place among the member's counters. Land, levels and goals stand for the value reached. */
const COUNTERS = {
  land: '1',
  built: '2',
  draws: '3',
  level: '4',
  goals: '5',
  resets: '6',
  levelUps: '7',
  timeJumps: '8',
  events: '9',
  requests: '11',
  focus: '12',
  homesBuilt: '14',
  workshopsBuilt: '16',
  starterDraws: '17',
  tenDraws: '18',
  collected: '20',
  marked: '21',
  begun: '22',
  homesBegun: '23',
  removed: '26',
  milestones: '27',
  reports: '28',
} as const;

/** Steps of the guide. `shown` ones come by themselves, the others when the player taps the quest, up to `stop`. */
interface Guide {
  steps: readonly string[];
  shown: boolean;
  stop?: string;
}
const tell = (...steps: string[]): Guide => ({ steps, shown: true });
const show = (...steps: string[]): Guide => ({ steps, shown: true, stop: steps.at(-1) });
const onRequest = (...steps: string[]): Guide => ({ steps, shown: false, stop: steps.at(-1) });

const clearLand = onRequest('12', '15');
const build = onRequest('52', '13', '17', '18');
const draw = onRequest('19', '20');
const levelUp = onRequest('3', '25', '26');
const buildHome = show('70', '21', '22', '40', '41', '42', '43', '44');
const buildWorkshop = show('40', '41', '76', '43', '44');
const tenDraw = show('48', '49');
const milestone = show('67', '68');
const goal = show('28', '29', '50', '53');
const resettle = show('30', '50', '31');
const help = onRequest('36', '37');
const event = onRequest('34');
const scout = show('71', '72', '73', '74', '75');
const jump = show('35');
const focus = onRequest('3013');

interface More {
  /** Counted from here, so that the player sees 0/1 and not 4/5. */
  from?: number;
  /** The reward comes without a pop-up, because the guide goes straight on. */
  quiet?: boolean;
  /** Text id, where it is not the quest's own. */
  text?: string;
}
interface Quest extends More {
  id: string;
  counts: keyof typeof COUNTERS;
  goal: number;
  guide: Guide;
  gives: readonly Amount[];
}
const quest = (
  id: string,
  counts: Quest['counts'],
  goal: number,
  guide: Guide,
  gives: Amount[],
  more?: More,
): Quest => ({
  ...{ id, counts, goal, guide, gives },
  ...more,
});

const villagersPack = pack('30006');
const homePack = pack('30008');
const workshopPack = pack('30009');
const WOODCUTTERS = '100002';
/** For the villagers' first requests: a young village has gathered little. */
const goods = ['1001', '1002', '1003', '1004', '1005'].map((raw) => material(raw, 15));

const game = [
  // The first session: a home, a neighbour, a first draw.
  quest('101', 'built', 1, tell('1001', '1002', '1003', '2', '16', '18'), [development(5)], { quiet: true }),
  quest('141', 'collected', 1, show('57', '54'), [gems(10)], { quiet: true }),
  quest('102', 'land', 2, tell('24', '1004', '4', '14'), [card(WOODCUTTERS)], { from: 1, quiet: true }),
  quest('104', 'built', 1, show('52', '1005', '5', '17', '18'), [gems(10)]),
  quest('142', 'collected', 1, show('58', '55'), [development(5)], { quiet: true }),
  quest('108', 'levelUps', 1, show('1006', '3', '25', '26'), [gems(10)]),
  quest('105', 'land', 3, show('6', '15', '59'), [villagersPack], { from: 2 }),
  quest('111', 'draws', 1, show('19', '20'), [gems(10)]),
  quest('107', 'built', 1, show('52', '7', '17', '18'), [gems(10)]),
  quest('109', 'land', 4, show('8', '15', '59'), [villagersPack, development(10)]),
  quest('158', 'draws', 2, draw, [gems(10)], { from: 1 }),
  quest('157', 'built', 1, build, [development(40)]),
  quest('159', 'level', 3, levelUp, [gems(20)]),
  quest('143', 'starterDraws', 1, show('45', '46', '47'), [gems(20)]),
  quest('162', 'levelUps', 3, levelUp, [development(20)]),
  quest('163', 'land', 5, clearLand, [gems(20)], { from: 4 }),
  quest('151', 'built', 1, build, [development(60)]),
  quest('126', 'level', 4, levelUp, [gems(20), development(60)]),
  quest('164', 'land', 6, clearLand, [villagersPack], { from: 5 }),
  quest('165', 'draws', 1, draw, [development(40)]),
  quest('166', 'built', 1, build, [gems(20)]),
  quest('121', 'levelUps', 5, levelUp, [gems(20), development(90)]),
  quest('122', 'land', 7, clearLand, [homePack, development(30)], { from: 6 }),
  quest('138', 'draws', 1, draw, [gems(20), development(100)]),
  quest('123', 'homesBuilt', 1, buildHome, [gems(20), development(205)]),
  quest('167', 'goals', 1, goal, [gems(30), development(200)]),
  quest('168', 'land', 9, clearLand, [gems(50), development(300)]),
  quest('161', 'levelUps', 10, levelUp, [gems(50), development(250)]),
  quest('144', 'land', 11, clearLand, [gems(50)]),
  // The second day: the valley is settled, and a new land calls.
  quest('169', 'level', 12, levelUp, [gems(50)]),
  quest('152', 'land', 16, clearLand, [gems(50)]),
  quest('131', 'resets', 1, resettle, [gems(50)]),
  // The second campaign: what the first milestone has opened.
  quest('146', 'milestones', 1, milestone, [gems(20)]),
  quest('171', 'tenDraws', 1, tenDraw, [gems(20), ...goods]),
  // Wishes of villagers and time jumps wait for land.
  quest('172', 'land', 5, clearLand, [gems(20)], { text: '153' }),
  quest('153', 'requests', 1, help, [gems(30)], { text: '172' }),
  quest('170', 'timeJumps', 1, jump, [workshopPack]),
  quest('190', 'workshopsBuilt', 1, buildWorkshop, [gems(30)]),
  quest('191', 'levelUps', 10, levelUp, [gems(20)]),
  quest('147', 'resets', 2, show('30', '31'), [gems(50)], { from: 1, quiet: true }),
  // The third campaign: visitors, scouts, and everything at one's own pace.
  quest('148', 'tenDraws', 1, tenDraw, [gems(20)]),
  quest('182', 'events', 1, show('34'), [gems(20)]),
  quest('183', 'reports', 1, scout, [gems(30)]),
  quest('184', 'land', 5, clearLand, [gems(20)], { text: '174' }),
  quest('185', 'built', 3, build, [gems(20)]),
  quest('186', 'levelUps', 10, levelUp, [gems(20)]),
  // Three wishes come a day, and one of them often has to wait.
  quest('173', 'requests', 2, help, [gems(20)]),
  quest('174', 'land', 15, clearLand, [gems(30)]),
  quest('155', 'level', 15, levelUp, [villagersPack]),
  quest('154', 'draws', 1, draw, [gems(20)]),
  quest('175', 'events', 2, event, [gems(20)]),
  quest('176', 'removed', 1, show('66', '63', '64'), [gems(20)]),
  quest('177', 'built', 1, build, [gems(20)]),
  quest('178', 'requests', 2, help, [gems(20)]),
  quest('125', 'levelUps', 10, levelUp, [gems(20)]),
  quest('187', 'land', 20, clearLand, [gems(30)]),
  quest('188', 'levelUps', 20, levelUp, [gems(20)]),
  quest('189', 'requests', 2, help, [gems(30)]),
  quest('192', 'reports', 1, { ...scout, shown: false, stop: '73' }, [gems(30)]),
  quest('179', 'land', 23, clearLand, [gems(30)]),
  quest('180', 'events', 3, event, [villagersPack]),
  quest('156', 'draws', 1, draw, [gems(30)]),
  quest('181', 'goals', 1, show('28', '77'), [gems(50)]),
];

/**
 * In the focus edition land and buildings wait for a session, and until the first reset a session starts only when a
 * quest asks for it. So each stretch marks and builds first and focuses then; the second plot of 105 is for the home of
 * 123. The rewards hold all the development that this first land asks for: who focuses for five minutes each time could
 * else never leave it.
 */
const focusEdition = [
  quest('101', 'begun', 1, tell('1001', '1002', '1003', '2', '16', '18'), [gems(20)], { quiet: true, text: '101F' }),
  quest('102', 'marked', 1, tell('24', '1004', '4', '14'), [gems(20), card(WOODCUTTERS)], {
    quiet: true,
    text: '102F',
  }),
  quest('201', 'focus', 1, tell('1020', '3001', '3002', '3003', '3004', '3005'), [gems(20)], { quiet: true }),
  quest('104', 'begun', 1, show('3006', '65', '1021', '5', '17', '18'), [gems(20)], { text: '104F' }),
  quest('105', 'marked', 2, show('6', '14', '8', '15'), [gems(20)]),
  quest('203', 'focus', 1, show('3013', '3015', '3016'), [gems(20)], { quiet: true }),
  quest('141', 'collected', 1, show('3006', '69', '57', '54'), [gems(20), development(20)]),
  quest('207', 'focus', 1, focus, [gems(20)]), // the starter pack is still there to be drawn from
  quest('111', 'draws', 1, show('3006', '19', '20'), [gems(20)]),
  quest('107', 'begun', 1, show('65', '7', '17', '18'), [gems(20)], { text: '107F' }),
  quest('205', 'focus', 1, { ...show('3013', '3015', '3016'), shown: false, stop: '3013' }, [gems(20)], {
    quiet: true,
  }),
  quest('142', 'collected', 1, show('3006', '69', '58', '55'), [gems(20), development(60)], { quiet: true }),
  quest('121', 'levelUps', 2, show('1006', '3', '25', '26'), [gems(20), development(60)], { text: '121F' }),
  quest('122', 'marked', 1, clearLand, [gems(20), homePack]),
  quest('136', 'draws', 1, draw, [gems(20)]),
  quest('123', 'homesBegun', 1, buildHome, [gems(20), development(205)]),
  quest('206', 'focus', 2, focus, [gems(20), development(655)]),
  quest('139', 'resets', 1, resettle, [gems(20), villagersPack], { text: '139F' }),
  // From here on people focus when they like.
  quest('109', 'land', 4, clearLand, [gems(20)]),
  quest('208', 'focus', 2, onRequest('3013', '3010', '3011', '3012'), [gems(20)]),
  quest('125', 'levelUps', 5, levelUp, [gems(20)]),
  quest('143', 'milestones', 1, milestone, [gems(20)], { text: '143F' }),
  quest('140', 'begun', 2, build, [gems(20), villagersPack]),
  quest('138', 'draws', 1, draw, [gems(20)]),
  quest('144', 'land', 10, clearLand, [gems(20)]),
  quest('209', 'focus', 3, focus, [gems(20)]),
  quest('145', 'goals', 1, goal, [gems(20)]),
  quest('131', 'resets', 2, resettle, [gems(20)]),
  quest('126', 'level', 4, levelUp, [gems(20)]),
  quest('128', 'timeJumps', 1, jump, [gems(20)]),
  quest('146', 'milestones', 2, milestone, [gems(20)], { from: 1 }),
  quest('147', 'resets', 3, show('30', '31'), [gems(20)], { text: '147F' }),
  quest('148', 'tenDraws', 1, tenDraw, [gems(20)]),
];

/** Stands outside the chain; nothing leads to it. */
const spare = quest('128', 'timeJumps', 1, jump, [gems(20)]);

function row({ id, counts, goal, from, guide, gives, quiet, text = id }: Quest, priority: number, next = '0') {
  return {
    TutorialQuestID: id,
    RearQuestIDA: next,
    RearQuestIDB: next,
    Priority: priority,
    TutorialID: guide.steps,
    DisplayTutorial: Number(guide.shown),
    StopTutorialID: guide.stop,
    ActivationCondition: '0',
    ObjectiveType: COUNTERS[counts],
    ObjectiveParameterA: [goal],
    ObjectiveParameterB: from ? [from] : undefined,
    AutomaticReward: quiet ? 0 : 1,
    ...amounts('Reward', ...gives),
    Desc: text,
  };
}
const chain = (quests: readonly Quest[]) => quests.map((quest, i) => row(quest, i + 1, quests[i + 1]?.id));

/** The second way leaves out the two quests that teach collecting by hand. */
const SHORT_CUTS: Readonly<Record<string, string>> = { '101': '102', '104': '108' };
const gameRows = chain(game).map((quest) => ({
  ...quest,
  RearQuestIDB: SHORT_CUTS[quest.TutorialQuestID] ?? quest.RearQuestIDB,
}));

export const tables = [
  table('TutorialQuest', 'TutorialQuestID', [...gameRows, row(spare, 0)]),
  table('TutorialQuest_F', 'TutorialQuestID', chain(focusEdition)),
];
