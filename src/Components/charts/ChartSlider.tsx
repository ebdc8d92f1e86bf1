import { AppSlider, type AppSliderProps } from '../inputs/AppSlider';

export interface ChartSliderProps<Value> extends Pick<AppSliderProps<Value>, 'style' | 'labelsStyle' | 'labelStyle'> {
  labels: readonly { label: string; value: Value }[];
  value: Value;
  onChange: (value: Value) => void;
}

export function ChartSlider<Value>({ labels, value, onChange, ...looks }: ChartSliderProps<Value>) {
  const position = labels.findIndex((item) => item.value === value);
  const slide = (index: number) => {
    const item = labels[index];
    if (item) onChange(item.value);
  };

  return (
    <AppSlider
      {...looks}
      accessibilityLabel="Период"
      minimumValue={0}
      maximumValue={Math.max(labels.length - 1, 0)}
      step={1}
      value={Math.max(position, 0)}
      labels={labels}
      formattedValue={() => value}
      onChange={slide}
    />
  );
}
