import fastify, { type FastifyError, type FastifyReply, type FastifyRequest } from 'fastify';
import { enablePatches, produceWithPatches } from 'immer';
import { type Edition, readTables } from '../content/tables/read';
import { getConfig } from '../rules/config';
import { REFUSALS, type Reason } from '../rules/refusals';
import { forgetWhatWasRead, noteAbsence } from './absence';
import { answer, type Sent } from './answer';
import { keepBrowserKeys } from './browser-key';
import { differencesBy } from './differences';
import { watchDoor } from './door';
import { freeId, hash, memberOfLogin, newId, secureRandom } from './keys';
import { findAnswer, keepAnswer } from './lost-answers';
import { endBy, Misfortune } from './misfortune';
import { addMember } from './new-member';
import { Newcomers } from './newcomers';
import { noteVisit, welcome } from './onlookers';
import type { Gains, Path } from './path';
import { paths as allPaths } from './paths/all';
import { Queues } from './queues';
import { Recent } from './recent';
import { fail, Refusal } from './refusal';
import { conclude, settle } from './settle';
import { emptyWorld, type Game, State, type World } from './state';
import { type Store, Unreachable, type View } from './store';
import { listTeams } from './teams';

export interface Options {
  edition: Edition;
  store: Store;
  paths?: Record<string, Path>;
  now?: () => number;
  random?: () => number;
  trustsSignIns?: boolean;
  testStore?: boolean;
  /** Those in front of the server, and what they are called from outside. */
  proxies?: string[];
  addresses?: string[];
}

enablePatches();

const LOGIN = '/app/login';
/** The client takes their refusals for the loss of its campaign unless they name it. */
const MOVES = ['/campaign/create', '/campaign/join'];
/** After these the client has to start again and log in. */
const RESTART: Reason[] = ['notLoggedIn', 'invalidToken', 'loggedInElsewhere', 'accountDeleted', 'hotUpdateRequired'];
const BODY_LIMIT = 100_000;
/** Milliseconds, even over a poor line. Whoever sends half a request would else be waited for for ever. */
const REQUEST_TIMEOUT = 30_000;
/** When a member was heard last need not be known more exactly. */
const NOTED_EVERY = 10_000;
/** The windows of one browser share a token, but not what they know. */
const WINDOWS = 4;

/** What an answer has told. The client names the last one that has reached it by its mark. */
interface Told extends Sent {
  mark: string;
}

const tokenOf = ({ headers }: FastifyRequest) => String(headers.token ?? '');

/** The same luck for each run of a turn. */
function repeat(random: () => number) {
  const drawn: number[] = [];
  return () => {
    let draws = 0;
    return () => {
      if (draws === drawn.length) drawn.push(random());
      return drawn[draws++] ?? 0;
    };
  };
}

