import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, resolve, sep } from 'node:path';
import { Answer } from './route';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
};

export const typeOf = (name: string) => types[extname(name)] ?? 'application/octet-stream';

/** The file at this path inside the folder, if there is one. */
export function fileAnswer(folder: string, path: string): Answer | undefined {
  const root = resolve(folder);
  const file = join(root, path);
  if (!file.startsWith(root + sep) || !existsSync(file) || !statSync(file).isFile()) return;
  return new Answer(200, readFileSync(file), typeOf(file));
}

/** An iPhone plays a video only from a server that hands it out by ranges. Anything but one range of a file is answered whole. */
export function requestedPart({ status, body }: Answer, range = '') {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (status !== 200 || typeof body === 'string' || !(from || to)) return { status, body };
  const size = body.length;
  const start = from ? Number(from) : Math.max(size - Number(to), 0);
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  if (start > end) return { status: 416, body: '', headers: { 'Content-Range': `bytes */${size}` } };
  const headers = { 'Accept-Ranges': 'bytes', 'Content-Range': `bytes ${start}-${end}/${size}`, 'Content-Length': end - start + 1 };
  return { status: 206, body: body.subarray(start, end + 1), headers };
}
