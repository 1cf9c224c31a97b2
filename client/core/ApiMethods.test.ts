import { expect, it } from 'vitest';
import { paths } from '../../server/paths/all';
import { ApiMethods, type ApiPath, isQuestion } from './ApiMethods';

const sources = Object.values(
  import.meta.glob<string>('../**/*.ts', { eager: true, query: '?raw', import: 'default' }),
);

it('the server knows all that the app asks for', () => {
  const unknown = Object.entries(ApiMethods).filter(([, path]) => !(path in paths));
  const isAsked = ([name]: [string, string]) =>
    sources.some((text) => new RegExp(`ApiMethods\\.${name}\\b`).test(text));
  expect(unknown.filter(isAsked)).toEqual([]);
});

it('nothing is done by what counts as a question', () => {
  const questions = Object.keys(paths).filter((path) => isQuestion(path as ApiPath));
  expect(questions).toContain(ApiMethods.PassGet);
  expect(questions.filter((path) => paths[path]?.isDeed)).toEqual([]);
});
