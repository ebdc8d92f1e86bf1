import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openLink } from '@/helpers/openLink';
import type { ParamList } from '@/navigation/route';
import type { Screens } from '@/navigation/screens';
import { PageView } from '@/platform/PageView';
import { BaseScreen } from './BaseScreen';
import { Spinner } from './Spinner';

export function WebViewScreen() {
  const { url, button, titleBtn = 'Подтвердить', action } = useRoute<RouteProp<ParamList, typeof Screens.webView>>().params;
  const [loadedUrl, setLoadedUrl] = useState<string>();
  return (
    <BaseScreen
      disableScroll
      noHorizontalPadding
      noVerticalPadding
      hideFreeSpaceHeight
      titleBtn={titleBtn}
      onPressBtn={button ? action : undefined}
    >
      <PageView source={{ url }} openOutside={openLink} onLoadEnd={() => setLoadedUrl(url)} />
      {loadedUrl !== url && <Spinner absolute style={styles.clear} />}
    </BaseScreen>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent', pointerEvents: 'none' } });
