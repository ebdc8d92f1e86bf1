import { View } from 'react-native';
import { BaseStatisticsScreen } from '@/Components/BaseStatisticsScreen';
import { PanelStatisticItem } from '@/Components/PanelStatisticItem';
import { PanelStatistics } from '@/Components/PanelStatistics';
import { Price } from '@/Components/Price';
import { StatisticItem } from '@/Components/StatisticItem';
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
