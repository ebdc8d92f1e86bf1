import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import type { ParamList } from '@/navigation/route';
import { videoPosterUrl } from '@/platform/settings';
import { VideoPlayer } from '@/platform/videoPlayer';
import { AppButton } from '../buttons/AppButton';
import { useInsets } from '../screen/useInsets';

export function VideoPreviewScreen() {
  const { params } = useRoute<RouteProp<ParamList, 'videoPreviewScreen'>>();
  return <VideoPreview {...params} />;
}

export function VideoPreview({ videoSource, showButtons }: ParamList['videoPreviewScreen']) {
  const { bottom } = useInsets();
  const [playing, setPlaying] = useState(false);
  const [muted, setMuted] = useState(false);

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <View style={styles.player}>
        <VideoPlayer
          source={videoSource}
          poster={videoPosterUrl()}
          playing={playing}
          muted={muted}
          onPlayingChange={setPlaying}
          onMutedChange={setMuted}
        />
      </View>
      {showButtons && (
        <View style={styles.buttons}>
          <AppButton title={playing ? 'Остановиь' : 'Воспроизвести'} type="primary" onPress={() => setPlaying(!playing)} />
          <AppButton title={muted ? 'Вкл звук' : 'Выкл звук'} type="secondary" onPress={() => setMuted(!muted)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  player: { flex: 1 },
  buttons: { padding: 16 },
});
