import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { IconDontHaveToken, IconHaveToken, IconNotValidToken } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { useStore } from '@/stores/context';

const VALID = { icon: IconHaveToken, color: '#03A500', title: 'Токен добавлен успешно', advice: '' };
const NOT_VALID = {
  icon: IconNotValidToken,
  color: '#CF0013',
  title: 'Невалидный токен',
  advice: 'Добавлен некорректный токен, нажмите редактировать данные, чтобы прикрепить еще раз.',
};
const NOT_ADDED = {
  icon: IconDontHaveToken,
  color: '#787878',
  title: 'Токен не добавлен',
  advice: 'Прикрепите токен для доступа к видеонаблюдению, нажмите редактировать данные',
};

export const VSTokenCard = observer(() => {
  const record = useStore().vsUiStore.videoSecurity;
  const ofStoredToken = record?.isValidToken ? VALID : NOT_VALID;
  const { icon, color, title, advice } = record?.haveToken ? ofStoredToken : NOT_ADDED;
  return (
    <View style={styles.card}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <AppText bold style={[styles.title, { color }]}>
          {title}
        </AppText>
        <AppText style={styles.advice}>{advice}</AppText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: 12,
  },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: rem(1.5) },
  advice: { fontSize: rem(1.3), color: colors.gray },
});
