import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { linkRoom } from '@/Components/text/linkRoom';
import { PersonalDataApi } from '@/features/staff/shared/PersonalDataApi';
import { colors } from '@/helpers/colors';
import { tryable } from '@/helpers/tryable';
import { AppText } from '@/UIKit/AppText';

export function EmployeeLine({ employeeId }: { employeeId: number }) {
  const [name, setName] = useState('');
  const reveal = async () => {
    const { last_name, first_name } = await PersonalDataApi.getUserData(employeeId);
    if (last_name) setName(first_name ? `${last_name} ${first_name[0]}.` : last_name);
  };

  if (name) return <AppText>{name}</AppText>;
  return (
    <AppText accessibilityRole="link" selectable={false} onPress={() => void tryable(reveal())} style={styles.link}>
      Показать сотрудника
    </AppText>
  );
}

const styles = StyleSheet.create({
  link: { ...linkRoom, alignSelf: 'flex-start', color: colors.primary, textDecorationLine: 'underline' },
});
