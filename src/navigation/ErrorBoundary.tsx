import { reaction } from 'mobx';
import { type ReactNode, useLayoutEffect } from 'react';
import { installResponsePolicy } from '@/api/responsePolicy';
import { FlashHost } from '@/Components/screen/FlashHost';
import { useStore } from '@/stores/context';

/** Keeps the response policy installed and hosts the flash messages. It does not catch errors of drawing. */
export function ErrorBoundary({ children }: { children: ReactNode }) {
  const { appStore } = useStore();

  // A layout effect, because the screens below send their first requests from ordinary effects, which run before their parent's.
  useLayoutEffect(
    () =>
      reaction(
        () => [appStore.user.authenticated, appStore.abortAllRequests],
        () => installResponsePolicy(),
        { fireImmediately: true },
      ),
    [appStore],
  );

  return (
    <>
      {children}
      <FlashHost />
    </>
  );
}
