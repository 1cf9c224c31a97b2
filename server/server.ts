import type { IncomingHttpHeaders } from 'node:http';
import fastify, { type FastifyError, type FastifyRequest } from 'fastify';
import { enablePatches, produceWithPatches } from 'immer';
import { type Edition, readTables } from '../content/tables/read';
import { getConfig } from '../rules/config';
import { REFUSALS, type Reason } from '../rules/refusals';
import { answer, type Sent } from './answer';
import { findAnswer, keepAnswer } from './answered';
import { differencesBy } from './differences';
import { hash, memberOfDevice, newId, secureRandom } from './keys';
import { addMember } from './new-member';
import type { Path, Reply } from './path';
import { paths as allPaths } from './paths/all';
import { fail, Refusal } from './refusal';
import { conclude, settle } from './settle';
import { type Game, State, type World } from './state';
import type { Store } from './store';

export interface Options {
  edition: Edition;
  store: Store;
  paths?: Record<string, Path>;
  now?: () => number;
  random?: () => number;
  trustsSignIns?: boolean;
  testStore?: boolean;
}

enablePatches();

const LOGIN = '/app/login';
/** The client takes their refusals for the loss of its campaign unless they name it. */
const MOVES = ['/campaign/create', '/campaign/join'];
/** After these the client has to start again and log in. */
const RESTART: Reason[] = ['notLoggedIn', 'invalidToken', 'loggedInElsewhere', 'accountDeleted', 'hotUpdateRequired'];
const BODY_LIMIT = 100_000;
/** When a member was heard last need not be known more exactly. */
const NOTED_EVERY = 10_000;
/** For a client that has been quiet for so long that this many others came by, the next answer is a full one. */
const CLIENTS = 1000;

/** The windows of one browser share a token, but not what they know. */
const clientOf = ({ token = '', window = '' }: IncomingHttpHeaders, current = token) => `${current} ${window}`;

export function createServer({
  edition,
  store,
  paths = allPaths,
  now = Date.now,
  random = secureRandom,
  trustsSignIns,
  testStore,
}: Options) {
  const app = fastify({ bodyLimit: BODY_LIMIT, return503OnClosing: false }); // what is under way gets its answer
  const tables = readTables(edition);
  const config = getConfig(edition);
  const book = { tables, edition, config: config.campaign };
  const game: Game = { edition, store, random, tables, config, book, trustsSignIns, testStore };
  /** What each client knows; the one heard last comes last. */
  const sent = new Map<string, Sent>();

  /** Never wait in here: that is what keeps requests in turn. */
  function turn(path: Path, { headers, body, routeOptions }: FastifyRequest) {
    const run = path(body);
    const login = routeOptions.url === LOGIN;
    const token = String(headers.token ?? '');
    const owner = store.get('links', hash('token', token));
    if (owner && !store.get('accounts', owner)) fail('accountDeleted');
    const known = owner ?? (login ? memberOfDevice(store, body) : undefined);
    if (!known && !login) fail(token ? 'invalidToken' : 'notLoggedIn');
    const id = known ?? newId();
    const before = known ? rowsOf(known) : { accounts: {}, campaigns: {}, links: {}, history: {} };
    const last = login ? undefined : sent.get(clientOf(headers));
    if (last && !before.campaigns[last.campaign._id]) fail('loggedInElsewhere'); // and moved there

    const start: { world: World; reply: Reply } = { world: before, reply: {} };
    const [after, patches] = produceWithPatches(start, (draft) => {
      const time = now();
      const state = new State(game, draft.world, id, time, headers);
      state.told = last?.member;
      if (!known) addMember(state);
      settle(state);
      const done = findAnswer(state.account, headers.request);
      const reply = done ? { ...done, resend: true } : (run(state) ?? {});
      if (!done) keepAnswer(state.account, headers, reply);
      conclude(state);
      draft.reply = reply;
      delete state.account.leftWith; // he is here
      if (time - state.account.requestedAt >= NOTED_EVERY) state.account.requestedAt = time;
    });
    const differ = differencesBy(patches, start, after);
    const account = after.world.accounts[id] ?? fail('noMember');
    const campaign = after.world.campaigns[account.campaignId] ?? fail('campaignLost');
    const seen = { member: account.member, campaign };
    const { resend, ...reply } = after.reply;
    const data = { ...reply, ...answer(resend || headers.missed ? undefined : last, seen, differ) };

    store.save(before, after.world, differ); // last, so that whatever fails above changes nothing
    remember(clientOf(headers, login ? String(reply.token) : token), seen);
    return data;
  }

  /** The member with his campaign and all who share it: his request may finish what is theirs. */
  function rowsOf(id: string): World {
    const account = store.get('accounts', id) ?? fail('noMember');
    const campaign = store.get('campaigns', account.campaignId) ?? fail('campaignLost');
    const mates = Object.keys(campaign.member).map((mate) => [mate, store.get('accounts', mate) ?? fail('noMember')]);
    return { accounts: Object.fromEntries(mates), campaigns: { [campaign._id]: campaign }, links: {}, history: {} };
  }

  function remember(client: string, seen: Sent) {
    sent.delete(client);
    sent.set(client, seen);
    const [oldest] = sent.keys();
    if (sent.size > CLIENTS && oldest) sent.delete(oldest);
  }

  function refusal(reason: Reason, { routeOptions, headers }: FastifyRequest, data?: Reply) {
    const id = MOVES.includes(routeOptions.url ?? '') && store.get('links', hash('token', String(headers.token ?? '')));
    const campaign = id && { _id: store.get('accounts', id)?.campaignId };
    return {
      isSuccess: false,
      errorCode: REFUSALS[reason],
      errorMessage: `Error ${REFUSALS[reason]}`, // an empty one counts as a lost connection
      timeUTC: new Date(now()).toISOString(),
      ...(RESTART.includes(reason) && { restart: true }),
      ...((campaign || data) && { data: { ...data, ...(campaign && { campaign }) } }),
    };
  }

  for (const [url, path] of Object.entries(paths)) {
    app.post(url, async (request, reply) => {
      const data = turn(path, request);
      // An answer that nobody heard was not sent: the next one is full.
      reply.raw.once('close', () => reply.raw.writableFinished || sent.delete(clientOf(request.headers)));
      await store.durable();
      return { isSuccess: true, timeUTC: new Date(now()).toISOString(), data };
    });
  }
  app.addHook('onRequest', async ({ headers }) => {
    if (headers.origin && headers.origin.replace(/^https?:\/\//, '') !== headers.host) fail('generalError');
  });
  app.setNotFoundHandler((request, reply) => reply.code(200).send(refusal('notAvailable', request)));
  app.setErrorHandler<FastifyError>((error, request, reply) => {
    if (error instanceof Refusal) return reply.code(200).send(refusal(error.reason, request, error.data));
    const badBody = (error.statusCode ?? 500) < 500;
    if (!badBody) console.error(error);
    return reply.code(200).send(refusal(badBody ? 'invalidRequest' : 'generalError', request));
  });
  return app;
}
