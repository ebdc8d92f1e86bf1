import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/Components/screen/Spinner';
import { linkRoom } from '@/Components/text/linkRoom';
import { PersonalDataApi } from '@/features/staff/shared/PersonalDataApi';
import { RowText } from '../RowText';
import { useCallbackLoading } from '../useCallbackLoading';

/** Personal data: asked for at each tap, and kept nowhere. */
export function EmployeeName({ userId }: { userId: number }) {
  const [name, setName] = useState<string>();
  const { loading, callback } = useCallbackLoading(
    () =>
      PersonalDataApi.getUserData(userId).then(
        (person) => person.name,
        () => 'Ошибка получения имени сотрудника',
      ),
    setName,
  );
  if (loading) return <Spinner size={18} />;
  return (
    <RowText accessibilityRole="button" onPress={callback} style={[linkRoom, !name && styles.link]}>
      {name || 'Показать'}
    </RowText>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
