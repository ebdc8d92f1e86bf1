import { outsideUrl } from '@/platform/settings';

// A host without a dot makes no web address in a text.
export const sample = (name: string) => new URL(`/samples/${name}`, outsideUrl(undefined, '')).href.replace('localhost', '127.0.0.1');
