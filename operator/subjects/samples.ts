import { join } from 'node:path';
import { fileAnswer } from '../files';
import { openRoute, refuse } from '../route';

const folder = join(__dirname, '../samples');

/** Something for links and file views to show: `photo.png`, `video.mp4`, `document.pdf` and `page.html`. */
export const samples = [
  openRoute('GET samples /{name}', ({ params }) => fileAnswer(folder, params.name ?? '') ?? refuse(404, 'Файл не найден')),
];
