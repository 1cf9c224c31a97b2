import { beforeEach, expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { AttributeType } from '../../rules/attribute';
import { type Play, type Player, play, refused } from '../testing/play';

let game: Play;
let anna: Player;
/** Three ruins in sight. */
const ruins = ['r-1', 'r-2', 'r-3'];
const claim = (cellId: string, index: number) => anna.post('/campaignRemains/claim', { cellId, index });
const ruin = (id: string) => anna.own.remains?.[id];

beforeEach(async () => {
  game = play();
  anna = await game.veteran();
  await anna.change(({ own }) => {
    own.rune = undefined;
    own.remains = Object.fromEntries(
      ruins.map((id) => [id, { options: ['1001', '1005', '1002'], refresh: 0, claimed: false }]),
    );
  });
});

it('gives the chosen rune once; it works from then on and rises with the next one', async () => {
  await anna.change(({ member: { pass } }) => {
    pass.quests = { 106: { condition: '6', goal: 1, progress: 0, claimed: false, rewards: [] } };
  });
  const bonus = () => anna.own.buildTimeAttributes.filter(({ type }) => type === AttributeType.BUILD_TIME_PERCENTAGE);
  const before = bonus().length;
  expect(await claim('r-1', 3)).toMatchObject(refused('invalidRuneChoice'));
  expect(await claim('r-1', -1)).toMatchObject(refused('invalidRuneChoice'));
  expect(await claim('r-1', 1)).toMatchObject({ isSuccess: true });
  expect(await claim('r-1', 1)).toMatchObject(refused('ruinClaimed'));
  expect(await claim('nowhere-1', 1)).toMatchObject(refused('wrongKindOfLand'));
  expect(anna.own.rune).toEqual({ '1005': { level: 1 } });
  expect(anna.member.pass.quests[106]?.progress).toBe(1);
  expect(bonus()).toHaveLength(before + 1);
  await claim('r-2', 1);
  expect(anna.own.rune).toEqual({ '1005': { level: 2 } });
  expect(bonus()).toHaveLength(before + 2);
});

it('offers nothing that cannot be taken: a full rune gives way, and without any there is a gift', async () => {
  const setLevels = (level: number) =>
    anna.change(({ own, tables }) => {
      own.rune = Object.fromEntries([...tables.Rune.keys()].map((id) => [id, { level }]));
    });
  await anna.change(({ own }) => {
    own.rune = { '1001': { level: 4 } };
  });
  await claim('r-1', 0);
  expect(ruin('r-2')?.options).toHaveLength(3);
  expect(ruin('r-2')?.options).toEqual(expect.arrayContaining(['1005', '1002']));
  expect(ruin('r-2')?.options).not.toContain('1001');

  await setLevels(5);
  await anna.change(({ own }) => {
    own.rune = { ...own.rune, '1005': { level: 4 } };
  });
  await claim('r-2', ruin('r-2')?.options.indexOf('1005') ?? 9);
  expect(ruin('r-3')?.options).toEqual([]);
  const gems = () => getQuantityValue(anna.member.currency['1']);
  const before = gems();
  await claim('r-3', -1);
  expect(gems()).toBeGreaterThan(before);
});

it('draws anew as often as the player may', async () => {
  const again = () => anna.post('/campaignRemains/refresh', { cellId: 'r-1' });
  expect(await again()).toMatchObject({ isSuccess: true });
  expect(ruin('r-1')).toMatchObject({ refresh: 1, claimed: false });
  expect(await again()).toMatchObject(refused('noRuinRefreshLeft'));
});
