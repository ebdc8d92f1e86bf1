import { kept } from '../kept';
import { Answer, openRoute, refuse, route } from '../route';

/** A slide is its lines of text; `null` stands for the sample video. */
const STORIES = [
  { id: 1, color: '#0F766E', sign: '▶', slides: [null] },
  { id: 2, color: '#C2410C', sign: '★', slides: [['Рейтинг от 4,9 —', 'надбавка', 'к тарифу']] },
  {
    id: 3,
    color: '#5B21B6',
    sign: '✓',
    hasLink: true,
    slides: [
      ['Принимайте', 'коробки', 'под камерой'],
      ['Сначала коробка,', 'потом товары'],
    ],
  },
];

const marksOf = kept(() => new Map<number, { is_read?: boolean; current_grade?: number }>());
const storyOf = (id: unknown) => STORIES.find((story) => story.id === Number(id)) ?? refuse(404, 'История не найдена');

function mark(user: object, id: number, marks: object) {
  marksOf(user).set(storyOf(id).id, { ...marksOf(user).get(id), ...marks });
}

async function picture(width: number, height: number, color: string, fontSize: number, lines: string[]) {
  const texts = lines.map(
    (line, place) => `<text x="50%" y="${height / 2 + (place - lines.length / 2 + 0.8) * fontSize * 1.2}">${line}</text>`,
  );
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" fill="#FFF">
    <rect width="100%" height="100%" fill="${color}"/><circle cx="90%" cy="15%" r="${width * 0.45}" opacity=".12"/>
    <g font-family="sans-serif" font-weight="bold" font-size="${fontSize}" text-anchor="middle">${texts.join('')}</g>
  </svg>`;
  const { default: sharp } = await import('sharp');
  return new Answer(200, await sharp(Buffer.from(drawing)).png().toBuffer(), 'image/png');
}

export const stories = [
  route('GET quality /stories/mobile/v1/stories', ({ user, origin }) => ({
    data: STORIES.map(({ id, slides, hasLink }) => ({
      id,
      preview: `${origin}/quality/stories/${id}/preview.png`,
      blocks: slides.map((slide, place) => ({
        content: slide ? `${origin}/quality/stories/${id}/slides/${place}.png` : `${origin}/samples/video.mp4`,
        content_hls: '',
      })),
      link: hasLink ? `${origin}/samples/page.html` : '',
      current_grade: null,
      is_read: false,
      ...marksOf(user).get(id),
    })),
  })),
  route<{ id: number }>('POST quality /stories/mobile/v1/stories/close', ({ user, body }) => mark(user, body.id, { is_read: true })),
  route<{ id: number; grade: number }>('POST quality /stories/mobile/v1/stories/grade', ({ user, body: { id, grade } }) =>
    mark(user, id, { current_grade: [1, 2].includes(grade) ? grade : refuse(400, 'Неверная оценка') }),
  ),

  openRoute('GET quality /stories/{id}/preview.png', ({ params }) => {
    const { color, sign } = storyOf(params.id);
    return picture(192, 192, color, 96, [sign]);
  }),
  openRoute('GET quality /stories/{id}/slides/{place}.png', ({ params }) => {
    const { color, slides } = storyOf(params.id);
    return picture(540, 1106, color, 48, slides[Number(params.place)] ?? refuse(404, 'Кадр не найден'));
  }),
];
