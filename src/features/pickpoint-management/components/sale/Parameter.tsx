import { StyleSheet, View } from 'react-native';
import { Description } from '@/Components/text/Description';
import { Label } from '@/Components/text/Label';

export function Parameter({ label, value }: { label: string; value?: string }) {
  return (
    <View style={styles.parameter}>
      <Label>{label}</Label>
      <Description level="first" noMargin>
        {value}
      </Description>
    </View>
  );
}

const styles = StyleSheet.create({ parameter: { gap: 4, marginTop: 16 } });
