import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { MODALS, useCustomModalStore } from '@/helpers/modalQueue';
import { useStore } from '@/stores/context';
import { AppButton } from '@/UIKit/AppButton';
import { AppText } from '@/UIKit/AppText';

const SCALLOPS = 10;

/** The outline of a rosette around the middle of the badge; `turn` is counted in scallops. */
function rosette(radius: number, turn: number) {
  const corners = Array.from({ length: SCALLOPS + 1 }, (_, corner) => {
    const angle = (2 * Math.PI * (corner + turn)) / SCALLOPS;
    return `${36.5 + radius * Math.cos(angle)} ${36 + radius * Math.sin(angle)}`;
  });
  return `M${corners.join(`A${radius * 0.38} ${radius * 0.38} 0 0 1 `)}Z`;
}

export const TicketCreatedSuccess = observer(function TicketCreatedSuccess() {
  const { ticketStore } = useStore();
  const modals = useCustomModalStore();

  return (
    <View style={styles.column}>
      <Svg width={73} height={72}>
        <Defs>
          <LinearGradient id="rosette" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={colors.success} />
            <Stop offset="1" stopColor={colors.green} />
          </LinearGradient>
        </Defs>
        <Path d={rosette(32, 0)} fill="url(#rosette)" opacity={0.2} />
        <Path d={rosette(28, 0.5)} fill="url(#rosette)" opacity={0.35} />
        <Path d={rosette(23, 0)} fill="url(#rosette)" />
        <Path d="M27 36l7 7 13-14" fill="none" stroke={colors.white} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
      <AppText fontWeight={600} style={styles.title}>{`Тикет ${ticketStore.lastCreatedTicketId ?? ''} создан`}</AppText>
      <AppText style={styles.text}>Обращение отправлено в службу поддержки</AppText>
      <AppButton style={styles.button} onPress={() => modals.changeModalStatusToClose(MODALS.TICKET_CREATED_SUCCESS)}>
        Понятно
      </AppButton>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, padding: 16 },
  title: { fontSize: rem(2), textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
