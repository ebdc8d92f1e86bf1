import { observer } from 'mobx-react-lite';
import { Image, ImageBackground, type ImageSourcePropType, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { FileView } from '@/Components/files/FileView';
import * as icons from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { openLink } from '@/helpers/openLink';
import { PageView } from '@/platform/PageView';
import { useStore } from '@/stores/context';
import { HINT_GRADLE_TYPE, type HINT_TYPE } from '@/stores/enums';
import { answerPage } from '../../shared/answerPage';
import type { Hint } from '../../stores/Hint';

const ICONS: Record<HINT_TYPE, typeof icons.HintZLIcon> = {
  HINT_NONE: icons.HintZLIcon,
  HINT_OFFER: icons.HintOffertaIcon,
  HINT_OPENING_PICKPOINT: icons.HintOpeningPickpointIcon,
  HINT_ACCEPTANCE: icons.HintAcceptanceIcon,
  HINT_DELIVERY: icons.HintDeliveryIcon,
  HINT_RETURN: icons.HintReturnIcon,
  HINT_BOXES: icons.HintBoxesIcon,
  HINT_BALANCE: icons.HintBalanceIcon,
  HINT_OVERDUE_GOODS: icons.HintOverdueGoodsIcon,
  HINT_RATING: icons.HintRatingIcon,
  HINT_TICKETS: icons.HintTicketsIcon,
  HINT_UPDATE_APP: icons.HintUpdateAppIcon,
  HINT_FINES: icons.HintFinesIcon,
};

export const HintPage = observer(function HintPage({ hint, onClose }: { hint: Hint; onClose: () => void }) {
  const store = useStore().hintUiStore;
  const Icon = ICONS[hint.type] ?? ICONS.HINT_NONE;

  const gradeButton = (gradle: HINT_GRADLE_TYPE, picture: ImageSourcePropType, label: string) => (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} onPress={() => store.setGradleToHint({ id: hint.id, gradle })}>
      <Image source={picture} style={styles.gradePicture} />
    </TouchableOpacity>
  );

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ImageBackground source={icons.HintsBackground} style={[styles.banner, globalsStyles.centered]} imageStyle={styles.backdrop}>
        <View>
          <Icon size={66} color={colors.white} />
        </View>
      </ImageBackground>
      <AppText bold style={styles.theme}>
        {hint.theme}
      </AppText>
      <View style={styles.message}>
        <PageView source={{ html: answerPage(hint.message) }} openOutside={openLink} />
      </View>
      <View style={styles.lower}>
        {hint.actualUrls.length > 0 && (
          <View style={styles.files}>
            {hint.actualUrls.map((url) => (
              <FileView
                key={url}
                url={url}
                needPhotoType
                showPlayer
                styles={{ doc: styles.file, photo: styles.file, video: styles.file }}
              />
            ))}
          </View>
        )}
        <View style={styles.grade}>
          <AppText bold style={styles.question}>
            Этот материал был вам полезен?
          </AppText>
          {gradeButton(HINT_GRADLE_TYPE.HINT_GRADE_LIKE, icons.IconHintLike, 'Полезен')}
          {gradeButton(HINT_GRADLE_TYPE.HINT_GRADE_DISLIKE, icons.IconHintDisLike, 'Не полезен')}
        </View>
        <AppButton type="primary" size="full" title="Закрыть" onPress={onClose} />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  banner: { height: 280 },
  backdrop: { width: '100%', height: '100%' },
  theme: { paddingHorizontal: 22, paddingTop: 16, fontSize: rem(1.8), color: colors.black },
  // A page does not tell its height: the text takes the free room and scrolls inside it.
  message: { flexGrow: 1, minHeight: 160 },
  lower: { gap: 12, padding: 16 },
  files: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  file: { width: '48%' },
  grade: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12, backgroundColor: colors.grayBackground },
  question: { flex: 1, fontSize: rem(1.4), color: colors.black },
  gradePicture: { width: 40, height: 40 },
});
