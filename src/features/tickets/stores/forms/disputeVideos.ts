import type { GoodsAndBoxHistory } from '@/api/requests/support.types';
import { DISPLAY_DATE_WITH_TIME_FORMAT, dateText } from '@/helpers/dates';
import { AutoWriteOffSkReason } from '@/stores/enums';
import type { PluggableFormValues } from '../presets';

export const writeOffSkReasonToNumericCodes: Record<string, number> = {
  [AutoWriteOffSkReason.actOfShortage]: 1,
  [AutoWriteOffSkReason.notAcceptedOnStock]: 2,
};

export const HANDOVER_VIDEO = 'Прикрепите видео передачи коробки курьеру';

const STATUS = { accepted: 28, refused: 2, packed: 8 };

const timeText = (time?: string) => dateText(time, DISPLAY_DATE_WITH_TIME_FORMAT);

/** The videos that support needs for a hanging item depend on how far the item got. */
export function disputeVideos({ shk, reason }: NonNullable<PluggableFormValues['good']>, history?: GoodsAndBoxHistory): string[] {
  if (reason && writeOffSkReasonToNumericCodes[reason]) return ['Прикрепите видео формирование возвратной коробки', HANDOVER_VIDEO];

  const steps = history?.shk_log?.find((entry) => entry.shk === Number(shk))?.status_history ?? [];
  const [accepted, refused, packed] = [STATUS.accepted, STATUS.refused, STATUS.packed].map((wanted) =>
    steps.find(({ status }) => status === wanted),
  );
  const sendingBack = [
    `Прикрепите видео формирования возвратной коробки до ее закрытия ${timeText(packed?.status_updated)}`,
    HANDOVER_VIDEO,
  ];

  if (accepted && refused && packed)
    return [
      `Необходимо предоставить видео приемки товара ${timeText(accepted.status_updated)}`,
      `Необходимо предоставить видео отказа от товара клиентом ${timeText(refused.status_updated)}`,
      ...sendingBack,
    ];
  if (packed && !accepted && !refused) return sendingBack;
  if (packed || accepted) return ['Прикрепите видео оспариваемого товара'];
  const box = history?.box_log?.[0];
  return [`Прикрепите видео полного разбора товаров из коробки ${box?.transferbox_id ?? ''} ${timeText(box?.status_updated)}`];
}
