import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';
import { PageScreen } from './PageScreen';

export function WebViewScreen() {
  const { url, button, titleBtn = 'Подтвердить', action } = useRoute<RouteProp<ParamList, typeof Screens.webView>>().params;
  const [loadedUrl, setLoadedUrl] = useState<string>();
  return (
    <PageScreen
      source={{ url }}
      isLoading={loadedUrl !== url}
      onLoadEnd={() => setLoadedUrl(url)}
      titleBtn={titleBtn}
      onPressBtn={button ? action : undefined}
    />
  );
}
