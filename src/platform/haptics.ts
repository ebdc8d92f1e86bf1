import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { isIOS } from './os';

/** Felt on an iPhone only. */
export function hapticImpact(): void {
  if (isIOS) impactAsync(ImpactFeedbackStyle.Medium).catch(() => {});
}
