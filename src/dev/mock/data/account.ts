import { filler, sampleToken } from './build';

export const mockVersion = { ios: 0, android: 3033710 };

export const mockAppSettings = {
  barCodeScanner: { changeBarCodeDelay: 3000, checkFocusTime: 2000 },
  remoteControlCommands: { version: 7, taskConfigs: [{ type: 'reloadBrowser' }] },
};

export const mockUser = {
  data: {
    user_id: 48151623,
    name: 'Макетова Вера ',
    first_name: 'Вера',
    last_name: 'Макетова',
    middle_name: '',
    phone: 79995550410,
    roles: [
      { pickpoint_id: 410, permission: 'PERM_OWNER', is_owner: true },
      { pickpoint_id: 43170, permission: 'PERM_EMPLOYEE', is_owner: true },
    ],
    owner: 'ROLE_NONE',
    country: 'RU',
    last_push_id: 0,
    snils: 0,
    additional_phone: 0,
    rating: 0,
    additional_phone_country: '',
    telegram_login: '',
    initial: '',
    is_deleted: false,
    is_auto_deleted: false,
    passport_approve_status: 'PASSPORT_NULL_DATA',
  },
};

/** Without `code_length` the code screen sends no typed code: a mock build starts from stored tokens. */
export const mockLogin = { data: `${filler('bW9jayBsb2dpbiB0b2tlbiAg', 341)}A==` };

const access = { token: sampleToken('access', 1004), ttl: 86_400 };
export const mockValidate = { access, refresh: { token: sampleToken('refresh', 1014), ttl: 7_776_000 }, user_id: 0, ws_access: access };

const placeholderToken = { token: 'string', ttl: 12 };
export const mockSmsValidate = { access: placeholderToken, refresh: placeholderToken, user_id: 123, ws_access: placeholderToken };

const OWNERS_REASONS = [7, 8, 9, 10, 12];
const reasons = [
  ['Отсутствие видеонаблюдения', 'NO_CCTV'],
  ['Клиентская жалоба', 'CLIENT_COMPLAINT'],
  ['Низкий рейтинг', 'LOW_RATING'],
  ['Несоответствие брендбуку', 'DISCREPANCY_BRANDBOOK'],
  ['Отсутствие ночного доступа для логистики', 'NIGHT_ACCESS_FOR_LOGISTICS'],
  ['Мошенничество', 'FRAUD'],
  ['Проблемы с арендой помещения', 'PROBLEMS_WITH_RENTING'],
  ['Неудачная локация ПВЗ', 'BAD_LOCATION'],
  ['Редкие доставки товаров', 'RARE_DELIVERY_OF_GOODS'],
  ['Низкий тариф', 'LOW_TARIFF'],
  ['Ложная активация', 'FALSE_ACTIVATION'],
  ['Отсутствие поддержки со стороны компании', 'NO_SUPPORT_FROM_COMPANY'],
  ['Большие удержания', 'BIG_RETENTION'],
  ['Разгрузка товара', 'UNLOADING_OF_GOODS'],
  ['Минусовой баланс', 'BALANCE_SUMM'],
  ['Минусовой баланс (прекращение сотрудничества)', 'BALANCE_SUMM_FOREVER'],
  ['Распространение информации, порочащей честь, достоинство и деловую репутацию Заказчика', 'SPREAD_OF_BAD_INFORMATION'],
  ['По заявке(ручное)', 'BY_REQUEST_MANUAL'],
  ['Переезд', 'REMOVAL'],
  ['ЧП/Форс-мажор', 'FORCE_MAJEURY'],
  ['Переход на франшизу', 'FRANCHISING_TRANSITION'],
].map(([reason, type], index) => ({ id: index + 1, reason, is_admin: !OWNERS_REASONS.includes(index + 1), reason_type: `REASON_${type}` }));

const repeated = reasons.slice(0, 19);
export const mockPickPointReasons = { data: [...repeated, ...repeated, ...repeated, ...reasons] };
export const mockStoriesList = mockPickPointReasons;

export const mockOwnerInfo = { data: [] };

export const mockOfferLinks = (mainHost: string) => ({
  user_offer: `${mainHost}/api/v2/user/offer/1.html`,
  application: `${mainHost}/api/v2/user/offer/2.html`,
  tariffs: `${mainHost}/api/v2/user/offer/3.html`,
  current_signed_version: 0,
  last_version: 27,
});

export const mockPackages = {
  data: [
    ['Пакет-майка', 'xs', 500],
    ['Малый пакет', 's', 600],
    ['Средний пакет', 'm', 400],
    ['Большой пакет', 'l', 1500],
  ].map(([goods_name, package_size, price], index) => ({
    brand_name: 'orvellamark',
    barcode: '',
    chrt_id: 310_000_001 + index,
    nm_id: 190_000_001 + index,
    price,
    goods_name,
    package_size,
  })),
};

export const mockPayAndDelivery = {
  pay_status: [{ error: 'string', item_uid: 'string', pay: 0, rid: 0 }],
  payment_is_failing: true,
  pop_up_info: {
    buyer_id: 0,
    buyer_sid: 'string',
    cnt_decline_goods: 0,
    cnt_delivery_goods: 0,
    cnt_paid_goods: 0,
    price_decline_goods: 0,
    price_delivery_goods: 0,
    price_paid_goods: 0,
  },
  reason: 'string',
  status: 'DP_OK_PAY_OK_DELIVERY',
};

export const mockColleagueInfo = {
  first_name: 'Образцов',
  last_name: 'Семён',
  middle_name: 'Львович',
  name: 'string',
  phone: 55501234,
  snils: 12345678,
};
