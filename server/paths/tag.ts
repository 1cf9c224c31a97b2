import Type from 'typebox';
import { DEFAULT_TAG_COUNT, isDefaultTag, MAX_ADD_TAG_COUNT, TAG_COLORS, TAG_NAME_LENGTH } from '../../rules/tag';
import { Id, post } from '../path';
import { fail } from '../refusal';

const Look = { tagName: Type.String({ maxLength: 200 }), tagColor: Type.String({ maxLength: 20 }) };

function look(tagName: string, tagColor: string) {
  if (!TAG_COLORS.includes(tagColor)) fail('invalidTag');
  return { name: [...tagName.trim()].slice(0, TAG_NAME_LENGTH).join(''), color: tagColor };
}

export const tag = {
  '/tag/add': post(Look, ({ member, account }, { tagName, tagColor }) => {
    const added = Object.keys(member.tag).filter((id) => !isDefaultTag(id));
    if (added.length >= MAX_ADD_TAG_COUNT) fail('tooManyTags');
    const id = Math.max(DEFAULT_TAG_COUNT, account.lastTag ?? 0) + 1;
    member.tag[id] = look(tagName, tagColor);
    account.lastTag = id;
  }),

  '/tag/update': post({ tagId: Id, ...Look }, ({ member }, { tagId, tagName, tagColor }) => {
    if (!member.tag[tagId]) fail('invalidTag');
    member.tag[tagId] = look(tagName, tagColor);
  }),

  '/tag/delete': post({ tagId: Id }, ({ member }, { tagId }) => {
    if (!member.tag[tagId]) fail('invalidTag');
    if (isDefaultTag(tagId)) fail('defaultTagStays');
    delete member.tag[tagId];
  }),
};
