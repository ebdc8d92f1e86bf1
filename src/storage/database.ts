import { later } from '@/helpers/later';

export function openDatabase() {
  return later('database.openDatabase');
}
