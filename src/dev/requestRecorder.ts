import { later } from '@/helpers/later';

export function startRequestRecording() {
  return later('dev.startRequestRecording');
}
