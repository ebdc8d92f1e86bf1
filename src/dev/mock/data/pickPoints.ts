/*
 * Produces the list of 21 pick-up points for the given host addresses. Each point starts from one
 * row, whose index selects its values in columns, its media, its staff and its opening order, so
 * moving a row changes all of these. Values that a point shares with its order are gathered in
 * premises first. A full record of defaults is then built, and the row's differences are spread
 * over it last. Media and order are computed from the row's original values and do not see the
 * differences.
 */
import { runs } from './build';
import { largestStaff, mediaOf, orderOf, staffOf, tariff } from './pointParts';

/**
 * The hours must be the UTC offset of tz as a single digit, because current_date adds them to 10
 * and prints them after '+0'. Moscow's 3 gives 13:05:44 at +03:00 and Yekaterinburg's 5 gives
 * 15:05:44 at +05:00, which is the same instant.
 */
const place = (district: string, region: string, latitude: number, longitude: number, tz = 'Europe/Moscow', hours = 3, country = 'RU') => ({
  district,
  region,
  latitude,
  longitude,
  tz,
  hours,
  country,
});

const moscow = place('Москва', 'Московская область', 55.7, 37.6);
/**
 * orderOf takes the text after the last comma as the city, so this long district yields 'Тверь'.
 */
const suburb = place('Северный район, посёлок Лесной, Тверь', 'Тверская область', 56.8, 35.9);
const ural = place('Екатеринбург', 'Свердловская область', 56.8, 60.6, 'Asia/Yekaterinburg', 5);
const tashkent = place('Ташкент', 'Ташкентская область', 41.3, 69.2, 'Asia/Tashkent', 5, 'UZ');
const samarkand = place('Самарканд', 'Самаркандская область', 39.6, 66.9, 'Asia/Samarkand', 5, 'UZ');
const almaty = place('Алматы', 'Алматинская область', 43.2, 76.9, 'Asia/Almaty', 5, 'KZ');
const bishkek = place('Бишкек', 'Чуйская область', 42.8, 74.6, 'Asia/Bishkek', 6, 'KG');

/**
 * Leaves is_active alone on purpose of reuse: row 144 spreads it directly and stays active with a
 * reason, while takenOff adds the false.
 */
const lowRating = {
  inactive_reason: [
    'ПВЗ снят с сайта для новых заказов клиентов.',
    'Повысить рейтинг и качество обслуживания Вы можете с помощью выдач товаров на полке и будущих доставок.',
    'При повышении рейтинга, ПВЗ активируется автоматически',
  ].join('\n'),
  close_reason_from_zl: 'PICKPOINT_CLOSE_BY_LOW_RATING',
  restriction_reason: 'REASON_LOW_RATING',
};
const takenOff = { ...lowRating, is_active: false };
const removed = {
  is_active: false,
  block_time: '2024-01-15T09:00:12.418276Z',
  block_reason: 'тесты',
  restriction_reason: 'REASON_REMOVAL',
};
/**
 * The default record has a closing in process with a date, so a point that is not closing must
 * replace both fields together.
 */
const notClosing = { close_pickpoint_status: 'ClosePickpointStatusNotSet', close_pickpoint_date: null };
const employee = { permissions: ['PERM_EMPLOYEE'] };
const repackaging = { is_repackaged: true };
const unbranded = { is_branded: false };
const signboard = { external_ad_status: 'AD_ACCEPT' };
const areaRequest = (requested_area: number, status: string) => ({
  requested_area,
  requested_area_status: `REQUESTED_AREA_STATUS_${status}`,
});

/**
 * Within a row a later spread wins. Differences are typed as a plain object, so the compiler
 * accepts a misspelt key; it would become a 61st key and fail the test that expects 60 per point.
 * A new row needs one more value in each column, whose run lengths add up to 21. The last row has
 * shard 0 and therefore gets the shard host as its url, without a suffix.
 */
