/*
 * Creates orders for new points, turns an order into a working point, and supplies sample orders
 * in their various statuses. An order's record lives in `state.orders`, while payments, codes and
 * messages are kept beside it through `progressOf`. Opening an order builds a point from its
 * record, gives the owner a role there and then writes the new point's id back into the order.
 */
import { kept } from '../kept';
import { nextId, type Order, type OrderRecord, type State, type User } from '../state';
import { addPoint, daysAgo, giveRole } from './build';
import { goodsLimitOf, OWN_ADDRESS } from './pointDetails';

/** A draft that holds nothing but the given fields. */
export function addOrder(state: State, owner: User, fields: Partial<OrderRecord>): Order {
  // One value serves both `created` and `updated`, so they agree on a new order. `fields` are
  // spread last and can replace any default, even the id.
  const now = daysAgo(0);
  const order: Order = {
    ownerId: owner.record.user_id,
    record: {
      id: nextId(state),
      status: 'ORDER_DRAFT',
      created: now,
      updated: now,
      deleted: null,
      accepted: null,
      out_of_draft_date: null,
      confirmed_to_open: 'none',
      pickpoint_id: 0,
      comments: [],
      actual_urls: '[]',
      external_ad: '',
      tariff_description: '',
      ...fields,
    },
  };
  // The key is read from the finished record, so an order given the id 501 is also found under
  // 501.
  state.orders.set(order.record.id, order);
  return order;
}

/**
 * Only these keys are copied from the order to the point. The order's own `id`, `status` and
 * `comments` must stay off the list, or they would overwrite the point's.
 */
const FIELDS_OF_POINT = [
  'country',
  'description',
  'timetable',
  'area',
  'stock_area',
  'dressing_rooms_count',
  'is_branded',
  'type_point',
  'tariff_description',
  'external_ad',
];

/** The order becomes a working point of its owner. The point that it moves from, if any, stops working. */
export function openOrderedPoint(state: State, { ownerId, record }: Order) {
  // Missing parts of the address are dropped before joining. The keys after the spread need
  // conversion: coordinates become strings, and file paths get the origin placeholder. The search
  // includes the opening quote, so only an address that begins with `/samples/` is changed, as in
  // `"/samples/video.mp4"`.
  const point = addPoint(state, [record.city_name, record.street, record.house].filter(Boolean).join(', '), {
    ...Object.fromEntries(Object.entries(record).filter(([key]) => FIELDS_OF_POINT.includes(key))),
    latitude: String(record.latitude),
    longitude: String(record.longitude),
    actual_urls: record.actual_urls.replaceAll('"/samples/', `"${OWN_ADDRESS}/samples/`),
    created: daysAgo(0),
    branded_date: record.is_branded ? daysAgo(0) : null,
  });
  point.workload = 0;
  // Computed once the point exists, because the formula takes `limit_coef` from the point's record
  // as well as the area. An area of 45 passes one bound, so 45 × 17 = 765 goods for a coefficient
  // of 1.
  point.record.shk_limit = goodsLimitOf(point);
  const owner = state.users.get(ownerId);
  // An unknown owner is not an error: the point is still opened, but nobody receives the role.
  if (owner) giveRole(owner, point, 'PERM_OWNER', true);
  // Matched by `external_id`, not by `id`. The old point stays in the map and is only switched
  // off.
  for (const old of state.points.values()) if (old.record.external_id === record.ex_pickpoint_id) old.record.is_active = false;
  // Changes the stored record in place, so whoever holds the order sees the new status and the
  // link to the point.
  Object.assign(record, { status: 'ORDER_PICKPOINT_CREATED', pickpoint_id: point.record.id, updated: daysAgo(0) });
}

/**
 * The rate stands both as a number and inside the first line of text, so the two have to be
 * changed together. The sample orders use the first entry.
 */
export const TARIFFS = [
  { type_point: 'TYPE_POINT_8', tariff: 4.5, lines: ['Тариф 4.5% от оборота', 'Выплата раз в неделю'] },
  { type_point: 'TYPE_POINT_28', tariff: 2.4, lines: ['Тариф 2.4% от оборота', 'Выплата раз в неделю'] },
] as const;

export const NOT_PAID = 'PickpointOrderCheckStatusNotPaid';

/** How long an order waits for its guarantee fee. */
export const PAYMENT_TIME_MS = 30 * 60_000;

export const GUARANTEE_FEE = { sum_rub: 10000, currency: 'RU' };

/** What the operator asks of an owner before an order is reviewed. */
export const ownerTermsOf = kept(() => ({ hasPassportPhoto: true, paysFee: false }));

/**
 * What is known of an order beside its record. Each question takes the next of `codeStatuses`; with none left, nothing has happened.
 * Each question about a payment takes the next of `payments`, and the last one stays. Without any, the payment's page was left or never opened.
 */
export const progressOf = kept(() => ({
  payments: [] as string[],
  codeStatuses: [] as string[],
  codes: [] as string[],
  furniture: 'FURNITURE_ORDER_SCHEME_SELF',
  referralCode: '',
  messages: [] as { message: string; created_at: string; file_url: string[] }[],
}));

/**
 * Each type becomes one public photo in `filledIn`. It also goes into the query, which makes the
 * seven addresses differ although they share one file.
 */
const PHOTO_TYPES = [
  'generalPhoto',
  'nightlyGeneralPhoto',
  'clientAreaPhoto',
  'fittingRoomsPhoto',
  'bracketPhoto',
  'surveillanceInWarehousePhoto',
  'warehouseAreaPhoto',
];

