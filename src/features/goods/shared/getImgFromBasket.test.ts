import { getImgFromBasket } from './getImgFromBasket';

beforeAll(() => {
  process.env.EXPO_PUBLIC_HOST_PRODUCT_IMAGES = 'https://img-{NN}.example/';
});
afterAll(() => delete process.env.EXPO_PUBLIC_HOST_PRODUCT_IMAGES);

const hostOf = (nm: number) => /img-(\d+)/.exec(getImgFromBasket({ nm }))?.[1];

test.each([
  [144, '01', '02'],
  [720, '04', '05'],
  [1062, '06', '07'],
  [1656, '11', '12'],
  [2838, '17', '18'],
  [3054, '18', '01'],
])('at volume %i the host changes from %s to %s', (vol, before, after) => {
  expect([hostOf(vol * 100_000 - 1), hostOf(vol * 100_000)]).toEqual([before, after]);
});

test.each([
  [undefined, 1],
  [0, 1],
  [3, 3],
])('photo %s is the file %i', (picsCnt, file) => {
  expect(getImgFromBasket({ nm: 14_403_511, picsCnt })).toBe(`https://img-02.example/vol144/part14403/14403511/images/big/${file}.webp`);
});
