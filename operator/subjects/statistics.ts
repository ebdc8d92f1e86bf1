import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import { deliveriesOf } from '../data/acceptedCodes';
import { type Call, pointsOf, refuse, route } from '../route';

const ROUBLE = 643;
const MAX_STEPS = 1000;
const DIAGRAM_STEPS: Record<string, [unit: ManipulateType, days: number]> = {
  DIAGRAM_DAY: ['day', 1],
  DIAGRAM_WEEK: ['week', 7],
  DIAGRAM_MONTH: ['month', 30],
  DIAGRAM_YEAR: ['year', 365],
};

type Code = { balance: number };
const sumOf = (codes: Code[]) => codes.reduce((sum, { balance }) => sum + balance, 0);
const codesOf = (boxes: { codes: Code[] }[]) => boxes.flatMap(({ codes }) => codes);
const withSign = (codes: Code[], sign: number) => codes.filter(({ balance }) => Math.sign(balance) === sign);

const counts = (codes: Code[], prefix = '') => ({
  [`${prefix}count_goods_income`]: withSign(codes, 1).length,
  [`${prefix}count_goods_loss`]: withSign(codes, -1).length,
  [`${prefix}count_goods_zero`]: withSign(codes, 0).length,
});

const totals = (codes: Code[]) => ({ ...counts(codes, 'total_'), bonus: sumOf(withSign(codes, 1)), penalty: -sumOf(withSign(codes, -1)) });

const pointByExternalId = ({ state, user }: Call<unknown>, id: unknown) =>
  pointsOf(state, user).find(({ record }) => record.external_id === Number(id)) ?? refuse(403, 'Нет доступа к этому ПВЗ');

const dashedDay = (text: string | null) => (text && /^\d{4}-\d\d-\d\d$/.test(text) ? dayjs(text) : refuse(400, 'Неверная дата'));
const dottedDay = (text: string | null) => dashedDay(text?.includes('.') ? text.split('.').reverse().join('-') : null);
const askedDeliveries = (call: Call<unknown>) =>
  deliveriesOf(pointByExternalId(call, call.query.get('pickpoint_id')), dashedDay(call.query.get('day')));

function steps(from: Dayjs, to: Dayjs, unit: ManipulateType) {
  const days: Dayjs[] = [];
  for (let day = to; !day.isBefore(from) && days.length < MAX_STEPS; day = day.subtract(1, unit)) days.unshift(day);
  return days;
}

function upcoming(id: number, inDays: number, hour: number, boxes: number, isUnloaded = false) {
  const predicted = dayjs().startOf('day').add(inDays, 'day').hour(hour);
  return {
    delivery_id: id,
    predicted_unload_dt: { seconds: predicted.unix() },
    unload_date: isUnloaded ? { seconds: predicted.add(20, 'minute').unix() } : null,
    round_goods_count: boxes * 30,
    tares: Array.from({ length: boxes }, (_, number) => ({ tare_id: id * 100 + number })),
  };
}

