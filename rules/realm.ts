import type { ICampaign, ICampaignMember } from './campaign';
import type { IMember } from './member';
import type { Rulebook } from './tables';

/** What a campaign asks of the members' accounts. */
export type Player = Pick<
  IMember,
  | 'shortId'
  | 'userName'
  | 'current'
  | 'currency'
  | 'building'
  | 'book'
  | 'collectionProgress'
  | 'faction'
  | 'campaignClearTimes'
  | 'autoStrategy'
>;

/** All that a change to a campaign needs. The campaign is changed in place. */
export interface Realm {
  campaign: ICampaign;
  /** Every member of the campaign, by short id. Only read. */
  players: Record<string, Player>;
  book: Rulebook;
  /** Milliseconds: the campaign's clock, which runs like real time. */
  now: number;
  /** What came to pass, in order; new entries are added. */
  deeds: Deed[];
}

/** A land is claimed; a card's construction has started (by itself, so the card must learn its cell); a building stands. */
export type Deed =
  | { kind: 'claimed'; shortId: string; cellId: string }
  | { kind: 'started' | 'built'; shortId: string; cellId: string; cardId: string; configId: string };

/** The clock of a member's claims and builds: in the focus edition it moves only while he focuses. */
export const getSiteTime = ({ book, now }: Pick<Realm, 'book' | 'now'>, member: ICampaignMember) =>
  book.edition === 'focus' ? member.joinedAt + member.processTime : now;

/** The clock of his earnings. Where output is collected by hand it never stands still: the first campaign's guide waits for it. */
export const getEarnTime = (realm: Pick<Realm, 'book' | 'now' | 'campaign'>, member: ICampaignMember) =>
  realm.campaign.manualCollect ? realm.now : getSiteTime(realm, member);
