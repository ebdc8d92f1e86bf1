import { filler, runs } from './build';

const PRAISE = 'Очень удобный пункт: чисто, светло, очереди нет, а заказ приносят за минуту. ';

const feedback = (id: number, stars: number, comment: string, differences: object = {}) => ({
  id,
  stars,
  comment,
  rateDt: '2023-10-02T12:00:00Z',
  weight: 1,
  photos: [],
  employeeId: 102,
  userId: 1002,
  goods: [{ id: 3, name: 'Кружка', price: 150 }],
  reasons: [321],
  canBeChallenged: false,
  ...differences,
});

export const feedbackMockData = (picture: string) => ({
  data: [
    feedback(1, 5, filler(PRAISE, 422), {
      rateDt: '2023-10-01T12:00:00Z',
      weight: 1.22,
      photos: runs([picture, 8]),
      employeeId: 101,
      userId: 1001,
      goods: [
        { id: 1, name: 'Блокнот', price: 100 },
        { id: 2, name: 'Зонт', price: 200 },
      ],
      reasons: [319, 320],
      canBeChallenged: true,
    }),
    feedback(2, 4, filler(PRAISE, 1144)),
    feedback(3, 4, 'Хороший опыт, но есть небольшие недочеты.'),
    feedback(4, 2, ''),
    feedback(5, 1, '', { reasons: [] }),
  ],
  total: 2,
  max_last_id: 2,
});
