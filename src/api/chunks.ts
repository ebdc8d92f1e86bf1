import { errorText } from '@/helpers/errorText';
import { fileBytes } from '@/platform/fileBytes';
import type { OpenFile } from '@/platform/fileBytes.types';

/** The device could not hand over a file's content. */
export class FileReadError extends Error {}

/** Base64 text that is fetched piece by piece, so that a video never lies in memory whole. */
export interface Chunks {
  /** The characters of all pieces together. */
  length: number;
  count: number;
  read(index: number): string | Promise<string>;
}

export interface Chunk {
  uuid?: string;
  chunkNum: number;
  totalSize: number;
  chunk: string;
}

const TEXT_CHUNK_LENGTH = 1_000_000;

// Multiples of 3: only then do the blocks' base64 texts join into that of the whole file.
export const FILE_BLOCK_BYTES = 782_517;
export const TICKET_BLOCK_BYTES = (TEXT_CHUNK_LENGTH / 4) * 3;

export const dataPrefix = (fileType: string) => `data:${fileType.toLowerCase()};base64,`;

export const announcedSize = (chunks: Chunks, fileType: string) => dataPrefix(fileType).length + chunks.length;

export const divideBase64 = (text: string) =>
  Array.from({ length: Math.ceil(text.length / TEXT_CHUNK_LENGTH) }, (_, index) =>
    text.slice(index * TEXT_CHUNK_LENGTH, (index + 1) * TEXT_CHUNK_LENGTH),
  );

export function chunksOfText(text: string): Chunks {
  const pieces = divideBase64(text);
  return { length: text.length, count: pieces.length, read: (index) => pieces[index] ?? '' };
}

const readRange = (file: OpenFile, position: number, length: number) =>
  file.readBase64(position, Math.min(length, file.size - position)).catch((error) => Promise.reject(new FileReadError(errorText(error))));

export const chunksOfFile = (file: OpenFile, blockBytes: number): Chunks => ({
  length: 4 * Math.ceil(file.size / 3),
  count: Math.ceil(file.size / blockBytes),
  read: (index) => readRange(file, index * blockBytes, blockBytes),
});

export async function withFile<T>(address: string, work: (file: OpenFile) => Promise<T>): Promise<T> {
  const file = await fileBytes.open(address).catch((error) => Promise.reject(new Error(`Ошибка при чтении файла: ${errorText(error)}`)));
  if (!file) throw new Error('Такого файла не существует');
  return work(file).finally(file.close);
}

export const fileToBase64 = (address: string) => withFile(address, async (file) => (file.size ? readRange(file, 0, file.size) : ''));

/** One after another, at least one. Gives the answer to the last. */
export async function sendChunks<Answer extends { uuid?: string }>(
  chunks: Chunks,
  fileType: string,
  send: (chunk: Chunk) => Promise<Answer>,
) {
  const totalSize = announcedSize(chunks, fileType);
  let answer = await send({ chunkNum: 0, totalSize, chunk: dataPrefix(fileType) + (await chunks.read(0)) });
  const { uuid } = answer;
  for (let chunkNum = 1; chunkNum < chunks.count; chunkNum++)
    answer = await send({ uuid, chunkNum, totalSize, chunk: await chunks.read(chunkNum) });
  return answer;
}
