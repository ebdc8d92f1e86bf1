import { uuid4 } from '@/helpers/uuid';
import { device } from '@/platform/device';
import { isAndroid, isIOS } from '@/platform/os';
import { getData, STORAGE_KEY, storeData } from '@/storage/keyValue';
import { DEVICE_TYPE } from '@/stores/enums';

export const PLATFORM_DEVICE_TYPE = isAndroid ? DEVICE_TYPE.DEVICE_ANDROID : isIOS ? DEVICE_TYPE.DEVICE_IOS : DEVICE_TYPE.DEVICE_NONE;

/** Android has an identifier of its own; elsewhere one is made once and kept, also over a sign-out. */
export async function readDeviceUuid(): Promise<string> {
  const known = device.androidId() ?? (await getData<string>(STORAGE_KEY.DEVICE_UUID));
  if (known) return known;
  const made = uuid4();
  void storeData(STORAGE_KEY.DEVICE_UUID, made);
  return made;
}
