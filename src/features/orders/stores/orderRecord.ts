import type { NewOrder } from '@/api/requests/orders.types';
import type { PickPointPhotosViewModel } from '@/features/pickpoint-management/shared/PickPointPhotosViewModel';
import { PickPointType } from '@/features/pickpoint-management/shared/vocabulary';
import type { Order } from '@/stores/orders/Order';
import { withUntouchedMedia } from '@/stores/pickPoints/mediaPatch';
import type { OrderFormUiStore } from './OrderFormUiStore';

/** The file and the link, an empty one with the empty address. Both are named after the place. */
export const videoEntries = ({ videos }: PickPointPhotosViewModel, address: string) =>
  videos.map(({ uri = '', format = '' }) => ({ url: uri, format, name: address }));

/** An update replaces the files of an order, and the forms show only some kinds of them. */
export const fileEntries = ({ photos, documents }: PickPointPhotosViewModel, stored?: Order) => ({
  photos: withUntouchedMedia({ photos: stored?.photos }, photos),
  documents: withUntouchedMedia({ documents: stored?.documents }, documents),
});

/** Nothing while no city or no street is chosen. A text without a number gives NaN, which goes out as null. */
export function orderRecord(form: OrderFormUiStore, stored?: Order): NewOrder | undefined {
  const { selectedCity: city, timeTable } = form;
  if (!city || !form.selectedStreet) return undefined;
  return {
    country: form.country,
    region: form.region,
    cityId: city.id,
    cityName: city.prefix,
    district: city.name,
    street: form.street,
    house: form.house,
    latitude: String(form.latitude),
    longitude: String(form.longitude),
    locations: [form.locationsLevel, form.locationsLine],
    description: form.foundDesc,
    courierWay: form.courierWay,
    alarmSystem: form.alarmSystem,
    area: Number.parseFloat(form.area),
    warehouseArea: Number.parseFloat(form.warehouseArea),
    cellingHeight: Number.parseFloat(form.cellingHeight),
    dressingRoomsCount: Number.parseInt(form.dressingRoomsCount, 10),
    timetable: JSON.stringify(timeTable),
    ...fileEntries(form.photoList, stored),
    videos: videoEntries(form.photoList, form.fullAddress),
    comment: form.operatorDescription.trim() ? form.operatorDescription : undefined,
    isBranded: form.pickPointType === PickPointType.zl,
    descriptionPickpointType: '',
    signboardSize: form.signboardSize,
    signboardFormat: form.signboardFormat,
    exPickPointId: form.exPickPointId,
    typePoint: form.typePoint,
    subsidyHexType: form.subsidyHexType,
  };
}
