import { StyleSheet, View } from 'react-native';
import { fileService } from '@/api/fileService';
import { ListItemSeparator } from '@/Components/lists/ListItemSeparator';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { getFileExtension } from '@/helpers/fileKinds';
import { Fact } from '../../shared/Fact';
import { DivideLine } from './DivideLine';
import { claimFiles } from './foundGoods';

interface Props {
  status?: string;
  type?: string;
  description?: string;
  /** JSON text. */
  files?: string;
}

export function ReturnInfo({ status, type, description, files }: Props) {
  const links = claimFiles(files).map((address, index) => ({ address, name: `Файл №${index + 1}` }));
  return (
    <View style={styles.block}>
      <ListItemSeparator />
      <DivideLine text="Информация о возврате" />
      <Fact italic label="Статус" value={status} />
      <Fact italic label="Тип Возврата" value={type} />
      <Fact italic label="Файлы">
        {links.length > 0 &&
          links.map(({ address, name }) => (
            <AppText
              key={name}
              primary
              accessibilityRole="link"
              selectable={false}
              style={styles.link}
              onPress={() => fileService.downloadFile(address, getFileExtension(address), name)}
            >
              {name}
            </AppText>
          ))}
      </Fact>
      <Fact italic label="Заметка сотрудника ПВЗ" value={description} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  link: { alignSelf: 'flex-start', paddingVertical: 6, fontSize: rem(1.4), fontStyle: 'italic', textDecorationLine: 'underline' },
});
