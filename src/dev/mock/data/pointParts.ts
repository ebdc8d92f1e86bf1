// What stands inside the records of the pick-point list: staff, media and the order that opened the point.
import { mockUser } from './account';
import { range, runs, sampleUuid, userRecord } from './build';

/**
 * Eight and seven share no factor, so the two remainders in colleague pair up differently for 56
 * numbers in a row, enough for colleagues 1 to 55. The divisors are written out there and must
 * match the lengths of these lists.
 */
const SURNAMES = ['Агеев', 'Блинов', 'Власов', 'Гущин', 'Дроздов', 'Ежов', 'Жуков', 'Зимин'];
const GIVEN_NAMES = ['Антон Ильич', 'Борис Львович', 'Глеб ', 'Егор Фомич', 'Илья Петрович', 'Лев Юрьевич', 'Олег '];
const ODD_NAMES: Record<number, string> = { 31: ' Тест Т ', 32: 'Test User ' };

/**
 * The data depend on the number alone, so a colleague who works at several points has the same id
 * at each. Number 1 gets user_id 2200003.
 */
function colleague(number: number) {
  const name = ODD_NAMES[number] ?? `${SURNAMES[number % 8]} ${GIVEN_NAMES[number % 7]}`;
  // The test for 52 has to come first, since those numbers also pass the test for 50. Numbers 50
  // and 51 get phone 0, and number 1 gets 79995550001.
  const phone = number >= 52 ? 998_900_000_000 + number : number >= 50 ? 0 : 79_995_550_000 + number;
  // Spreading false adds nothing, so the overrides reach just numbers 17 to 34 and 47 to 49.
  return userRecord(500_000 + number * 1_700_003, name, phone, {
    ...(number >= 17 && number < 35 && { last_name: '' }),
    ...(number >= 47 && number < 50 && { snils: 11_223_344_500 + number }),
  });
}

const { user_id, name, phone } = mockUser.data;
const signedInUser = userRecord(user_id, name, phone);

/**
 * Colleagues 1 to 30 join the signed-in user, which makes the 31 that the test expects at the mock
 * point.
 */
export const largestStaff = [signedInUser, ...range(30, 1).map(colleague)];

/** The staff of the other twenty points. Colleagues 1 to 16 work at several points, those from 31 on at one. */
export function staffOf(place: number) {
  // The 37 turns are dealt in pairs: places 0 to 17 get two, place 18 gets one and place 19 none.
  // The remainder by 16 brings people back: place 0 has colleagues 1 and 2, and so has place 8
  // through turns 16 and 17.
  const shared = range(37).filter((turn) => Math.floor(turn / 2) === place);
  // Places 0 to 5 get two of the 25 turns, places 6 to 18 one, and place 19 none, which leaves
  // that point with the signed-in user alone. Place 0 takes turns 0 and 19, colleagues 31 and 50.
  const own = range(25).filter((turn) => turn % 19 === place);
  return [signedInUser, ...shared.map((turn) => colleague(1 + (turn % 16))), ...own.map((turn) => colleague(31 + turn))];
}

/**
 * Absent fields stay out of the JSON text in actual_urls, while the photos of a point fill them
 * with '', false or null.
 */
export type MediaEntry = { url: string; type?: string; isPublic?: boolean; date?: string; name?: string; format?: string };

const PHOTOS = ['general', 'nightlyGeneral', 'clientArea', 'fittingRooms', 'warehouseArea', 'surveillanceInWarehouse'];
const PRIVATE_PHOTOS = ['controller', 'doorFromInside', 'doorFromTheEnd'];

/** The media of the first ten points; the others have none. */
export function mediaOf(index: number, id: number, place: string, mainHost: string): MediaEntry[] {
  // The seed id * 100 + number differs for each file as long as number stays below 100: photo 3 of
  // point 410 uses 41003.
  const stored = (number: number, format: string) =>
    `https://images.example.com/outparcels/${id}_${number}_${sampleUuid(id * 100 + number)}.${format}`;
  const paper = (number: number) => `${mainHost}/manage/orders/images/${sampleUuid(id * 100 + number)}.${number % 2 ? 'jpeg' : 'jpg'}`;
  const video = (url: string) => ({ url, name: place, type: 'video', format: url.split('.').at(-1), isPublic: false });
  const photos = [...PHOTOS, ...PRIVATE_PHOTOS].map((kind, number) => ({
    url: stored(number, 'jpg'),
    type: `${kind}Photo`,
    isPublic: PHOTOS.includes(kind),
  }));
  const documents = [
    { url: paper(10), type: 'leaseDocument', isPublic: false },
    { url: paper(11), type: 'btiDocument', isPublic: false },
    { url: paper(12), date: '2024-02-12T09:15:00.250Z', type: 'paymentDocument', isPublic: false },
  ];
  // The sets stand in row order, and all are built although one is returned. The five video sets
  // take index - 1 photos, so index 2 has one photo and index 6 has five; a set inserted earlier
  // would shift these counts.
  const sets = [
    [...photos, ...documents],
    [20, 21].map((number) => ({ url: stored(number, 'mp4'), name: place, format: 'mp4' })),
    ...['https://example.ru', 'https://example.com', stored(20, 'mp4'), 'https://example.ru/', stored(20, 'mov')].map((url) => [
      ...photos.slice(0, index - 1),
      video(url),
    ]),
    photos.slice(0, 2),
    [...photos.slice(0, 4), ...documents.slice(0, 2)],
    photos.slice(0, 6),
  ];
  return sets[index] ?? [];
}

