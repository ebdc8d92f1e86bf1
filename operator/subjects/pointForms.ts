import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { openRoute, route } from '../route';

const METRES_PER_DEGREE = 111_000;

/** What the forms of a point and of an order ask for while they are filled in. */
export const pointForms = [
  openRoute('GET main /assets/forbidden-words-in-description.json', () => ({ words: ['конкурент', 'маркетплейс', ''] })),

  route<{ lat: string; long: string; radius: number; limit: number }>('POST base /api/v2/pickpoint/list/radius', ({ state, body }) => {
    const [lat, long] = [Number(body.lat), Number(body.long)];
    const known = [...state.points.values()].map(({ record }) => ({
      id: record.id,
      lat: record.latitude,
      long: record.longitude,
      address: record.name,
    }));
    // Every point has somebody else's across the street.
    const others = known.map((point) => ({
      id: 9000 + point.id,
      lat: (Number(point.lat) + 0.0004).toFixed(3),
      long: (Number(point.long) + 0.001).toFixed(3),
      address: 'Соседний пункт выдачи',
    }));
    const metresTo = (point: { lat: unknown; long: unknown }) =>
      METRES_PER_DEGREE * Math.hypot(Number(point.lat) - lat, (Number(point.long) - long) * Math.cos((lat * Math.PI) / 180));
    return { data: [...known, ...others].filter((point) => metresTo(point) <= body.radius).slice(0, body.limit) };
  }),

  route('GET main /api/v2/manage/orders/images/{name}', () => ({
    file: `data:image/png;base64,${readFileSync(join(__dirname, '../samples/photo.png'), 'base64')}`,
  })),
];
