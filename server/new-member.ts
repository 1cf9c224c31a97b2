import { getDefaultStrategy } from '../rules/auto';
import { CampaignType } from '../rules/campaign';
import { createCampaign } from '../rules/create';
import { FIRST_PACKS } from '../rules/draw';
import { card, pack } from '../rules/items';
import { type IMember, TutorialQuestState } from '../rules/member';
import { FIRST_STAGE } from '../rules/stage';
import type { Rulebook } from '../rules/tables';
import { DEFAULT_TAG_COLORS } from '../rules/tag';
import { QUESTS } from '../rules/tutorial';
import { newDay, newPass } from './day';
import { grant } from './grant';
import { freeId } from './keys';
import { getTimeOffset, localDay } from './local-day';
import type { Account, State } from './state';

const FIRST_HOME = '100001';

/** What a new member's record depends on. */
type Birth = Pick<State, 'id' | 'now' | 'edition' | 'tables' | 'random' | 'world' | 'headers'>;

/** Makes the account and the first campaign of whoever the state is about. */
export function addMember(state: State) {
  const { id, now, world, edition, book, game, random } = state;
  const account = newAccount(state, freeId('campaigns', game.store, random));
  world.accounts[id] = account;
  world.campaigns[account.campaignId] = newCampaign(account.campaignId, account.member, book, now);
  grant(state, [card(FIRST_HOME), ...FIRST_PACKS[edition].map(pack)]);
}

export function newAccount(birth: Birth, campaignId: string): Account {
  const timeOffset = getTimeOffset(birth.headers) ?? 0;
  const day = localDay(birth.now, timeOffset);
  return { member: newMember(birth), campaignId, timeOffset, day, requestedAt: 0, announcedAt: 0 };
}

export function newCampaign(id: string, member: IMember, book: Rulebook, now: number) {
  return createCampaign({ id, shortId: id, stageId: FIRST_STAGE[CampaignType.SINGLE], now }, member, book);
}

function newMember(birth: Birth): IMember {
  const { id, now, edition } = birth;
  return {
    shortId: id,
    createDate: new Date(now).toISOString(),
    ...newDay(),
    userName: `Player ${id}`,
    account: {},
    current: { avatar: { '1': '1101', '2': '2101', '3': '3101', '4': '4101' }, mainBgm: '1001', whiteNoise: '2001' },
    avatar: { '1101': 1, '2101': 1, '3101': 1, '4101': 1 },
    mainBgm: { '1001': 1 },
    whiteNoise: { '2001': 1, '2002': 1, '2003': 1 },
    notification: {},

    currency: {},
    cardChest: {},
    wonderPiece: {},
    buildingCore: {},
    celebrityEmblem: {},

    building: {},
    buildingBagLimit: 50,
    buildingBagLevel: 0,
    cardPack: {},
    gachaSetting: { autoDismantle: false, quailtyLimit: '2', advancedDismantle: false },

    tutorialQuest: { questId: QUESTS.buildFirstHome, state: TutorialQuestState.PROCESSING, statistics: [1] },
    book: { '1': {}, '2': {}, '3': {} },
    collectionProgress: {},
    faction: {},
    npcSkin: { skin: { A: true, B: true, C: true }, suit: { '1001': { enable: true } } },
    milestone: {},

    stageSingleId: FIRST_STAGE[CampaignType.SINGLE],
    resetSingleRewardId: '101',
    resetCoopRewardId: '201',
    campaignClearTimes: 0,
    campaignCoopClearTimes: 0,
    campaignResetTimes: 0,
    timeJumpUsed: false,
    tradeActive: false,
    autoStrategy: getDefaultStrategy(),

    shopDiamond: { items: {} },
    purchase: {},
    chargeRewardClaimed: false,
    likeRewardClaimed: false,
    rateRewardClaimed: false,
    pass: newPass(birth),

    abTest: 'A',
    abTest2: 'A',
    abTest3: 'B',

    currentActivity: null,
    focusSoloTimes: 0,
    focusStreakDays: 0,
    tag: Object.fromEntries(DEFAULT_TAG_COLORS.slice(1).map((color, i) => [String(i + 1), { name: '', color }])),
    ...(edition === 'focus' && { trainingPlan: { streakWeek: 0, rewards: {}, activatedTime: 0, todayFocused: 0 } }),
  };
}
