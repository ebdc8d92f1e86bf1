import { useEffect } from 'react';
import type { ErrorDescriptor } from '@/helpers/validation';

export type OnValid = (valid: boolean, errors: string[]) => void;

/** Reports after every drawing, since the owner may have reset what it was told while the field stayed on the screen. */
export function useValidityReport(onValid: OnValid | undefined, rules: readonly ErrorDescriptor[]): void {
  useEffect(() => {
    const errors = rules.filter(({ invalid }) => invalid).map(({ error }) => error);
    onValid?.(errors.length === 0, errors);
  });
}
