import { afterEach, expect, it, vi } from 'vitest';
import { core, dust, reputation } from '../../../rules/items';
import { grant } from '../../../server/grant';
import { CampaignManager } from '../../campaign/CampaignManager';
import { ConfigName } from '../../core/ConfigName';
import { provide } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { inside } from '../../testing/inside';
import { TestScreen } from '../../testing/screen';
import { enterTown } from '../../testing/town';
import { collections } from '../features';
import { BookCelebrityDetailView } from './BookCelebrityDetailView';
import { BookCelebrityUnlockView } from './BookCelebrityUnlockView';
import { CampaignCelebrityView } from './CampaignCelebrityView';
import { CelebrityController } from './CelebrityController';

afterEach(() => void vi.restoreAllMocks());

it('tells what a celebrity brings at each level, and what the greatest bring besides', async () => {
  await enterTown();
  vi.spyOn(i18n, 't').mockImplementation((key) => key);
  const describe = (id: string, level: number) => {
    const person = vlt.config.get(ConfigName.GreatPerson, id);
    return person ? CelebrityController.getCelebrityAttributeBundle(person, level)?.GreatPersonAttributeBundleID : '';
  };
  expect([1, 3, 10, 12, 0].map((level) => describe('1001', level))).toEqual([
    ...['100101', '100103', '100110', '100110', '100110'],
  ]);
  const great = vlt.config.get(ConfigName.GreatPerson, '3001');
  expect(great && CelebrityController.getCelebrityAttributeDesc(great)).toMatch(
    /^Attribute\.desc\.\d+<br\/><br\/>CelebrityDesc\.label\.specialAttribute<br\/>Attribute/,
  );
});

it('one is invited in the book, then called into the town; the next one has to wait', async () => {
  provide(collections);
  const screen = await TestScreen.start();
  await screen.client.change((state) => {
    state.own.landProgress = 6;
    grant(state, [dust(900), reputation(900), core('13001', 5)]);
  });
  await CampaignManager.refresh();
  const detail = screen.show(new BookCelebrityDetailView(), '1001');
  expect(inside(detail, 'unlockBtn.active')).toBe(true);

  const price = screen.show(new BookCelebrityUnlockView(), '1001');
  await screen.tap(inside(price, 'btn'));
  expect(GameContext.getMember()?.getCelebrityLevel('1001')).toBe(1);
  expect([inside(detail, 'unlockBtn.active'), inside(detail, 'upgradeBtn.active')]).toEqual([false, true]);
  price.onEnter('1002'); // the cores are spent
  await screen.tap(inside(price, 'btn'));
  expect(GameContext.getMember()?.getCelebrityList()).toEqual(['1001']);
  price.destroy();
  detail.destroy();

  await screen.client.change(({ member }) => {
    member.book['2']['1002'] = { level: 2 };
  });
  await CampaignManager.refresh();
  expect(CelebrityController.getCelebrityBadgeState()).toBe(true);
  const town = screen.show(new CampaignCelebrityView());
  const people: { celebrityId: string }[] = inside(town, 'list.itemViewModels');
  expect(people.map(({ celebrityId }) => celebrityId)).toEqual(['1002', '1001']); // the higher level first
  Reflect.apply(inside(town, 'showPerson'), town, ['1001', false]);
  await screen.settle();
  await screen.tap(inside(town, 'activateBtn'));
  expect(GameContext.getCampaign()?.getActivatedCelebrity()).toBe('1001');
  expect(CelebrityController.getCelebrityBadgeState()).toBe(false);

  town.onEnter();
  expect([inside(town, 'detailFace.active'), inside(town, 'replaceBtn.active')]).toEqual([true, true]);
  Reflect.apply(inside(town, 'showPerson'), town, ['1002', false]);
  await screen.settle();
  await screen.tap(inside(town, 'activateBtn'));
  expect(screen.said).toBe('CampaignCelebrityView.tip.waitReplaceCD');
  screen.client.skip(24 * 3600 + 1);
  await screen.tap(inside(town, 'activateBtn')); // whoever waited for this moment first sees the price
  expect(GameContext.getCampaign()?.getActivatedCelebrity()).toBe('1001');
  await screen.tap(inside(town, 'activateBtn'));
  expect(GameContext.getCampaign()?.getActivatedCelebrity()).toBe('1002');
  town.destroy();
  await screen.stop();
});
