import { Image, View } from 'react-native';
import { IconBox, IconEmptySearch } from '@/Components/icons';
import { AccordionHeader } from '@/Components/lists/AccordionHeader';
import { AccordionList } from '@/Components/lists/AccordionList';
import { EmptyList } from '@/Components/lists/EmptyList';
import { ListItem } from '@/Components/lists/ListItem';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { HandingDots } from '@/Components/tabs/Dots';
import { Badge } from '@/Components/text/Badge';
import { ClickToCopyText } from '@/Components/text/ClickToCopyText';
import { showInfo } from '@/helpers/messages';
import { layout } from './layout';

const groups = [
  { title: 'Найдены', codes: ['4600000000017', '4600000000024'] },
  { title: 'Не найдены', codes: Array.from({ length: 5000 }, (_, index) => String(4600000100000 + index)) },
];

export function ListsSection() {
  return (
    <View style={layout.edgeToEdge}>
      <ListItem
        prefix={<Image source={IconBox} style={{ width: 32, height: 32 }} />}
        mainText="Куртка зимняя с капюшоном, размер 48"
        subText="Ячейка 17"
        topHint="26.12.2026"
        hint="4 990 ₽"
        subHint="Оплачен"
        afterMain={<Badge value={2} status="success" />}
        onPress={() => showInfo('Строка нажата')}
      />
      <ListItem mainText="Зависшие товары" disableStretchMain middleMain={<HandingDots curtainStyle={layout.onWhite} />} hint="12 шт." />
      <ListItem mainText="Номер пункта" postfix={<ClickToCopyText>{100001}</ClickToCopyText>} />
      <AccordionList
        sections={['Обувь', 'Техника']}
        renderHeader={(title, _, isActive) => <AccordionHeader topTitle="Правила" title={title} isActive={isActive} />}
        renderContent={(title) => <ListItem mainText={`${title}: проверьте комплектность`} />}
      />
      <View style={layout.window}>
        <AccordionList
          sections={groups}
          renderHeader={({ title, codes }, _, isActive) => (
            <AccordionHeader title={title} subTitle={`Товаров: ${codes.length}`} isActive={isActive} />
          )}
          getRows={({ codes }) => codes}
          renderRow={(code) => <ListItem mainText={code} />}
        />
      </View>
      <EmptyList source={IconEmptySearch} text="Ничего не найдено" subText="Измените условия поиска" />
      <ListItemSeparator />
    </View>
  );
}
