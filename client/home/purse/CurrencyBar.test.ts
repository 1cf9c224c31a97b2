import { expect, it, vi } from 'vitest';
import { CurrencyType, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { advance } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { CurrencyBar } from './CurrencyBar';

it('follows every currency that it shows, wherever it stands', () => {
  const balance = vi.spyOn(CurrencyController, 'getCurrencyValue').mockReturnValue(340);
  const bar = stage.root.addChild(new CurrencyBar());
  vlt.event.emit(EventName.CURRENCY_BAR_UPDATE, [CurrencyType.CardDust]);
  vlt.event.emit(EventName.CAMPAIGN_RES_BAR_UPDATE, [{ type: ItemType.Currency, id: CurrencyType.DragonCoin }]);
  balance.mockReturnValue(190);
  vlt.event.emit(EventName.CURRENCY_CHANGE);
  advance(1);
  const numbers = bar.getChildrenByLabel(/.*/, true).flatMap((node) => ('string' in node && node.string) || []);
  expect(numbers).toEqual(['190', '190']);
  bar.destroy();
});