export const tariff = (percent: number) => JSON.stringify([`Тариф данного ПВЗ - ${percent}%`]);

/**
 * The length of status decides how many points have an order, so the run lengths of the other
 * entries must add up to 13 as well.
 */
const orders = {
  status: runs(['ORDER_CREATED', 6], ['ORDER_PICKPOINT_CREATED', 6], ['ORDER_DRAFT', 1]),
  comments: runs([19, 1], [4, 1], [3, 3], [2, 6], [1, 2]),
  limit: runs([0, 6], [150, 5], [200, 1], [3487, 1]),
  country: runs(['RU', 6], ['UZ', 1], ['KG', 4], ['RU', 2]),
  tariff: runs([tariff(3.5), 9], ['Some tariff text', 3], ['', 1]),
  signboard: runs(['', 10], ['9', 2], ['SIGNBOARD_SIZE_BIG', 1]),
};

const REMARKS = ['Добавьте фото входа', 'Фото добавлены', 'Проверьте график работы', 'test'];

/**
 * The day is 10 + number, which stays within January up to number 21; the longest thread, of 19
 * comments, ends on the 28th. In a dialogue the odd numbers come from the owner.
 */
const comment = (number: number, isDialogue: boolean) => ({
  comment: REMARKS[number % REMARKS.length],
  send_by: isDialogue && number % 2 ? 'OWNER' : 'ADMIN',
  dt: `2024-01-${10 + number}T12:30:15.482113+03:00`,
});

type Premises = Record<'name' | 'district' | 'region' | 'timetable' | 'latitude' | 'longitude' | 'description' | 'actual_urls', string>;

/** The first thirteen points were opened by an order. */
export function orderOf(index: number, point: Premises) {
  if (index >= orders.status.length) return null;
  // 'Вишнёвая улица, 7к2' splits into the street and the house '7к2'; a name without a comma would
  // leave house undefined.
  const [street = '', house] = point.name.split(', ');
  return {
    id: index === 12 ? 1092 : 1 + index * 87,
    city_id: index === 12 ? 2 : 1,
    city_name: point.district.split(', ').at(-1),
    street,
    house,
    timetable: index < 8 ? point.timetable : '',
    latitude: point.latitude,
    longitude: point.longitude,
    status: orders.status[index],
    updated: '2024-02-01T08:00:41.731204Z',
    description: point.description,
    area: index ? 33 + index * 5 : 30.3,
    has_dress_room: true,
    comments: range(orders.comments[index] ?? 1).map((number) => comment(number, index === 0)),
    actual_urls: index < 7 ? point.actual_urls : '',
    comment: '',
    is_branded: index !== 12,
    carrier_contacts: '',
    dressing_rooms_count: 1 + (index % 3),
    district: point.district,
    region: point.region,
    description_pickpoint_type: index < 10 ? 'Orvellamark' : '',
    shk_limit: orders.limit[index],
    country: orders.country[index],
    external_ad: '',
    external_ad_status: 'AD_NONE',
    external_ad_comment: '',
    deleted: index === 5 ? '2024-02-01T08:00:41.731204Z' : null,
    have_subsidy: false,
    tariff_description: orders.tariff[index],
    signboard_size: orders.signboard[index],
    signboard_format: 'SIGNBOARD_FORMAT_NONE',
    accepted: null,
    created: '2023-12-18T10:12:09.118342Z',
    out_of_draft_date: index < 11 ? '2023-12-20T14:40:52.904417Z' : null,
    subsidy_type: 'PICKPOINT_ORDER_SUBSIDY_TYPE_NONE',
    short_street: street.replace('улица', 'ул.').replace('проспект', 'пр-т'),
    pickpoint_id: 0,
    zl_company: false,
    zone: 'PICKPOINT_ORDER_WHITE_ZONE',
    stock_area: 0,
    facade_color: 'None_Facade',
    celling_height: 0,
    courier_way: '',
    type_point: 'TYPE_POINT_8',
    confirmed_to_open: 'none',
  };
}
