import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/helpers/colors';
import { customModalStore, MODALS } from '@/helpers/modalQueue';
import { appManifest } from '@/platform/manifest';
import { useStore } from '@/stores/context';

const TAPS_TO_OPEN = 3;
const ALLOWED_TRIES = 3;

/**
 * Lies on the upper edge of the header, above its buttons' icons, and lets touches through.
 * Left of it hides the way to the list of requests.
 */
export const VersionNumber = observer(function VersionNumber() {
  const { top } = useSafeAreaInsets();
  const { appSettings } = useStore();
  const taps = useRef(0);

  function countTap() {
    taps.current = (taps.current + 1) % TAPS_TO_OPEN;
    if (taps.current === 0) customModalStore.addModalToQueue(MODALS.REQUEST_LIST_PASSWORD_MODAL, 'central');
  }

  return (
    <View style={[styles.corner, { top }]}>
      {!appManifest.isRelease && appSettings.requestsListOpenTries < ALLOWED_TRIES && (
        <Pressable testID="requestsListTarget" accessible={false} tabIndex={-1} onPress={countTap} style={styles.target} />
      )}
      <View style={styles.untouchable}>
        <Text allowFontScaling={false} style={styles.label}>
          {appManifest.version}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 5, flexDirection: 'row', pointerEvents: 'box-none' },
  target: { width: 50, height: 5, marginTop: 5 },
  untouchable: { pointerEvents: 'none' },
  label: { fontSize: 9, lineHeight: 13, color: colors.whiteTransparent },
});
