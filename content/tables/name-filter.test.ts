import { expect, test } from 'vitest';
import { KeyWord_CN, KeyWord_EN } from './name-filter';

const honest = [
  'Ignazio',
  'Ashita',
  'Siriporn',
  'Badminton Ben',
  'Nazir',
  'Scunthorpe',
  'Therapist',
  'Pedro',
  'Slutsk',
];

test.each([...honest, '妈妈的小屋', '小明'])('%s may be a name', (name) => {
  expect([...KeyWord_EN, ...KeyWord_CN].filter((word) => name.includes(word))).toEqual([]);
});
