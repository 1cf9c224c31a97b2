import type { IFaction, IMember } from '../../rules/member';
import { insertValue } from '../../rules/merge';
import { getCount, TutorialQuestCondition } from '../../rules/tutorial';

/** The collection book's three parts. */
export enum BookCategory {
  WONDER = '1',
  CELEBRITY = '2',
  BUILDING = '3',
}

/** Wonders are claimed, celebrities have levels; presence alone means collected. */
export interface BookItem {
  claimed?: boolean;
  level?: number;
}

/** Has the fields of the record; the login fills them. */
const MemberRecord = class {} as new () => IMember;

/** The signed-in player. The server's answers change it in place. */
export class MemberModel extends MemberRecord {
  constructor(record: object) {
    super();
    insertValue(this, record);
  }

  getCardPack(id: string) {
    return this.cardPack[id];
  }
  getBuildingCount(): number {
    return Object.keys(this.building).length;
  }
  /** Campaigns left behind, as the tutorial counts them. */
  getResetTimes(): number {
    return getCount(this.tutorialQuest.statistics, TutorialQuestCondition.CAMPAIGN_RESET_TIMES);
  }

  getBookItem(category: BookCategory, id: string): BookItem | undefined {
    const items: Readonly<Record<string, BookItem>> = this.book[category];
    return items[id];
  }
  isBuildingCollected(id: string): boolean {
    return this.getBookItem(BookCategory.BUILDING, id) !== undefined;
  }
  /** 0 when the celebrity is not there. */
  getCelebrityLevel(id: string): number {
    const celebrity = this.getBookItem(BookCategory.CELEBRITY, id);
    return celebrity ? (celebrity.level ?? 1) : 0;
  }
  getCelebrityList(): string[] {
    return Object.keys(this.book[BookCategory.CELEBRITY]);
  }
  ownCelebrity(): boolean {
    return this.getCelebrityList().length > 0;
  }
  getWonderPieceCount(id: string): number {
    const piece = this.wonderPiece[id];
    return piece ? piece.gained - piece.lost : 0;
  }
  getCollectionProgress(type: string) {
    return this.collectionProgress[type];
  }
  getFaction(id: string): IFaction {
    return this.faction[id] ?? { id, favor: 0, favorLevel: 0 };
  }

  getNpcEnableSkin(): string[] {
    return Object.keys(this.npcSkin.skin).filter((id) => this.npcSkin.skin[id]);
  }
  getNpcEnableSuit(): string[] {
    return Object.keys(this.npcSkin.suit).filter((id) => this.npcSkin.suit[id]?.enable);
  }

  isMilestoneRewardsClaimed(id: string): boolean {
    return Boolean(this.milestone[id]);
  }
  getStageGift() {
    return this.stageGift?.items ?? {};
  }
  /** Whether a card of this quality is dismantled as soon as it is drawn. */
  matchDismantleCondition(quality: string): boolean {
    const { autoDismantle, quailtyLimit } = this.gachaSetting;
    return autoDismantle && quailtyLimit !== '' && Number(quality) <= Number(quailtyLimit);
  }
  /** Alone and in a team. */
  getTotalClearTimes(): number {
    return (this.campaignClearTimes ?? 0) + (this.campaignCoopClearTimes ?? 0);
  }
}
