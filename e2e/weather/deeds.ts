/** What somebody does with the app, by where he is: add a line. He takes what he finds, so something may strike meanwhile. */
import { CampaignQuestCondition, isQuestGroupClear } from '../../rules/quest';
import { inCampaign } from '../../server/in-campaign';
import { ALONE } from '../../server/testing/play';
import { CHEST, CITY, MINUTE, type Owner, type PageName, SECOND, type Step } from './owner';

/** As far as he knows it. */
const landOf = ({ device }: Owner) => device.inside.quillmoor?.GameContext.getCampaign();
export const getPlots = (owner: Owner) => Object.values(landOf(owner)?.map ?? {});

/** One after another, as far as they are there. */
const taps =
  (...names: string[]): Step =>
  async (owner) => {
    for (const name of names) await owner.tap(name);
  };
/** On a page to which the map or a list would lead him, too. */
const at =
  (page: PageName, args: unknown, ...names: string[]): Step =>
  async (owner) => {
    if (owner.isHeld) return;
    const { vlt, PageID } = owner.device.inside.quillmoor;
    vlt.ui.openAny(PageID[page], args);
    await owner.pass(SECOND);
    await taps(...names)(owner);
  };
const inTownHall =
  (...names: string[]): Step =>
  async (owner) => {
    await owner.tapPlot(landOf(owner)?.oneself.camp.cellId);
    await taps(...names)(owner);
  };
const onHouse =
  (...names: string[]): Step =>
  async (owner) => {
    await owner.tapPlot(getPlots(owner).find((plot) => plot.belongSelf() && plot.building)?.id);
    await taps('detailBtn', ...names)(owner);
  };

/** What he pays for, or is given, once however many answers get lost: the way there, and the button. */
export const wishes: Record<string, [go: Step, button: string]> = {
  'jumps through time': [taps('timeJump'), 'TimeJumpPage/jumpBtn'],
  'draws a card': [taps('Cards'), 'CardPackPage/oneBtn'],
  'draws ten cards': [taps('Cards'), 'CardPackPage/tenBtn'],
  'opens a chest': [at('CardChestDetailView', { chestId: CHEST }), 'CardChestDetailView/claimBtn'],
  'gives a card a star': [onHouse('Star Up', 'Choose for Me'), 'BuildingDetailPage/starBtn'],
  'protects a card': [onHouse(), 'BuildingDetailPage/lockBtn'],
  'wants other requests': [inTownHall('taskBtn'), 'CampaignTaskView/refreshBtn'],
  'makes the town hall larger': [inTownHall('CampaignHomePage/upgradeBtn'), 'CampaignHomeUpgradeView/upgradeBtn'],
  'makes the posthouse larger': [taps('trade', 'TradePage/upgradeBtn'), 'CaravansaryUpgradeView/btn'],
  'sells to a city': [findDeal, 'SettlementItemDetailView/btn'],
  'gives to the wonder': [at('WonderDonateView', 0), 'WonderDonateView/donateBtn'],
  'makes an offering': [at('WonderPage', undefined, 'Altar'), 'WonderPage/spinBtn'],
  'searches a ruin': [findRune, 'CampaignRemainsView/claimBtn'],
  'wins a people': [at('BookFactionDetailView', '101', 'slider'), 'BookFactionDetailView/donateBtn'],
  'invites a celebrity': [at('BookCelebrityUnlockView', '1001'), 'BookCelebrityUnlockView/btn'],
  'takes what a milestone brings': [at('MilestoneDetailView', '101'), 'MilestoneDetailView/claimBtn'],
};

const mates: Record<string, Step> = {
  'has a mate who jumps through time': getPresent,
  'has a mate who reaches a goal': reachGoal,
  'has a mate who comes or goes': comeOrGo,
};

