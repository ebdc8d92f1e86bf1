import { headerBack } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    videoPreviewScreen: { videoSource: string; showButtons?: boolean };
    webView: { url: string; button?: boolean; titleBtn?: string; action?: () => unknown };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'webView',
    groups: ['registration', 'signedIn'],
    header: headerBack(),
    getComponent: () => require('./screen/WebViewScreen').WebViewScreen,
  },
  {
    key: 'videoPreviewScreen',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./files/VideoPreviewScreen').VideoPreviewScreen,
  },
];
