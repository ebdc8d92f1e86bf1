import type { ImageSourcePropType } from 'react-native';
import { IconCloseOrder, IconInactiveReason, IconTariff, IconZlApprove, IconZlUnApprove } from '@/Components/icons';
import { BrandedStatus } from '@/helpers/BrandedStatus';
import { DATE_FORMAT, dateText, getDate } from '@/helpers/dates';
import { ClosePickPointStatus } from '@/stores/enums';
import type { PickPointListItem } from '../../stores/listItems';
import { getPickPointViewData } from '../getPickPointViewData';

export type StatusLine = { text: string; icon: ImageSourcePropType; info?: string[] };

const labelled = (label: string, value: string | null | undefined) => (value ? [`${label}: ${value}`] : []);

export const getInfo = (type: string, comment?: string) => [...labelled('Причина', type), ...labelled('Комментарий', comment)];

export const getCloseInfo = (type: string, date?: string | null) => [
  'Статус: Одобрена',
  ...labelled('Дата закрытия ПВЗ', date && getDate(date, false)),
  ...labelled('Причина', type),
];

export const getTariffInfo = (tariffDescription: readonly string[], orderCreated?: string) => [
  ...tariffDescription,
  ...labelled('Дата создания заявки', dateText(orderCreated, DATE_FORMAT)),
];

/** Of a point that is not blocked. `reason` is the text of its restriction reason. */
export function getStatusLines(item: PickPointListItem, reason: string): StatusLine[] {
  const lines: StatusLine[] = [];
  if (item.branded === BrandedStatus.requestBranded) lines.push({ text: 'Брендирование не подтверждено', icon: IconZlUnApprove });
  if (item.branded === BrandedStatus.branded && item.brandedDate)
    lines.push({ text: `Брендирование подтверждено ${getDate(item.brandedDate, false)}`, icon: IconZlApprove });
  lines.push(...getPickPointViewData(item));
  if (!item.isActive && item.inactiveReason)
    lines.push({ text: 'ПВЗ Деактивирован', icon: IconInactiveReason, info: getInfo(reason, item.inactiveReason) });
  if (item.closePickpointStatus === ClosePickPointStatus.success)
    lines.push({ text: 'Заявка на закрытие ПВЗ', icon: IconCloseOrder, info: getCloseInfo(reason, item.closePickpointDate) });
  for (const { title, blocks } of item.paymentInfo ?? [])
    lines.push({ text: title, icon: IconTariff, info: blocks?.map(({ text }) => text) });
  return lines;
}
