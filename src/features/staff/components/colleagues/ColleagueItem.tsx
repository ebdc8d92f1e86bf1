import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { PressHandler } from '@/Components/buttons/useButtonDisable';
import { IconDelete, IconEdit2, IconPointAction, IconPrimaryImg, IconRestore, IconTelegramLogo } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { RatingBadge } from '@/features/pickpoints/shared/RatingBadge';
import { colors } from '@/helpers/colors';
import { phonePipe } from '@/helpers/phones';
import { isManagerRole } from '@/stores/pickPoints/roles';
import { PersonalDataApi, type PersonalDataRecord } from '../../shared/PersonalDataApi';
import type { User } from '../../stores/User';
import { RoundButton } from '../RoundButton';
import { PersonalData } from './PersonalData';

interface Props {
  colleague: User;
  disableRemoved: boolean;
  /** Removes the colleague. */
  onPress: PressHandler;
  onEditPress: PressHandler;
  onAddToBlackListPress: PressHandler;
  onRestorePress: PressHandler;
  onTgNicknameEditPress: PressHandler;
}

export const ColleagueItem = observer(function ColleagueItem({ colleague, disableRemoved, ...actions }: Props) {
  const { id, country, isDeleted } = colleague;
  const [data, setData] = useState<PersonalDataRecord>();
  const [showsActions, setShowsActions] = useState(false);

  return (
    <View testID="colleague" style={styles.item}>
      <View style={styles.row}>
        <View style={styles.rating}>
          <RatingBadge rate={colleague.rating} />
        </View>
        <View style={styles.person}>
          <PersonalData id={id} showErrorMessage={false} getPersonalData={PersonalDataApi.getUserData} setPersonalData={setData}>
            <AppText bold selectable={false} style={isDeleted && styles.gray}>
              {data?.first_name} {data?.last_name}
            </AppText>
            <AppText selectable={false} style={styles.gray}>
              {phonePipe(data?.phone, country)}
            </AppText>
          </PersonalData>
          {!data && <AppText style={styles.gray}>{phonePipe(colleague.phone, country, true)}</AppText>}
        </View>
        {isManagerRole(colleague.permission) && <Image accessibilityLabel="Управляющий" source={IconPrimaryImg} style={styles.mark} />}
        <RoundButton label="Имя в Telegram" icon={IconTelegramLogo} onPress={actions.onTgNicknameEditPress} />
        <RoundButton label="Действия" icon={IconPointAction} onPress={() => setShowsActions(!showsActions)} />
      </View>
      {showsActions && (
        <View style={styles.actions}>
          <RoundButton label="Редактировать" icon={IconEdit2} fill={colors.blue} onPress={actions.onEditPress} />
          {!isDeleted && !disableRemoved && (
            <RoundButton label="Удалить" icon={IconDelete} fill={colors.danger} onPress={actions.onPress} />
          )}
          <RoundButton label="В чёрный список" sign="!" fill={colors.black} onPress={actions.onAddToBlackListPress} />
          {isDeleted && <RoundButton label="Восстановить" icon={IconRestore} fill={colors.yellow} onPress={actions.onRestorePress} />}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  item: { gap: 8, paddingLeft: 16, paddingRight: 8, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rating: { width: 56 },
  person: { flex: 1, gap: 2 },
  gray: { color: colors.gray },
  mark: { width: 20, height: 20 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16, paddingRight: 8 },
});
