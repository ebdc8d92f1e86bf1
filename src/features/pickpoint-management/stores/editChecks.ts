import { pluralText } from '@/helpers/format';
import { showModal } from '@/helpers/messages';
import { messagesOf, numberedList } from '@/helpers/validation';
import { AccessType } from '@/stores/enums';
import { MIN_PICKPOINT_AREA } from '../shared/constants';
import { MIN_PUBLIC_PHOTO } from '../shared/PickPointPhotosViewModel';
import type { EditPickPointUiStore } from './EditPickPointUiStore';

export const REQUEST_AREA_ERROR_MESSAGE = `Площадь помещения должна быть не меньше ${MIN_PICKPOINT_AREA} кв.м.`;
export const REQUEST_AREA_DOCUMENTS_ERROR_MESSAGE =
  'Для изменения площади ПВЗ приложите договор аренды и план БТИ в формате ПДФ или изображение.';

const MIN_REASON_LENGTH = 30;

/** Whether the edit may be sent. If not, one alert lists all that is wrong. */
export function checkEdit(form: EditPickPointUiStore): boolean {
  const { photoList, isAreaWasChanged } = form;
  const fieldErrors = [...form.validFields.values()];
  const errors = messagesOf(
    (form.latitude === undefined || form.longitude === undefined) && 'Координаты не найдены',
    photoList.invalidPublicPhotos && `Должны быть опубликованы как минимум ${MIN_PUBLIC_PHOTO} фото`,
    isAreaWasChanged && !form.isRequestedAreaValid && REQUEST_AREA_ERROR_MESSAGE,
    isAreaWasChanged && !form.isEditAreaDocumentsValid && REQUEST_AREA_DOCUMENTS_ERROR_MESSAGE,
    fieldErrors.some(Boolean) && `Исправьте ошибки в форме редактирования: \n${fieldErrors.join('\n')}`,
    photoList.invalidVideoCount &&
      'Обзор видеопрогулки может быть загружен одним из предложенных вариантов (либо файлом, либо ссылкой на облачное хранилище)',
    form.showAccessType &&
      (!form.accessType || form.accessType === AccessType.ACCESS_TYPE_NONE) &&
      'Необходимо выбрать доступ в ТЦ для курьеров',
  );
  if (errors.length === 0) return true;
  showModal(`${pluralText(errors.length, 'Ошибк', 'a', 'и')} редактирования ПВЗ`, numberedList(errors));
  return false;
}

/** Whether the request for other working hours may be sent. If not, an alert names the first obstacle. */
export function checkWorkTimeRequest(form: EditPickPointUiStore): boolean {
  const compared = form.showExtendedWorkTime ? 'days' : 'daily';
  const [error] = messagesOf(
    !form.isTimeTableFormValid && 'Проверьте правильность заполнения графика работы',
    JSON.stringify(form.timetableUpdate[compared]) === JSON.stringify(form.timeTable[compared]) &&
      'Новый график работы должен отличаться от старого',
    form.timetableUpdateReason.trim().length < MIN_REASON_LENGTH &&
      `Укажите причину смены графика. Не менее ${MIN_REASON_LENGTH} символов.`,
  );
  if (error) showModal('Ошибка создания заявки', error);
  return !error;
}
