import { appManifest } from '@/platform/manifest';

const named = new Set<string>();

/** The body of an operation that a coming feature brings. `npm run later` lists the ones that are left. */
export function later(operation: string): undefined {
  if (appManifest.isRelease || process.env.NODE_ENV === 'test' || named.has(operation)) return;
  named.add(operation);
  console.info(`Not built yet: ${operation}`);
}
