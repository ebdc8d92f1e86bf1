import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const escaped = (text: string) => text.replace(/[^ -~]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** The page's scripts that hold the text, as it is or with its Russian letters escaped, as the bundler writes them. */
function filesWith(build: string, text: string) {
  const folder = join(build, '_expo/static/js/web');
  return readdirSync(folder).filter((name) => {
    const script = readFileSync(join(folder, name), 'utf8');
    return script.includes(text) || script.includes(escaped(text));
  });
}

/** The names of the page's scripts that hold the text, without their hashes. */
export const scriptsWith = (build: string, text: string) => filesWith(build, text).map((name) => name.replace(/-\w+\.js$/, ''));

/** When the browser gets the text: with the scripts that the page names, in one that is fetched later, or never. */
export function arrivalOf(build: string, text: string) {
  const page = readFileSync(join(build, 'index.html'), 'utf8');
  const files = filesWith(build, text);
  if (!files.length) return 'never';
  return files.some((name) => page.includes(name)) ? 'at the start' : 'later';
}
