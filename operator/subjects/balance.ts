import { daysAgo } from '../data/build';
import { chargedItem, currencyOf, defectiveItem, replacedItem, times } from '../data/money';
import { type Call, pointsOf, refuse, route } from '../route';
import type { Point } from '../state';

type Operation = { id: number; name: string; description: string; summ?: number; itemsOf?: (point: Point, round: number) => Item[] };
type Item = ReturnType<typeof chargedItem>;

/** The places of the replaced items for which money was held, two for each deduction. */
const HELD_REPLACEMENTS = [
  [1, 3],
  [0, 5],
];

/** A deduction names its items, so that the owner finds them where he can dispute them. It takes their price. */
const OPERATIONS: Operation[] = [
  { id: 1, name: 'Вознаграждение за выдачу', summ: 14_820.5, description: '' },
  {
    id: 2,
    name: 'Удержание за брак',
    description: 'Товар вернулся на склад с загрязнением',
    itemsOf: (point, round) => times(2, (place) => defectiveItem(point, round * 2 + place)),
  },
  { id: 3, name: 'Доплата за быструю приёмку', summ: 312, description: '' },
  {
    id: 4,
    name: 'Удержание за подмену товара',
    description: 'Вложение не совпало с карточкой товара',
    itemsOf: (point, round) => (HELD_REPLACEMENTS[round] ?? []).map((place) => replacedItem(point, place)),
  },
];

const PAID_OUT = 3;
/** Of the latest requests; the older ones were all paid out. */
const WITHDRAWAL_STATUSES = [PAID_OUT, 100, 0, 1, 4, 2];

const countryOf = ({ query }: Call<unknown>) => query.get('country') ?? 'RU';

const pointsInCountry = (call: Call<unknown>) => pointsOf(call.state, call.user).filter(({ record }) => record.country === countryOf(call));

const sumOf = (rows: { summ: number }[]) => rows.reduce((sum, { summ }) => sum + summ, 0);

/** About two a day. An id is the point's id followed by three digits. */
const transactionsOf = (point: Point) =>
  times(7, (round) =>
    OPERATIONS.map(({ name, summ = 0, description, itemsOf }, kind) => {
      const place = round * OPERATIONS.length + kind;
      const { id, country, external_id } = point.record;
      const items = itemsOf?.(point, round) ?? times(2, (item) => chargedItem(point, place * 2 + item));
      const row = {
        operation_id: id * 1000 + place,
        summ: itemsOf ? -items.reduce((sum, { price }) => sum + price, 0) : summ * id + round * 10,
        currency: currencyOf(country),
        created: daysAgo(place / 2 + (id - 1) * 0.3),
        operation_type: name,
        description,
        pickpoint_id: external_id,
      };
      return { row, items };
    }),
  )
    .flat()
    .filter(({ items }) => items.length > 0);

const rowsOf = (point: Point) => transactionsOf(point).map(({ row }) => row);

function inPeriod(query: URLSearchParams, { created }: { created: string }) {
  const day = created.slice(0, 10);
  return day >= (query.get('filter.date_from') ?? day) && day <= (query.get('filter.date_to') ?? day);
}

function pageOf<Row>(rows: Row[], query: URLSearchParams, prefix = 'filter.') {
  const offset = Number(query.get(`${prefix}offset`));
  return rows.slice(offset, offset + Number(query.get(`${prefix}limit`)));
}

function transactionPage(points: Point[], query: URLSearchParams) {
  const type = OPERATIONS.find(({ id }) => id === Number(query.get('operation_type')));
  const rows = points
    .flatMap(rowsOf)
    .filter((row) => inPeriod(query, row) && (!type || row.operation_type === type.name))
    .sort((a, b) => a.created.localeCompare(b.created));
  if (query.get('sort_date') === 'DESC') rows.reverse();
  return { data: pageOf(rows, query), total_summ: sumOf(rows) };
}

