import { useLayoutEffect, useRef, useState } from 'react';
import { type CodeListener, CodeWatcher } from './CodeWatcher';

/** Gives the function to which a camera reports. The handlers may be new at every drawing: no code goes twice for that. */
export function useCodeWatcher(listener: CodeListener): (code: string) => void {
  const latest = useRef(listener);
  useLayoutEffect(() => {
    latest.current = listener;
  });
  const [watcher] = useState(() => new CodeWatcher(() => latest.current));
  return watcher.report;
}
