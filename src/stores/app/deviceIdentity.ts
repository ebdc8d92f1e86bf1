import { uuid4 } from '@/helpers/uuid';
import { device } from '@/platform/device';
import { getData, STORAGE_KEY, storeData } from '@/storage/keyValue';

/** Android has an identifier of its own; elsewhere one is made once and kept, also over a sign-out. */
export async function readDeviceUuid(): Promise<string> {
  const known = device.androidId() ?? (await getData<string>(STORAGE_KEY.DEVICE_UUID));
  if (known) return known;
  const made = uuid4();
  void storeData(STORAGE_KEY.DEVICE_UUID, made);
  return made;
}