export function createServer({
  edition,
  store,
  paths = allPaths,
  now = () => store.now(),
  random = secureRandom,
  trustsSignIns,
  testStore,
  proxies = [],
  addresses,
}: Options) {
  const app = fastify({
    bodyLimit: BODY_LIMIT,
    requestTimeout: REQUEST_TIMEOUT,
    trustProxy: proxies,
    return503OnClosing: false, // what is under way gets its answer
  });
  watchDoor(app, addresses);
  keepBrowserKeys(app, edition);
  const tables = readTables(edition);
  const config = getConfig(edition);
  const book = { tables, edition, config: config.campaign };
  const options = { edition, tables, config, book, trustsSignIns, testStore };
  const newcomers = new Newcomers();
  /** What the clients know, by their tokens. For one that has been quiet for long the next answer is a full one. */
  const told = new Recent<Told[]>();
  /** Marks are no secret, but those of two servers must differ. */
  const series = newId(Math.random);
  let answers = 0;
  /** Of the links that their tokens open: worked out once, not with each request. */
  const names = new Recent<string>();
  const queues = new Queues();

  /** Never wait in here, and leave no trace but what is saved and returned: a turn may run several times. */
  function turn(rows: View, time: number, luck: () => number, url: string, path: Path, request: FastifyRequest) {
    const { headers, body } = request;
    const game: Game = { ...options, store: rows, random: luck };
    const run = path.read(body);
    const login = url === LOGIN;
    const token = tokenOf(request);
    const known = ownerOf(rows, token) ?? (login ? memberOfLogin(rows, request, edition) : undefined);
    if (!known && !login) fail(token ? 'invalidToken' : 'notLoggedIn');
    if (!known && newcomers.isFull(request.ip, time)) fail('tooManyNewcomers');
    const id = known ?? freeId('accounts', rows, luck);
    const before = known ? worldOf(rows, known) : emptyWorld();
    const stored = before.accounts[id];
    const last = login ? undefined : told.get(token)?.find(({ mark }) => mark === headers.mark);
    const isReborn = last && last.member.createDate !== stored?.member.createDate;
    const hasMoved = headers.campaign && !before.campaigns[String(headers.campaign)];
    if (hasMoved && !login && !MOVES.includes(url)) fail(isReborn ? 'accountDeleted' : 'loggedInElsewhere');

    const start: { world: World; reply: Gains & { token?: string } } = { world: before, reply: {} };
    const [after, patches] = produceWithPatches(start, (draft) => {
      const state = new State(game, draft.world, id, time, headers);
      state.told = last;
      if (!known) {
        addMember(state);
        welcome(state);
      }
      settle(state);
      forgetWhatWasRead(state);
      noteAbsence(state);
      state.granted = [];
      const done = findAnswer(stored, headers.request);
      const reply = done ? { ...done, resend: true } : { ...run(state) };
      if (!done && path.isDeed) keepAnswer(state, reply);
      else if (state.granted.length > 0) throw new Error(`${url} gives something: what only asks may be asked twice`);
      conclude(state);
      noteVisit(state, url);
      listTeams(state, before);
      draft.reply = reply;
      delete state.account.leftWith; // he is here
      if (time - state.account.requestedAt >= NOTED_EVERY) state.account.requestedAt = time;
    });
    const differ = differencesBy(patches, start, after);
    const account = after.world.accounts[id] ?? fail('noMember');
    const campaign = after.world.campaigns[account.campaignId] ?? fail('campaignLost');
    const seen = { member: account.member, campaign };
    const { resend, ...reply } = after.reply;
    const data = { ...reply, ...answer(resend ? undefined : last, seen, differ) };

    rows.save(before, after.world, differ); // last, so that whatever fails above changes nothing
    return { data, seen, token: login ? String(reply.token) : token, isNew: !known };
  }

  function ownerOf(rows: View, token: string) {
    const name = names.get(token) ?? hash('token', token);
    const owner = rows.get('links', name);
    if (owner) names.set(token, name);
    if (owner && !rows.get('accounts', owner)) fail('accountDeleted');
    return owner;
  }

  /** The member with his campaign and all who share it: his request may finish what is theirs. */
  function worldOf(rows: View, id: string): World {
    const account = rows.get('accounts', id) ?? fail('noMember');
    const campaign = rows.get('campaigns', account.campaignId) ?? fail('campaignLost');
    const mates = Object.keys(campaign.member).map((mate) => [mate, rows.get('accounts', mate)]); // fetched together
    if (mates.some(([, account]) => !account)) fail('noMember');
    return { ...emptyWorld(), accounts: Object.fromEntries(mates), campaigns: { [campaign._id]: campaign } };
  }

  /** Gives the mark of the answer, which takes the place of the one that its client has heard before. */
  function remember(token: string, seen: Sent, heard: unknown) {
    const mark = `${series}${++answers}`;
    const others = (told.get(token) ?? []).filter((one) => one.mark !== heard);
    told.set(token, [{ ...seen, mark }, ...others].slice(0, WINDOWS));
    return mark;
  }

  async function refusal(reason: Reason, request: FastifyRequest, data?: object) {
    const campaign =
      MOVES.includes(request.routeOptions.url ?? '') &&
      (await store.run((rows) => {
        const id = rows.get('links', hash('token', tokenOf(request)));
        return id && { _id: rows.get('accounts', id)?.campaignId };
      }));
    return {
      isSuccess: false,
      errorCode: REFUSALS[reason],
      errorMessage: `Error ${REFUSALS[reason]}`, // an empty one counts as a lost connection
      timeUTC: new Date(now()).toISOString(),
      ...(RESTART.includes(reason) && { restart: true }),
      ...((campaign || data) && { data: { ...data, ...(campaign && { campaign }) } }),
    };
  }

  /** While the database fails there are no answers: clients ask again, and by the names of their requests pay once. */
  async function refuse(reply: FastifyReply, answer: () => Promise<object>) {
    try {
      return reply.code(200).send(await answer());
    } catch (error) {
      console.error(error instanceof Error ? error.message : error);
      reply.raw.destroy();
      return reply.hijack();
    }
  }

  async function serve(url: string, path: Path, request: FastifyRequest) {
    if (request.socket.destroyed) return undefined; // he has waited in vain, and asks again by the request's name
    const luck = repeat(random);
    const time = now(); // a later one might look for other rows in each run
    const { data, seen, token, isNew } = await store.run((rows) => turn(rows, time, luck(), url, path, request));
    if (isNew) newcomers.count(request.ip, time);
    const mark = remember(token, seen, request.headers.mark);
    return { isSuccess: true, timeUTC: new Date(now()).toISOString(), mark, data };
  }

  for (const [url, path] of Object.entries(paths)) {
    app.post(url, (request) => queues.run(tokenOf(request), () => serve(url, path, request)));
  }
  app.setNotFoundHandler((request, reply) => {
    if (request.method !== 'POST') return reply.code(404).type('text/plain').send('There is nothing here.');
    return refuse(reply, () => refusal('notAvailable', request));
  });
  app.setErrorHandler<FastifyError>((error, request, reply) =>
    refuse(reply, () => {
      if (error instanceof Refusal) return refusal(error.reason, request, error.data);
      if (error instanceof Unreachable) throw error;
      if (error instanceof Misfortune) endBy(error); // damaged data, or that of a newer release, which runs already
      const badBody = (error.statusCode ?? 500) < 500;
      if (!badBody) console.error(error);
      return refusal(badBody ? 'invalidRequest' : 'generalError', request);
    }),
  );
  return app;
}
