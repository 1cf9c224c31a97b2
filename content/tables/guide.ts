/** The guide's steps: a hand that points at things, a board that tells, and short waits. */
import { table } from './table';

/** Kinds of steps; the number says when a step may show and how it treats touches. */
const KINDS = {
  story: '1',
  land: '2',
  freePlot: '3',
  building: '4',
  reclaimButton: '5',
  buildingCard: '6',
  buildButton: '7',
  packsButton: '8',
  drawButton: '9',
  resultClose: '10',
  packsClose: '11',
  levelButton: '12',
  detailClose: '13',
  goals: '14',
  goalsReset: '15',
  goalsInfo: '16',
  resetButton: '17',
  createButton: '18',
  detailButton: '19',
  events: '20',
  timeJump: '21',
  townHall: '22',
  developmentBar: '23',
  earningBar: '24',
  resetExplained: '25',
  requestsButton: '26',
  populationBonus: '27',
  typeFilter: '28',
  residentialOption: '29',
  starterPack: '30',
  tenDrawButton: '31',
  claimGoal: '32',
  townHallLevel: '33',
  waitForLand: '34',
  goalsClose: '35',
  collect: '36',
  waitForBuilding: '37',
  waitForEarnings: '38',
  waitForDevelopment: '39',
  waitForGoals: '40',
  gatheringOption: '41',
  removeButton: '42',
  removeConfirm: '43',
  milestonesButton: '44',
  milestoneReward: '45',
  drawnCard: '46',
  trade: '47',
  scout: '48',
  sendScout: '49',
  waitForScout: '50',
  scoutReport: '51',
  productionOption: '52',
  focusButton: '301',
  focusIntro: '302',
  focusStart: '303',
  focusRunning: '304',
  focusDone: '305',
  focusBack: '306',
  fastForwardButton: '307',
  fastForwardStart: '308',
  calendar: '309',
  strictMode: '310',
  strictSwitch: '311',
  strictConfirm: '312',
  focusClose: '313',
} as const;

