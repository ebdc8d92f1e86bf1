import { useEffect, useState } from 'react';
import { askForCamera, isCameraAllowed } from '@/platform/codeCamera';
import { device } from '@/platform/device';

const query = async () => (await isCameraAllowed()) || (device.isPhysical && (await askForCamera()));

/** `tries`: how often the permission is asked for in a row while the answer is not yes. */
export function useCameraAccess({ tries }: { tries: number }) {
  const [access, setAccess] = useState({ done: false, granted: false, failed: false });

  useEffect(() => {
    let isShown = true;
    void (async () => {
      let granted = false;
      let failed = false;
      for (let tried = 0; tried < tries && isShown && !granted; tried++) {
        try {
          granted = await query();
        } catch {
          failed = true;
        }
        if (isShown) setAccess({ done: true, granted, failed });
      }
    })();
    return () => {
      isShown = false;
    };
  }, [tries]);

  return access;
}
