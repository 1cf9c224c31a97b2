/** What somebody does with the app, by where he is: add a line. He takes what he finds, so something may strike meanwhile. */
import { isQuestGroupClear } from '../../rules/quest';
import { inCampaign } from '../../server/in-campaign';
import { MINUTE, type Owner, SECOND, type Step } from './owner';

/** All of the map, as far as he knows. */
export const getPlots = ({ device }: Owner) =>
  Object.values(device.inside.quillmoor?.GameContext.getCampaign()?.map ?? {});

export const deeds: Record<'town' | 'preparation' | 'session', Record<string, Step>> = {
  town: {
    'clears a plot': async (owner) => {
      const wild = getPlots(owner).filter(({ fog, ownerId, cellCategory }) => !fog && !ownerId && cellCategory === 3);
      await owner.tapPlot(wild.length ? owner.pick(wild).id : undefined);
      await owner.tap('CampaignReclaimView/btn');
    },
    'builds a house': async (owner) => {
      const free = getPlots(owner).find((plot) => plot.belongSelf() && !plot.building && plot.cellCategory === 0);
      await owner.tapPlot(free?.id);
      await owner.tap('CampaignConstructView/buildBtn');
    },
    'draws a card': async (owner) => {
      await owner.tap('Cards');
      await owner.tap('CardPackPage/oneBtn');
    },
    'looks around': async (owner) => {
      await owner.tap(owner.pick(['Storage', 'Culture', 'Collection', 'questWidget', 'timeJump', 'trade', 'setting']));
      await owner.pass(owner.between(1, 100) * SECOND, SECOND / 2);
    },
    'takes what his goals have brought': async (owner) => {
      await owner.tap('questWidget');
      await owner.tap('CampaignQuestPage/getBtn');
    },
    'jumps through time': async (owner) => {
      await owner.tap('timeJump');
      await owner.tap('TimeJumpPage/jumpBtn');
    },
    'has a mate who jumps through time': getPresent,
    'has a mate who reaches a goal': reachGoal,
    'goes to focus': (owner) => owner.tap('Focus'),
  },
  preparation: {
    'begins a session': (owner) => beginSession(owner, owner.pick(['Countdown', 'Pomodoro', 'Stopwatch'])),
    'changes his mind about being strict': changeStrictness,
    'goes back to town': (owner) => owner.tap('Town'),
  },
  session: {
    'focuses on': (owner) => owner.pass(owner.between(1, 40) * MINUTE, 5 * SECOND),
    'has a mate who jumps through time': getPresent,
    'takes a break': async (owner) => {
      await owner.tap('Hold to end', 3 * SECOND);
      await owner.tap('Pause');
      await owner.pass(owner.between(1, 20) * MINUTE, 5 * SECOND);
      await owner.tap('Resume');
    },
    'wants to end it': endSession,
  },
};

/** His mate jumps through time. */
export async function getPresent(owner: Owner) {
  const { isSuccess } = await owner.mate.post('/campaign/timeJump');
  if (isSuccess) owner.presents += owner.edition === 'game' ? 60 : 15;
}

/** His mate brings the town as far. */
export async function reachGoal({ mate }: Owner) {
  await mate.change((state) =>
    inCampaign(state, ({ campaign }) => {
      const open = Object.values(campaign.quest).find((group) => !isQuestGroupClear(group));
      for (const { goal, progress } of Object.values(open?.quests ?? {})) {
        state.own.development.gained += goal - progress;
      }
    }),
  );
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
