/** The guide's steps: a hand that points at things, a board that tells, and short waits. */
import { STEPS, type StepName, TutorialType } from '../../rules/guide';
import { table } from './table';

interface Step {
  kind: keyof typeof TutorialType;
  /** Node that the hand points at, the page first. Kinds that find their target themselves only need some path. */
  at?: string;
  hand?: boolean;
  /**
   * Where the hand stands, from the middle of its target. This client finds places for hand and board by itself, for
   * windows and texts differ in size; `offset` and `y` are for those that do not.
   */
  offset?: readonly [x: number, y: number];
  board?: boolean;
  /** Height of the board, in the game and in the focus edition. */
  y?: readonly [game: number, focus: number];
  /** Text ids, where they are not the step's own. */
  text?: string;
  focusText?: string;
}

const cell = (id?: string) => `CampaignPage/map/CampaignCell${id ? `_${id}` : ''}`;
const MAP = 'CampaignPage/map';
const CONSTRUCT = 'CampaignConstructView/root/content';
const CARDS = 'CardPackPage/root/board';
const MENU = 'BottomMenuBar/bar/list/item';
const FOCUS = 'FocusPage/root/board';
const SIDE = 'MainUIPage/root/sideBar/funcList';
const SCOUT = 'TradePage/root/board/scouts/scout';
const OPTIONS = 'FilterOptionView/root/board/ScrollView/view';
const GOAL = 'CampaignQuestPage/root/board/ScrollView/view/content/questGroup/board/getBtn';

const CARD_HAND = { offset: [-246, 128], y: [-375, -375] } as const;
const CLAIM_HAND = { offset: [70, 10], y: [-240, -220] } as const;
const explains = { hand: false };
const silent = { hand: false, board: false };

const told = (focusText?: string): Step => ({ kind: 'ANY_CLICK', hand: false, focusText });

