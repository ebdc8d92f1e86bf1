import { kept } from '../kept';
import { type Call, ownPoint, refuse, route } from '../route';

type Access = { url: string; login: string; password: string; description?: string };
type Cameras = { record?: Access & { id: number; created: string; updated: string; pickpoint_id?: number }; token?: string };

/** Of a point or an order. */
export const camerasOf = kept<Cameras>(() => ({}));

const VENDORS = [
  { id: 1, name: 'Облачный глаз' },
  { id: 2, name: 'ВидеоДозор' },
];

const ofPoint = ({ state, user, params }: Call<unknown>) => camerasOf(ownPoint(state, user, params.id));

function ofOrder({ state, user, params }: Call<unknown>) {
  const order = state.orders.get(Number(params.id));
  return order?.ownerId === user.record.user_id ? camerasOf(order) : refuse(403, 'Нет доступа к этой заявке');
}

function routesOf(path: string, find: (call: Call<unknown>) => Cameras) {
  return [
    route(`GET pickpoint /${path}/{id}`, (call) => ({ data: find(call).record ?? null })),

    route<Access>(`POST pickpoint /${path}/{id}`, (call) => {
      const { body, params } = call;
      const cameras = find(call);
      if (!body.url || !body.login || !body.password) refuse(400, 'Заполнены не все поля');
      const [id, now] = [Number(params.id), new Date().toISOString()];
      cameras.record = { id, created: now, ...cameras.record, ...body, updated: now, pickpoint_id: find === ofPoint ? id : undefined };
      return { camera: cameras.record };
    }),

    route<{ token: string; vendor: number }>(`POST pickpoint /${path}/token/{id}`, (call) => {
      if (!VENDORS.some(({ id }) => id === call.body.vendor)) refuse(400, 'Неизвестный видеосервис');
      find(call).token = call.body.token;
      return {};
    }),
  ];
}

export const cameras = [
  ...routesOf('api/v2/cameras', ofPoint),
  ...routesOf('api/v2/order/cameras', ofOrder),

  route('DELETE base /api/v2/cameras/token/{id}', (call) => {
    ofPoint(call).token = undefined;
    return {};
  }),

  // The camera services accept any token of eight characters or more.
  route('GET pickpoint /api/v2/manage/camera/token/check/{id}', (call) => {
    const { token = '' } = ofPoint(call);
    return { have_token: token !== '', is_valid: token.length >= 8 };
  }),

  route('GET pickpoint /api/v2/manage/camera/token/vendor/list', () => ({ vendor_list: VENDORS })),
];
