import type { OutgoingRequest } from '../intercept';

export type HostKind =
  | 'base'
  | 'main'
  | 'shard'
  | 'pickpoint'
  | 'auth'
  | 'logistics'
  | 'tickets'
  | 'balance'
  | 'stageBalance'
  | 'rating'
  | 'bundler'
  | 'bundlerFromEmulator'
  | 'example'
  | 'pushTokens';

/** Whole addresses without a closing "/": in a browser the hosts may be paths of one origin. */
export type Hosts = Record<HostKind, string>;

export interface Handler {
  method: 'GET' | 'POST';
  host: HostKind;
  /** A segment `:name` stands for any segment, `s:name` for any that goes on after an "s". */
  path: string;
  /** Query keys without which the answer is 404. */
  needs?: string[];
  answer: object | boolean | ((request: OutgoingRequest) => unknown);
  logs?: boolean;
}

/** The body is text, so that no store can change a data set. */
export type MockAnswer = { status: number; body: string; handler: Handler };

/** The query as it was sent, with its "?". */
export const queryText = (url: string) => /^[^?#]*(\?[^#]*)/.exec(url)?.[1] ?? '';

export const queryValue = (url: string, key: string) => new URLSearchParams(queryText(url)).get(key);

function fitsPath(pattern: string, path: string) {
  const [wanted, given] = [pattern.split('/'), path.split('/')];
  return (
    wanted.length === given.length &&
    given.every((segment, index) => {
      const [start = '', parameter] = wanted[index]?.split(':') ?? [];
      return parameter ? segment.startsWith(start) && segment.length > start.length : segment === start;
    })
  );
}

/** The answer of the first handler that fits, or nothing. */
export function answerRequest(handlers: Handler[], hosts: Hosts, request: OutgoingRequest): MockAnswer | undefined {
  const address = request.url.replace(/[?#].*/, '');
  const handler = handlers.find(
    ({ method, host, path }) =>
      method === request.method && address.startsWith(hosts[host]) && fitsPath(path, address.slice(hosts[host].length)),
  );
  if (!handler) return undefined;
  const { needs = [], answer } = handler;
  if (!needs.every((key) => queryValue(request.url, key))) return { status: 404, body: '', handler };
  return { status: 200, body: JSON.stringify(typeof answer === 'function' ? answer(request) : answer), handler };
}