const rows: [id: number, name: string, at: typeof moscow, shard: number, differences?: object][] = [
  [144, 'Берёзовая улица, 14', moscow, 1, { ...lowRating, ...notClosing }],
  [187, 'Вишнёвая улица, 7к2', moscow, 1, { ...takenOff, rate: 3.835 }],
  [233, 'Гончарная улица, 23', suburb, 1, { ...takenOff, area: 30.3 }],
  [305, 'Дорожная улица, 30А', moscow, 1, { ...takenOff, ...unbranded }],
  [410, 'Образцовая улица, 41', moscow, 2, { ...notClosing, ...repackaging, subsidy_type: 'PICKPOINT_SUBSIDY_TYPE_HIGH' }],
  [468, 'Заводская улица, 46/8', moscow, 1, removed],
  [512, 'Хлопковая улица, 51', tashkent, 1, { offer_type: 13 }],
  [640, 'Абрикосовая улица, 6', tashkent, 1, { offer_type: 13, ...signboard }],
  [733, 'Шёлковый проспект, 73', samarkand, 2, { offer_type: 13, ...unbranded }],
  [815, 'Яблоневая улица, 81', almaty, 1, { offer_type: 16, ...employee }],
  [902, 'Предгорная улица, 9', bishkek, 1, { offer_type: 16, branded_date: null }],
  [1044, 'Малахитовая улица, 10', ural, 2, { ...repackaging, ...areaRequest(52, 'IN_PROCESS') }],
  [1130, 'Литейный проспект, 113', ural, 1, { ...signboard, ...areaRequest(1440, 'ACCEPTED') }],
  [1275, 'Кленовая улица, 127', moscow, 1, { offer_type: 8, zl_company: true, ...employee }],
  [1398, 'Луговая улица, 13к9', suburb, 1, { zl_company: true, ...employee }],
  [1502, 'Мельничная улица, 15', moscow, 2, { ...repackaging, ...notClosing }],
  [1666, 'Набережная улица, 16', moscow, 1, { ...signboard, shk_limit: 2240 }],
  [1810, 'Озёрный проспект, 18', suburb, 1, { ...unbranded, type_point: '1' }],
  [1954, 'Парковая улица, 195', moscow, 2, { ...unbranded, type_point: '1' }],
  [2101, 'Рябиновая улица, 21', moscow, 1, { ...notClosing, type_point: '9' }],
  [2267, 'Сосновая улица, 22Б', moscow, 0, { ...notClosing, type_point: '9' }],
];

/**
 * The timetable travels as JSON text inside the record, so the result is a string and not an
 * object.
 */
const hours = (open: string, close: string) => JSON.stringify({ sat: { open, close }, sun: { open, close }, daily: { open, close } });
const [FIRST_LINE, FIRST_FLOOR] = ['PICKPOINT_LOCATION_FIRST_LINE', 'PICKPOINT_LOCATION_1ND_FLOOR'];

/** What varies from point to point and depends on nothing else, in the order of the rows. */
const columns = {
  description: runs(
    ['Вход со стороны улицы, первый этаж, рядом с аптекой', 16],
    ['Вход со двора.\nВторая дверь слева.', 1],
    ['От остановки прямо до арки.\r\nЗа аркой направо.', 1],
    ['Some text', 3],
  ),
  timetable: runs([hours('09:00', '21:00'), 15], [hours('00:00', '23:59'), 4], ['', 2]),
  rate: runs([5, 9], [4.99, 5], [4.998, 5], [4.991, 1], [4.95, 1]),
  coefficient: runs([1, 13], [0.3, 2], [0.99, 2], [2, 2], [0.9, 1], [1.5, 1]),
  baseLimit: runs([515, 3], [1640, 3], [1200, 7], [850, 8]),
  tariff: runs([tariff(3), 8], [tariff(3.5), 6], [tariff(4.25), 5], ['', 2]),
  stockArea: runs([35, 5], [12.9, 1], [15, 1], [30, 1], [0, 13]),
  locations: runs(
    [[FIRST_LINE, FIRST_FLOOR], 5],
    [[FIRST_FLOOR, FIRST_LINE], 3],
    [['PICKPOINT_LOCATION_NONE'], 4],
    [[FIRST_LINE], 2],
    [[], 7],
  ),
};

/** The one point that the mock server can switch to. */
export const MOCK_POINT_ID = 410;
/**
 * This is 4 now, and the staff lookup skips that place. If the id left the rows, findIndex would
 * give -1 and each row would ask staffOf for index - 1, starting at -1.
 */
const PLACE_OF_MOCK_POINT = rows.findIndex(([id]) => id === MOCK_POINT_ID);