export const deeds: Record<'town' | 'preparation' | 'session', Record<string, Step>> = {
  town: {
    ...mates,
    ...Object.fromEntries(
      Object.entries(wishes).map(([wish, [go, button]]) => [
        wish,
        (owner: Owner) => go(owner).then(() => owner.tap(button)),
      ]),
    ),
    'clears a plot': async (owner) => {
      const wild = getPlots(owner).filter(({ fog, ownerId, cellCategory }) => !fog && !ownerId && cellCategory === 3);
      await owner.tapPlot(wild.length ? owner.pick(wild).id : undefined);
      await owner.tap('CampaignReclaimView/btn');
    },
    'builds a house': async (owner) => {
      const free = getPlots(owner).find((plot) => plot.belongSelf() && !plot.building && plot.cellCategory === 0);
      await owner.tapPlot(free?.id);
      await taps('CampaignConstructView/ScrollView/face', 'CampaignConstructView/buildBtn')(owner);
    },
    'levels a card': onHouse(...Array(3).fill('BuildingDetailPage/levelBtn')),
    'looks around': async (owner) => {
      await owner.tap(owner.pick(['Storage', 'Culture', 'Collection', 'questWidget', 'timeJump', 'trade', 'setting']));
      await owner.pass(owner.between(1, 100) * SECOND, SECOND / 2);
    },
    'takes what his goals have brought': taps('questWidget', 'CampaignQuestPage/getBtn'),
    'takes what the season pass has for him': async (owner) => {
      await taps('subBar/icon', 'PassPage/claimBtn', 'Rewards', 'PassPage/claimBtn')(owner);
      await owner.pass(owner.between(1, 120) * SECOND, SECOND);
    },
    'wants other quests of the season pass': taps('subBar/icon', 'PassPage/refreshBtn'),
    'closes the app when he is told to try again later': tryInVain,
    'buys gems': at('ShopDiamondPage', undefined, 'ShopDiamondPage/btn'),
    'pays for the season pass': taps('subBar/icon', 'Rewards', 'PassPage/unlockBtn', 'PassUnlockView/buyBtn'),
    'serves his people': inTownHall('taskBtn', 'CampaignTaskView/submitBtn', 'CampaignTaskView/refreshBtn'),
    'sends a scout': taps('trade', 'TradePage/scouts/btn', 'ScoutExploreView/btn'),
    'receives a visitor': taps('event', 'visitor', 'offer', 'CampaignEventDetailPage/claimBtn'),
    'moves to the next land': moveOn,
    'goes to focus': (owner) => owner.tap('Focus'),
  },
  preparation: {
    'begins a session': (owner) => beginSession(owner, owner.pick(KINDS)),
    'changes his mind about being strict': changeStrictness,
    'takes what the challenge has for him': taps('Challenge', 'TrainingPlanPage/claimBtn'),
    'reads his records': async (owner) => {
      await owner.tap('Records');
      await owner.pass(owner.between(1, 100) * SECOND, SECOND);
    },
    'goes back to town': (owner) => owner.tap('Town'),
  },
  session: {
    ...mates,
    'focuses on': (owner) => owner.pass(owner.between(1, 40) * MINUTE, 5 * SECOND),
    'takes a break': async (owner) => {
      await owner.tap('Hold to end', 3 * SECOND);
      await owner.tap('Pause');
      if (owner.between(0, 1)) await owner.takeOther(owner.pick(WAYS));
      await owner.pass(owner.between(1, 20) * MINUTE, 5 * SECOND);
      await owner.comeHome();
      await owner.tap('Resume');
    },
    'wants to end it': endSession,
  },
};

export const WAYS = ['on the table', 'in the pocket', 'behind', 'closed'] as const;
const KINDS = ['Countdown', 'Pomodoro', 'Stopwatch'] as const;

/** His mate jumps through time. */
export async function getPresent(owner: Owner) {
  const { campaign } = await owner.getRecords();
  const { isSuccess } = await owner.mate.post('/campaign/timeJump');
  const isHere = owner.mate.member.shortId in campaign.member;
  if (isSuccess && isHere) owner.owed.presents += owner.edition === 'game' ? 60 : 15;
}

/** His mates bring the town as far. */
export async function reachGoal(owner: Owner) {
  const { campaign } = await owner.getRecords();
  await owner.mate.change((state) => {
    const reach = ({ quest, member }: typeof campaign) => {
      const open = Object.values(quest).find((group) => !isQuestGroupClear(group));
      for (const [id, one] of Object.entries(open?.quests ?? {})) {
        const earned = member[owner.id]?.development;
        const isEarned = state.tables.StageQuest.get(id)?.ObjectiveType === CampaignQuestCondition.DEVELOPMENT_TOTAL;
        if (isEarned && earned) earned.gained += one.goal - one.progress;
        else one.progress = one.goal;
      }
    };
    inCampaign(state, (realm) => reach(realm.campaign), state.take('campaigns', campaign._id));
  });
}

