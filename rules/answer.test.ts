import { describe, expect, it } from 'vitest';
import { applyMemberData, type IResponseData } from './answer';

const card = (level: number) => ({ level, attributes: [1, 2, 3] });

describe('an answer changes the member', () => {
  const cases: [string, object, object][] = [
    ['merges key by key', { member: { building: { b: { level: 2 } } } }, { a: card(1), b: card(2) }],
    [
      'merges lists by index, never shorter',
      { member: { building: { a: { attributes: [9] } } } },
      { a: { level: 1, attributes: [9, 2, 3] }, b: card(1) },
    ],
    ['replaces a whole field', { replaceFields: ['building'], member: { building: { c: card(3) } } }, { c: card(3) }],
    [
      'replaces below a dotted path',
      { replaceFields: ['building.a'], member: { building: { a: { level: 5 } } } },
      { a: { level: 5 }, b: card(1) },
    ],
    ['removes a path', { removeFields: ['member.building.a'], member: {} }, { b: card(1) }],
    ['removes nothing without member data', { removeFields: ['member.building.a'] }, { a: card(1), b: card(1) }],
    [
      'never removes the whole member',
      { removeFields: ['member', 'campaign'], member: {} },
      { a: card(1), b: card(1) },
    ],
  ];
  it.each(cases)('%s', (_, data: IResponseData, building) => {
    const user = { member: { building: { a: card(1), b: card(1) } }, campaign: {} };
    applyMemberData(user, data);
    expect(user).toEqual({ member: { building }, campaign: {} });
  });

  it('takes null as a value and shares nothing with the answer', () => {
    const member = { currentActivity: { start: 'x' } as object | null, tag: {} as Record<string, { name: string }> };
    const tag = { '1': { name: 'Work', color: '' } };
    applyMemberData({ member }, { replaceFields: ['tag'], member: { currentActivity: null, tag } });
    tag['1'].name = 'changed';
    expect(member).toEqual({ currentActivity: null, tag: { '1': { name: 'Work', color: '' } } });
  });

  it('leaves shared objects alone', () => {
    const member = {};
    const data: IResponseData = JSON.parse(
      '{"member":{"__proto__":{"evil":1},"constructor":{"prototype":{"evil":1}}},' +
        '"replaceFields":["__proto__.evil"],"removeFields":["member.__proto__.toString"]}',
    );
    applyMemberData({ member }, data);
    expect(Reflect.get({}, 'evil')).toBeUndefined();
    expect(String(member)).toBe('[object Object]');
  });
});
