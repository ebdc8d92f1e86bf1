import { Image, StyleSheet, View } from 'react-native';
import { NoPhoto } from '@/Components/icons';
import { globalsStyles } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export function NoPhotoTile({ large }: { large?: boolean }) {
  return (
    <View style={[styles.tile, globalsStyles.centered]}>
      <Image source={NoPhoto} accessibilityLabel="Нет фото" resizeMode="contain" style={large ? styles.large : styles.small} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, alignSelf: 'stretch', backgroundColor: colors.gallery },
  small: { width: 72, height: 60 },
  large: { width: 216, height: 180 },
});
