import { useState } from 'react';
import { Image, type ImageStyle, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { fileService } from '@/api/fileService';
import { colors } from '@/helpers/colors';
import { getFileExtension, getFileType } from '@/helpers/fileKinds';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { IconAllDocument, IconDownload, IconVideoFile } from '../icons';
import { AppModal } from '../sheets/AppModal';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

export interface FileViewProps {
  url: string;
  showPlayer?: boolean;
  /** Without it a picture is loaded from the address without its extension. */
  needPhotoType?: boolean;
  styles?: { doc?: StyleProp<ViewStyle>; photo?: StyleProp<ImageStyle>; video?: StyleProp<ViewStyle> };
  /** Has no effect. */
  downloadedFieldName?: string;
}

export function FileView({ url, showPlayer, needPhotoType, styles: given, downloadedFieldName = '' }: FileViewProps) {
  const type = getFileType(url);
  if (type === 'photo') return <Photo uri={needPhotoType ? url : url.replace(/\.[^.]*$/, '')} style={given?.photo} />;

  if (type === 'video' && showPlayer) {
    const play = () => navigate(Screens.videoPreviewScreen, { showButtons: false, videoSource: url });
    return (
      <Pressable accessibilityRole="button" onPress={play} style={[styles.preview, styles.centered, given?.video]}>
        <Image source={IconVideoFile} style={styles.icon} />
        <AppText selectable={false} style={styles.caption}>
          Воспроизвести
        </AppText>
      </Pressable>
    );
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={type === 'video' ? 'Скачать видео' : 'Скачать файл'}
      onPress={() => fileService.downloadFile(url, getFileExtension(url), downloadedFieldName, true)}
      style={[styles.preview, styles.centered, given?.doc]}
    >
      <Image source={type === 'video' ? IconVideoFile : IconAllDocument} style={styles.icon} />
      <Image source={IconDownload} style={styles.mark} />
    </Pressable>
  );
}

function Photo({ uri, style }: { uri: string; style?: StyleProp<ImageStyle> }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Открыть фото"
        onPress={() => setIsOpen(true)}
        style={[styles.preview, style]}
      >
        <Image
          source={{ uri }}
          resizeMode={StyleSheet.flatten(style)?.resizeMode ?? 'cover'}
          resizeMethod="resize"
          style={styles.picture}
        />
      </Pressable>
      <AppModal isVisible={isOpen} onSwipeComplete={() => setIsOpen(false)} disableScroll>
        <Image source={{ uri }} accessibilityLabel="Фото" resizeMode="contain" style={styles.picture} />
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  preview: { width: 120, height: 120, marginVertical: 4, borderRadius: 12, overflow: 'hidden', backgroundColor: colors.gallery },
  centered: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  picture: { flex: 1, width: '100%' },
  icon: { width: 56, height: 56 },
  mark: { position: 'absolute', top: 8, left: 8, width: 22, height: 22 },
  caption: { fontSize: rem(1.2) },
});
