import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { IResponseData } from '../../rules/answer';
import type { EventKey } from '../framework/EventManager';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { AppContext, GameEdition } from './AppContext';
import { headless } from './Device';
import { EventName, type Refreshed } from './EventName';
import { features } from './Features';
import { forgetFeatures, pretend } from './quietFeatures';
import { type ILoginData, UserContext } from './UserContext';

const login = {
  member: { shortId: 'me1', currency: { '1': { gained: 5, lost: 0 }, '2': { gained: 1, lost: 0 } }, tag: {} },
  campaign: { _id: 'c1' },
} as unknown as ILoginData;

const heard: [string, unknown][] = [];
const listen = (...names: EventKey<Refreshed>[]) => {
  for (const name of names) vlt.event.on(name, (_, payload) => heard.push([name, payload]), 'test');
};
const patches: unknown[] = [];

beforeEach(() => {
  heard.length = 0;
  patches.length = 0;
  features.CampaignModel = class {
    constructor(campaign: unknown, shortId: string) {
      patches.push([campaign, shortId]);
    }
    updateModel(patch: unknown) {
      heard.push(['campaign', patch]);
    }
  } as unknown as typeof features.CampaignModel;
});
afterEach(() => {
  vlt.event.offs('test');
  forgetFeatures();
});

it('builds both models from the login', () => {
  const user = new UserContext(login);
  expect(user.member).toMatchObject(login.member);
  expect(patches).toEqual([[login.campaign, 'me1']]);
});

it('tells of each changed area once and in a fixed order, the campaign last', () => {
  const user = new UserContext(login);
  listen(EventName.ResDataRefreshCurrentTag, EventName.ResDateRefreshCurrency, EventName.ResDataRefreshHistoryDay);
  const data = {
    campaign: { _id: 'c1' },
    historyDay: [1],
    tag: 'at the top',
    member: { tag: null, currency: { '1': { gained: 9 } } },
  } as unknown as IResponseData;
  vlt.event.on(
    EventName.ResDateRefreshCurrency,
    () => heard.push(['merged', structuredClone(user.member.currency)]),
    'test',
  );
  user.updateWithResponse({ isSuccess: true, errorCode: 0, data });
  expect(heard).toEqual([
    [EventName.ResDateRefreshCurrency, { data: { '1': { gained: 9 } }, isSuccess: true, errorCode: 0 }],
    ['merged', { '1': { gained: 9, lost: 0 }, '2': { gained: 1, lost: 0 } }],
    [EventName.ResDataRefreshCurrentTag, { data: 'at the top' }],
    [EventName.ResDataRefreshHistoryDay, { data: [1] }],
    ['campaign', { _id: 'c1' }],
  ]);
});

it('is silent about areas that are told again as they were', () => {
  const user = new UserContext({ ...login, member: { ...login.member, tag: { 1: { name: 'Work', color: '1' } } } });
  listen(EventName.ResDataRefreshCurrentTag, EventName.ResDateRefreshCurrency);
  const member = {
    tag: { 1: { name: 'Work', color: '1' } },
    currency: { '1': { gained: 5, lost: 4 }, '2': { gained: 1, lost: 0 } },
  };
  const data = { member, replaceFields: ['tag', 'currency'] } as unknown as IResponseData;
  user.updateWithResponse({ isSuccess: true, data });
  expect(heard.map(([name]) => name)).toEqual([EventName.ResDateRefreshCurrency]);
  expect(heard[0]?.[1]).toMatchObject({ data: expect.not.objectContaining({ 2: expect.anything() }) });
});

it('hands the focus history over for one answer', () => {
  const record = { initParams() {}, historyLifetime: undefined as unknown };
  Object.assign(features, { RecordController: record });
  const user = new UserContext(login);
  user.updateWithResponse({ isSuccess: true, data: { historyLifetime: { total: 1 } } });
  expect(record.historyLifetime).toEqual({ total: 1 });
  user.updateWithResponse({ isSuccess: true, data: {} });
  expect(record.historyLifetime).toBeUndefined();
});

it('starts the controllers that are there in their order, and goes on when one fails', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  i18n.load = async () => ({});
  const started: string[] = [];
  const broken = () => {
    throw new Error('broken');
  };
  pretend({
    CampaignCacheController: { init: () => started.push('cache') },
    MilestoneController: { init: () => started.push('milestones') },
    CurrencyController: { init: () => started.push('currency') },
    MemberController: { init: broken },
  });
  new UserContext(login).initController();
  expect(started).toEqual(['currency', 'milestones']);

  const env = { version: '1', isDev: false, isChinaServer: false, edition: GameEdition.FOCUS, testDeviceId: '' };
  await AppContext.init(env, headless);
  new UserContext(login).initController();
  expect(started.slice(2)).toEqual(['currency', 'milestones', 'cache']);
});
