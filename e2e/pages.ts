import type { Page } from 'playwright';
import { PageID } from '../client/core/PageID';
import type { PageArgs, PageName } from '../client/core/PageRegistry';

/** They stand for something under way, or need a server that answers in its own time. */
const moving = [
  'LoadingPage',
  'OpeningPage',
  'CampaignLoadingPage',
  'CampaignRelocatePage',
  'CampaignRelocateProcessPage',
  'BlockView',
  'TutorialPage',
];
export const allPages = Object.keys(PageID).filter((name) => Number.isNaN(Number(name)) && !moving.includes(name));

/** Opens a page over the home screen with something to show. False when there is none. */
export const showPage = (app: Page, name: string) =>
  app.evaluate(
    async ({ name, args }) => {
      const { vlt, PageID } = globalThis.quillmoor;
      const id = PageID[name as keyof typeof PageID];
      const given = args && new Function(`return (${args})()`)();
      if (args && given === undefined) return false;
      await new Promise<void>((resolve) => vlt.ui.openAny(id, given, undefined, resolve));
      return vlt.ui.isPageOpen(id);
    },
    { name, args: pageArguments[name as PageName]?.toString() },
  );

/** Whatever else has opened meanwhile is closed too. */
export const backHome = (app: Page) =>
  app.evaluate(() => {
    const { vlt, PageID } = globalThis.quillmoor;
    const home = [
      PageID.CampaignPage,
      PageID.MainUIPage,
      PageID.CurrencyBar,
      PageID.BottomMenuBar,
      PageID.EffectPage,
    ] as const;
    const all = Object.values(PageID).filter((id) => typeof id === 'number');
    for (const id of all) if (!home.some((one) => one === id) && vlt.ui.isPageOpen(id)) vlt.ui.close(id);
    for (const id of home) if (!vlt.ui.isPageOpen(id)) vlt.ui.open(id);
  });

/** The app knows nothing of this module but the functions below: values are written out. */
type Written<Args> = Args extends string
  ? `${Args}`
  : { [Key in keyof Args]: Args[Key] extends string ? `${Args[Key]}` : Args[Key] };