export const mockPickPointList = (hosts: { main: string; shard: string }) => ({
  data: rows.map(([id, name, at, shard, differences], index) => {
    const media = mediaOf(index, id, `${at.district}, ${name}`, hosts.main);
    // The fallbacks keep shk_limit a number if a column has no value at this index. At index 15
    // the pair is 0.99 and 850, and 841.5 is floored to 841.
    const [limit_coef = 1, shk_limit_base = 0] = [columns.coefficient[index], columns.baseLimit[index]];
    // The id shifts the coordinates so that points of one town do not coincide: id 144 in Moscow
    // gives '55.70144' and '37.601440'. toFixed returns text, which is what orderOf expects.
    const premises = {
      name,
      district: at.district,
      region: at.region,
      latitude: (at.latitude + id / 100_000).toFixed(5),
      longitude: (at.longitude + id / 100_000).toFixed(6),
      description: columns.description[index] ?? '',
      timetable: columns.timetable[index] ?? '',
      actual_urls: JSON.stringify(media),
    };
    // Rows 0 to 3 pass their own index to staffOf and rows 5 to 20 pass 4 to 19, so skipping the
    // mock point leaves no gap. Other values follow the index too: index 8 gives external_id
    // 1000000000733 and index 20 is created on 2024-02-16. The differences have to stay last, or
    // the defaults would undo them.
    return {
      id,
      name,
      is_active: true,
      latitude: premises.latitude,
      longitude: premises.longitude,
      users: id === MOCK_POINT_ID ? largestStaff : staffOf(index < PLACE_OF_MOCK_POINT ? index : index - 1),
      permissions: ['PERM_OWNER'],
      offer_type: 1,
      description: premises.description,
      timetable: premises.timetable,
      is_branded: true,
      branded_date: '2024-03-04T11:20:37.512846Z',
      dressing_rooms_count: 1 + (index % 4),
      block_time: null,
      block_reason: '',
      inactive_reason: '',
      district: at.district,
      region: at.region,
      actual_urls: premises.actual_urls,
      description_pickpoint_type: index < 16 ? 'Orvellamark' : '',
      shk_limit: Math.floor(shk_limit_base * limit_coef),
      country: at.country,
      url: shard ? `${hosts.shard}/s${shard}` : hosts.shard,
      external_ad: '',
      zl_company: false,
      rate: columns.rate[index],
      external_ad_status: 'AD_NONE',
      external_ad_comment: '',
      need_seal: 'SealNotNeeded',
      external_id: (index < 8 ? 300_000 : 1_000_000_000 * 10 ** (index % 5)) + id,
      area: index ? 33 + index * 3 : 30,
      limit_coef,
      shk_limit_base,
      have_subsidy: index < 8,
      tariff_description: columns.tariff[index],
      close_pickpoint_status: 'ClosePickpointStatusinProcessing',
      close_pickpoint_date: '2024-09-01T00:00:00.000001Z',
      close_reason: '',
      close_comment: '',
      signboard_sent: false,
      pickpoint_order: orderOf(index, premises),
      subsidy_type: 'PICKPOINT_SUBSIDY_TYPE_NONE',
      close_reason_from_zl: 'PICKPOINT_CLOSE_REASON_NONE',
      block_reason_from_zl: 'PICKPOINT_BLOCK_REASON_NONE',
      created: `${2022 + Math.floor(index / 7)}-02-${10 + (index % 7)}T07:45:10.204Z`,
      requested_area: 0,
      requested_area_status: 'REQUESTED_AREA_STATUS_NONE',
      restriction_reason: 'REASON_NONE',
      region_rate: 0,
      subsidy_actual: 'PICKPOINT_SUBSIDY_ACTUAL_NONE',
      lot_status: 'LOT_STATUS_NONE',
      shard,
      locations: columns.locations[index],
      tz: at.tz,
      current_date: `2024-08-12T${10 + at.hours}:05:44.123456789+0${at.hours}:00`,
      is_repackaged: false,
      stock_area: columns.stockArea[index],
      celling_height: 0,
      type_point: 'TYPE_POINT_8',
      photos: media.map(({ type = '', isPublic = false, date = null, url }) => ({ type, is_public: isPublic, date, url })),
      ...differences,
    };
  }),
});
