/**
 * The quests that lead a new player through the first three campaigns, in the order in which they come.
 * They give before they ask: who is to draw has just been given a pack, who is to build a home has just drawn one.
 */
import { STEPS, type StepName } from '../../rules/guide';
import { QUESTS, TutorialQuestCondition } from '../../rules/tutorial';
import { type Amount, amounts, card, development, gems, material, pack } from './amounts';
import { table } from './table';

/** Steps of the guide. `shown` ones come by themselves, the others when the player taps the quest, up to `stop`. */
interface Guide {
  steps: readonly StepName[];
  shown: boolean;
  stop?: StepName;
}
const tell = (...steps: StepName[]): Guide => ({ steps, shown: true });
const show = (...steps: StepName[]): Guide => ({ steps, shown: true, stop: steps.at(-1) });
const onRequest = (...steps: StepName[]): Guide => ({ steps, shown: false, stop: steps.at(-1) });

const firstHome = tell('meetSettlers', 'hearOfValley', 'hearOfFirstHome', 'tapFirstPlot', 'chooseFirstCard', 'build');
const firstLand = tell('hearOfDevelopment', 'hearOfMoreLand', 'tapSecondLand', 'clearFirstLand');
const neighbour = show('waitForLand', 'meetWoodcutters', 'tapSecondPlot', 'chooseCard', 'build');
const firstLevelUp = show('hearOfLevels', 'tapBuilding', 'openDetails', 'levelUp');
const fourthLand = show('tapFourthLand', 'clearLand', 'waitForDevelopment');
const buildDrawnCard = show('waitForLand', 'tapThirdPlot', 'chooseCard', 'build');
const starterPack = show('openPacksForGift', 'chooseStarterPack', 'drawFromStarterPack');

const clearLand = onRequest('tapLand', 'clearLand');
const build = onRequest('waitForLand', 'tapPlot', 'chooseCard', 'build');
const draw = onRequest('openPacks', 'drawCard');
const levelUp = onRequest('tapBuilding', 'openDetails', 'levelUp');
const buildHome = show(
  'hearOfColours',
  'closeDrawnCards',
  'closePacks',
  'tapPlotForType',
  'openTypes',
  'chooseHomes',
  'chooseCardOfType',
  'buildCardOfType',
);
const buildWorkshop = show('tapPlotForType', 'openTypes', 'chooseWorkshops', 'chooseCardOfType', 'buildCardOfType');
const tenDraw = show('openPacksForTen', 'drawTenCards');
const milestone = show('openMilestones', 'claimMilestone');
const firstMilestone = show('hearOfCulture', ...milestone.steps);
const goal = show('hearWhatAwaitsUs', 'openGoals', 'hearOfGoals', 'claimGoal', 'closeGoals');
const resettle = show('hearWhatComesAlong', 'openGoalsToMoveOn', 'claimGoal', 'resettle');
const leaveValley = show('hearOfNamedPlots', ...resettle.steps);
const resettleAgain = show('openGoalsToMoveOn', 'claimGoal', 'resettle');
const help = onRequest('tapTownHall', 'openRequests');
const firstHelp = show('hearOfWishes', ...help.steps);
const event = onRequest('openEvents');
const scout = show('openTrade', 'chooseScout', 'sendScout', 'waitForScout', 'hearScout');
const firstScout = show('hearOfCities', ...scout.steps);
const jump = show('openTimeJump');

const focus = onRequest('openFocus');
const firstSession = tell(
  'hearOfFocus',
  'openFirstFocus',
  'hearOfFirstSession',
  'startFirstSession',
  'hearOfPeopleAtWork',
  'endFirstSession',
);
const buildAfterSession = show(
  'returnToTown',
  'waitForLandInSilence',
  'hearOfClearedLand',
  'tapSecondPlot',
  'chooseCard',
  'build',
);
/** Whoever has work to do is to start a session soon: what development is for is told when there is some. */
const firstMark = tell('tapSecondLand', 'clearFirstLand');
const markTwo = show('tapThirdLand', 'clearFirstLand', 'tapFourthLand', 'clearLand');
const levelUpWithDevelopment = show('hearOfDevelopment', ...firstLevelUp.steps);
const session = show('openFocus', 'putPhoneDown', 'endSession');
const sessionOnRequest: Guide = { ...session, shown: false, stop: 'openFocus' };
const collectFromHome = show('returnToTown', 'waitForBuilding', 'waitForFirstHome', 'collectFromFirstHome');
const buildCardAfterSession = show('waitForLandInSilence', 'tapThirdPlot', 'chooseCard', 'build');
const collectAfterSession = show('returnToTown', 'hearOfGrowth', 'waitForBuilding', 'waitForEarnings', 'collect');
const strictFocus = onRequest(
  'hearOfStrictness',
  'openFocus',
  'openStrictMode',
  'turnStrictModeOn',
  'confirmStrictMode',
);

