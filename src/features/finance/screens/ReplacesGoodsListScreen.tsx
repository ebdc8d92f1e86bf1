import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ParamList } from '@/navigation/route';
import { ReplacesGoodsItem } from '../components/replacements/ReplacesGoodsItem';
import { ReportList } from '../components/replacements/ReportList';
import { replacementKey } from '../rules/replacements';
import { loadReplacedGoods } from '../stores/replacementReport';

export function ReplacesGoodsListScreen() {
  const { pickPointId } = useRoute<RouteProp<ParamList, 'ReplacesGoodsListScreen'>>().params;
  const load = useCallback(() => loadReplacedGoods(pickPointId), [pickPointId]);
  return (
    <ReportList
      key={pickPointId}
      load={load}
      keyOf={replacementKey}
      draw={(goods) => <ReplacesGoodsItem goods={goods} pickPointId={pickPointId} />}
    />
  );
}
