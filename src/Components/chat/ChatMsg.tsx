import { Fragment, type ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { Link } from '../text/Link';
import { rem } from '../theme';

export interface ChatMsgProps {
  name?: string | null;
  text?: ReactNode;
  time?: string;
  me?: boolean;
  /** Addresses of pictures. */
  files?: readonly string[];
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function ChatMsg({ name, text, time, me, files = [], children, style }: ChatMsgProps) {
  return (
    <View style={[styles.bubble, me ? styles.own : styles.other, files.length > 0 && styles.wide, style]}>
      <AppText bold primary style={styles.text}>
        {name}
      </AppText>
      <AppText style={styles.text}>{text}</AppText>
      {[...files.entries()].map(([place, uri]) => (
        <Fragment key={place}>
          <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
          <Link href={uri}>Открыть в браузере</Link>
        </Fragment>
      ))}
      {children}
      <AppText style={styles.time}>{time}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { gap: 4, maxWidth: '100%', marginVertical: 4, paddingHorizontal: 14, paddingVertical: 10, borderRadius: 16 },
  own: { borderBottomLeftRadius: 0, backgroundColor: '#EAE0FA' },
  other: { borderTopLeftRadius: 0, backgroundColor: colors.gallery },
  // A picture takes its width from the bubble, so it cannot give the bubble one.
  wide: { minWidth: '80%' },
  text: { fontSize: rem(1.5), color: colors.black },
  picture: { width: '90%', aspectRatio: 1 },
  time: { alignSelf: 'flex-end', fontSize: rem(1.1), color: colors.gray },
});
