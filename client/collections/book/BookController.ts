import type { Container } from 'pixi.js';
import type { Row } from '../../../content/tables/read';
import { countBook, getCollectionSteps } from '../../../rules/collection';
import { AttributeController } from '../../campaign/AttributeController';
import { tables } from '../../campaign/rulebook';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { BookCategory, type MemberModel } from '../../core/MemberModel';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { worldPos } from '../../engine/space';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';

/** Ids of the collections. The member's book numbers its parts otherwise (`BookCategory`). */
export enum BookType {
  BUILDING = '1',
  WONDER = '2',
  CELEBRITY = '3',
}

/** A chain of bonuses that grow with a part of the collection. */
export interface CollectionBuffViewModel {
  /** What is counted. */
  type: string;
  startProgressId: string;
  /** The step that the server has recorded. */
  targetProgressId?: string;
  progressValue: number;
  icon: string;
  /** At least one of its bonuses works. */
  isReached: boolean;
  /** On the way to the next step, from 0 to 1. */
  share: number;
  tip: string;
}

const PALE = '#8a8393';

/** The collection book: wonders are activated with their pieces, and all that is found brings bonuses. */
export class BookController {
  static init() {
    vlt.event.offs(BookController);
    vlt.event.on(EventName.ResDataRefreshWonderPiece, () => BadgeContext.updateBookBadge(), BookController);
  }

  static unlockWonder(wonderId: string) {
    return NetManager.request(ApiMethods.BookUnlockWonder, { wonderId });
  }
  static claimWonderRewards(wonderId: string) {
    return NetManager.request(ApiMethods.BookClaimWonderRewards, { wonderId });
  }

  /** There are pieces for another wonder, or rewards of one that stands. */
  static canBookWonderShowBadge(): boolean {
    const member = GameContext.getMember();
    if (!member) return false;
    return [...vlt.config.getAll(ConfigName.Wonder)].some(([id, row]) => {
      const wonder = member.getBookItem(BookCategory.WONDER, id);
      return wonder ? !wonder.claimed : BookController.canWonderUnlock(row, member);
    });
  }
  static canWonderUnlock({ UnlockItemID, UnlockItemNum }: Row<'Wonder'>, member: MemberModel): boolean {
    return UnlockItemID.every((id, i) => member.getWonderPieceCount(id) >= (UnlockItemNum[i] ?? 0));
  }

  /** Leaves out what nothing in the collection counts for. */
  static generateCollectionBuffViewModels(collection: Row<'Collection'>): CollectionBuffViewModel[] {
    const member = GameContext.getMember();
    const counts = member && countBook(member.book, tables);
    const items = Object.fromEntries(collection.CollectionItemIDs.map((id) => [id, {}]));
    const possible = countBook({ 1: items, 2: items, 3: items }, tables);
    return collection.CollectionProgressID.flatMap((startProgressId): CollectionBuffViewModel[] => {
      const steps = getCollectionSteps(startProgressId, tables.CollectionProgress);
      const [head] = steps;
      const type = head?.EffectiveConditionType ?? '';
      if (!head || !possible.has(type)) return [];
      const targetProgressId = member?.getCollectionProgress(type);
      const progressValue = counts?.get(type) ?? 0;
      const target = steps.find((step) => progressValue < step.EffectiveConditionParameter);
      const goal = target?.EffectiveConditionParameter;
      return [
        {
          ...{ type, startProgressId, targetProgressId, progressValue },
          icon: head.IconName[1] ?? '',
          isReached: steps.some((step) => step.CollectionProgressID === targetProgressId),
          share: goal ? progressValue / goal : 1,
          tip: goal ? `${progressValue}/${goal}` : i18n.t('CollectionBuff.label.max'),
        },
      ];
    });
  }

  /** Tells all steps of a chain; those still ahead are pale. */
  static handleCollectionBuffClick(view: Container, vm: CollectionBuffViewModel) {
    const { startProgressId, progressValue, type } = vm;
    const descList = getCollectionSteps(startProgressId, tables.CollectionProgress).map((step) => {
      const effects = step.AttributeID.flatMap((id) => vlt.config.get(ConfigName.Attribute, id) ?? []);
      const lines = [
        `(${progressValue}/${step.EffectiveConditionParameter})`,
        ...effects.map((row) => AttributeController.getAttributeDesc(row)),
      ];
      const entry = lines.join('<br/>');
      return progressValue < step.EffectiveConditionParameter
        ? GameUtil.formatWithColor(GameUtil.withoutColours(entry), PALE)
        : entry;
    });
    const title = `${i18n.t(`CollectionBuff.name.${type}`)} ${progressValue}`;
    vlt.ui.open(PageID.StickerTipPage, { title, descList, worldPos: worldPos(view) });
  }
}
