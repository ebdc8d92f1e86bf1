import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/Components/screen/Spinner';

export function Waiting() {
  return (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', padding: 16 } });
