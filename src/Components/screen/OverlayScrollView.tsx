// Android hands its own scroll view no touch outside the parent's bounds, which is where an open list lies.
export { ScrollView as OverlayScrollView } from 'react-native-gesture-handler';
