import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, Text } from 'react-native';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { isIOS } from '@/platform/os';
import { useStore } from '@/stores/context';

export const RequestsListButton = observer(function RequestsListButton() {
  if (!useStore().appSettings.requestsListAvailable) return null;
  return (
    <Pressable accessibilityRole="button" onPress={() => navigate(Screens.requestsListScreen)} style={styles.button}>
      <Text style={styles.title}>Запросы</Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 5, bottom: isIOS ? 120 : 80, padding: 8, borderRadius: 8, backgroundColor: colors.black },
  title: { fontSize: rem(1.2), color: colors.white },
});
