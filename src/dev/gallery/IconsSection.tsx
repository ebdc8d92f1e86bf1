import { Image, View } from 'react-native';
import * as icons from '@/Components/icons';
import * as vectors from '@/Components/icons/vectors';
import { colors } from '@/helpers/colors';
import { layout } from './layout';

const isPicture = (name: string) => !(name in vectors) && name !== 'BaseIcon' && name !== 'vectorIcon';
const pictures = Object.entries(icons).filter(([name]) => isPicture(name)) as [string, number][];

export function IconsSection() {
  // On grey, because some of them are white.
  return (
    <View style={[layout.row, { padding: 8, backgroundColor: colors.grayLight }]}>
      {pictures.map(([name, source]) => (
        <Image key={name} accessibilityLabel={name} source={source} resizeMode="contain" style={{ width: 26, height: 26 }} />
      ))}
      {Object.entries(vectors).map(([name, Icon]) => (
        <Icon key={name} size={26} />
      ))}
    </View>
  );
}
