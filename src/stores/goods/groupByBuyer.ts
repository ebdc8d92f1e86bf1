import type { BuyerId } from '@/api/requests/goods.types';
import type { Buyer } from './Buyer';
import type { Goods } from './Goods';

export interface BuyerGroup {
  user: Buyer;
  goods: Goods[];
}

const WHOLE_NUMBER = /^[1-9]\d{0,14}$/;

/** 123 and "123" are one buyer. */
const keyOf = ({ id }: Buyer) => (typeof id === 'string' && WHOLE_NUMBER.test(id) ? Number(id) : id);

function rankOf({ user }: BuyerGroup) {
  const key = keyOf(user);
  return typeof key === 'number' ? key : Number.MAX_VALUE;
}

// `localeCompare` sets up a collator at every call on a phone.
let collator: Intl.Collator | undefined;

/** By name. Among namesakes the numeric ids come first, rising; the others stay in the order of their first item. */
export function groupByBuyer(goods: readonly Goods[]): BuyerGroup[] {
  const groups = new Map<BuyerId | undefined, BuyerGroup>();
  for (const item of goods) {
    const user = item.buyer;
    const key = keyOf(user);
    const group = groups.get(key);
    if (group) group.goods.push(item);
    else groups.set(key, { user, goods: [item] });
  }

  // Collating is the slow part: each name takes part once, and a plain sort before it leaves little to do.
  collator ??= new Intl.Collator();
  const namesakes = new Map<string, BuyerGroup[]>();
  for (const group of groups.values()) {
    const known = namesakes.get(group.user.name);
    if (known) known.push(group);
    else namesakes.set(group.user.name, [group]);
  }
  return [...namesakes.keys()]
    .sort()
    .sort(collator.compare)
    .flatMap((name) => namesakes.get(name)?.sort((a, b) => rankOf(a) - rankOf(b)) ?? []);
}
