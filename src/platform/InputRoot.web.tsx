import type { ReactNode } from 'react';

/** A browser needs neither root, and both libraries would load Reanimated before the first screen. */
export const InputRoot = ({ children }: { children: ReactNode }) => children;