export const balance = [
  route('GET balance /s{n}/api/v1/get-shard', (call) => ({ shard: countryOf(call) === 'RU' ? 1 : 2 })),

  route('GET balance /s{n}/api/v1/balance/user-countries', ({ state, user }) => ({
    countries: [...new Set(pointsOf(state, user).map(({ record }) => record.country))],
  })),

  route('GET balance /s{n}/api/v1/balance/owner', (call) => ({
    summ: sumOf(pointsInCountry(call).flatMap(rowsOf)),
    currency: currencyOf(countryOf(call)),
    pickpoints: pointsInCountry(call).map(({ record }) => ({ name: record.name, pickpoint_id: record.external_id })),
  })),

  route('GET balance /s{n}/api/v1/balance/owner/transactions', (call) => transactionPage(pointsInCountry(call), call.query)),

  route('GET balance /s{n}/api/v1/balance/pickpoint/{id}/transactions', (call) => {
    const point = pointsInCountry(call).find(({ record }) => record.external_id === Number(call.params.id));
    return transactionPage([point ?? refuse(403, 'Нет доступа к этому ПВЗ')], call.query);
  }),

  // The second item of each transaction comes without its description and scanned code.
  route('GET balance /s{n}/api/v1/balance/transaction/{id}/goods_list', (call) => {
    const id = Number(call.params.id);
    const point = pointsInCountry(call).find(({ record }) => record.id === Math.floor(id / 1000)) ?? refuse(404, 'Транзакция не найдена');
    const { row, items } = transactionsOf(point).find(({ row }) => row.operation_id === id) ?? refuse(404, 'Транзакция не найдена');
    return {
      data: items.map(({ shk, vendor_code, model_code, price, info }, place) => {
        const { name, brand, color, goods_size: goodsSize, pics_cnt: picsCnt } = info;
        const known = { scanned_code: String(shk), info: JSON.stringify({ name, brand, color, goodsSize, picsCnt }) };
        const balance = row.summ < 0 ? -price : row.summ / items.length;
        return { shk, vendor: vendor_code, model: model_code, price, currency: row.currency, balance, ...(place === 0 && known) };
      }),
    };
  }),

  route('GET balance /s{n}/api/v1/get-operations', () => ({ operations: OPERATIONS.map(({ id, name }) => ({ id, name })) })),

  route('GET balance /s{n}/api/v1/payment/debt-payment-qr', (call) => {
    const contract = countryOf(call) === 'RU' ? '2023-05-01 ИНН 1234567890' : '2024-02-12 ИНН 210987654321';
    return { qr_string: `ST00012|Name=RAROVER|Purpose=Возмещение убытков по договору от ${contract} без НДС` };
  }),

  route('GET balance /s{n}/api/v1/payment_request/list', ({ state, user, query }) => {
    const lowRated = pointsOf(state, user).slice(1, 2);
    const rows = times(45, (place) => ({
      id: 1542 - place,
      created: daysAgo(2 + place * 7),
      status: WITHDRAWAL_STATUSES[place] ?? PAID_OUT,
      summ: 128_400 - place * 1150,
      baned_pickpoints: (place === 0 ? lowRated : []).map(({ record }) => ({
        pickpoint_id: record.external_id,
        address: record.name,
        rate: 4.512,
      })),
      request_data: {
        payment_description: 'Вознаграждение по договору оферты',
        recipient_name: `ИП ${user.record.name}`,
        recipient_inn: '770000000082',
        recipient_bank_name: 'АО «Учебный банк»',
        recipient_bank_bik: '040000001',
        recipient_cor_account: '30101810000000000001',
        recipient_account: '40802810000000000002',
      },
    })).filter((row) => inPeriod(query, row));
    return { data: pageOf(rows, query), total_rows: rows.length };
  }),

  route('GET balance /s{n}/api/v1/pickpoint/tariff/history', ({ query }) => {
    const pointNumber = Number(query.get('pickpoint_id')) % 100;
    const rows = times(45, (place) => ({
      date_from: daysAgo(place * 7).slice(0, 10),
      percent: 0.0308 + (place % 5) * 0.0011,
      turnover: 1_234_567.6 * pointNumber - place * 9400,
      exp_percent: 0.015,
      exp_turnover: 310_000 - place * 2100,
    }));
    return { data: pageOf(rows, query, ''), total: rows.length };
  }),
];
