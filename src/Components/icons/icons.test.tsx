import { readFileSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '@/helpers/colors';
import * as icons from '.';

const read = (file: string) => readFileSync(file).toString('hex');

test('every name is there, and only the four shared names repeat a picture', () => {
  const { BaseIcon, vectorIcon, ...named } = icons;
  const files = [...readFileSync(require.resolve('.'), 'utf8').matchAll(/'[./]+(assets\/[^']+)'/g)].map(([, file = '']) => file);
  const rasters = files.filter((file) => file.startsWith('assets/img/icons/'));

  expect(Object.values(named).filter(Boolean)).toHaveLength(265 + 10);
  expect(rasters).toHaveLength(230);
  expect(new Set(rasters.map(read)).size).toBe(226);
  expect(read('assets/img/icons/no-photo.jpg')).toMatch(/^ffd8ff/);
});

test.each([
  [<icons.BoxCheckIcon key="" />, 20, '0 0 20 20', '#03A500'],
  [<icons.ClockIcon key="" />, 24, '0 0 24 24', colors.grayText],
  [<icons.HintZLIcon key="" size={80} color="white" />, 80, '0 0 20 20', 'white'],
])('a vector icon keeps the defaults that the caller leaves alone (%#)', (element, size, viewBox, fill) => {
  render(element);
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: size, height: size, viewBox });
  expect(screen.UNSAFE_getByType(Path).props.fill).toBe(fill);
});
