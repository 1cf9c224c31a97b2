import { expect, it } from 'vitest';
import { parseApps } from './apps';

it('reads what the phone lists', () => {
  expect(parseApps('Notes:app.notes;News: today:app.news;Nameless;Empty:;:app.silent;')).toEqual([
    { appName: 'Notes', pkgId: 'app.notes' },
    { appName: 'News: today', pkgId: 'app.news' },
    { appName: '', pkgId: 'app.silent' },
  ]);
});