interface More {
  /** Counted from here, so that the player sees 0/1 and not 4/5. */
  from?: number;
  /** Whether the reward comes without a pop-up, where that isn't decided by what it is. */
  quiet?: boolean;
  /** Text id, where it is not the quest's own. */
  text?: string;
}
interface Quest extends More {
  id: string;
  counts: keyof typeof TutorialQuestCondition;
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
const goods = ['1001', '1002', '1003', '1004', '1005'].map((raw) => material(raw, 20));

const game = [
  // The first session: a home, a neighbour, a first draw.
  quest(QUESTS.buildFirstHome, 'BUILDING_COUNT', 1, firstHome, [development(50)]),
  quest('141', 'COLLECTIONS', 1, show('waitForFirstHome', 'collectFromFirstHome'), [gems(10)]),
  quest('102', 'LAND_PROGRESS', 2, firstLand, [card(WOODCUTTERS)], { from: 1, quiet: true }),
  quest('104', 'BUILDING_COUNT', 1, neighbour, [gems(10)]),
  quest('142', 'COLLECTIONS', 1, show('waitForEarnings', 'collect'), [development(50)]),
  quest('108', 'BUILDING_LEVEL_UPS', 1, firstLevelUp, [gems(10)]),
  quest('105', 'LAND_PROGRESS', 3, show('tapThirdLand', 'clearLand', 'waitForDevelopment'), [villagersPack], {
    from: 2,
  }),
  quest('111', 'DRAW_TIMES', 1, show('hearOfTraveller', 'openPacks', 'drawCard'), [gems(10)]),
  quest(QUESTS.buildDrawnCard, 'BUILDING_COUNT', 1, buildDrawnCard, [gems(10)]),
  quest('109', 'LAND_PROGRESS', 4, fourthLand, [villagersPack, development(100)]),
  quest('158', 'DRAW_TIMES', 2, draw, [gems(10)], { from: 1, quiet: false }),
  quest('157', 'BUILDING_COUNT', 1, build, [development(200)]),
  quest('159', 'BUILDING_LEVEL', 4, levelUp, [gems(20)]),
  quest('143', 'STARTER_PACK_DRAWS', 1, starterPack, [gems(20)]),
  // From here on each card is followed by some work that pays for the next one.
  quest('162', 'BUILDING_LEVEL_UPS', 5, levelUp, [development(200)]),
  quest('163', 'LAND_PROGRESS', 5, clearLand, [gems(10)], { from: 4 }),
  quest('151', 'BUILDING_COUNT', 1, build, [development(200)]),
  quest('126', 'BUILDING_LEVEL', 5, levelUp, [gems(10), development(300)]),
  quest('164', 'LAND_PROGRESS', 7, clearLand, [villagersPack], { from: 5 }),
  quest('165', 'DRAW_TIMES', 1, draw, [gems(10)]),
  quest('166', 'BUILDING_COUNT', 1, build, [gems(10)]),
  quest('121', 'BUILDING_LEVEL_UPS', 10, levelUp, [gems(10), development(300)]),
  quest('122', 'LAND_PROGRESS', 9, clearLand, [homePack], { from: 7 }),
  quest('138', 'DRAW_TIMES', 1, show('hearOfNewSettlers', ...draw.steps), [gems(20)]),
  quest('123', 'BUILDING_RESIDENTIAL_BUILT', 1, buildHome, [gems(20), development(205)], { quiet: false }),
  quest('167', 'STAGE_QUEST_GROUP_CLEAR_COUNT', 1, goal, [{ ...villagersPack, value: 3 }]),
  quest('168', 'DRAW_TIMES', 3, draw, [gems(50)], { text: '158' }),
  quest('161', 'LAND_PROGRESS', 12, clearLand, [gems(50)], { text: '144' }),
  quest('144', 'BUILDING_COUNT', 3, build, [gems(50)], { text: '185' }),
  quest('169', 'BUILDING_LEVEL', 8, levelUp, [gems(50)]),
  // The valley is settled, and a new land calls.
  quest('152', 'LAND_PROGRESS', 16, clearLand, [gems(50)]),
  quest('131', 'CAMPAIGN_RESET_TIMES', 1, leaveValley, [gems(50)]),
  // The second campaign: what the first milestone has opened.
  quest('146', 'MILESTONES', 1, firstMilestone, [gems(20)]),
  quest('171', 'SERIES_DRAW_TIMES', 1, tenDraw, [gems(20), ...goods]),
  // Wishes of villagers and time jumps wait for land.
  quest('172', 'BUILDING_COUNT', 8, build, [gems(20)], { text: '185' }),
  quest('153', 'VILLAGER_REQUESTS', 1, firstHelp, [gems(30)], { text: '172' }),
  quest('170', 'TIME_JUMPS', 1, jump, [workshopPack]),
  quest('190', 'BUILDING_PRODUCTION_BUILT', 1, buildWorkshop, [gems(30)]),
  quest('191', 'BUILDING_LEVEL_UPS', 60, levelUp, [gems(100)]),
  quest('147', 'CAMPAIGN_RESET_TIMES', 2, show('openGoalsToMoveOn', 'resettle'), [gems(50)], { from: 1 }),
  // The third campaign: visitors, scouts, and everything at one's own pace.
  quest('148', 'SERIES_DRAW_TIMES', 1, tenDraw, [gems(20)]),
  quest('182', 'EVENTS', 1, show('openEvents'), [gems(20)]),
  quest('183', 'SCOUT_REPORTS', 1, firstScout, [gems(30)]),
  quest('184', 'LAND_PROGRESS', 5, clearLand, [gems(20)], { text: '174' }),
  quest('185', 'BUILDING_COUNT', 3, build, [gems(20)]),
  quest('186', 'BUILDING_LEVEL_UPS', 10, levelUp, [gems(20)]),
  // Three wishes come a day, and one of them often has to wait.
  quest('173', 'VILLAGER_REQUESTS', 2, help, [gems(20)]),
  quest('174', 'LAND_PROGRESS', 15, clearLand, [gems(30)]),
  quest('155', 'BUILDING_LEVEL', 15, levelUp, [villagersPack]),
  quest('154', 'DRAW_TIMES', 1, draw, [gems(20)]),
  quest('175', 'EVENTS', 2, event, [gems(20)]),
  quest('176', 'BUILDING_DESTROY', 1, show('tapWeakestBuilding', 'removeBuilding', 'confirmRemoval'), [gems(20)]),
  quest('177', 'BUILDING_COUNT', 1, build, [gems(20)]),
  quest('178', 'VILLAGER_REQUESTS', 2, help, [gems(20)]),
  quest('125', 'BUILDING_LEVEL_UPS', 10, levelUp, [gems(20)]),
  quest('187', 'LAND_PROGRESS', 20, clearLand, [gems(30)]),
  quest('188', 'BUILDING_LEVEL_UPS', 20, levelUp, [gems(20)]),
  quest('189', 'VILLAGER_REQUESTS', 2, help, [gems(30)]),
  quest('192', 'SCOUT_REPORTS', 1, { ...scout, shown: false, stop: 'sendScout' }, [gems(30)]),
  quest('179', 'LAND_PROGRESS', 23, clearLand, [gems(30)]),
  quest('180', 'EVENTS', 3, event, [villagersPack]),
  quest('156', 'DRAW_TIMES', 1, draw, [gems(30)]),
  quest('181', 'STAGE_QUEST_GROUP_CLEAR_COUNT', 1, show('openGoals', 'claimGoalUntold'), [gems(50)], { quiet: false }),
];

/**
 * In the focus edition land and buildings wait for a session, and until the first reset a session starts only when a
 * quest asks for it. So each stretch marks and builds first and focuses then; the second plot of 105 is for the home of
 * 123. The rewards hold all the development that this first land asks for: who focuses for five minutes each time could
 * else never leave it.
 */
const focusEdition = [
  quest(QUESTS.buildFirstHome, 'START_BUILD_TIMES', 1, firstHome, [gems(20)], { text: '101F' }),
  quest('102', 'LAND_MARKS', 1, firstMark, [gems(20), card(WOODCUTTERS)], { quiet: true, text: '102F' }),
  quest('201', 'FOCUS_SUCCESS_TIMES', 1, firstSession, [gems(20)]),
  quest('104', 'START_BUILD_TIMES', 1, buildAfterSession, [gems(20)], { text: '104F' }),
  quest('105', 'LAND_MARKS', 2, markTwo, [gems(20)]),
  quest('203', 'FOCUS_SUCCESS_TIMES', 1, session, [gems(20)]),
  quest('141', 'COLLECTIONS', 1, collectFromHome, [gems(20), development(200)]),
  quest('207', 'FOCUS_SUCCESS_TIMES', 1, focus, [gems(20)]), // the starter pack is still there to be drawn from
  quest('111', 'DRAW_TIMES', 1, show('returnToTown', 'hearOfTraveller', 'openPacks', 'drawCard'), [gems(20)]),
  quest(QUESTS.buildDrawnCard, 'START_BUILD_TIMES', 1, buildCardAfterSession, [gems(20)], { text: '107F' }),
  quest(QUESTS.focusWhileBuilding, 'FOCUS_SUCCESS_TIMES', 1, sessionOnRequest, [gems(20)]),
  quest('142', 'COLLECTIONS', 1, collectAfterSession, [gems(20), development(500)]),
  quest('121', 'BUILDING_LEVEL_UPS', 2, levelUpWithDevelopment, [gems(20), development(500)], { text: '121F' }),
  quest('122', 'LAND_MARKS', 1, clearLand, [gems(20), homePack]),
  quest('136', 'DRAW_TIMES', 1, show('hearOfNewSettlers', ...draw.steps), [gems(20)]),
  quest('123', 'BUILDING_RESIDENTIAL_START_BUILD', 1, buildHome, [gems(20), development(205)]),
  quest('206', 'FOCUS_SUCCESS_TIMES', 2, onRequest('hearThatThereIsTime', 'openFocus'), [gems(20), development(3600)]),
  quest('139', 'CAMPAIGN_RESET_TIMES', 1, resettle, [gems(20), villagersPack], { text: '139F' }),
  // From here on people focus when they like.
  quest('109', 'LAND_PROGRESS', 4, clearLand, [gems(20)]),
  quest('208', 'FOCUS_SUCCESS_TIMES', 2, strictFocus, [gems(20)]),
  quest('125', 'BUILDING_LEVEL_UPS', 5, levelUp, [gems(20)]),
  quest('143', 'MILESTONES', 1, firstMilestone, [gems(20)], { text: '143F' }),
  quest('140', 'START_BUILD_TIMES', 5, build, [gems(20), villagersPack]),
  quest('138', 'DRAW_TIMES', 1, draw, [gems(20)]),
  quest('144', 'LAND_PROGRESS', 10, clearLand, [gems(20)]),
  quest('209', 'FOCUS_SUCCESS_TIMES', 3, onRequest('hearOfLongSessions', 'openFocus'), [gems(20)]),
  quest('145', 'STAGE_QUEST_GROUP_CLEAR_COUNT', 1, goal, [gems(20)]),
  quest('131', 'CAMPAIGN_RESET_TIMES', 2, resettleAgain, [gems(20)]),
  quest('126', 'BUILDING_LEVEL', 4, levelUp, [gems(20)]),
  quest('128', 'TIME_JUMPS', 1, jump, [gems(20)]),
  quest('146', 'MILESTONES', 2, milestone, [gems(20)], { from: 1 }),
  quest('147', 'CAMPAIGN_RESET_TIMES', 3, show('openGoalsToMoveOn', 'resettle'), [gems(20)], { text: '147F' }),
  quest('148', 'SERIES_DRAW_TIMES', 1, tenDraw, [gems(20)]),
];

/** Stands outside the chain; nothing leads to it. */
const spare = quest('128', 'TIME_JUMPS', 1, jump, [gems(20)]);

/** Gems and development fly to the purse where everybody sees them; all else is shown in a pop-up. */
const inPurse = [gems(0), development(0)];
const isSeen = ({ type, id }: Amount) => inPurse.some((one) => one.type === type && one.id === id);

function row({ id, counts, goal, from, guide, gives, quiet, text = id }: Quest, priority: number, next = '0') {
  return {
    TutorialQuestID: id,
    RearQuestIDA: next,
    RearQuestIDB: next,
    Priority: priority,
    TutorialID: guide.steps.map((step) => STEPS[step]),
    DisplayTutorial: Number(guide.shown),
    StopTutorialID: guide.stop && STEPS[guide.stop],
    ActivationCondition: '0',
    ObjectiveType: TutorialQuestCondition[counts],
    ObjectiveParameterA: [goal],
    ObjectiveParameterB: from ? [from] : undefined,
    AutomaticReward: (quiet ?? gives.every(isSeen)) ? 0 : 1,
    ...amounts('Reward', ...gives),
    Desc: text,
  };
}
const chain = (quests: readonly Quest[]) => quests.map((quest, i) => row(quest, i + 1, quests[i + 1]?.id));

/** The second way leaves out the quests that teach collecting by hand. */
const gameRows = chain(game).map((row, i) => {
  const next = game.slice(i + 1).find(({ counts }) => counts !== 'COLLECTIONS');
  return { ...row, RearQuestIDB: next?.id ?? row.RearQuestIDB };
});

export const tables = [
  table('TutorialQuest', 'TutorialQuestID', [...gameRows, row(spare, 0)]),
  table('TutorialQuest_F', 'TutorialQuestID', chain(focusEdition)),
];
