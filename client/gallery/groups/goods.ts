/*
 * Shows item cells and price buttons filled with sample goods. The cells differ from a common base
 * item only in the fields they name. The two small buttons at the end change the member's gems and
 * emit CURRENCY_CHANGE, which lets the prices above them be tried with more or less in the purse.
 */
import { CampaignResource, CurrencyType, currency, gems, ItemType, material } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { type Piece, row } from '../../engine/box';
import { actions, button, leave } from '../../framework/look/buttons';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { CurrencyButton, priceButton } from '../../toolkit/items/CurrencyButton';
import { named } from '../named';
import { sample } from '../samples';

/**
 * Base item of the cells and also the first price in two(). cell spreads it into a new object, so
 * its own fields stay as they are.
 */
const some = gems(300);

function cell(vm: Partial<CommonItemViewModel>, size?: number) {
  const one = new CommonItemView(size);
  // The order of the spreads matters: the base comes first, then the click handler, and vm last,
  // so that it can replace either. cell({ count: '12/20' }) thus keeps the type and id of the gems
  // and only adds the count.
  one.initItemView({ ...some, onClick: ItemController.handleItemClick, ...vm });
  return one;
}

/**
 * An id means something only together with its type: '1001' stands here once as a material and
 * once as an outfit.
 */
const kinds: readonly (readonly [ItemType, string])[] = [
  [ItemType.Currency, CurrencyType.DragonCoin],
  [ItemType.CampaignRes, CampaignResource.Development],
  [ItemType.Material, '1001'],
  [ItemType.Material, '2001'],
  [ItemType.Building, '100003'],
  [ItemType.CardPack, '30001'],
  [ItemType.CardChest, '121001'],
  [ItemType.Avatar, '1101'],
  [ItemType.Avatar, '2101'],
  [ItemType.Avatar, '3104'],
  [ItemType.Avatar, '4106'],
  [ItemType.WonderPiece, '70001'],
  [ItemType.BuildingCore, '13002'],
  [ItemType.CelebrityEmblem, '14201'],
  [ItemType.NPC_Outfit, '1001'],
  [ItemType.PASS_POINT, '1'],
];

/**
 * The id is typed as plain text, so that the default of gems doesn't narrow what a caller may
 * pass.
 */
function price(words: string, value: number, id: string = CurrencyType.Gem) {
  const one = priceButton(words);
  // init takes a list of prices, even for a single one.
  one.init([currency(id, value)]);
  return one;
}

function two() {
  // Made directly rather than through priceButton, which leaves the colour to be chosen here. It
  // carries two prices at once, gems and 60 of a material.
  const one = new CurrencyButton(sample().buy, 'blue');
  one.init([some, material('1001', 60)]);
  return one;
}

function earn(value: number) {
  // Without a member or a gem purse no amount changes, but the event below still goes out.
  const purse = GameContext.getMember()?.currency[CurrencyType.Gem];
  // A negative value lowers gained instead of being booked as spending, so -200 exactly undoes
  // +200.
  if (purse) purse.gained += value;
  // Emitted after the change, so that listeners read the new amount.
  vlt.event.emit(EventName.CURRENCY_CHANGE);
}

/**
 * The prices of 300 and 500 lie as far apart as one click on +200 reaches: a balance of 300 meets
 * the first price, and one click later the second as well.
 */
export const goods = (): Piece[] => [
  named('new CommonItemView().initItemView({ type, id, value, onClick })'),
  row({ gap: 14, flexWrap: 'wrap' }, ...kinds.map(([type, id]) => cell({ type, id, value: 1240 }))),
  named(
    'count, countColor, showMask, flagIcon, iconSmallSize, scale',
    cell({ count: '12/20' }),
    cell({ count: '3/20', countColor: '#FF9064', countColorOl: '#8C0404' }),
    cell({ showMask: true }),
    cell({ flagIcon: 'Icon_TrainPassCard_02-2x' }),
    cell({ iconSmallSize: true }),
    cell({ scale: 0.8 }),
  ),
  named('priceButton(words).init(prices): grey and red until it can be paid'),
  actions(leave(), price(sample().next, 300)),
  actions(leave(), price(sample().next, 500)),
  row({ gap: 16 }, two()),
  row(
    { gap: 16 },
    button('+200', 'gold', { small: true }).addClickListener(() => earn(200)),
    button('-200', 'red', { small: true }).addClickListener(() => earn(-200)),
  ),
];
