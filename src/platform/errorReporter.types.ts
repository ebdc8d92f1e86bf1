import type * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

export type CrashClient = typeof Sentry;

export interface ReportContext {
  extra?: Record<string, unknown>;
  level?: 'fatal' | 'error' | 'warning' | 'info';
}

export interface ErrorReporter {
  captureMessage(text: string, context?: ReportContext): void;
  captureException(error: unknown, context?: ReportContext): void;
  /** Names the signed-in user in all later reports. */
  setUser(id: number | string, extra?: Record<string, unknown>): void;
  clearUser(): void;
  wrap(Root: ComponentType): ComponentType;
}
