import { RefreshControl, type RefreshControlProps } from 'react-native';
import { colors } from '@/helpers/colors';

/** The `refreshControl` of every list. On Android the list hands it its style and itself as children. */
export function AppRefreshControl(props: RefreshControlProps) {
  return <RefreshControl colors={[colors.primary]} tintColor={colors.primary} {...props} />;
}
