import { daysAgo } from '../data/build';
import { chargedItem, currencyOf, times } from '../data/money';
import { route, routeOfTokenPoint } from '../route';
import type { Point } from '../state';

const day = (age: number) => daysAgo(age).slice(0, 10);

const row = (name: string, sum: number, color: 'None' | 'Green' | 'Red', desc = '') => ({ name, sum, color: `PaymentColor${color}`, desc });

/** The last five weeks, an old range, and a month as it was named before there were ranges. */
const periods = () => [...times(5, (week) => `${day(7 * week + 13)}_${day(7 * week + 7)}`), '2023-11-01_2023-11-15', '1023'];

function payout({ record }: Point, period: string, place: number) {
  const [reward, bonus, held] = [40_000 + 1000 * record.id + 350 * place, 620.5 * record.id, 900 * record.id];
  const total = reward + bonus - held;
  const own = {
    pickpoint_id: record.id,
    data: [{ name: 'Итог', sum: total }],
    down: [
      row('К выплате', total, 'None'),
      row('Выдача заказов', reward, 'None', 'Оборот за период, умноженный на тариф'),
      row('Доплаты', bonus, 'Green'),
      row('Удержания', held, 'Red', 'Брак и подмены'),
    ],
  };
  const recalculation = { pickpoint_id: 0, data: [{ name: 'Итог', sum: 480 }], down: [row('Пересчет', 480, 'Green')] };
  const pickpoints = place === 1 ? [own, recalculation] : [own];
  return { period, period_description: '', count_pickpoint: 1, sum: total + (place === 1 ? 480 : 0), pickpoints };
}

export const payouts = [
  // The balance ticket asks with the token of the point chosen in its form.
  routeOfTokenPoint('GET base /api/v3/mobile/payments', ({ point }) => ({
    currency: currencyOf(point.record.country),
    data: periods().map((period, place) => payout(point, period, place)),
  })),

  route('GET base /api/v2/mobile/payments/hold-details/{period}', ({ point, params }) => {
    const detalization = [620.5, 600, 300].map((sum, place) => {
      const { shk, info, vendor_code, model_code, barcode } = chargedItem(point, 3 * (periods().indexOf(params.period ?? '') + 1) + place);
      return {
        pickpoint_id: point.record.id,
        type: place === 0 ? 'DETALIZATION_PAY' : 'DETALIZATION_HOLD',
        shk,
        sum: sum * point.record.id,
        reason: place === 1 ? 'Товар повреждён при хранении' : '',
        info: { ...info, shk_code: shk, vendor_code, model_code, barcode },
      };
    });
    return { data: [{ detalization }] };
  }),
];
