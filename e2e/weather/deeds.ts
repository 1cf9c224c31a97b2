/** What somebody does with the app, by where he is: add a line. He takes what he finds, so something may strike meanwhile. */
import { CampaignQuestCondition, isQuestGroupClear } from '../../rules/quest';
import { inCampaign } from '../../server/in-campaign';
import { ALONE } from '../../server/testing/play';
import { MINUTE, type Owner, SECOND, type Step } from './owner';

/** All of the map, as far as he knows. */
export const getPlots = ({ device }: Owner) =>
  Object.values(device.inside.quillmoor?.GameContext.getCampaign()?.map ?? {});

/** One after another, as far as they are there. */
const taps =
  (...names: string[]): Step =>
  async (owner) => {
    for (const name of names) await owner.tap(name);
  };
const inTownHall =
  (...names: string[]): Step =>
  async (owner) => {
    const { oneself } = owner.device.inside.quillmoor?.GameContext.getCampaign() ?? {};
    await owner.tapPlot(oneself?.camp.cellId);
    await taps(...names)(owner);
  };

const mates: Record<string, Step> = {
  'has a mate who jumps through time': getPresent,
  'has a mate who reaches a goal': reachGoal,
  'has a mate who comes or goes': comeOrGo,
};

export const deeds: Record<'town' | 'preparation' | 'session', Record<string, Step>> = {
  town: {
    ...mates,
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
    'levels a card': async (owner) => {
      const house = getPlots(owner).find((plot) => plot.belongSelf() && plot.building);
      await owner.tapPlot(house?.id);
      await owner.tap('detailBtn');
      for (let i = 0; i < 3; i++) await owner.tap('BuildingDetailPage/levelBtn');
    },
    'draws a card': taps('Cards', 'CardPackPage/oneBtn'),
    'looks around': async (owner) => {
      await owner.tap(owner.pick(['Storage', 'Culture', 'Collection', 'questWidget', 'timeJump', 'trade', 'setting']));
      await owner.pass(owner.between(1, 100) * SECOND, SECOND / 2);
    },
    'takes what his goals have brought': taps('questWidget', 'CampaignQuestPage/getBtn'),
    'jumps through time': taps('timeJump', 'TimeJumpPage/jumpBtn'),
    'takes what the season pass has for him': async (owner) => {
      await taps('subBar/icon', 'PassPage/claimBtn', 'Rewards', 'PassPage/claimBtn')(owner);
      await owner.pass(owner.between(1, 120) * SECOND, SECOND);
    },
    'wants other quests of the season pass': taps('subBar/icon', 'PassPage/refreshBtn'),
    'closes the app when he is told to try again later': tryInVain,
    'buys gems': async (owner) => {
      const { vlt, PageID } = owner.device.inside.quillmoor;
      vlt.ui.open(PageID.ShopDiamondPage);
      await owner.pass(SECOND);
      await owner.tap('ShopDiamondPage/btn');
    },
    'pays for the season pass': taps('subBar/icon', 'Rewards', 'PassPage/unlockBtn', 'PassUnlockView/buyBtn'),
    'serves his people': inTownHall('taskBtn', 'CampaignTaskView/submitBtn', 'CampaignTaskView/refreshBtn'),
    'makes the town hall larger': inTownHall('CampaignHomePage/upgradeBtn', 'CampaignHomeUpgradeView/upgradeBtn'),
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

/** What was done all the same, he has to hear at the next start: else he pays twice. */
async function tryInVain(owner: Owner) {
  await owner.meet(); // nothing else closes the app over what it tells
  const getLast = async () => (await owner.getRecords()).account.answered?.[0]?.name;
  const before = await getLast();
  owner.device.luck.splice(0, 99, ...Array(99).fill('no answer'));
  await owner.pick([
    taps('timeJump', 'TimeJumpPage/jumpBtn'),
    taps('Cards', 'CardPackPage/oneBtn'),
    inTownHall('taskBtn', 'CampaignTaskView/refreshBtn'),
  ])(owner);
  await owner.device.pass(owner.between(0, 15) * SECOND);
  const isDone = (await getLast()) !== before;
  owner.close();
  owner.device.clearLine();
  const known = owner.pages.length;
  await owner.open();
  await owner.comeHome(5);
  const isTold = owner.pages.slice(known).some((page) => page === 'CommonAlert' || page === 'ClaimRewardViewLite');
  if (isDone && !isTold) owner.owed.lost.push('nobody tells what was done while answers got lost');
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
