import { getWorkloadColor, isHighWorkload, WORKLOAD_COLOR, WORKLOAD_RANGES } from '../shared/workload';
import { gaugeReading } from './gaugeReading';

const { green, yellow, red } = WORKLOAD_COLOR;

test.each([
  [29, green, green, false],
  [30, yellow, green, false],
  [84, yellow, yellow, false],
  [85, red, yellow, true],
  [86, red, red, true],
])('%d%% is %s in the list and %s on the gauge', (percent, inList, onGauge, isHigh) => {
  expect([getWorkloadColor(percent), gaugeReading(percent, 100, WORKLOAD_RANGES).color, isHighWorkload(percent)]).toEqual([
    inList,
    onGauge,
    isHigh,
  ]);
});

test.each([
  [0, 0, { percent: 0, filled: 0, isLabelInside: false }],
  [8, 100, { percent: 8, isLabelInside: false }],
  [17, 200, { percent: 9, isLabelInside: true }],
  [240, 200, { percent: 120, filled: 100 }],
])('the gauge at %d/%d', (value, maxValue, reading) => expect(gaugeReading(value, maxValue, WORKLOAD_RANGES)).toMatchObject(reading));
