import { refuse, route } from '../route';

export const queue = [
  route<{ text?: string }>('POST base /api/v2/send-alert', ({ state, body }) => {
    state.queueReports.alerts.push(body.text || refuse(400, { data: [{ key: 'text', value: 'REQUIRED' }] }));
    return { data: true };
  }),

  route<{ count: number; data: string; pickpoint_id: number }>('POST base /api/v2/send-delivery-queue', ({ state, body }) => {
    const items: unknown[] = JSON.parse(body.data);
    if (items.length !== body.count) refuse(400, 'Число записей не совпадает');
    state.queueReports.snapshots.push({ pickpoint_id: body.pickpoint_id, items });
    return { data: true };
  }),
];
