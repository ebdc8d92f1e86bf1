import { AccessType, PickPointLocation, SignboardFormat, SignboardSize, SubsidyHexType, TypePoint } from '@/stores/enums';

export const TYPE_POINT_LABELS: Record<TypePoint, string> = {
  [TypePoint.TYPE_POINT_NONE]: '-',
  [TypePoint.TYPE_POINT_8]: 'Стандартный',
  [TypePoint.TYPE_POINT_28]: 'Упрощенный',
};

export const TYPE_POINT_QUESTION_TEXT = `Условия открытия "Упрощенный" - Открытие ПВЗ в малонаселенных субъектах до 5 000 человек.
Возможность открыться в продуктовом магазине и подобных помещениях.
Тариф зависит от зоны открытия и варьируется от 1.5-2.4%

Условия открытия "Стандартный" - Открытие ПВЗ в зонах, разрешенных для открытия
Тариф индивидуален для каждой зоны`;

export const SUBSIDY_HEX_TYPE_LABELS: Record<SubsidyHexType, string> = {
  [SubsidyHexType.SUBSIDY_HEX_TYPE_NONE]: '-',
  [SubsidyHexType.SUBSIDY_HEX_TYPE_SINGLE]: 'Единоразовая субсидия при достижении оборота в 3 млн рублей',
  [SubsidyHexType.SUBSIDY_HEX_TYPE_GUARANTEED_INCOME]: 'Гарантированный доход',
  [SubsidyHexType.SUBSIDY_HEX_TYPE_SINGLE_AFTER_ACTIVATION]: 'Единоразовая субсидия при открытии ПВЗ',
};

export const SUBSIDY_HEX_TYPE_QUESTION_TEXT = `Гарантированный доход
Доплатим разницу, если доход пункта окажется меньше суммы, которая была на тепловой карте. Максимальный период выплаты — 3 месяца.

Единоразовая субсидия за оборот
Это разовая выплата. Её получит владелец, когда оборот пункта достигнет 3 млн ₽.
`;

export const ACCESS_TYPE_LABELS: Record<AccessType, string> = {
  [AccessType.ACCESS_TYPE_NONE]: '-',
  [AccessType.ACCESS_TYPE_NIGHT_ONLY_ACCESS]: 'Только ночной доступ',
  [AccessType.ACCESS_TYPE_ONLY_ACCORDING_THE_OPENING_HOURS]: 'Только дневной доступ по времени работы ПВЗ',
  [AccessType.ACCESS_TYPE_ROUND_THE_CLOCK_ACCESS]: 'Круглосуточный доступ',
};

export const ACCESS_TYPE_QUESTION_TEXT = `Только ночной доступ - доступ для разгрузки заказов в ТЦ возможен только ночью

Круглосуточный доступ - доступ возможен в любое время суток

Только дневной доступ по времени работы ПВЗ - доступ в ПВЗ возможен только во время работы ПВЗ`;

/** The brand in whose style a point is fitted out. The server knows it only as `is_branded`. */
export enum PickPointType {
  zl = 'zl',
  other = 'other',
}

export const LOCATIONS_LEVEL: readonly PickPointLocation[] = [
  PickPointLocation.PICKPOINT_LOCATION_1ND_FLOOR,
  PickPointLocation.PICKPOINT_LOCATION_2ND_FLOOR,
  PickPointLocation.PICKPOINT_LOCATION_CELLAR,
  PickPointLocation.PICKPOINT_LOCATION_PLINTH,
];
export const LOCATIONS_LINES: readonly PickPointLocation[] = [
  PickPointLocation.PICKPOINT_LOCATION_FIRST_LINE,
  PickPointLocation.PICKPOINT_LOCATION_IN_THE_YARDS,
];
export const LOCATIONS_HOUSE_TYPE: readonly PickPointLocation[] = [PickPointLocation.PICKPOINT_LOCATION_SHOPPING_MALL];

export const LOCATIONS_LEVEL_SET: ReadonlySet<PickPointLocation> = new Set(LOCATIONS_LEVEL);
export const LOCATIONS_LINES_SET: ReadonlySet<PickPointLocation> = new Set(LOCATIONS_LINES);
export const LOCATIONS_HOUSE_TYPE_SET: ReadonlySet<PickPointLocation> = new Set(LOCATIONS_HOUSE_TYPE);

export const LOCATION_LABELS: Record<PickPointLocation, string> = {
  [PickPointLocation.PICKPOINT_LOCATION_NONE]: '-',
  [PickPointLocation.PICKPOINT_LOCATION_FIRST_LINE]: 'Первая линия',
  [PickPointLocation.PICKPOINT_LOCATION_IN_THE_YARDS]: 'Во дворах',
  [PickPointLocation.PICKPOINT_LOCATION_PLINTH]: 'Цоколь',
  [PickPointLocation.PICKPOINT_LOCATION_SHOPPING_MALL]: 'Торговый Центр',
  [PickPointLocation.PICKPOINT_LOCATION_1ND_FLOOR]: '1 этаж',
  [PickPointLocation.PICKPOINT_LOCATION_2ND_FLOOR]: '2 этаж',
  [PickPointLocation.PICKPOINT_LOCATION_CELLAR]: 'Подвал',
};

export const signboardFormatOptions: readonly { value: SignboardFormat; label: string }[] = [
  { value: SignboardFormat.SIGNBOARD_FORMAT_NONE, label: 'Не установлено' },
  { value: SignboardFormat.SIGNBOARD_FORMAT_OLD, label: 'Старый формат' },
  { value: SignboardFormat.SIGNBOARD_FORMAT_NEW, label: 'Новый формат' },
];

export const signboardSizeOptions: readonly { value: SignboardSize; label: string }[] = [
  { value: SignboardSize.SIGNBOARD_SIZE_NONE, label: 'Не заполнено' },
  { value: SignboardSize.SIGNBOARD_SIZE_MINI, label: 'Мини' },
  { value: SignboardSize.SIGNBOARD_SIZE_SMALL, label: '300 (2395х300)' },
  { value: SignboardSize.SIGNBOARD_SIZE_MIDDLE, label: '400 (3218х400)' },
  { value: SignboardSize.SIGNBOARD_SIZE_BIG, label: '500 (4034х500)' },
];