export const statistics = [
  route('GET logistics /acceptance/api/v2/disabled-flag', ({ point }) => ({ is_enabled: true, upcoming_delivery: point.record.id !== 2 })),

  route('GET logistics /acceptance/api/v2/stat', (call) => {
    const deliveries = askedDeliveries(call);
    const allBoxes = deliveries.flatMap(({ boxes }) => boxes);
    const list = deliveries.map(({ type, name, boxes }) => ({
      type,
      name,
      box_count: boxes.length,
      ...counts(codesOf(boxes)),
      sum: sumOf(codesOf(boxes)),
      currency: ROUBLE,
    }));
    return {
      delivery_list: list.length > 0 ? list : undefined,
      total_box_count: allBoxes.length,
      ...totals(codesOf(allBoxes)),
      total_sum: sumOf(codesOf(allBoxes)),
      currency: ROUBLE,
    };
  }),

  route('GET logistics /acceptance/api/v2/stat-by-box', (call) => {
    const delivery = askedDeliveries(call).find(({ type }) => type === call.query.get('type'));
    return {
      acceptance_type: delivery?.name ?? '',
      list: delivery?.boxes.map(({ id, codes, start, deadline, end }) => ({
        box_id: id,
        acceptance_id: delivery.acceptanceId,
        goods_count: codes.length,
        balance: sumOf(codes),
        delivered: delivery.delivered,
        accept_start: start,
        deadline,
        accept_end: end,
      })),
    };
  }),

  route('GET logistics /acceptance/api/v2/stat-by-goods', (call) => {
    const { query } = call;
    const point = pointByExternalId(call, query.get('pickpointId'));
    for (const { boxes, delivered } of deliveriesOf(point, dayjs(query.get('acceptanceId')))) {
      const box = boxes.find(({ id }) => id === Number(query.get('boxId')));
      if (!box) continue;
      const list = box.codes.map(({ code, balance, accepted }) => ({
        scanned_code: code,
        balance,
        delivered,
        deadline: box.deadline,
        accepted,
      }));
      return { box_id: box.id, ...totals(box.codes), list };
    }
    return refuse(404, 'Коробка не найдена');
  }),

  route<{ pickpoint_ext_id: number[] }>('POST logistics /acceptance/api/v2/today_upcoming_deliveries', (call) => {
    const { record } = pointByExternalId(call, call.body.pickpoint_ext_id[0]);
    const busyDays = [upcoming(1, 0, 7, 4, true), upcoming(2, 0, 18, 6), upcoming(3, 1, 11, 5), upcoming(4, 2, 11, 3)];
    return { pickpoint_deliveries: record.id === 1 ? busyDays : [] };
  }),

  route('GET logistics /acceptance/api/v1/pickpoint/group/{id}', (call) => {
    pointByExternalId(call, call.params.id);
    return { accept_duration: 1200 };
  }),

  route('GET base /api/v3/mobile/transportbox/delivered-list', ({ point, query }) => {
    // The service writes the point's own clock time and marks it as universal time.
    const row = (time: Dayjs, boxes: { codes: Code[] }[]) => ({
      date: time.format('YYYY-MM-DDTHH:00:00[Z]'),
      count: boxes.length,
      shk_sum: codesOf(boxes).length,
    });
    const data = steps(dashedDay(query.get('date_from')), dashedDay(query.get('date_to')), 'day').flatMap((day) => {
      const deliveries = deliveriesOf(point, day).sort((a, b) => a.delivered.diff(b.delivered));
      if (query.get('group') === 'BY_HOUR') return deliveries.map(({ delivered, boxes }) => row(delivered, boxes));
      return deliveries.length > 0
        ? [
            row(
              day,
              deliveries.flatMap(({ boxes }) => boxes),
            ),
          ]
        : [];
    });
    return data.length > 0 ? { data } : {};
  }),

  route('GET balance /s{shard}/api/v1/pickpoint/goods/diagram', ({ point, query }) => {
    const [unit, days] = DIAGRAM_STEPS[query.get('period') ?? ''] ?? refuse(400, 'Неверный период');
    const share = query.get('status') === 'GOODS_RETURNED' ? 0.12 : 1;
    const price = query.get('type') === 'TYPE_COUNT' ? 1 : 870;
    const data = steps(dottedDay(query.get('dateFrom')), dottedDay(query.get('dateTo')), unit).map((day, index) => ({
      date: day.format('YYYY-MM-DD'),
      value: Math.round((140 + index * 4 + ((index * 7 + point.record.id) % 5) * 11) * days * share) * price,
    }));
    return { data, currency: '₽' };
  }),

  route('GET base /api/v2/pickpoint/goods/onway', () => ({
    data: [150, 90, 35].map((count, index) => ({
      date: dayjs()
        .add(index + 1, 'day')
        .format('DD.MM.YYYY'),
      count,
    })),
  })),
];
