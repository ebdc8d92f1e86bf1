import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { tryable } from '@/helpers/tryable';
import type { ScreenName } from '@/navigation/screens';

/** Leaves the screen, for `routeName` or else backwards, unless the action answers false or fails. */
export function useTryable(action: () => unknown, routeName?: ScreenName): () => Promise<void> {
  const navigation = useNavigation();
  return useCallback(async () => {
    if (!(await tryable(action()))) return;
    if (routeName) navigation.dispatch(CommonActions.navigate(routeName));
    // If the user has left during the action, going back would close another screen.
    else if (navigation.isFocused()) navigation.dispatch(CommonActions.goBack());
  }, [action, routeName, navigation]);
}
