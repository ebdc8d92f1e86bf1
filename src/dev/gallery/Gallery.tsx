import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CustomModalWrapper } from '@/Components/CustomModal/CustomModalWrapper';
import { sheets } from '@/Components/CustomModal/sheets';
import { loadFonts } from '@/Components/fonts';
import { FlashHost } from '@/Components/screen/FlashHost';
import { Header } from '@/Components/text/Header';
import { colors } from '@/helpers/colors';
import { AlertHost } from '@/platform/alert';
import { InputRoot } from '@/platform/InputRoot';
import { AvatarsSection } from './AvatarsSection';
import { ButtonsSection } from './ButtonsSection';
import { ChartsSection } from './ChartsSection';
import { ChoicesSection } from './ChoicesSection';
import { FilesSection } from './FilesSection';
import { FormSection } from './FormSection';
import { IconsSection } from './IconsSection';
import { InputsSection } from './InputsSection';
import { LinksSection } from './LinksSection';
import { ListsSection } from './ListsSection';
import { MessagesSection } from './MessagesSection';
import { PhoneSection } from './PhoneSection';
import { RatingKitSection } from './RatingKitSection';
import { SheetsSection } from './SheetsSection';
import { StatisticsSection } from './StatisticsSection';
import { TabsSection } from './TabsSection';

const SECTIONS = Object.entries({
  Форма: FormSection,
  'Номер телефона': PhoneSection,
  'Поля и списки выбора': InputsSection,
  Переключатели: ChoicesSection,
  Кнопки: ButtonsSection,
  Сообщения: MessagesSection,
  Шторки: SheetsSection,
  'Вкладки и экран': TabsSection,
  Списки: ListsSection,
  'Аватары и метки': AvatarsSection,
  'Ссылки и чат': LinksSection,
  'Вложения и файлы': FilesSection,
  Статистика: StatisticsSection,
  'Графики и даты': ChartsSection,
  'Набор рейтинга': RatingKitSection,
  Значки: IconsSection,
});

/** The UI kit on one plain page, at `/?gallery`. It has no navigator and reads no store. */
export function Gallery() {
  loadFonts();
  return (
    <InputRoot>
      <SafeAreaProvider style={styles.page}>
        <CustomModalWrapper sheets={sheets}>
          <ScrollView keyboardShouldPersistTaps="handled">
            {SECTIONS.map(([title, Section], place) => (
              // An open list of one section reaches over the next.
              <View key={title} role="region" aria-label={title} style={[styles.section, { zIndex: SECTIONS.length - place }]}>
                <Header primary>{title}</Header>
                <Section />
              </View>
            ))}
          </ScrollView>
        </CustomModalWrapper>
        <FlashHost />
        <AlertHost />
      </SafeAreaProvider>
    </InputRoot>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  section: { gap: 8, padding: 16, borderBottomWidth: 8, borderBottomColor: colors.gallery },
});
