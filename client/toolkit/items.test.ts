import { beforeEach, describe, expect, it, vi } from 'vitest';
import { compile } from '../../content/tables/compile';
import {
  CampaignResource,
  CurrencyType,
  core,
  development,
  gems,
  ItemType,
  material,
  tradeCoins,
} from '../../rules/items';
import { AppContext, GameEdition } from '../core/AppContext';
import { ConfigManager } from '../core/ConfigManager';
import { headless } from '../core/Device';
import { EventName } from '../core/EventName';
import type { CampaignModel } from '../core/Features';
import { MemberModel } from '../core/MemberModel';
import { UserContext } from '../core/UserContext';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { CurrencyController, ResBarType } from './CurrencyController';
import { ItemController } from './ItemController';
import { amountOfNeeded, hasEnough } from './items/needs';
import { MaterialController } from './MaterialController';
import { PriceList } from './PriceList';

const env = { version: '1', isDev: false, isChinaServer: false, testDeviceId: '' };
const card = (configId: string, cellId?: string) => ({ configId, cellId });

function play(member: object, oneself: object = {}) {
  const campaign = { oneself, happiness: 12.7 } as unknown as CampaignModel;
  const record = new MemberModel({ tutorialQuest: { statistics: [] }, ...member });
  UserContext.current = Object.assign(Object.create(UserContext.prototype), { member: record, campaign });
}

beforeEach(async () => {
  i18n.load = async () => ({
    'Unit.min': 'min',
    'Material.label.built': 'Built:',
    'Material.label.owned': 'Owned:',
    'Material.label.notOwned': 'Not owned:',
    'Building.name.Mill': 'Mill',
    'Building.name.Bakery': 'Bakery',
  });
  vlt.config = new ConfigManager();
  const material = { MaterialID: '1001', IconName: ['small', 'large'], ProductionHouseID: ['1', '2'] };
  vlt.config.add(compile({ name: 'Material', id: 'MaterialID', rows: [material] }));
  const houses = [
    { HouseID: '1', Name: 'Mill', Quality: '1' },
    { HouseID: '2', Name: 'Bakery', Quality: '1' },
  ];
  vlt.config.add(compile({ name: 'House', id: 'HouseID', rows: houses }));
  const attribute = { AttributeID: 'bread', ParameterB: ['1001'], ParameterC: [5] };
  vlt.config.add(compile({ name: 'Attribute', id: 'AttributeID', rows: [attribute] }));
  await AppContext.init({ ...env, edition: GameEdition.PURE }, headless);
  play({});
});

describe('amounts', () => {
  it('come from columns, without the empty ones', () => {
    expect(ItemController.parseItemModels(['1', '4'], ['1', '1001'], [0, 5])).toEqual([
      { type: '4', id: '1001', value: 5 },
    ]);
    expect(ItemController.parseItemModels(['1'], ['1'])).toEqual([]);
  });

  it('stand in a list once, without sharing the record', () => {
    const list = [gems(5)];
    const coins = tradeCoins(1);
    ItemController.addItemsToList([gems(10), coins], list);
    coins.value = 99;
    expect(list).toEqual([gems(15), tradeCoins(1)]);
  });

  it('are written with units for resources only', () => {
    expect(ItemController.getItemValue(1234.7, ItemType.CampaignRes)).toBe('1.2K');
    expect(ItemController.getItemValue(1234.7, ItemType.Currency)).toBe('1234');
    expect(ItemController.getItemValue(24_373_682, ItemType.Currency)).toBe('24.3M');
  });
});

it.each([
  ['a currency', tradeCoins(50)],
  ['development', development(50)],
  ['a material', material('1001', 50)],
  ['building cores', core('13001', 50)],
])('knows whether there is enough of %s', (_kind, price) => {
  const own = (gained: number) => {
    const stock = { gained, lost: 0 };
    play(
      { currency: { [CurrencyType.DragonCoin]: stock }, buildingCore: { 13001: stock } },
      { development: stock, material: { 1001: stock } },
    );
  };
  own(49);
  expect(hasEnough([price])).toBe(false);
  own(50);
  expect(hasEnough([price])).toBe(true);
});

