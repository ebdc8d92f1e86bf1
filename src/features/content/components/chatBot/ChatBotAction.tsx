import { observer } from 'mobx-react-lite';
import { Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FilesInput } from '@/Components/files/FilesInput';
import { IconSendButton } from '@/Components/icons';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { AppText } from '@/Components/text/AppText';
import { Link } from '@/Components/text/Link';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { BYTES_IN_MEGABYTE } from '@/helpers/fileKinds';
import { useStore } from '@/stores/context';
import type { ProcessedActions } from '../../stores/ChatBotActions';

const LARGEST_FILE = 28 * BYTES_IN_MEGABYTE;

export const ChatBotAction = observer(function ChatBotAction({ action }: { action: ProcessedActions }) {
  const store = useStore().chatBotUiStore;
  const needsText = action.isNeedScan || action.isNeedValue;
  const needsInput = needsText || action.isNeedDate || action.isNeedVideo;
  const send = () => store.handleAction(action);

  return (
    <View style={[styles.box, needsInput && globalsStyles.fillWidth]}>
      {/* Behind the rest: a press beside the text and the inputs chooses the action without them. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => store.setAction(action)} style={StyleSheet.absoluteFill} />
      <TouchableOpacity accessibilityRole="button" onPress={send}>
        <AppText primary selectable={false} style={styles.text}>
          {Link.getTextWithWebLinks(action.description)}
        </AppText>
      </TouchableOpacity>
      {needsInput && (
        <View style={styles.inputs}>
          {needsText && (
            <AppTextInput
              autoFocus
              placeholder="Введите номер"
              value={store.enteredValue}
              onChangeText={store.setEnteredValue}
              style={styles.input}
            />
          )}
          {action.isNeedDate && (
            <AppTextInput
              mask="99.99.99/99.99"
              placeholder="ДД.ММ.ГГ/ЧЧ.мин"
              keyboardType="numeric"
              value={store.date}
              onChangeText={store.setDate}
              style={styles.input}
            />
          )}
          {action.isNeedVideo && (
            <FilesInput
              type="all"
              needVideoRecord
              max={1}
              maxFileSizeInBytes={LARGEST_FILE}
              filePaths={store.filePaths.slice()}
              setFilePaths={store.setFilePaths}
              attachedFiles={store.filesType.slice()}
              setAttachedFiles={store.setFilesType}
              style={styles.input}
            />
          )}
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="Отправить" onPress={send}>
            <Image source={IconSendButton} style={styles.send} />
          </TouchableOpacity>
        </View>
      )}
      {action.images.map((uri) => (
        <Image key={uri} source={{ uri }} resizeMode="contain" style={styles.picture} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { gap: 8, maxWidth: '100%', padding: 12, borderWidth: 1, borderColor: colors.primary, borderRadius: 12 },
  text: { fontSize: rem(1.4) },
  inputs: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: { flex: 1 },
  send: { width: 40, height: 40 },
  picture: { width: 240, height: 120 },
});
