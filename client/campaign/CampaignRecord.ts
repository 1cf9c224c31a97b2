import type { ICampaign, ICampaignMember } from '../../rules/campaign';
import { CampaignType } from '../../rules/campaign';
import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { shown } from './heldBackCells';

const inUnit = (milliseconds: number, inSeconds: boolean) =>
  inSeconds ? Math.floor(milliseconds / 1000) : milliseconds;

/** The rest of the record has models of its own. */
type Fields = Readonly<Omit<ICampaign, 'age' | 'ageQuest' | 'map' | 'member' | 'quest' | 'wonder'>>;
const CampaignFields = class {} as new () => Fields;

/** What the server tells of the campaign itself, who is in it, and its clocks. */
export class CampaignRecord extends CampaignFields {
  member: Record<string, ICampaignMember>;
  /** The signed-in member's part. */
  oneself: ICampaignMember;

  constructor(
    record: ICampaign,
    readonly selfShortId: string,
  ) {
    super();
    this.takeFields(record);
    this.member = record.member;
    const own = record.member[selfShortId];
    if (!own) throw new Error('a campaign without its player');
    this.oneself = own;
  }

  /** A patch replaces each field that it names as a whole. */
  protected takeFields({ age, ageQuest, map, member, quest, wonder, ...fields }: Partial<ICampaign>) {
    Object.assign(this, fields satisfies Partial<Fields>);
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
