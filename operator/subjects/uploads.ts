import { randomUUID } from 'node:crypto';
import { typeOf } from '../files';
import { Answer, type Call, openRoute, refuse, route } from '../route';
import type { State, Upload } from '../state';

type Chunk = { uuid?: string; chunk_num: number; entity_type: number; entity_id?: number | string; total_size: number; chunk: string };

const TICKET = 5;
const PAPERS = [8, 9];

const ENDINGS: Record<string, string> = {
  'video/quicktime': 'mov',
  'text/plain': 'txt',
  'application/msword': 'doc',
  'application/vnd.ms-excel': 'xls',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
};

/** The prefix names either a media type or the ending itself. */
function begin(state: State, { chunk, entity_type, entity_id }: Chunk): Upload {
  const type = /^data:([\w.+/-]+);base64,/.exec(chunk)?.[1] ?? refuse(400, 'Не указан тип файла');
  const uuid = randomUUID();
  const name = `${uuid}.${ENDINGS[type] ?? type.split('/').pop()}`;
  const upload = { uuid, name, entityType: entity_type, entityId: entity_id, chunks: [], received: 0 };
  state.uploads.set(uuid, upload);
  return upload;
}

/** Complete once the characters received reach the announced size; a photo announces less than its one chunk holds. */
function receive({ state, body, origin }: Call<Chunk>, addressKey: string, isRightRoute: boolean) {
  if (!isRightRoute) refuse(400, 'Файлы этого типа загружаются по другому адресу');
  const upload = body.uuid === undefined ? begin(state, body) : (state.uploads.get(body.uuid) ?? refuse(400, 'Загрузка не найдена'));
  if (upload.bytes || body.chunk_num !== upload.chunks.length) refuse(400, 'Неверный номер части файла');
  upload.chunks.push(body.chunk);
  upload.received += body.chunk.length;

  const answer = { uuid: upload.uuid, chunk_num: body.chunk_num, uploaded_size: upload.received };
  if (upload.received < body.total_size) return answer;
  const text = upload.chunks
    .splice(0)
    .join('')
    .replace(/^[^,]*,/, '');
  const bytes = Buffer.from(text, 'base64');
  // The decoder passes over whatever it does not understand.
  if (bytes.toString('base64') !== text) refuse(400, 'Файл повреждён');
  upload.bytes = bytes;
  return { ...answer, [addressKey]: `${origin}/upload/files/${upload.name}` };
}

const inHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const uploads = [
  route<Chunk>('POST base /api/v2/file/upload', (call) => receive(call, 'image_url', ![TICKET, ...PAPERS].includes(call.body.entity_type))),
  route<Chunk>('POST upload /api/upload', (call) => receive(call, 'image_url', PAPERS.includes(call.body.entity_type))),
  route<Chunk>('POST tickets /api/v2/common/upload', (call) => receive(call, 'url', true)),

  openRoute('GET upload /files/{name}', ({ state, params: { name = '' } }) => {
    const bytes = state.uploads.get(name.split('.')[0] ?? '')?.bytes ?? refuse(404, 'Файл не найден');
    return new Answer(200, bytes, typeOf(name));
  }),

  openRoute('GET main /assets/download-file.html', ({ query }) => {
    const url = query.get('url') ?? '';
    if (!/^https?:\/\//.test(url)) refuse(400, 'Неверный адрес файла');
    const name = inHtml(query.get('file-name') ?? '');
    const page = `<!doctype html><meta name="viewport" content="width=device-width"><title>${name}</title><a href="${inHtml(url)}" download="${name}">Скачать ${name}</a>`;
    return new Answer(200, page, 'text/html; charset=utf-8');
  }),
];
