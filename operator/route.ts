import type { IncomingHttpHeaders } from 'node:http';
import type { Point, State, Token, User } from './state';

/** What every handler is given. */
export type OpenCall<Body> = {
  state: State;
  body: Body;
  query: URLSearchParams;
  /** The values of the `{name}` places of the path. */
  params: Record<string, string | undefined>;
  headers: IncomingHttpHeaders;
  /** The address under which the caller reaches this server, for the links in an answer. */
  origin: string;
  /** The shard that the address names, if it names one. */
  shard?: number;
};

/** A call with a valid token. Reading `point` refuses a call that names no point of the user, or comes to another shard. */
export type Call<Body> = OpenCall<Body> & { user: User; token: Token; readonly point: Point };

/** Method, host and path. The host `base` is the current shard, or the main host before the application has chosen one. */
type Address = `${'GET' | 'POST' | 'DELETE'} ${string} /${string}`;

export type Route = { method: string; host: string; pattern: RegExp; handle: (call: OpenCall<never>) => unknown };

/** An answer that is not JSON with status 200. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body: string | Buffer = '',
    readonly type = 'application/json',
  ) {}
}

/** Ends the call with an error status; `error` is a text, or a record with `message` and `data`. */
export function refuse(status: number, error: string | object): never {
  throw new Answer(status, JSON.stringify({ error }));
}

/** A call that anybody may make. */
export function openRoute<Body = unknown>(address: Address, handle: (call: OpenCall<Body>) => unknown): Route {
  const [method = '', host = '', path = ''] = address.split(' ');
  const source = path.replaceAll('.', '\\.').replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
  return { method, host, pattern: new RegExp(`^${source}$`), handle };
}

/** A call of a signed-in user. */
export function route<Body = unknown>(address: Address, handle: (call: Call<Body>) => unknown): Route {
  return openRoute<Body>(address, (call) => {
    const { state, headers, shard } = call;
    const token = validToken(state, 'access', headers['x-token']);
    const user = token && state.users.get(token.session.userId);
    if (!token || !user) return refuse(401, 'Требуется авторизация');

    const externalId = Number(headers['x-pickpoint-external-id']);
    const tokenPoint = token.pointId === undefined ? undefined : state.points.get(token.pointId);
    if (tokenPoint && externalId && tokenPoint.record.external_id !== externalId) refuse(403, 'Токен выдан для другого ПВЗ');

    const namedPoint = () => {
      const point = pointsOf(state, user).find(({ record }) => record.external_id === externalId) ?? refuse(403, 'ПВЗ не выбран');
      return shard === undefined || shard === point.record.shard ? point : refuse(421, 'ПВЗ обслуживается другим сервером');
    };
    // Not a getter beside the spread: under Babel, as in the unit tests, that one would be read at once.
    return handle(Object.defineProperty({ ...call, user, token }, 'point', { get: namedPoint }) as Call<Body>);
  });
}

/** A call that may carry the token of another point than the current one, and is then answered for the token's point. */
export function routeOfTokenPoint<Body = unknown>(address: Address, handle: (call: Call<Body>) => unknown): Route {
  const { handle: signedIn, ...rest } = route(address, handle);
  return {
    ...rest,
    handle: (call) => {
      const point = call.state.points.get(validToken(call.state, 'access', call.headers['x-token'])?.pointId ?? 0);
      return signedIn(
        point ? { ...call, headers: { ...call.headers, 'x-pickpoint-external-id': String(point.record.external_id) } } : call,
      );
    },
  };
}

export function validToken(state: State, kind: Token['kind'], text: unknown) {
  const token = state.tokens.get(String(text).split(';')[0] ?? '');
  const fits = token?.kind === kind || (kind === 'ws' && token?.opensSocket);
  return fits && token?.session.active ? token : undefined;
}

export function pointsOf(state: State, user: User): Point[] {
  const ids = new Set(user.record.roles.map((role) => role.pickpoint_id));
  return [...ids].flatMap((id) => state.points.get(id) ?? []);
}

/** The point with this id, if the user has a role there. */
export function ownPoint(state: State, user: User, id: unknown): Point {
  return pointsOf(state, user).find(({ record }) => record.id === Number(id)) ?? refuse(403, 'Нет доступа к этому ПВЗ');
}
