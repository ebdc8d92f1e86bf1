import { render } from '@testing-library/react-native';
import { AppLineChart } from './AppLineChart';

test.each([
  [[], ['4,20⭐', '4,40⭐', '4,20 ⭐', '4,40 ⭐']],
  [[{ data: [5], isHidden: true }], ['4,20⭐', '5⭐', '4,20 ⭐', '4,40 ⭐']],
])('a hidden series widens the scale and draws nothing: %j', (hidden, texts) => {
  const data = { labels: [], datasets: [{ data: [4.2, 4.4] }, ...hidden] };
  const drawing = JSON.stringify(render(<AppLineChart data={data} yAxisSuffix="⭐" segments={1} />).toJSON());
  expect([...new Set(drawing.match(/[\d,]+ ?⭐/g))]).toEqual(texts);
  expect(drawing.match(/RNSVGCircle/g)).toHaveLength(2);
});