/** The fields with which an order passes every check of the form. The list puts the server's address before the files. */
export const filledIn = (): Partial<OrderRecord> => ({
  description:
    'Отдельный вход с торца дома, со стороны остановки. От перекрёстка идите вдоль аптеки около ста метров, пункт будет справа, под фиолетовой вывеской.',
  actual_urls: JSON.stringify([
    ...PHOTO_TYPES.map((type) => ({ type, url: `/samples/photo.png?${type}`, isPublic: true })),
    { type: 'btiDocument', url: '/samples/document.pdf?plan' },
    { type: 'leaseDocument', url: '/samples/document.pdf?lease' },
    { type: 'video', url: '/samples/video.mp4', format: 'mp4', name: 'Прогулка' },
  ]),
  subsidy_hex_type: 'SUBSIDY_HEX_TYPE_GUARANTEED_INCOME',
});

/**
 * Meant to be spread into a row, where its single comment replaces the empty list that `addOrder`
 * starts with.
 */
const review = (comment: string) => ({ comments: [{ comment, dt: daysAgo(1), send_by: 'ADMIN' }] });

/** One order of each status, numbered from 501. The cancelled one is deleted. */
export function addOrderOfEachStatus(state: State, owner: User) {
  // The position of a row sets its id and its dates: the first is 501 and the last 513. A row
  // inserted in the middle renumbers all that follow. The fields in the third place win over the
  // common ones below, which is how the draft loses its `out_of_draft_date`.
  const rows: [status: string, address: string, fields?: Partial<OrderRecord>][] = [
    ['ORDER_DRAFT', 'Тверь, ул. Советская, 7', { out_of_draft_date: null, tariff_description: '' }],
    ['ORDER_WAITING_QR_CODE_PAYMENT', 'Рязань, ул. Почтовая, 58'],
    ['ORDER_CREATED', 'Калуга, ул. Кирова, 21', filledIn()],
    ['ORDER_ACCEPTED', 'Ярославль, ул. Свободы, 33'],
    ['ORDER_REMARK', 'Владимир, ул. Гагарина, 5', { ...filledIn(), ...review('На фото не видна входная группа') }],
    ['ORDER_PICKPOINT_READY_ACTIVATE', 'Кострома, пр-т Мира, 14', { ...filledIn(), accepted: daysAgo(8), confirmed_to_open: 'true' }],
    ['ORDER_REMARK_FROM_CREATED', 'Иваново, ул. Садовая, 3', { ...filledIn(), ...review('Приложите план БТИ') }],
    ['ORDER_REMARK_FROM_PAYMENT', 'Смоленск, ул. Николаева, 19', review('Платёжное поручение не читается')],
    ['13', 'Брянск, ул. Фокина, 40', review('В платёжном поручении другая сумма')],
    ['ORDER_NOT_PAID_BY_QR_CODE', 'Орёл, ул. Московская, 26'],
    ['ORDER_DECLINED', 'Липецк, ул. Зегеля, 9', review('Рядом уже работает пункт выдачи')],
    ['ORDER_CANCELED', 'Курск, ул. Радищева, 60', { deleted: daysAgo(10) }],
    ['ORDER_PICKPOINT_CREATED', 'Тула, пр-т Ленина, 85', { accepted: daysAgo(12), confirmed_to_open: 'true', pickpoint_id: 3 }],
  ];
  const hours = { open: '09:00', close: '21:00' };
  rows.forEach(([status, address, fields], index) => {
    // An address must have exactly this form, city, street and house parted by a comma and a
    // space, since the pieces are taken by position.
    const [city_name, street, house] = address.split(', ');
    // The offsets keep the dates in sequence for each row: the fifth was created 7 days ago, left
    // the draft 6 days ago and was updated 4 days ago.
    const order = addOrder(state, owner, {
      id: 501 + index,
      status,
      created: daysAgo(index + 3),
      updated: daysAgo(index),
      out_of_draft_date: daysAgo(index + 2),
      country: 'RU',
      district: '',
      city_name,
      street,
      house,
      latitude: '56.859',
      longitude: '35.912',
      description: 'Отдельный вход с торца дома',
      timetable: JSON.stringify({ daily: hours, sat: hours, sun: hours }),
      area: 45,
      stock_area: 28,
      celling_height: 2.8,
      dressing_rooms_count: 3,
      is_branded: true,
      description_pickpoint_type: 'Orvellamark',
      type_point: TARIFFS[0].type_point,
      tariff_description: JSON.stringify(TARIFFS[0].lines),
      ...fields,
    });
    if (status === 'ORDER_WAITING_QR_CODE_PAYMENT') {
      // Counted from the moment the state is filled, so the payment window opens with the reset.
      order.payBefore = Date.now() + PAYMENT_TIME_MS;
      // Successive questions get these answers in turn: none, three times not paid, then paid. The
      // last answer stays for further questions.
      progressOf(order).payments = ['CHECK_STATUS_NONE', NOT_PAID, NOT_PAID, NOT_PAID, 'CHECK_STATUS_PAID'];
    }
    // Adds a message kept in the order's progress, apart from the review comment in its record.
    if (status === 'ORDER_REMARK')
      progressOf(order).messages = [
        { message: 'Снимите вход с тротуара, чтобы была видна вывеска', created_at: daysAgo(0.5), file_url: [] },
      ];
  });
}
