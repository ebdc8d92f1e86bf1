import { type RouteProp, useRoute } from '@react-navigation/native';
import type { BuyerGroup } from '@/stores/goods/groupByBuyer';

/** Each screen of an issue hands the group on to the next, whose header shows it. */
export const useBuyerGroup = () => useRoute<RouteProp<Record<string, BuyerGroup>>>().params;
