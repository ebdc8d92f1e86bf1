import { observer } from 'mobx-react-lite';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Spinner } from '@/Components/screen/Spinner';
import { AppText } from '@/Components/text/AppText';
import { Link } from '@/Components/text/Link';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';
import { shownMessage } from '../../stores/chatValues';
import { ChatBotAction } from './ChatBotAction';

export const ChatBotFooter = observer(function ChatBotFooter() {
  const { loading, history } = useStore().chatBotUiStore;
  if (loading) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  if (!history) return null;

  const { currentMessage, codePictures, choices } = history;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.footer} contentContainerStyle={styles.content}>
      {currentMessage && <AppText style={styles.message}>{Link.getTextWithWebLinks(shownMessage(currentMessage.description))}</AppText>}
      {codePictures.map((uri) => (
        <Image key={uri} source={{ uri }} resizeMode="contain" style={styles.code} />
      ))}
      <View style={styles.choices}>
        {choices.map((action) => (
          <ChatBotAction key={action.id} action={action} />
        ))}
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', padding: 24 },
  footer: { flexGrow: 0, maxHeight: '70%', borderTopWidth: 1, borderTopColor: colors.grayBorder },
  content: { gap: 12, padding: 16 },
  message: { padding: 12, borderRadius: 12, fontSize: rem(1.5), color: colors.black, backgroundColor: colors.primaryMute },
  code: { alignSelf: 'center', width: 300, height: 100 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
