import type { IResponse } from '../../rules/answer';
import { DEFAULT_TAG_COLORS, isDefaultTag, TAG_COLORS } from '../../rules/tag';
import { ApiMethods } from '../core/ApiMethods';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';

const DEFAULT_TAG = '1';
const NO_TAG = '0';

const getTags = () => GameContext.getMember()?.tag;

/** What sessions are for: names, colours and pictures of the tags, and the one that is chosen on this device. */
export class TagController {
  static getSelectTag = () => vlt.storage.get(StorageItemKey.FOCUS_TAG_ID) || DEFAULT_TAG;
  static setSelectTag = (tagId: string) => vlt.storage.set(StorageItemKey.FOCUS_TAG_ID, tagId || DEFAULT_TAG);

  /** An unknown tag is called "Not set", or with `keepId` as one of its id would be. */
  static getTagName(tagId = TagController.getSelectTag(), keepId = false): string {
    const tags = getTags();
    if (!tagId || !tags) return TagController.getDefaultTagName(NO_TAG);
    const tag = tags[tagId];
    if (!tag) return TagController.getDefaultTagName(keepId ? tagId : NO_TAG);
    return tag.name || (isDefaultTag(tagId) ? TagController.getDefaultTagName(tagId) : '');
  }
  static getDefaultTagName = (tagId: string) => i18n.t(TagController.getDefaultTagI18nKey(tagId));
  static getDefaultTagI18nKey = (tagId: string) =>
    isDefaultTag(tagId) ? `Focus.tag.name.default.${tagId}` : 'Focus.tag.name.empty';
  static checkIsDefaultTagId = isDefaultTag;
  static checkIsDefaultTagName = (tagId: string, name: string) => name === TagController.getDefaultTagName(tagId);

  static getTagColorStr(tagId = TagController.getSelectTag()): string {
    const tags = getTags();
    const color = tags?.[tagId]?.color;
    if (color && TAG_COLORS.includes(color)) return color;
    return TagController.getOriginalTagColorById(tags ? tagId : NO_TAG);
  }
  static getOriginalTagColorById = (tagId: string) => DEFAULT_TAG_COLORS[Number(tagId || NO_TAG)] ?? '#C8C6E7';
  /** Nothing for a colour that is not offered. */
  static getTagIconNameByColor(color: string, prefix = 'Tag_Focus'): string {
    const place = TAG_COLORS.indexOf(color) + 1;
    return place ? `${prefix}_${String(place).padStart(2, '0')}-2x` : '';
  }

  static tagAdd = (tagName: string, tagColor: string): Promise<IResponse> =>
    NetManager.request(ApiMethods.TagAdd, { tagName, tagColor });
  static updateTag = (tagId: string, tagName: string, tagColor: string): Promise<IResponse> =>
    NetManager.request(ApiMethods.TagUpdate, { tagId, tagName, tagColor });
  /** Deleted when the answer has `data`. */
  static tagDelete = (tagId: string): Promise<IResponse> => NetManager.request(ApiMethods.TagDelete, { tagId });
}
