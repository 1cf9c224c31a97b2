import { expect, it } from 'vitest';
import { i18n } from './LanguageData';

it('answers from the language asked for last, however late its table comes', async () => {
  let arrive = (_: Record<string, string>) => {};
  const late = new Promise<Record<string, string>>((resolve) => {
    arrive = resolve;
  });
  i18n.load = (code) => {
    if (code === 'de') return late;
    return code === 'en' ? Promise.resolve({ 'Btn.ok': 'OK', 'Error.4000': 'Error 4000' }) : Promise.reject('offline');
  };
  const german = i18n.init('de');
  await i18n.init('en');
  arrive({ 'Btn.ok': 'Gut' });
  await german;
  expect(i18n.t('Btn.ok')).toBe('OK');

  expect(await i18n.init('fr')).toBe(false);
  expect(i18n.t('Btn.ok')).toBe('OK');

  expect(i18n.t('Btn.none')).toBe('');
  expect(i18n.t('Error.4999')).toBe('Error 4999');
});
