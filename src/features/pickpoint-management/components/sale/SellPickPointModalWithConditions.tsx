import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useInsets } from '@/Components/screen/useInsets';
import { ModalWindow } from '@/Components/sheets/ModalWindow';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { colors } from '@/helpers/colors';
import { HeaderBack } from '@/navigation/headers/HeaderBack';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';

const CONDITIONS = [
  '1. Стать участником аукциона может любой зарегистрированный пользователь',
  '2. ПВЗ должен быть «активен» и не иметь долгов',
  '3. Выставить лот на аукцион может любой собственник ПВ3 на 72 часа с момента публикации через приложение RA Rover',
  '4. Как только торги будут завершены, собственник должен связаться с покупателем и договориться о дальнейших действиях',
  '5. После заключения договора продавец должен создать тикет на тему «Смена собственника»',
  '6. Если сделка сорвалась или покупатель не был найден, то собственник может запросить повторный доступ к аукциону, создав тикет на тему «Открытие ПВЗ»',
  '7. Отменить ставку на лот для покупки ПВ3 - невозможно',
];

export function SellPickPointModalWithConditions({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { bottom } = useInsets();
  const decline = () => {
    onClose();
    navigate(Screens.myPvz);
  };

  return (
    <ModalWindow visible={isOpen} animationType="slide" onRequestClose={decline}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <HeaderBack action={decline} />
        <BaseScreen titleBtn="Согласен" onPressBtn={onClose} hideFreeSpaceHeight>
          <Header level="second">Уважаемый собственник, выставляя ПВЗ на аукцион, Вы соглашаетесь на ниже прописанные условия.</Header>
          {CONDITIONS.map((condition) => (
            <Description key={condition} level="first">
              {condition}
            </Description>
          ))}
        </BaseScreen>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1, backgroundColor: colors.white } });
