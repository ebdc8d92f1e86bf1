// A browser scrolls to the focused field by itself, and the keyboard library would load Reanimated with the first screen.
export { ScrollView as KeyboardScrollView } from 'react-native';