it.each([
  [2489, '2489/2500'],
  [4999, '4999/2500'],
  [5250, '5.2K/2500'],
  [666_666, '666K/2500'],
])('writes what there is of something needed: %i', (gained, count) => {
  play({ currency: { [CurrencyType.DragonCoin]: { gained, lost: 0 } } });
  expect(amountOfNeeded(tradeCoins(2500)).count).toBe(count);
});

it('knows the pictures of currencies and resources', () => {
  expect(CurrencyController.getCurrencyIcon(CurrencyType.Morale, true)).toBe('Currency_Reputation_M_01-2x');
  expect(CurrencyController.getCampaignResIcon(CampaignResource.Population, true, false)).toBe(
    'Currency_Population_S_02-2x',
  );
  expect(ItemController.getItemIcon(ItemType.Currency, CurrencyType.Gem)).toBe('Currency_Empire_M_01-2x');
  expect(ItemController.getItemIcon(ItemType.Material, '1001')).toBe('large');
  expect(MaterialController.getMaterialIcon('1001')).toBe('small');
  expect(ItemController.getItemIcon(ItemType.Building, '1')).toBe('Icon_SmallCard_00-2x');
  expect(ItemController.getItemIcon('8', '1')).toBeUndefined();
});

describe('materials', () => {
  it('suffice or not for so many steps of production', () => {
    const member = { material: { '1001': { gained: 15, lost: 0 } } };
    expect(MaterialController.checkMaterialCollect(member, 'bread', 3)).toBe(true);
    member.material['1001'].lost = 1;
    expect(MaterialController.checkMaterialCollect(member, 'bread', 3)).toBe(false);
    expect(MaterialController.checkMaterialCollect(member, 'unknown')).toBe(false);
  });

  it.each([
    ['all built', { a: card('1'), b: card('1', '2-2'), c: card('2', '3-2') }, /^Built: .*Mill.* .*Bakery.*\n$/],
    ['one in the bag', { a: card('1') }, /^Owned: [^\n]*Mill((?!Bakery).)*$/],
    ['none', {}, /^Not owned: .*Mill.* .*Bakery/],
  ])('tell who makes them: %s', (_, building, text) => {
    play({ building });
    expect(MaterialController.getProductionDesc('1001')).toMatch(text);
  });
});

it('judges prices by what is owned now', () => {
  play({ currency: { '1': { gained: 10, lost: 0 } } }, { development: { gained: 4.9, lost: 0 } });
  const prices = new PriceList();
  prices.set([gems(10), { type: ItemType.CampaignRes, id: '1', value: 5 }]);
  expect(prices.prices).toMatchObject([
    { afford: true, fontColor: '#FEF1E3' },
    { afford: false, fontColor: '#FF9064', outlineColor: '#8C0404' },
  ]);
  expect(prices.isAffordable).toBe(false);
  expect(prices.refresh()).toBe(false);
  play({ currency: { '1': { gained: 12, lost: 0 } } }, { development: { gained: 5, lost: 0 } });
  expect(prices.refresh()).toBe(true);
  expect(prices.isAffordable).toBe(true);
  expect(CurrencyController.getCampaignResValue(CampaignResource.Happiness)).toBe(12);
});

it('fills the bar at the top by page and progress', () => {
  const entries = vi.fn();
  const centre = vi.fn();
  vlt.event.on(EventName.CAMPAIGN_RES_BAR_UPDATE, (_, list) => entries(list.map(({ type, id }) => type + id)), 'test');
  vlt.event.on(EventName.CURRENCY_BAR_CENTER_UPDATE, (_, shown) => centre(shown), 'test');
  CurrencyController.showResBar(ResBarType.Bag);
  play({ campaignClearTimes: 3 });
  CurrencyController.showResBar(ResBarType.Bag);
  CurrencyController.showResBar(ResBarType.Trade);
  vlt.event.offs('test');
  expect(entries.mock.calls).toEqual([[[]], [['62', '14']], [['61', '12']]]);
  expect(centre.mock.calls).toEqual([[true], [true], [false]]);
});

it('tells the development rate by second or by minute', async () => {
  expect(CurrencyController.getDevRateString(1.005)).toBe('1/s');
  expect(CurrencyController.getDevRateString(1234.5)).toBe('1.2K/s');
  await AppContext.init({ ...env, edition: GameEdition.FOCUS }, headless);
  expect(CurrencyController.getDevRateString(0.5)).toMatch(/^30\/<img src='Currency_DevelopTime_S_01-2x'/);
});