/** His mate goes his own way, or joins him where he is now. */
async function comeOrGo(owner: Owner) {
  const { mate } = owner;
  const { campaign } = await owner.getRecords();
  if (!(mate.member.shortId in campaign.member)) {
    await mate.post('/campaign/join', { campaignId: campaign.shortId });
    return;
  }
  await mate.change(({ own }) => {
    own.stageEarningRate = 1; // as one who has outgrown the land, he may leave any time
  });
  await mate.post('/campaign/create', { setting: ALONE });
}

async function findDeal(owner: Owner) {
  const goods = landOf(owner)?.trade?.settlement[CITY]?.recycleList ?? [];
  const slotIndex = goods.findIndex(({ exchanged }) => !exchanged);
  const deal = { settlementId: CITY, slotIndex, sale: false, item: goods[slotIndex] };
  if (deal.item) await at('SettlementItemDetailView', deal)(owner);
}

async function findRune(owner: Owner) {
  await owner.tapPlot(getPlots(owner).find((plot) => plot.isRemainsActive())?.id);
  await owner.tap('New');
}

/** What was done all the same, he has to hear at the next start: else he pays twice. Tells whether it was done. */
export async function tryInVain(owner: Owner, wish = owner.pick(Object.keys(wishes))) {
  owner.note(`  ${wish}`);
  await owner.meet(); // nothing else closes the app over what it tells
  await owner.comeHome();
  const getLast = async () => (await owner.getRecords()).account.answered?.[0]?.name;
  const [go, button] = wishes[wish] ?? [];
  await go?.(owner);
  const before = await getLast();
  owner.device.luck.splice(0, 99, ...Array(99).fill('no answer'));
  await owner.tap(button ?? '');
  await owner.device.pass(owner.between(0, 15) * SECOND);
  const isDone = (await getLast()) !== before;
  owner.close();
  owner.device.clearLine();
  const known = owner.pages.length;
  await owner.open();
  await owner.comeHome(5);
  const isTold = owner.pages.slice(known).some((page) => page === 'CommonAlert' || page === 'ClaimRewardViewLite');
  if (isDone && !isTold) owner.owed.lost.push('nobody tells what was done while answers got lost');
  return isDone;
}

/** All goals are reached, their presents taken: he goes where he will have a land of his own, or found a team. */
async function moveOn(owner: Owner) {
  const getLand = async () => (await owner.getRecords()).campaign;
  const old = await getLand();
  while (!(await getLand()).clear) await reachGoal(owner);
  await owner.comeHome(10);
  await taps('questWidget', 'CampaignQuestPage/getBtn')(owner);
  await owner.comeHome();
  await owner.tap('questWidget'); // now it leads on
  await owner.pick([
    taps('CampaignResetPage/singleBtn', 'CampaignCreateSinglePage/btn'),
    taps('CampaignResetPage/coopBtn', 'CampaignCoopView/createBtn', 'CampaignCreateCoopPage/btn'),
  ])(owner);
  await owner.tap('CampaignResetConfirmView/confirmBtn');
  await owner.pass(owner.between(9, 20) * SECOND); // the line may be slow
  if ((await getLand())._id !== old._id) await owner.buildTown();
}

export async function beginSession(owner: Owner, kind: 'Countdown' | 'Pomodoro' | 'Stopwatch') {
  owner.note(`  ${kind}`);
  await owner.tap(kind);
  await owner.tap('startBtn');
  await owner.pass(SECOND);
}

export async function changeStrictness(owner: Owner) {
  await owner.tap('prepareView/hardModeBtn');
  await owner.tap('FocusHardModePage/hardModeBtn');
}

/** He holds the screen until he is asked, and says yes. A rest he goes on from, or leaves. */
export async function endSession(owner: Owner) {
  await owner.tap('Resume');
  await owner.tap(owner.pick(['Next Round', 'End']));
  await owner.tap('Hold to end', 3 * SECOND);
  for (const word of ['Finish', 'Quit']) await owner.tap(word);
  await owner.tap('CommonAlert/rightBtn');
}
