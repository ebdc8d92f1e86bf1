import { daysAgo } from '../data/build';
import { chargedItem, currencyOf, times } from '../data/money';
import { type Call, pointsOf, refuse, route } from '../route';
import type { Point } from '../state';

const OPERATIONS = [
  { id: 1, name: 'Вознаграждение за выдачу', summ: 4820.5, description: '' },
  { id: 2, name: 'Удержание за брак', summ: -150.5, description: 'Товар вернулся на склад с загрязнением' },
  { id: 3, name: 'Доплата за быструю приёмку', summ: 312, description: '' },
  { id: 4, name: 'Удержание за подмену товара', summ: -2790, description: 'Вложение не совпало с карточкой товара' },
];

const PAID_OUT = 3;
/** Of the latest requests; the older ones were all paid out. */
const WITHDRAWAL_STATUSES = [PAID_OUT, 100, 0, 1, 4, 2];

const countryOf = ({ query }: Call<unknown>) => query.get('country') ?? 'RU';

const pointsInCountry = (call: Call<unknown>) => pointsOf(call.state, call.user).filter(({ record }) => record.country === countryOf(call));

const sumOf = (rows: { summ: number }[]) => rows.reduce((sum, { summ }) => sum + summ, 0);

/** Two a day. An id is the point's id followed by three digits. */
const transactionsOf = ({ record }: Point) =>
  times(7, (round) =>
    OPERATIONS.map(({ name, summ, description }, kind) => {
      const place = round * OPERATIONS.length + kind;
      return {
        operation_id: record.id * 1000 + place,
        summ: summ * record.id + Math.sign(summ) * round * 10,
        currency: currencyOf(record.country),
        created: daysAgo(place / 2 + (record.id - 1) * 0.3),
        operation_type: name,
        description,
        pickpoint_id: record.external_id,
      };
    }),
  ).flat();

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
    .flatMap(transactionsOf)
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
    summ: sumOf(pointsInCountry(call).flatMap(transactionsOf)),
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
    const { summ, currency } = transactionsOf(point)[id % 1000] ?? refuse(404, 'Транзакция не найдена');
    return {
      data: times(2, (place) => {
        const { shk, vendor_code, model_code, price, info } = chargedItem(point, (id % 1000) * 2 + place);
        const { name, brand, color, goods_size: goodsSize, pics_cnt: picsCnt } = info;
        const known = { scanned_code: String(shk + 9_000_000_000), info: JSON.stringify({ name, brand, color, goodsSize, picsCnt }) };
        return { shk, vendor: vendor_code, model: model_code, price, currency, balance: summ / 2, ...(place === 0 && known) };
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
