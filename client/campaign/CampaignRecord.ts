import type { ICampaign, ICampaignMember } from '../../rules/campaign';
import { CampaignType } from '../../rules/campaign';
import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { shown } from './heldBackCells';

const inUnit = (milliseconds: number, inSeconds: boolean) =>
  inSeconds ? Math.floor(milliseconds / 1000) : milliseconds;

/** What the server tells of the campaign itself, who is in it, and its clocks. */
export class CampaignRecord {
  readonly _id: string;
  readonly shortId: string;
  readonly stageId?: string;
  readonly type: CampaignType;
  readonly cultureLevel?: number;
  /** None in the first campaign. */
  readonly setting: ICampaign['setting'];
  readonly createdAt: number;
  readonly startDays: number;
  readonly mapRadius: number;
  readonly manualCollect: boolean;

  opening: number;
  clear: boolean;
  clearedAt: number;
  member: Record<string, ICampaignMember>;
  systemMember: ICampaign['systemMember'];
  timeJumpExpiredAt: number;
  cellBuffList?: string[];
  celebritySetBuff?: Record<string, boolean>;
  questClearForecast: Record<string, number>;
  processTime?: number;
  checkTime?: number;
  timeLapseRate?: number;

  /** The signed-in member's part. */
  oneself: ICampaignMember;

  constructor(
    record: ICampaign,
    readonly selfShortId: string,
  ) {
    this._id = record._id;
    this.shortId = record.shortId;
    this.stageId = record.stageId;
    this.type = record.type;
    this.cultureLevel = record.cultureLevel;
    this.setting = record.setting;
    this.createdAt = record.createdAt;
    this.startDays = record.startDays ?? 0;
    this.mapRadius = record.mapRadius;
    this.manualCollect = record.manualCollect;
    this.opening = record.opening;
    this.clear = record.clear;
    this.clearedAt = record.clearedAt;
    this.member = record.member;
    this.systemMember = record.systemMember;
    this.timeJumpExpiredAt = record.timeJumpExpiredAt;
    this.cellBuffList = record.cellBuffList;
    this.celebritySetBuff = record.celebritySetBuff;
    this.questClearForecast = record.questClearForecast;
    this.processTime = record.processTime;
    this.checkTime = record.checkTime;
    this.timeLapseRate = record.timeLapseRate;
    const own = record.member[selfShortId];
    if (!own) throw new Error('a campaign without its player');
    this.oneself = own;
  }

  get isCoop() {
    return this.type === CampaignType.COOP;
  }
  isTutorial() {
    return !this.setting;
  }

  /** The campaign's clock. */
  getNowTime(inSeconds = false): number {
    return inUnit(this.createdAt + this.getProcessTime(), inSeconds);
  }
  /** The clock of a member's land in the focus edition, which moves while he focuses. */
  getMemberNowTime(inSeconds = false, shortId = this.selfShortId): number {
    if (shortId === this.selfShortId) return this.getSelfCacheNowTime(inSeconds);
    const { joinedAt = 0, processTime = 0 } = this.member[shortId] ?? {};
    return inUnit(joinedAt + processTime, inSeconds);
  }
  /** The player's own, as far as the map has shown it. */
  getSelfCacheNowTime(inSeconds = false): number {
    const { joinedAt = 0, processTime = 0 } = this.oneself;
    return inUnit(joinedAt + (shown.mapCache?.processTime ?? processTime), inSeconds);
  }
  /** Milliseconds that have counted for the campaign. The server told them at `checkTime`; they run on from there. */
  getProcessTime(): number {
    const now = GameContext.getUtcNowTime();
    if (!AppContext.IS_FOCUS_EDITION || this.processTime === undefined) return now - this.createdAt;
    const { checkTime = now, timeLapseRate = 1 } = this;
    return this.processTime + Math.floor((now - checkTime) * timeLapseRate);
  }
}
