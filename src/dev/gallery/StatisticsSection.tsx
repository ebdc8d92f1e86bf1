import { View } from 'react-native';
import { BaseStatisticsScreen } from '@/Components/charts/BaseStatisticsScreen';
import { PanelStatisticItem } from '@/Components/charts/PanelStatisticItem';
import { PanelStatistics } from '@/Components/charts/PanelStatistics';
import { StatisticItem } from '@/Components/charts/StatisticItem';
import { Price } from '@/Components/text/Price';
import { layout } from './layout';

export function StatisticsSection() {
  return (
    <View style={layout.edgeToEdge}>
      <PanelStatistics pickPointText="Москва, ул. Тверская, 12" timeText="за всё время">
        <PanelStatisticItem text="Выдано" value="1 204 шт." color="blue" questionMessage="Товары, которые забрали покупатели" />
        <PanelStatisticItem text="Начислено" value={<Price value={154200.5} activeColor="green" prefix="+" postfix="₽" />} />
        <PanelStatisticItem text="Удержано" value={<Price value={0} activeColor="red" postfix="₽" withAdditionZero />} />
      </PanelStatistics>
      <View style={layout.window}>
        <BaseStatisticsScreen notFoundText="для выбранного периода" />
      </View>
      <View style={layout.window}>
        <BaseStatisticsScreen hasData loading scrollable>
          <StatisticItem header="Загруженность" description="Число покупателей по часам" />
        </BaseStatisticsScreen>
      </View>
    </View>
  );
}
