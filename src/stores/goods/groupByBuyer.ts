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

const byRank = (a: BuyerGroup, b: BuyerGroup) => rankOf(a) - rankOf(b);

/** By name. Among namesakes the numeric ids come first, rising; the others stay in the order of their first item. */
export function groupByBuyer(goods: readonly Goods[]): BuyerGroup[] {
  const groups = new Map<BuyerId | undefined, BuyerGroup>();
  const namesakes = new Map<string, BuyerGroup[]>();
  goods.forEach((item) => {
    const user = item.buyer;
    const key = keyOf(user);
    const known = groups.get(key);
    if (known) {
      known.goods.push(item);
      return;
    }
    const group = { user, goods: [item] };
    groups.set(key, group);
    const others = namesakes.get(user.name);
    if (others) others.push(group);
    else namesakes.set(user.name, [group]);
  });

  // Collating is the slow part: each name takes part once, and a plain sort before it leaves little to do.
  collator ??= new Intl.Collator();
  const sorted: BuyerGroup[] = [];
  for (const name of [...namesakes.keys()].sort().sort(collator.compare)) {
    const named = namesakes.get(name) ?? [];
    if (named.length > 1) named.sort(byRank);
    sorted.push(...named);
  }
  return sorted;
}
