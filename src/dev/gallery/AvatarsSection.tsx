import { View } from 'react-native';
import { AppIconButton } from '@/Components/buttons/AppIconButton';
import { AddressAvatar } from '@/Components/pictures/AddressAvatar';
import { Avatar } from '@/Components/pictures/Avatar';
import { Badge } from '@/Components/text/Badge';
import { Hint } from '@/Components/text/Hint';
import { BrandedStatus } from '@/helpers/BrandedStatus';
import { layout } from './layout';

const STATUSES = ['primary', 'success', 'warning', 'error', 'disabled', 'primaryInverse'] as const;

export function AvatarsSection() {
  return (
    <>
      <Avatar text="Анна Смирнова" avatar="АС" hint="Менеджер" />
      <AddressAvatar text="Москва, ул. Тверская, 12" branded={BrandedStatus.branded} hint="Брендирован" />
      <AddressAvatar
        text="Санкт-Петербург, Большой Сампсониевский проспект, 108, корпус 2"
        branded={BrandedStatus.requestBranded}
        actions={<AppIconButton icon="edit" />}
      />
      <View style={layout.row}>
        {STATUSES.map((status, index) => (
          <Badge key={status} status={status} value={5 ** index} />
        ))}
      </View>
      <Hint hint="Подпись под строкой" />
    </>
  );
}
