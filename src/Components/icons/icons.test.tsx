import { readFileSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '@/helpers/colors';
import * as icons from '.';

const read = (file: string) => readFileSync(file).toString('hex');

// What the screens count on. A new icon need not be added to this list.
const names = readFileSync(`${__dirname}/names.txt`, 'utf8').trim().split(/\s+/);

test('every name is there', () => {
  expect(names.filter((name) => !Reflect.get(icons, name))).toEqual([]);
  expect(read('assets/img/icons/no-photo.jpg')).toMatch(/^ffd8ff/);
});

test('only the shared names repeat a picture', () => {
  const namesOfPicture: Record<string, string[]> = {};
  const rasters = readFileSync(require.resolve('.'), 'utf8').matchAll(/const (\w+)[^']+'[./]+(assets\/[^']+)'/g);
  for (const [, name = '', file = ''] of rasters) {
    const picture = read(file);
    if (names.includes(name)) namesOfPicture[picture] = [...(namesOfPicture[picture] ?? []), name].sort();
  }

  expect(
    Object.values(namesOfPicture)
      .filter((shared) => shared.length > 1)
      .sort(),
  ).toEqual([
    ['IconHandingBlueClock', 'IconTicketStatusInProgress', 'IconVideoSecurityInProgress'],
    ['IconHandingGreenClock', 'IconTicketStatusSuccess'],
    ['IconHandingWrongTime', 'IconVideoSecurityFail'],
  ]);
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
