import { later } from '@/helpers/later';

export async function startMockServer(): Promise<void> {
  return later('dev.startMockServer');
}