interface Step {
  kind: keyof typeof KINDS;
  /** Node that the hand points at, the page first. Kinds that find their target themselves only need some path. */
  at?: string;
  hand?: boolean;
  /** Where the hand stands, from the middle of its target. */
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

const told = (focusText?: string): Step => ({ kind: 'story', hand: false, focusText });

/** The first land hides its plots in fog; the early steps name theirs, the later ones look for one. */
const steps: Readonly<Record<string, Step>> = {
  '1001': told(),
  '1002': told(),
  '1003': told(),
  '1004': told('1004F'),
  '1005': told(),
  '1006': told('1006F'),
  '1007': told('1007F'),
  '1008': told(),
  '1009': told(),
  '1010': told(),
  '1011': told(),
  '1012': told(),
  '1013': told(),
  '1014': told(),
  '1020': told(),
  '1021': told(),
  '1022': told(),
  '1023': told(),
  '1024': told(),
  '1025': told(),
  '1026': told(),
  '1027': told(),
  '1': { kind: 'land', at: cell() },
  '2': { kind: 'freePlot', at: cell('2-2') },
  '3': { kind: 'building', at: cell() },
  '4': { kind: 'land', at: cell('2-3') },
  '5': { kind: 'freePlot', at: cell('2-3') },
  '6': { kind: 'land', at: cell('3-2') },
  '7': { kind: 'freePlot', at: cell('3-2') },
  '8': { kind: 'land', at: cell('3-4') },
  '9': { kind: 'freePlot', at: cell('3-4') },
  '10': { kind: 'land', at: cell('4-2') },
  '11': { kind: 'freePlot', at: cell('4-2') },
  '12': { kind: 'land', at: cell() },
  '13': { kind: 'freePlot', at: cell() },
  '14': { kind: 'reclaimButton', at: 'CampaignReclaimView/root/board/content/btn', ...CLAIM_HAND },
  '15': { kind: 'reclaimButton', at: 'CampaignReclaimView/root/board/content/btn', ...CLAIM_HAND, focusText: '15F' },
  '16': { kind: 'buildingCard', at: `${CONSTRUCT}/board/ScrollView/view`, ...CARD_HAND },
  '17': { kind: 'buildingCard', at: `${CONSTRUCT}/board/ScrollView/view`, ...CARD_HAND },
  '18': { kind: 'buildButton', at: `${CONSTRUCT}/board/buildBtn` },
  '19': { kind: 'packsButton', at: MENU },
  '20': { kind: 'drawButton', at: `${CARDS}/view/btns/oneBtn` },
  '21': { kind: 'resultClose', at: 'CardPackResultView/root/content/btns/closeBtn' },
  '22': { kind: 'packsClose', at: `${CARDS}/close` },
  '23': { kind: 'earningBar', at: cell() },
  '24': { kind: 'developmentBar', at: 'CurrencyBar/bar/development', ...explains, focusText: '24F' },
  '25': { kind: 'detailButton', at: 'BuildingOperationView/board/btns/detailBtn' },
  '26': { kind: 'levelButton', at: 'BuildingDetailPage/root/board/btns/levelBtn' },
  '27': { kind: 'detailClose', at: 'BuildingDetailPage/root/board/btns/closeBtn' },
  '28': { kind: 'goals', at: 'MainUIPage/root/questWidget' },
  '29': { kind: 'goalsInfo', at: 'CampaignQuestPage/root/board/info/guide', ...explains },
  '30': { kind: 'goalsReset', at: 'MainUIPage/root/questWidget' },
  '31': { kind: 'resetButton', at: 'CampaignQuestPage/root/board/resetWidget/btn' },
  '32': { kind: 'resetExplained', at: 'CampaignResetInfoView/root/board/btns/confirmBtn' },
  '33': { kind: 'createButton', at: 'CampaignCreateView/root/board/btn' },
  '34': { kind: 'events', at: `${SIDE}/event` },
  '35': { kind: 'timeJump', at: `${SIDE}/timeJump` },
  '36': { kind: 'townHall', at: `${MAP}/content` },
  '37': { kind: 'requestsButton', at: 'CampaignHomePage/root/board/infoView/mainFunc/taskBtn' },
  '38': { kind: 'townHall', at: `${MAP}/content` },
  '39': { kind: 'populationBonus', at: 'CampaignHomePage/root/board/content/buffList/populationBuff' },
  '40': { kind: 'freePlot', at: cell() },
  '41': { kind: 'typeFilter', at: `${CONSTRUCT}/board/FilterWidget/TypeFilter` },
  '42': { kind: 'residentialOption', at: OPTIONS },
  '43': { kind: 'buildingCard', at: `${CONSTRUCT}/board/ScrollView/view`, ...CARD_HAND },
  '44': { kind: 'buildButton', at: `${CONSTRUCT}/board/buildBtn` },
  '45': { kind: 'packsButton', at: MENU },
  '46': { kind: 'starterPack', at: `${CARDS}/ScrollView/view` },
  '47': { kind: 'drawButton', at: `${CARDS}/view/btns/oneBtn` },
  '48': { kind: 'packsButton', at: MENU },
  '49': { kind: 'tenDrawButton', at: `${CARDS}/view/btns/tenBtn` },
  '50': { kind: 'claimGoal', at: GOAL },
  '51': { kind: 'townHallLevel', at: 'CampaignHomePage/root/board/content/upgradeBtn' },
  '52': { kind: 'waitForLand', at: MAP, ...explains, focusText: '52F' },
  '53': { kind: 'goalsClose', at: 'CampaignQuestPage/root/board/close' },
  '54': { kind: 'collect', at: cell('2-2') },
  '55': { kind: 'collect', at: cell() },
  '56': { kind: 'waitForBuilding', at: MAP, ...silent, focusText: '56F' },
  '57': { kind: 'waitForEarnings', at: cell('2-2'), ...explains },
  '58': { kind: 'waitForEarnings', at: cell(), ...explains },
  '59': { kind: 'waitForDevelopment', at: MAP },
  '60': { kind: 'waitForGoals', at: MAP, ...explains },
  '61': { kind: 'gatheringOption', at: OPTIONS },
  '62': { kind: 'freePlot', at: cell() },
  '63': { kind: 'removeButton', at: 'BuildingOperationView/board/btns/recoverBtn' },
  '64': { kind: 'removeConfirm', at: 'CommonAlert/root/board/btns/rightBtn' },
  '65': { kind: 'waitForLand', at: MAP, ...silent },
  '66': { kind: 'building', at: cell() },
  '67': { kind: 'milestonesButton', at: `${MENU}1/icon` },
  '68': { kind: 'milestoneReward', at: 'MilestonePage/root/board/ScrollView/view' },
  '69': { kind: 'waitForBuilding', at: MAP, ...explains, text: '1013' },
  '70': { kind: 'drawnCard', at: 'CardPackResultView/root/content/singleResult/BuildingItemView' },
  '71': { kind: 'trade', at: `${SIDE}/trade` },
  '72': { kind: 'scout', at: SCOUT },
  '73': { kind: 'sendScout', at: 'ScoutExploreView/root/board/content/btn' },
  '74': { kind: 'waitForScout', at: SCOUT },
  '75': { kind: 'scoutReport', at: SCOUT },
  '76': { kind: 'productionOption', at: OPTIONS },
  '77': { kind: 'claimGoal', at: GOAL, board: false, text: '50' },
  '78': { kind: 'freePlot', at: cell(), text: '13' },
  '3001': { kind: 'focusButton', at: MENU },
  '3002': { kind: 'focusIntro', at: `${FOCUS}/prepareView` },
  '3003': { kind: 'focusStart', at: `${FOCUS}/prepareView/startBtn` },
  '3004': { kind: 'focusRunning', at: `${FOCUS}/onGoingView`, ...explains },
  '3005': { kind: 'focusDone', at: 'FocusSuccessPage/root/startBtn' },
  '3006': { kind: 'focusBack', at: MENU },
  '3007': { kind: 'fastForwardButton', at: MENU },
  '3008': { kind: 'fastForwardStart', at: 'FocusFastForwardPage/root/board/btn' },
  '3009': { kind: 'calendar', at: `${SIDE}/calendar` },
  '3010': { kind: 'strictMode', at: `${FOCUS}/prepareView/hardModeBtn` },
  '3011': { kind: 'strictSwitch', at: 'FocusHardModePage/root/board/hardModeBtn' },
  '3012': { kind: 'strictConfirm', at: 'FocusHardModePage/root/board/okBtn' },
  '3013': { kind: 'focusButton', at: MENU },
  '3014': { kind: 'focusStart', at: `${FOCUS}/prepareView/startBtn` },
  '3015': { kind: 'focusRunning', at: `${FOCUS}/onGoingView`, ...explains },
  '3016': { kind: 'focusDone', at: 'FocusSuccessPage/root/startBtn' },
  '3017': { kind: 'focusButton', at: MENU },
  '3018': { kind: 'fastForwardButton', at: MENU },
  '3019': { kind: 'focusClose', at: MENU },
  '3020': { kind: 'focusStart', at: `${FOCUS}/prepareView/startBtn` },
};

const rows = Object.entries(steps).map(([id, step], i) => {
  const { kind, at, hand = true, offset = [0, 0], board = true, y = [-320, -350], text = id, focusText = text } = step;
  return {
    TutorialID: id,
    Priority: i + 1,
    Type: KINDS[kind],
    TargetPath: at,
    DisplayFocus: Number(hand),
    FocusPosition: offset,
    DisplayBoard: Number(board),
    BoardType: kind === 'story' ? '1' : '2',
    BoardPosition: y[0],
    BoardPosition_F: y[1],
    Desc: text,
    Desc_F: focusText,
  };
});

export const tables = [table('Tutorial', 'TutorialID', rows)];
