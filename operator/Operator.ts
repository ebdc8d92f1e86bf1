import { type DataSet, dataSets } from './data';
import { type Fault, Faults } from './faults';
import { Notifier } from './notifier';
import { emptyState } from './state';

export type LoggedRequest = {
  method: string;
  /** The whole address behind the port, as it was sent. */
  url: string;
  host: string;
  shard?: number;
  path: string;
  query: Record<string, string>;
  /** Names in lower case. */
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
};

/** The demo may run for days; older entries give way. */
const LOG_LENGTH = 5000;
/** A chunk of an upload is a megabyte, so only the latest stay in the log. */
const LOGGED_CHUNKS = 8;

/** The state of one stand-in and the handles by which a test steers it. */
export class Operator {
  state = emptyState();
  /** Calls that no route answers. A journey that leaves one here fails. */
  unknown: string[] = [];
  readonly faults = new Faults();
  readonly notifier = new Notifier();
  private log: LoggedRequest[] = [];
  private withChunk: LoggedRequest[] = [];

  reset(dataSet: DataSet = 'livelyDay') {
    this.state = emptyState();
    dataSets[dataSet](this.state);
    this.unknown = [];
    this.log = [];
    this.withChunk = [];
    this.faults.clear();
    this.notifier.drop();
  }

  /** Drops, delays or refuses the next call whose address contains the text. */
  next(text: string, fault: Fault) {
    this.faults.add(text, fault);
  }

  /** The calls so far whose address contains the text, oldest first. */
  requests(text = '') {
    return this.log.filter(({ url }) => url.includes(text));
  }

  /** Ends the validity of the tokens of these kinds that were given out so far. */
  expireTokens(...kinds: ('access' | 'refresh' | 'ws')[]) {
    for (const [text, { kind }] of this.state.tokens) if (kinds.includes(kind)) this.state.tokens.delete(text);
  }

  record(request: LoggedRequest) {
    if (this.log.push(request) > LOG_LENGTH) this.log.shift();
    if ('chunk' in Object(request.body)) this.withChunk.push(request);
    for (const old of this.withChunk.splice(0, this.withChunk.length - LOGGED_CHUNKS)) old.body = { ...Object(old.body), chunk: '…' };
  }
}
