import { appendFileSync } from 'node:fs';

/** One line of the table that `npm run bench` prints: ours against a plain way of doing the same. */
export type Row = { name: string; ours: number; plain: number; unit: string; atMost: number };

export function report(row: Row) {
  if (process.env.BENCH_ROWS) appendFileSync(process.env.BENCH_ROWS, `${JSON.stringify(row)}\n`);
  else console.log(row);
}

type Measure = () => number | Promise<number>;

/** A busy machine only ever adds time, and at times to half of the rounds: a quarter of them is faster than this. */
const lowerQuartile = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 2] ?? Number.NaN;

/** Both sides, measured in turns so that the machine's moods meet both alike. */
export async function compare(measureOurs: Measure, measurePlain: Measure, rounds = 7) {
  const [ours, plain]: [number[], number[]] = [[], []];
  for (let round = 0; round < rounds; round++) {
    ours.push(await measureOurs());
    plain.push(await measurePlain());
  }
  return { ours: lowerQuartile(ours), plain: lowerQuartile(plain) };
}
