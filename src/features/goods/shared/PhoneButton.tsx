import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { IconPhoneCall } from '@/Components/icons';
import { openLink } from '@/helpers/openLink';

export function PhoneButton({ mobile }: { mobile: string }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Позвонить"
      onPress={() => openLink(`tel:${mobile}`)}
      style={styles.button}
    >
      <Image source={IconPhoneCall} style={styles.icon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { padding: 12 },
  icon: { width: 20, height: 19 },
});
