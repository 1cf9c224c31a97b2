import { expect, it } from 'vitest';
import { paths } from '../../server/paths/all';
import { ApiMethods } from './ApiMethods';

const sources = Object.values(
  import.meta.glob<string>('../**/*.ts', { eager: true, query: '?raw', import: 'default' }),
);

it('the server knows all that the app asks for', () => {
  const unknown = Object.entries(ApiMethods).filter(([, path]) => !(path in paths));
  const isAsked = ([name]: [string, string]) =>
    sources.some((text) => new RegExp(`ApiMethods\\.${name}\\b`).test(text));
  expect(unknown.filter(isAsked)).toEqual([]);
});
