export { ScrollView as OverlayScrollView } from 'react-native';
