export const ADULT_IMAGE_BLUR_RADIUS = 50;

export const ADULT_WARNING_TEXT = 'Запросите у клиента документ, удостоверяющий личность и возраст!';

export const ERROR_MESSAGE_3D_SECURE =
  'Не удалось списать денежные средства с карты клиента. В приложение Orvellamark клиенту была направлена ссылка на оплату. Клиент должен провести оплату, после этого можно повторно нажать на выдачу. В случае успеха, система предложит вам отдать товар клиенту.';

export const sizeToCountMap = {
  s: 'smallPackageCount',
  l: 'largePackageCount',
  m: 'mediumPackageCount',
  xs: 'xSmallPackageCount',
} as const;

/** Only one page of a point's return boxes is ever loaded, closed ones included. */
export const PAGESIZE_TRANSFER_BOX = 600;

/** A width, in spite of its name: in a narrower window a row of tabs must scroll. */
export const IPHONE5S_HEIGHT = 520;
