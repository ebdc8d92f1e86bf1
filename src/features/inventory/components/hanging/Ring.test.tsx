import { render, screen } from '@testing-library/react-native';
import { Ring } from './Ring';

test.each([
  [[0, 0, 0], '0 0'],
  [[1, 0, 3], '1 0 3'],
  [[1, 2, 0, 4], '1 2'],
  [[1, 2, 3, 4], '1 2 3 4'],
])('a ring of %j shows %s', ([first, second, third, fourth], shown) => {
  render(<Ring firstValue={first} secondValue={second} thirdValue={third} fourthValue={fourth} borderColor="red" />);
  expect(
    screen
      .getAllByText(/\d/)
      .map(({ props }) => props.children)
      .join(' '),
  ).toBe(shown);
});