/** What pages are opened with when they are photographed. Each runs in the app; a page not named here needs nothing. */
export const pageArguments: { [Name in PageName]?: () => Written<PageArgs<(typeof PageID)[Name]>> | undefined } = {
  CommonAlert: () => ({
    title: 'Title',
    desc: 'Something to read and to decide.',
    rightBtnLabel: 'Yes',
    leftBtnLabel: 'No',
  }),
  ClaimRewardViewLite: () => ({
    rewards: [
      { type: '1', id: '1', value: 300 },
      { type: '3', id: '10001', value: 1 },
      { type: '2', id: '100003', value: 1 },
      { type: '4', id: '2001', value: 20 },
      { type: '5', id: '1101', value: 1 },
      { type: '13', id: '13002', value: 2 },
    ],
  }),
  PressTipsPage: () => ({ name: 'Reading', durationStr: '1 h 25 min', tagId: '1', presPos: { x: 300, y: 0 } }),
  TinyTipsPage: () => ({ text: 'A short remark', hideAfterSeconds: 20 }),
  StickerTipPage: () => ({ title: 'Timber Yard', descList: ['Makes wood', 'and noise'], worldPos: { x: 0, y: 0 } }),
  FilterOptionView: () => ({
    vms: ['Stone Age', 'Bronze Age', 'Iron Age'].map((name, i) => ({ id: String(i), name })),
    selectId: '1',
    worldPos: { x: 0, y: 0 },
    width: 220,
  }),
  DialogPage: () => ({ desc: 'What a lovely valley! Let us stay for a while.' }),
  BuildingDetailPage: () => {
    const cells = Object.values(globalThis.quillmoor.GameContext.getCampaign()?.map ?? {});
    const building = cells.find(({ building }) => building?.id && Number(building.quality) > 3)?.building;
    return building ? { building, fromBag: true, pageIndex: 1, pageCount: 3 } : undefined;
  },
  BuildingDismantleView: () => {
    const cells = Object.values(globalThis.quillmoor.GameContext.getCampaign()?.map ?? {});
    return cells.find(({ building }) => building?.id && Number(building.quality) > 3)?.building ?? undefined;
  },
  BuildingOperationView: () => {
    const { vlt, PageID, GameContext } = globalThis.quillmoor;
    const cells = Object.values(GameContext.getCampaign()?.map ?? {});
    const id = cells.find((cell) => cell.building && cell.belongSelf())?.id ?? '';
    return vlt.ui.getPage(PageID.CampaignPage)?.getCampaignCell(id);
  },
  CampaignConstructView: () => {
    const cells = Object.values(globalThis.quillmoor.GameContext.getCampaign()?.map ?? {});
    return cells.find((cell) => cell.belongSelf() && !cell.building && cell.cellCategory === 0);
  },
  CampaignReclaimView: () => {
    const cells = Object.values(globalThis.quillmoor.GameContext.getCampaign()?.map ?? {});
    return cells.find((cell) => !cell.fog && !cell.ownerId && cell.isOperateCell());
  },
  CampaignRemainsView: () => {
    const { remains = {} } = globalThis.quillmoor.GameContext.getCampaign()?.oneself ?? {};
    return Object.keys(remains).find((id) => !remains[id]?.claimed);
  },
  CampaignIndustrialDetailView: () => {
    const rates = globalThis.quillmoor.GameContext.getCampaign()?.oneself.materialEarnRate ?? [];
    const buildingState = Object.fromEntries(rates.slice(0, 3).map(({ cellId }, i) => [cellId, i === 1]));
    const rawMaterial = [{ type: '4', id: '1002', value: 2 }];
    const pace = { value: 1, earnRate: 0.08, count: 12, priority: 1 };
    return { materialId: '2001', type: '2', ...pace, buildingState, hasPause: true, rawMaterial };
  },
  TimeJumpResultView: () => ({ self: false, rewards: ['1001', '1002'].map((id) => ({ type: '4', id, value: 12 })) }),
  ItemDetailPage: () => ({ item: { type: '4', id: '2004', value: 12 } }),
  CardPackPreviewPage: () => '10000',
  ItemCardPackPreviewPage: () => '10000',
  CardChestDetailView: () => ({ chestId: '122001' }),
  BookWonderDetailView: () => ({
    wonderId: '3',
    priority: 0,
    unlocked: true,
    claimed: false,
    canUnlock: false,
    splash: 'Pic_Wonder_03-2x',
    name: 'Stonehenge',
    onClick() {},
  }),
  BookCelebrityDetailView: () => '1002',
  BookCelebrityUnlockView: () => '1002',
  BookCelebrityResultView: () => '1003',
  BookFactionDetailView: () => '101',
  BookFactionInfoView: () => '101',
  WonderDonateView: () => 1,
  WonderRewardView: () => ({ rewards: ['70001', '70002'].map((id) => ({ type: '7', id, value: 12 })) }),
  MilestoneDetailView: () => '104',
  CampaignEventDetailPage: () => '101',
  CampaignEventView: () => ({
    icon: 'Pic_Quest_103-2x',
    iconPath: 'texture/quest/',
    title: 'Bright Ideas',
    desc: 'The workshops are open late, and something is always on fire.',
  }),
  CampaignResetConfirmView: () => ({
    creat: true,
    settings: { 1: '101', 2: '201', 3: '301', 5: '502', 200: '10103' },
    callback() {},
  }),
  CampaignCoopDetailView: () => {
    const avatar = { 1: '1102', 2: '2101', 3: '3101', 4: '4102' };
    return {
      shortId: '4SAMPLE',
      stageId: '20101',
      createdAt: Date.now() - 4e8,
      age: '1',
      cultureLevel: 2,
      quest: { 201: { quests: { 201011: { progress: 30, goal: 100 } } } },
      member: {
        1: { avatar, cultureLevel: 8, landProgress: 31 },
        2: { avatar: {}, cultureLevel: 4, landProgress: 12 },
      },
      setting: { 1: '102', 4: '401', 5: '505', 6: '601', 7: 2 },
      wonder: { stageId: '202', point: 5 },
    };
  },
  CampaignRelocateProcessPage: () => ({
    cultureLevel: 5,
    resetRewardId: '103',
    achieved: { name: 'River Valley', lands: 31, development: 1_420_000, population: 812 },
  }),
  CardPackResultView: () => {
    const cards = ['100010', '110201', '121002', '110301', '113001', '112402', '100003', '111501', '132101', '115201'];
    const houses = [...globalThis.quillmoor.vlt.config.getAll('House').values()];
    const drawn = cards.map(
      (_, i) => houses.filter(({ Quality }) => Quality === '5132413242'[i])[i * 3]?.HouseID ?? '',
    );
    const goods = [{ type: '1', id: '4', value: 120 }];
    return {
      cardPackId: '10001',
      result: [...drawn.map((id) => ({ type: '2', id, value: 1 })), ...goods],
      drawOnce: false,
    };
  },
  ScoutExploreView: () => '101',
  ScoutSkipExploreView: () => '102',
  ScoutResultView: () => ({ settlementId: '10102' }),
  SettlementTradeView: () => Object.keys(globalThis.quillmoor.GameContext.getCampaign()?.trade?.settlement ?? {})[2],
  SettlementItemDetailView: () => {
    const [city] = Object.entries(globalThis.quillmoor.GameContext.getCampaign()?.trade?.settlement ?? {});
    const item = city?.[1].recycleList[0];
    return item && { slotIndex: 0, sale: false, settlementId: city[0], item };
  },
  SettlementInfoView: () => '10102',
  ShopGiftDetailView: () => '3001',
  SettingOptionSelectView: () => ({ type: 'npc', title: 'Most villagers', option: 1, optionList: [0, 1, 2] }),
  MusicSelectView: () => 'whiteNoise',
  ReviewPage: () => 'rate',
  RecordSharePage: () => ({
    points: [95, 130, 200, 260, 165, 40, 0].map((duration, i) => ({
      dates: [`2027-05-1${i}`],
      subText: `05/1${i}`,
      duration,
      dataValue: `${duration} M`,
      ratio: duration / 300,
    })),
    dateStr: '2027/05/10-2027/05/16',
  }),
  TrainingPlanStreakView: () => 3,
  FocusPage: () => true,
  FocusWhiteListChoosePage: () => ({
    selectAppPkgNames: ['app.sample.notes', 'app.sample.music'],
    onHideCallback() {},
  }),
  FocusFastForwardResultView: () => ({
    rewards: [{ type: '6', id: '1', value: 12_400 }, ...['1001', '1002'].map((id) => ({ type: '4', id, value: 12 }))],
    costMinutes: 3,
  }),
};
