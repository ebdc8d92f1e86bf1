import { Image, StyleSheet, View } from 'react-native';
import { PhotoItem, type PhotoItemProps } from '@/Components/files/PhotoItem';
import { IconAddPhoto } from '@/Components/icons';
import { Switch } from '@/Components/inputs/Switch';
import { AppText } from '@/Components/text/AppText';
import { Label } from '@/Components/text/Label';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { showInfo } from '@/helpers/messages';
import { device } from '@/platform/device';

type Shared = 'label' | 'photoUri' | 'readonly' | 'onTakePhoto' | 'needVideoRecord' | 'onlyVideo' | 'questionTitle' | 'questionMassage';

export interface OrderPhotoItemProps extends Pick<PhotoItemProps, Shared | 'isPublic' | 'onChangePublic'> {
  description?: string;
  type?: 'image' | 'video';
  hidePublicControl?: boolean;
}

/** One slot of a form: its file on the left, what belongs there on the right. */
export function OrderPhotoItem(props: OrderPhotoItemProps) {
  const { description, isPublic, onChangePublic, hidePublicControl, questionTitle, questionMassage, ...tile } = props;
  const { label, readonly } = tile;
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <PhotoItem
          {...tile}
          hideLabel
          ratio={device.isTablet ? '4:3' : '16:9'}
          renderEmptyPhoto={() => !readonly && <Image source={IconAddPhoto} style={styles.icon} />}
          onPressReadonly={() => showInfo('Файл недоступен для редактирования', 'warning')}
        />
        {!!label && (
          <View style={styles.texts}>
            <Label questionTitle={questionTitle} questionMassage={questionMassage}>
              {label}
            </Label>
            <AppText style={styles.description}>{description}</AppText>
          </View>
        )}
      </View>
      {onChangePublic && !hidePublicControl && (
        <Switch
          checked={isPublic}
          disabled={readonly}
          onValueChange={onChangePublic}
          accessibilityLabel={`Опубликовать: ${label ?? 'фото'}`}
        >
          Опубликовать
        </Switch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 4, paddingTop: 16, paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: colors.grayBorder },
  row: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1, gap: 4 },
  description: { fontSize: rem(1.3), color: colors.gray },
  icon: { width: 40, height: 40 },
});
