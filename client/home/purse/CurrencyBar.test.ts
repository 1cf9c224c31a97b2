import { expect, it, vi } from 'vitest';
import { CurrencyType, gems, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { advance } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { holdBack } from '../../toolkit/effects/flight';
import { CurrencyBar } from './CurrencyBar';

const numbersOn = (bar: CurrencyBar) =>
  bar.getChildrenByLabel(/.*/, true).flatMap((node) => ('string' in node && node.string) || []);

it('follows every currency that it shows, wherever it stands', () => {
  const balance = vi.spyOn(CurrencyController, 'getCurrencyValue').mockReturnValue(340);
  const bar = stage.root.addChild(new CurrencyBar());
  vlt.event.emit(EventName.CURRENCY_BAR_UPDATE, [CurrencyType.CardDust]);
  vlt.event.emit(EventName.CAMPAIGN_RES_BAR_UPDATE, [{ type: ItemType.Currency, id: CurrencyType.DragonCoin }]);
  balance.mockReturnValue(190);
  vlt.event.emit(EventName.CURRENCY_CHANGE);
  advance(1);
  expect(numbersOn(bar)).toEqual(['190', '190']);
  bar.destroy();
});

it('counts gems when they arrive, and reads its values anew when it opens', () => {
  const balance = vi.spyOn(CurrencyController, 'getCurrencyValue').mockReturnValue(20);
  const bar = stage.root.addChild(new CurrencyBar());
  vlt.event.emit(EventName.CURRENCY_BAR_UPDATE, [CurrencyType.Gem]);
  const read = () => {
    advance(1);
    return numbersOn(bar)[0];
  };
  balance.mockReturnValue(30);
  const arrive = holdBack([gems(10)]);
  expect(read()).toBe('20');
  arrive();
  expect(read()).toBe('30');
  bar.active = false;
  balance.mockReturnValue(22);
  vlt.event.emit(EventName.CURRENCY_CHANGE);
  bar.active = true;
  expect(read()).toBe('22');
  bar.destroy();
});
