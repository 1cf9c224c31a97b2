/** Whatever players pay for: receipts of the stores, and who has already been given what they stand for. */
import Type from 'typebox';
import { Compile } from 'typebox/compile';
import { hash } from './keys';
import { fail } from './refusal';
import type { State } from './state';

const Order = Compile(
  Type.Object({
    productId: Type.String({ minLength: 1, maxLength: 200 }),
    orderId: Type.String({ minLength: 1, maxLength: 200 }),
  }),
);

/** As phones send it: the store's record, or its text. */
export const Receipt = Type.Union([Type.String({ maxLength: 50_000 }), Type.Object({})]);

/** Before anything is paid: nobody gets goods for a receipt that cannot be verified. */
export function requireStore({ game }: State) {
  if (!game.testStore) fail('notInStore');
}

/**
 * Gives what an order stands for, once. Clients send a receipt until they hear an answer, so its owner's repeat is no
 * error. Only the test store's receipts can be verified here.
 */
export function redeem(state: State, receipt: unknown, deliver: (productId: string) => void) {
  const order = readOrder(receipt);
  if (!state.game.testStore || !order) return fail('invalidOrder');
  const key = hash('order', order.orderId);
  const owner = state.find('links', key);
  if (owner === state.id) return;
  if (owner !== undefined) fail('invalidOrder');
  deliver(order.productId);
  state.world.links[key] = state.id;
}

function readOrder(receipt: unknown) {
  try {
    const record: unknown = typeof receipt === 'string' ? JSON.parse(receipt) : receipt;
    return Order.Check(record) ? record : undefined;
  } catch {
    return undefined;
  }
}

/** Any purchase counts for the first-purchase gift. */
export function countPurchase({ member }: State, id: string) {
  member.purchase[id] = (member.purchase[id] ?? 0) + 1;
}
