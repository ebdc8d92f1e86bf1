import { canOpenUrl } from '@/platform/links';
import { isIOS } from '@/platform/os';
import { storeLinks } from '@/platform/settings';

const STORE_NAMES = { IOS: 'App Store', HUAWEI: 'App Gallery', GPLAY: 'Google Play', RUSTORE: 'RuStore' };

export type StoreInfo = { platform: keyof typeof STORE_NAMES; link: string; storeName: string };

export async function getStoreInfo(): Promise<StoreInfo> {
  const links = storeLinks();
  const store = (platform: StoreInfo['platform']) => ({ platform, link: links[platform], storeName: STORE_NAMES[platform] });

  if (isIOS) return store('IOS');
  if (await canOpenUrl(links.HUAWEI)) return store('HUAWEI');
  if (await canOpenUrl(links.GPLAY)) return store('GPLAY');
  return store('RUSTORE');
}
