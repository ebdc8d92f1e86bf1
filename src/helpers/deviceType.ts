import { isAndroid, isIOS } from '@/platform/os';
import { DEVICE_TYPE } from '@/stores/enums';

export const PLATFORM_DEVICE_TYPE = isAndroid ? DEVICE_TYPE.DEVICE_ANDROID : isIOS ? DEVICE_TYPE.DEVICE_IOS : DEVICE_TYPE.DEVICE_NONE;
