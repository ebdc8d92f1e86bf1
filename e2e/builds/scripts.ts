import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The names of the page's scripts that hold the text, without their hashes. */
export function scriptsWith(build: string, text: string) {
  const folder = join(build, '_expo/static/js/web');
  return readdirSync(folder)
    .filter((name) => readFileSync(join(folder, name), 'utf8').includes(text))
    .map((name) => name.replace(/-\w+\.js$/, ''));
}
