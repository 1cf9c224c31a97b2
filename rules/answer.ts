/** What the server answers, and how the member takes it in. */
import type { ICampaign, IConsumable } from './campaign';
import type { IMember } from './member';
import { clone, insertValue, isSafeKey } from './merge';

/** `Result` names the fields that only this path answers. */
export interface IResponse<Result extends object = object> {
  isSuccess: boolean;
  /** 0 or absent on success, -1 when no answer came. */
  errorCode?: number;
  errorMessage?: string;
  /** ISO date-time. */
  timeUTC?: string;
  /** Of a success. The next request returns it: so the server knows what is known here. */
  mark?: string;
  /** With an error: show it, then restart the app. */
  restart?: boolean;
  data?: IResponseData & Partial<Result>;
}

export interface IResponseData {
  member?: DeepPartial<IMember>;
  /** Always with the campaign's `_id`. */
  campaign?: Partial<ICampaign>;
  /** Fields of the member, or dotted paths below it, that this answer replaces as a whole. */
  replaceFields?: string[];
  /** Dotted paths that start with "member." or "campaign.". */
  removeFields?: string[];
  historyDay?: unknown;
  historyDays?: unknown;
  historyLifetime?: unknown;
  rewards?: IConsumable[];
}

export type DeepPartial<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Field in keyof Value]?: DeepPartial<Value[Field]> }
    : Value;

/** Brings the member up to date. The campaign takes its own patch; only removals reach into it from here. */
export function applyMemberData(user: { member: object; campaign?: object }, data: IResponseData) {
  if (!data.member) return;
  for (const path of data.replaceFields ?? []) replace(user.member, data.member, path.split('.'));
  for (const path of data.removeFields ?? []) remove(user, path.split('.'));
  insertValue(user.member, data.member);
}

const inside = (holder: unknown, key: string): unknown =>
  typeof holder === 'object' && holder !== null && isSafeKey(key) && Object.hasOwn(holder, key)
    ? Reflect.get(holder, key)
    : undefined;

/** The record that holds the last key of the path. */
function holderOf(root: object, path: readonly string[]): object | undefined {
  const holder = path.slice(0, -1).reduce<unknown>(inside, root);
  return typeof holder === 'object' && holder !== null ? holder : undefined;
}

function replace(member: object, sent: object, path: readonly string[]) {
  const key = path.at(-1) ?? '';
  const holder = holderOf(member, path);
  const source = holderOf(sent, path);
  if (holder && source && isSafeKey(key)) Reflect.set(holder, key, clone(inside(source, key)));
}

/** A path of one key would remove the whole member: no server means that. */
function remove(user: object, path: readonly string[]) {
  const key = path.at(-1) ?? '';
  const holder = path.length > 1 && (path[0] === 'member' || path[0] === 'campaign') && holderOf(user, path);
  if (holder && isSafeKey(key)) Reflect.deleteProperty(holder, key);
}
