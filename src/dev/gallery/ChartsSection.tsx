import { useState } from 'react';
import { View } from 'react-native';
import { AppLineChart } from '@/Components/charts/AppLineChart';
import { ChartSlider } from '@/Components/charts/ChartSlider';
import type { DateRange } from '@/Components/inputs/RangeDatePicker';
import { RangeDatePicker } from '@/Components/inputs/RangeDatePicker';
import { layout } from './layout';

const labels = ['21.12', '22.12', '23.12', '24.12', '25.12'];
const periods = [
  { label: 'День', value: 1 },
  { label: 'Неделя', value: 7 },
  { label: 'Месяц', value: 30 },
  { label: 'Год', value: 365 },
];
const ratings = [
  { data: [4.8, 4.9, 4.5, 4.7, 5] },
  { data: [4, 4.1, 3, 3.6, 4.2], color: (opacity: number) => `rgba(240, 106, 15, ${opacity})` },
];

export function ChartsSection() {
  const [days, setDays] = useState(7);
  const [range, setRange] = useState<DateRange>({ dateFrom: new Date(2026, 0, 15) });
  const sums = [1500, 4200, 3100, 8000, 6400].map((sum) => sum * days);
  return (
    <>
      <RangeDatePicker values={range} onChange={setRange} />
      <View style={layout.edgeToEdge}>
        <AppLineChart data={{ labels, datasets: [{ data: sums }] }} yAxisSuffix=" ₽" />
        <ChartSlider labels={periods} value={days} onChange={setDays} />
        <AppLineChart data={{ labels, datasets: ratings }} yAxisSuffix="⭐" height={240} segments={2} verticalLabelRotation={45} />
      </View>
    </>
  );
}
