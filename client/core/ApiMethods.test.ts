import { expect, it } from 'vitest';
import { paths } from '../../server/paths/all';
import { ApiMethods, type ApiPath, isQuestion } from './ApiMethods';

it('nothing is done by what counts as a question', () => {
  const questions = Object.entries(paths).filter(([path]) => isQuestion(path as ApiPath));
  expect(questions.map(([path]) => path)).toContain(ApiMethods.PassGet);
  expect(questions.filter(([, path]) => 'isDeed' in path)).toEqual([]);
});
