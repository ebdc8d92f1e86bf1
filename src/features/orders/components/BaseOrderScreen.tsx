import type { ReactNode } from 'react';
import type { PressHandler } from '@/Components/buttons/useButtonDisable';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { LoadingOverlay } from '@/Components/screen/LoadingOverlay';

export interface BaseOrderScreenProps {
  children?: ReactNode;
  refreshControl?: Parameters<typeof BaseScreen>[0]['refreshControl'];
  /** Without it there is no bar at the bottom. */
  onPressBtn?: PressHandler;
  titleBtn?: string;
  disableBtn?: boolean;
  /** Stand above the button. */
  actions?: ReactNode;
  loading?: boolean;
  indicatorText?: string;
}

export function BaseOrderScreen({ titleBtn = 'ПРОДОЛЖИТЬ', loading, indicatorText, ...frame }: BaseOrderScreenProps) {
  return <BaseScreen {...frame} titleBtn={titleBtn} afterContent={loading && <LoadingOverlay indicatorText={indicatorText} />} />;
}
