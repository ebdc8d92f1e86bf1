import type { ErrorReporter, ReportContext } from './errorReporter.types';

/** What would have been sent, for tests to read and to empty. */
export const reported: {
  messages: { text: string; context?: ReportContext }[];
  errors: unknown[];
  user?: Record<string, unknown>;
} = { messages: [], errors: [] };

export const errorReporter: ErrorReporter = {
  captureMessage(text, context) {
    reported.messages.push({ text, context });
  },
  captureException(error) {
    reported.errors.push(error);
  },
  setUser(id, extra) {
    reported.user = { ...extra, id };
  },
  clearUser() {
    reported.user = undefined;
  },
  wrap: (Root) => Root,
};

export const routingIntegration = { registerNavigationContainer(_container: unknown) {} };

export function startErrorReporter() {}
