import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/Components/text/Header';
import { LabelledValue } from '@/Components/text/LabelledValue';
import { RegionMap } from '@/platform/RegionMap';
import { useStore } from '@/stores/context';
import type { PickPoint } from '@/stores/pickPoints/PickPoint';
import type { WorkHours } from '@/stores/pickPoints/timeTable';
import { FilesField } from '../../shared/FilesField';
import { PickPointPhotosViewModel } from '../../shared/PickPointPhotosViewModel';

const MAP_SPAN = 0.001;

const hoursText = (hours?: WorkHours) => hours && `c ${hours.open} до ${hours.close}`;

export const SellPickPointDescription = observer(({ point }: { point: PickPoint }) => {
  const { id, name, latitude, longitude, photos, timeTableModel } = point;
  const workload = useStore().pickPointsUiStore.getWorkload(id);
  const [photoList] = useState(() => new PickPointPhotosViewModel());
  useEffect(() => photoList.setPhotos([...photos]), [photoList, photos]);
  const region = useMemo(() => ({ latitude, longitude, latitudeDelta: MAP_SPAN, longitudeDelta: MAP_SPAN }), [latitude, longitude]);
  const markers = useMemo(() => [{ id, title: name, latitude, longitude }], [id, name, latitude, longitude]);

  return (
    <>
      <Header style={styles.title}>Параметры ПВЗ</Header>
      {timeTableModel && (
        <>
          <LabelledValue label="График работы с понедельника по пятницу:">{hoursText(timeTableModel.daily)}</LabelledValue>
          <LabelledValue label="График работы в субботу и воскресенье:">{hoursText(timeTableModel.sat)}</LabelledValue>
        </>
      )}
      {workload !== undefined && <LabelledValue label="Загруженность:">{`${workload} %`}</LabelledValue>}
      <LabelledValue label="Бренд:">{point.isBranded ? 'Orvellamark' : '-'}</LabelledValue>
      <LabelledValue label="Количество примерочных:">{`${point.dressingRoomsCount ?? 0} шт.`}</LabelledValue>
      <LabelledValue label="Адрес:">{name}</LabelledValue>
      <View style={styles.map}>
        <RegionMap region={region} markers={markers} onMoved={() => {}} />
      </View>
      <LabelledValue label="Ориентиры, расстояния, доступность...">{point.description}</LabelledValue>
      <FilesField uiStore={photoList} readonly hideVideo hideDocuments hidePublicControl />
    </>
  );
});

const styles = StyleSheet.create({
  title: { marginTop: 24 },
  map: { height: 200, marginTop: 12, borderRadius: 12, overflow: 'hidden', pointerEvents: 'none' },
});
