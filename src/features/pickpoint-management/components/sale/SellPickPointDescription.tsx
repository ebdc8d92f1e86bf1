import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/Components/text/Header';
import { RegionMap } from '@/platform/RegionMap';
import { useStore } from '@/stores/context';
import type { PickPoint } from '@/stores/pickPoints/PickPoint';
import type { WorkHours } from '@/stores/pickPoints/timeTable';
import { FilesField } from '../../shared/FilesField';
import { PickPointPhotosViewModel } from '../../shared/PickPointPhotosViewModel';
import { Parameter } from './Parameter';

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
          <Parameter label="График работы с понедельника по пятницу:" value={hoursText(timeTableModel.daily)} />
          <Parameter label="График работы в субботу и воскресенье:" value={hoursText(timeTableModel.sat)} />
        </>
      )}
      {workload !== undefined && <Parameter label="Загруженность:" value={`${workload} %`} />}
      <Parameter label="Бренд:" value={point.isBranded ? 'Orvellamark' : '-'} />
      <Parameter label="Количество примерочных:" value={`${point.dressingRoomsCount ?? 0} шт.`} />
      <Parameter label="Адрес:" value={name} />
      <View style={styles.map}>
        <RegionMap region={region} markers={markers} onMoved={() => {}} />
      </View>
      <Parameter label="Ориентиры, расстояния, доступность..." value={point.description} />
      <FilesField uiStore={photoList} readonly hideVideo hideDocuments hidePublicControl />
    </>
  );
});

const styles = StyleSheet.create({
  title: { marginTop: 24 },
  map: { height: 200, marginTop: 12, borderRadius: 12, overflow: 'hidden', pointerEvents: 'none' },
});
