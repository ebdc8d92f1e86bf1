import { reaction, when } from 'mobx';
import { type ReactNode, useLayoutEffect } from 'react';
import { installResponsePolicy } from '@/api/responsePolicy';
import { DrawingGuard } from '@/Components/screen/DrawingGuard';
import { FlashHost } from '@/Components/screen/FlashHost';
import { useStore } from '@/stores/context';
import { instance } from '@/stores/holder';

/** Like a restart, but without the stored list of points: drawn before the server answers, a bad record in it would fail each time. */
async function startAfresh() {
  void instance().pickPointStore.clearPersistedStore();
  instance().reinit();
  // Until then the sign-in screens would be shown.
  await when(() => instance().appStore.appLoaded);
}

/** Keeps the response policy installed, hosts the flash messages, and stands in for headers and a menu that cannot be drawn. */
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
      <DrawingGuard renew={startAfresh}>{children}</DrawingGuard>
      <FlashHost />
    </>
  );
}
