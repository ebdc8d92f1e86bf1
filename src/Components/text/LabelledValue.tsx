import { StyleSheet, View } from 'react-native';
import type { AppTextProps } from './AppText';
import { Description } from './Description';
import { Label } from './Label';

/** A label with its value under it. `style` is the value's. */
export function LabelledValue({ label, style, children }: Pick<AppTextProps, 'style' | 'children'> & { label: string }) {
  return (
    <View style={styles.item}>
      <Label>{label}</Label>
      <Description noMargin style={style}>
        {children}
      </Description>
    </View>
  );
}

const styles = StyleSheet.create({ item: { marginTop: 12, gap: 2 } });
