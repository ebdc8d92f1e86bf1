import { CodeWatcher } from './CodeWatcher';

const FRAME_MS = 50;

/** A code, and from when until when the camera sees it. Those that begin with "?" are not valid. */
type Showing = [code: string, from: number, until: number];

const takes = (ms: number, result?: boolean) => () => new Promise((done) => setTimeout(() => done(result), ms));

async function film(showings: Showing[], handler: () => unknown = () => {}) {
  const events = { handed: [] as string[], seen: [] as string[], held: [] as string[] };
  const start = Date.now();
  const note = (list: string[]) => (code?: string) => list.push(`${code ?? 'none'}@${Date.now() - start}`);
  const watcher = new CodeWatcher(() => ({
    isValid: (code) => !code.startsWith('?'),
    onHeld: note(events.held),
    onSeen: note(events.seen),
    onSeenLocked(code) {
      note(events.handed)(code);
      return handler();
    },
  }));
  for (let now = 0; now < 12_000; now += FRAME_MS) {
    for (const [code, from, until] of showings) if (from <= now && now <= until) watcher.report(code);
    await jest.advanceTimersByTimeAsync(FRAME_MS);
  }
  return events;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// biome-ignore format: a table
const cases: [name: string, showings: Showing[], handed: string[], handler?: () => unknown][] = [
  ['a code that stays in view goes once', [['A', 0, 10_000]], ['A@0']],
  ['also when the handler answers true', [['A', 0, 10_000]], ['A@0'], takes(200, true)],
  ['a gap under a second is no leaving', [['A', 0, 4000], ['A', 4950, 9000]], ['A@0']],
  ['after a longer gap it goes again', [['A', 0, 4000], ['A', 5050, 9000]], ['A@0', 'A@5050']],
  ['back during the lock, it goes when that opens', [['A', 0, 100], ['A', 2000, 9000]], ['A@0', 'A@3000']],
  ['the next code is not lost to the lock', [['A', 0, 500], ['B', 600, 9000]], ['A@0', 'B@3000']],
  ['unless it is taken away before', [['A', 0, 500], ['B', 600, 2900]], ['A@0']],
  ['the lock counts from the end of the handler', [['A', 0, 500], ['B', 600, 9000]], ['A@0', 'B@7000'], takes(4000)],
  ['a failed handler opens the lock too', [['A', 0, 500], ['B', 600, 9000]], ['A@0', 'B@3000'], () => Promise.reject(new Error())],
  ['two codes in view go once each', [['A', 0, 11_000], ['B', 0, 11_000]], ['A@0', 'B@3000']],
  ['a refused code closes no lock', [['?', 0, 9000], ['A', 500, 600]], ['A@500']],
];

for (const [name, showings, handed, handler] of cases)
  test(name, async () => expect((await film(showings, handler)).handed).toEqual(handed));

test('only changes are told: a code is held for a second after its last report, and seen without the lock', async () => {
  const { held, seen } = await film([
    ['A', 0, 500],
    ['B', 600, 1000],
    ['?', 3000, 5000],
  ]);
  expect(held).toEqual(['A@0', 'B@600', 'none@2000', '?@3000', 'none@6000']);
  expect(seen).toEqual(['A@0', 'B@600']);
});

test('a true answer clears the held code at once', async () => {
  expect((await film([['A', 0, 100]], takes(200, true))).held).toEqual(['A@0', 'none@200']);
});