/** The first land hides its plots in fog; the early steps name theirs, the later ones look for one. */
const steps: Readonly<Record<StepName, Step>> = {
  meetSettlers: told(),
  hearOfValley: told(),
  hearOfFirstHome: told(),
  hearOfMoreLand: told('1004F'),
  meetWoodcutters: told(),
  hearOfLevels: told('1006F'),
  hearOfFocus: told(),
  hearOfClearedLand: told(),
  hearOfTraveller: told(),
  hearOfNewSettlers: told(),
  hearWhatAwaitsUs: told('1007F'),
  hearOfNamedPlots: told(),
  hearWhatComesAlong: told(),
  hearOfCulture: told(),
  hearOfWishes: told(),
  hearOfCities: told(),
  hearOfGrowth: told(),
  hearThatThereIsTime: told(),
  hearOfStrictness: told(),
  hearOfLongSessions: told(),
  tapSecondLand: { kind: 'CAMPAIGN_RESOURCE', at: cell('2-3') },
  tapThirdLand: { kind: 'CAMPAIGN_RESOURCE', at: cell('3-2') },
  tapFourthLand: { kind: 'CAMPAIGN_RESOURCE', at: cell('3-4') },
  tapLand: { kind: 'CAMPAIGN_RESOURCE', at: cell() },
  clearFirstLand: { kind: 'RECLAIM_BUTTON', at: 'CampaignReclaimView/root/board/content/btn', ...CLAIM_HAND },
  clearLand: {
    kind: 'RECLAIM_BUTTON',
    at: 'CampaignReclaimView/root/board/content/btn',
    ...CLAIM_HAND,
    focusText: '15F',
  },
  waitForLand: { kind: 'WAITING_RECLAIM_COMPLETE', at: MAP, ...explains, focusText: '52F' },
  waitForLandInSilence: { kind: 'WAITING_RECLAIM_COMPLETE', at: MAP, ...silent },
  tapFirstPlot: { kind: 'CAMPAIGN_EMPTY_CELL', at: cell('2-2') },
  tapSecondPlot: { kind: 'CAMPAIGN_EMPTY_CELL', at: cell('2-3') },
  tapThirdPlot: { kind: 'CAMPAIGN_EMPTY_CELL', at: cell('3-2') },
  tapPlot: { kind: 'CAMPAIGN_EMPTY_CELL', at: cell() },
  chooseFirstCard: { kind: 'CONSTRUCT_BUILDING_CARD', at: `${CONSTRUCT}/board/ScrollView/view`, ...CARD_HAND },
  chooseCard: { kind: 'CONSTRUCT_BUILDING_CARD', at: `${CONSTRUCT}/board/ScrollView/view`, ...CARD_HAND },
  build: { kind: 'CONSTRUCT_BUTTON', at: `${CONSTRUCT}/board/buildBtn` },
  waitForBuilding: { kind: 'WAITING_BUILDING_COMPLETE', at: MAP, ...explains, text: '1013' },
  tapPlotForType: { kind: 'CAMPAIGN_EMPTY_CELL', at: cell() },
  openTypes: { kind: 'CONSTRUCT_TYPE_SORT', at: `${CONSTRUCT}/board/FilterWidget/TypeFilter` },
  chooseHomes: { kind: 'CONSTRUCT_TYPE_RESIDENT_SELECT', at: OPTIONS },
  chooseWorkshops: { kind: 'CONSTRUCT_TYPE_PRODUCTION_SELECT', at: OPTIONS },
  chooseCardOfType: { kind: 'CONSTRUCT_BUILDING_CARD', at: `${CONSTRUCT}/board/ScrollView/view`, ...CARD_HAND },
  buildCardOfType: { kind: 'CONSTRUCT_BUTTON', at: `${CONSTRUCT}/board/buildBtn` },
  tapBuilding: { kind: 'CAMPAIGN_BUILDING', at: cell() },
  openDetails: { kind: 'BUILDING_OPERATION_DETAIL_BUTTON', at: 'BuildingOperationView/board/btns/detailBtn' },
  levelUp: { kind: 'BUILDING_DETAIL_UPGRADE_BUTTON', at: 'BuildingDetailPage/root/board/btns/levelBtn' },
  closeDetails: { kind: 'BUILDING_DETAIL_CLOSE', at: 'BuildingDetailPage/root/board/btns/closeBtn' },
  tapWeakestBuilding: { kind: 'CAMPAIGN_BUILDING', at: cell() },
  removeBuilding: { kind: 'BUILDING_OPERATION_DESTROY_BUTTON', at: 'BuildingOperationView/board/btns/recoverBtn' },
  confirmRemoval: { kind: 'BUILDING_DESTROY_CONFIRM_BUTTON', at: 'CommonAlert/root/board/btns/rightBtn' },
  hearOfDevelopment: { kind: 'DEVELOPMENT_BAR', at: 'CurrencyBar/bar/development', ...explains, focusText: '24F' },
  waitForFirstHome: { kind: 'WAITING_BUILDING_PRODUCE', at: cell('2-2'), ...explains },
  collectFromFirstHome: { kind: 'CAMPAIGN_COLLECT_RESOURCES', at: cell('2-2') },
  waitForEarnings: { kind: 'WAITING_BUILDING_PRODUCE', at: cell(), ...explains },
  collect: { kind: 'CAMPAIGN_COLLECT_RESOURCES', at: cell() },
  waitForDevelopment: { kind: 'WAITING_RECLAIM_ENABLE', at: MAP },
  openPacks: { kind: 'CARD_PACK_HOME_BUTTON', at: MENU },
  drawCard: { kind: 'CARD_PACK_DRAW_BUTTON', at: `${CARDS}/view/btns/oneBtn` },
  hearOfColours: { kind: 'CARD_PACK_RESULT_INFO', at: 'CardPackResultView/root/content/singleResult/BuildingItemView' },
  closeDrawnCards: { kind: 'CARD_PACK_RESULT_CLOSE', at: 'CardPackResultView/root/content/btns/closeBtn' },
  closePacks: { kind: 'CARD_PACK_CLOSE', at: `${CARDS}/close` },
  openPacksForGift: { kind: 'CARD_PACK_HOME_BUTTON', at: MENU },
  chooseStarterPack: { kind: 'CARD_PACK_NEWBIE_PACK', at: `${CARDS}/ScrollView/view` },
  drawFromStarterPack: { kind: 'CARD_PACK_DRAW_BUTTON', at: `${CARDS}/view/btns/oneBtn` },
  openPacksForTen: { kind: 'CARD_PACK_HOME_BUTTON', at: MENU },
  drawTenCards: { kind: 'CARD_PACK_SERIES_DRAW_BUTTON', at: `${CARDS}/view/btns/tenBtn` },
  openGoals: { kind: 'STAGE_QUEST_WIDGET', at: 'MainUIPage/root/questWidget' },
  hearOfGoals: { kind: 'STAGE_QUEST_PAGE_INFO', at: 'CampaignQuestPage/root/board/info/guide', ...explains },
  claimGoal: { kind: 'STAGE_QUEST_PAGE_CLAIM_BUTTON', at: GOAL },
  claimGoalUntold: { kind: 'STAGE_QUEST_PAGE_CLAIM_BUTTON', at: GOAL, board: false, text: '50' },
  closeGoals: { kind: 'STAGE_QUEST_PAGE_CLOSE', at: 'CampaignQuestPage/root/board/close' },
  openGoalsToMoveOn: { kind: 'STAGE_QUEST_WIDGET_RESET', at: 'MainUIPage/root/questWidget' },
  resettle: { kind: 'STAGE_QUEST_PAGE_RESET', at: 'CampaignQuestPage/root/board/resetWidget/btn' },
  beginOnNewLand: { kind: 'RESET_PAGE_INFO', at: 'CampaignCreateSinglePage/root/board/btn' },
  openEvents: { kind: 'MAIN_UI_EVENT', at: `${SIDE}/event` },
  openTimeJump: { kind: 'MAIN_UI_TIME_JUMP', at: `${SIDE}/timeJump` },
  tapTownHall: { kind: 'CAMPAIGN_CAMP', at: `${MAP}/content` },
  openRequests: { kind: 'CAMP_NPC_BUTTON', at: 'CampaignHomePage/root/board/infoView/mainFunc/taskBtn' },
  visitTownHall: { kind: 'CAMPAIGN_CAMP', at: `${MAP}/content` },
  raiseTownHall: { kind: 'CAMP_UPGRADE_BUTTON', at: 'CampaignHomePage/root/board/content/upgradeBtn' },
  openMilestones: { kind: 'MILESTONE_HOME_BUTTON', at: `${MENU}1/icon` },
  claimMilestone: { kind: 'MILESTONE_REWARD_ITEM', at: 'MilestonePage/root/board/ScrollView/view' },
  openTrade: { kind: 'MAIN_UI_TRADE', at: `${SIDE}/trade` },
  chooseScout: { kind: 'TRADE_FIRST_SCOUT', at: SCOUT },
  sendScout: { kind: 'SCOUT_EXPLORE_BUTTON', at: 'ScoutExploreView/root/board/content/btn' },
  waitForScout: { kind: 'WAITING_SCOUT_EXPLORE_COMPLETE', at: SCOUT },
  hearScout: { kind: 'TRADE_FIRST_SCOUT_COMPLETE', at: SCOUT },
  openFirstFocus: { kind: 'FOCUS_HOME_BUTTON', at: MENU },
  hearOfFirstSession: { kind: 'FOCUS_PAGE_START_INFO', at: `${FOCUS}/prepareView` },
  startFirstSession: { kind: 'FOCUS_PAGE_START_BUTTON', at: `${FOCUS}/prepareView/startBtn` },
  hearOfPeopleAtWork: { kind: 'FOCUS_PAGE_PROGRESS_INFO', at: `${FOCUS}/onGoingView`, ...explains },
  endFirstSession: { kind: 'FOCUS_PAGE_COMPLETE_BUTTON', at: 'FocusSuccessPage/root/startBtn' },
  openFocus: { kind: 'FOCUS_HOME_BUTTON', at: MENU },
  startSession: { kind: 'FOCUS_PAGE_START_BUTTON', at: `${FOCUS}/prepareView/startBtn` },
  putPhoneDown: { kind: 'FOCUS_PAGE_PROGRESS_INFO', at: `${FOCUS}/onGoingView`, ...explains },
  endSession: { kind: 'FOCUS_PAGE_COMPLETE_BUTTON', at: 'FocusSuccessPage/root/startBtn' },
  openFocusToMoveOn: { kind: 'FOCUS_HOME_BUTTON', at: MENU },
  returnToTown: { kind: 'FOCUS_PAGE_BACK_BUTTON', at: MENU },
  returnOrStay: { kind: 'FOCUS_PAGE_CLOSE_BUTTON', at: MENU },
  chooseOwnTime: { kind: 'FOCUS_PAGE_START_BUTTON', at: `${FOCUS}/prepareView/startBtn` },
  openStrictMode: { kind: 'FOCUS_HARD_MODE_BUTTON', at: `${FOCUS}/prepareView/hardModeBtn` },
  turnStrictModeOn: { kind: 'FOCUS_HARD_MODE_SWITCH_BUTTON', at: 'FocusHardModePage/root/board/hardModeBtn' },
  confirmStrictMode: { kind: 'FOCUS_HARD_MODE_CONFIRM_BUTTON', at: 'FocusHardModePage/root/board/okBtn' },
};
/** Nothing shows these. Who has a use for one gives it a name. */
const spareSteps: Readonly<Record<string, Step>> = {
  '1013': told(),
  '1022': told(),
  '1': { kind: 'CAMPAIGN_RESOURCE', at: cell() },
  '9': { kind: 'CAMPAIGN_EMPTY_CELL', at: cell('3-4') },
  '10': { kind: 'CAMPAIGN_RESOURCE', at: cell('4-2') },
  '11': { kind: 'CAMPAIGN_EMPTY_CELL', at: cell('4-2') },
  '23': { kind: 'BUILDING_DEVELOPMENT_BAR', at: cell() },
  '32': { kind: 'RESET_EXPLAIN_CONFIRM', at: 'CampaignResetInfoView/root/board/btns/confirmBtn' },
  '39': { kind: 'CAMP_POPULATION_BUFF', at: 'CampaignHomePage/root/board/content/buffList/populationBuff' },
  '56': { kind: 'WAITING_BUILDING_COMPLETE', at: MAP, ...silent, focusText: '56F' },
  '60': { kind: 'WAITING_QUEST_ALL_CLEAR', at: MAP, ...explains },
  '61': { kind: 'CONSTRUCT_TYPE_GATHERING_SELECT', at: OPTIONS },
  '62': { kind: 'CAMPAIGN_EMPTY_CELL', at: cell() },
  '78': { kind: 'CAMPAIGN_EMPTY_CELL', at: cell(), text: '13' },
  '3007': { kind: 'FOCUS_FAST_FORWARD_HOME_BUTTON', at: MENU },
  '3008': { kind: 'FOCUS_FAST_FORWARD_TRIGGER_BUTTON', at: 'FocusFastForwardPage/root/board/btn' },
  '3009': { kind: 'FOCUS_HOME_CALENDAR', at: `${SIDE}/calendar` },
  '3018': { kind: 'FOCUS_FAST_FORWARD_HOME_BUTTON', at: MENU },
};

const ids: Readonly<Record<string, string>> = STEPS;
const rows = Object.entries({ ...steps, ...spareSteps })
  .map(([name, step]): [id: string, step: Step] => [ids[name] ?? name, step])
  .sort(([one], [other]) => Number(one) - Number(other))
  .map(([id, { kind, at, hand = true, offset = [0, 0], board = true, y = [-320, -350], ...step }], i) => ({
    TutorialID: id,
    Priority: i + 1,
    Type: TutorialType[kind],
    TargetPath: at,
    DisplayFocus: Number(hand),
    FocusPosition: offset,
    DisplayBoard: Number(board),
    BoardType: kind === 'ANY_CLICK' ? '1' : '2',
    BoardPosition: y[0],
    BoardPosition_F: y[1],
    Desc: step.text ?? id,
    Desc_F: step.focusText ?? step.text ?? id,
  }));

export const tables = [table('Tutorial', 'TutorialID', rows)];
