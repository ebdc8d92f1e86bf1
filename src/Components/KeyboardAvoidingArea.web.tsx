import type { ReactNode } from 'react';

/** A browser makes room for its keyboard by itself. */
export const KeyboardAvoidingArea = ({ children }: { children?: ReactNode }) => children;
