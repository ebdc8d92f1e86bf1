import { StyleSheet } from 'react-native';
import { Header } from '@/Components/text/Header';

export const SectionTitle = ({ text, first }: { text: string; first?: boolean }) => <Header style={!first && styles.apart}>{text}</Header>;

const styles = StyleSheet.create({ apart: { marginTop: 28 } });
