export const platformName: string = 'web';
export const isIOS = false;
export const isAndroid = false;
