import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { IconAM, IconBY, IconKG, IconKZ, IconRU, IconUZ } from '@/Components/icons';
import { colors } from '@/helpers/colors';
import { Country } from '@/helpers/countries';

const countryImagesMap: Partial<Record<string, ImageRequireSource>> = {
  [Country.ru]: IconRU,
  [Country.am]: IconAM,
  [Country.kz]: IconKZ,
  [Country.by]: IconBY,
  [Country.uz]: IconUZ,
  [Country.kg]: IconKG,
};

/** A country without a picture gets an empty circle. */
export function CountryFlag({ country }: { country?: string }) {
  const picture = countryImagesMap[country ?? ''];
  return <View style={styles.circle}>{picture && <Image source={picture} style={styles.flag} />}</View>;
}

const styles = StyleSheet.create({
  circle: { width: 32, height: 32, borderRadius: 16, borderWidth: 1, borderColor: colors.grayBorder, overflow: 'hidden' },
  flag: { width: '100%', height: '100%' },
});
