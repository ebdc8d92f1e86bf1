import { useCallback, useState } from 'react';
import { reportFailure } from '@/helpers/reportFailure';
import { Latest } from '@/stores/Latest';

/** A load whose answer a component keeps itself. The latest call counts; the response policy has shown a failure. */
export function useCallbackLoading<Answer>(ask: () => Promise<Answer>, take: (answer: Answer) => void) {
  const [loading, setLoading] = useState(false);
  const [loads] = useState(() => new Latest({ busy: { loading: false, setLoading } }));
  const callback = useCallback(() => void loads.load(ask, take).catch(reportFailure), [loads, ask, take]);
  // The flag changes together with `loading`, so the component needs no observer.
  return { loading, failed: loads.hasFailed, callback };
}
