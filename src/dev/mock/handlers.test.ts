/*
 * Checks how the mock server routes requests and whether the mock data still hold the cases they
 * are meant to show. The routing tests turn a one-line request into a call of answerRequest and
 * compare the parsed answer with the expected data. The later tests count records by state, so an
 * edit that drops a case changes a number. Handlers and expected data are built from the same
 * addresses, as the urls inside them have to agree.
 */
import { answerRequest, type Hosts } from './answerRequest';
import { mockPickPointReasons, mockUser } from './data/account';
import { mockFileUpload, mockPushCountNew } from './data/currentPoint';
import { feedbackMockData } from './data/feedback';
import { finesMockData } from './data/fines';
import * as goods from './data/goods';
import { mockPickPointList } from './data/pickPoints';
import { goodsInfoMockData, repackagingStatusMockData } from './data/returns';
import { ticketReasonsMockData, ticketTypesMockData } from './data/tickets';
import { mockHandlers } from './handlers';

const hosts = new Proxy({} as Hosts, { get: (_, kind) => `http://one/${String(kind)}` });
const addresses = { main: hosts.main, shard: hosts.shard, picture: 'http://one/photo.png' };
const handlers = mockHandlers(addresses);
const points = mockPickPointList(addresses);
const fines = finesMockData(addresses.picture);
const infos = goodsInfoMockData(addresses.picture);

/**
 * A body must contain no spaces, since only the third piece of the line is used. The result is
 * undefined if no handler fits, the parsed body for status 200, and otherwise the pair of status
 * and body.
 */
function ask(line: string, table = handlers) {
  const [method = '', path, body] = line.split(' ');
  const answer = answerRequest(table, hosts, { method, url: `http://one/${path}`, headers: {}, body });
  return answer && (answer.status === 200 ? JSON.parse(answer.body) : [answer.status, answer.body]);
}

/**
 * Differs from undefined: a handler's path did fit, but the request lacked something, such as a
 * value for page_size.
 */
const NOT_FOUND = [404, ''];
const GOODS = 'GET base/s2/api/v2/pickpoint/goods/list?page=1&page_size=3000';
const INFO = 'POST base/s2/api/v2/goods/info/new';
const REPACKING = 'GET base/s2/api/v1/repackaging-status?itemUids=zade_test_item_uid_ok_11600179150';

// Near misses stand beside the hits. A host must match as a whole segment, so basement is not
// base, and the shard segment may not be empty. An empty filter.updatedFrom counts as absent and
// gives the ready goods. The sticker code must match exactly: without its final '=' the other item
// is answered, and so it is for a null body. A second itemUids value also gives the other status.
test.each<[string, unknown]>([
  ['GET base/s7/api/v2/user', mockUser],
  ['GET base/anything/api/v2/user?a=/b', mockUser],
  ['GET base/api/v2/user', undefined],
  ['GET base//api/v2/user', undefined],
  ['GET basement/s7/api/v2/user', undefined],
  ['GET auth/s7/api/v2/user', undefined],
  ['POST base/s7/api/v2/user', undefined],
  ['GET base/s7/api/v2/pickpoint/411/switch', undefined],
  ['POST shard/s12/api/v2/file/upload', mockFileUpload],
  ['POST shard/s/api/v2/file/upload', undefined],
  ['POST shard/x1/api/v2/file/upload', undefined],
  ['GET pickpoint/api/v2/pickpoint/list?page_size=1', points],
  ['GET pickpoint/api/v2/pickpoint/list?page_size=', NOT_FOUND],
  ['GET main/api/v2/pickpoint/list', NOT_FOUND],
  ['GET base/s2/api/v2/pickpoint/goods/list?page_size=3000', NOT_FOUND],
  [`${GOODS}&filter.status=GOODS_READY&filter.updatedFrom=2024`, goods.mockGoodsUpdated],
  [`${GOODS}&filter.status=GOODS_READY&filter.updatedFrom=`, goods.mockGoodsReady],
  [`${GOODS}&filter.status=GOODS_DECLINED`, goods.mockGoodsDeclined],
  [`${GOODS}&filter.status=GOODS_CANCEL`, goods.mockGoodsCancel],
  [`${GOODS}&filter.status=GOODS_DELIVERED`, points],
  [`${INFO} {"search_base64":"KnJOc3I4NXk="}`, infos.NeedToRepackGoods],
  [`${INFO} {"search_base64":"KnJOc3I4NXk"}`, infos.NotRepackagedGoods],
  [`${INFO} null`, infos.NotRepackagedGoods],
  [REPACKING, repackagingStatusMockData.NeedToRepackGoods],
  [`${REPACKING}&itemUids=other`, repackagingStatusMockData.NotRepackagedGoods],
  ['GET main/tools/v2/content/150600214/250600214', mockPushCountNew],
  ['GET balance/fines/api/v2/pickpoint/fines?pickpoint_id=1', fines],
  ['GET stageBalance/fines/api/v2/pickpoint/fines', fines],
  ['GET rating/external/api/v1/feedbacks/pickpoint?filter.stars=1', feedbackMockData(addresses.picture)],
])('%s', (line, expected) => expect(ask(line)).toEqual(expected));

// The extra handler fits the same request as the user handler but stands before it, so its true
// has to win over mockUser.
test('the first handler that fits answers', () =>
  expect(ask('GET base/s1/api/v2/user', [{ method: 'GET', host: 'base', path: '/:shard/api/v2/:any', answer: true }, ...handlers])).toBe(
    true,
  ));

/**
 * Returns the number of rows followed by the number that pass each test, in the order of the
 * tests; any truthy result passes.
 */
const count = <Row>(rows: Row[], ...tests: ((row: Row) => unknown)[]) => [rows.length, ...tests.map((one) => rows.filter(one).length)];

test('the points cover the states, staff and orders that the screens tell apart', () => {
  const { data } = points;
  // A set with the single value 60 proves that all points have equally many keys, so a stray key
  // in one row's differences is caught.
  expect(new Set(data.map((point) => Object.keys(point).length))).toEqual(new Set([60]));
  expect(
    count(
      data,
      (p) => p.is_active,
      (p) => p.is_branded,
      (p) => p.close_pickpoint_date,
      (p) => p.is_repackaged,
      (p) => p.photos.length,
    ),
  ).toEqual([21, 17, 17, 16, 3, 10]);
  expect([1, 2, 0].map((shard) => data.filter((point) => point.shard === shard).length)).toEqual([15, 5, 1]);
  expect(data.find(({ id }) => id === 410)).toMatchObject({
    is_active: true,
    is_repackaged: true,
    url: `${hosts.shard}/s2`,
    users: { length: 31 },
  });

  const staff = data.flatMap(({ users }) => users.map(({ user_id }) => user_id));
  // The 113 entries are 21 times the signed-in user, 30 colleagues at the mock point, 37 shared
  // turns and 25 own ones. They are 56 people, the user and colleagues 1 to 55, and 17 of them
  // work at more than one point: the user and colleagues 1 to 16.
  expect([staff.length, ...count([...new Set(staff)], (id) => staff.indexOf(id) !== staff.lastIndexOf(id))]).toEqual([113, 56, 17]);
  // The empty array makes flatMap drop the points whose order is null.
  const orders = data.flatMap(({ pickpoint_order }) => pickpoint_order ?? []);
  expect(count(orders, (order) => Object.keys(order).length === 46)).toEqual([13, 13]);
  // The 46 comments are 19 + 4 + 3 * 3 + 6 * 2 + 2 * 1, and the 9 from the owner are the odd ones
  // of the first order.
  expect(
    count(
      orders.flatMap(({ comments }) => comments),
      ({ send_by }) => send_by === 'OWNER',
    ),
  ).toEqual([46, 9]);
});

test('the goods, fines and catalogues have their totals', () => {
  const { mockGoodsReady, mockGoodsDeclined, mockGoodsCancel, mockGoodsUpdated, mockTransferboxGoods294996, mockTransferboxGoods295010 } =
    goods;
  const sets = [
    mockGoodsReady,
    mockGoodsDeclined,
    mockGoodsCancel,
    mockGoodsUpdated,
    mockTransferboxGoods294996,
    mockTransferboxGoods295010,
  ];
  // Counts the records themselves, not the total fields, which differ from them in the ready and
  // cancelled lists.
  expect(sets.map(({ data }) => data.length)).toEqual([16, 1, 1, 1, 3, 8]);
  const all = sets.flatMap(({ data }) => data);
  // Id 599979 is counted twice because the cancelled shirt also lies in box 295010.
  expect(
    count(
      all,
      (g) => !g.buyer.user_id,
      (g) => g.buyer.user_sid,
      (g) => !g.vendor_code,
      (g) => g.payment_type_value === 'CRD',
      (g) => g.info.no_return,
      (g) => !g.info.color,
      (g) => g.try_on && g.cell === 147,
      (g) => g.id === 599979,
    ),
  ).toEqual([30, 13, 6, 5, 16, 9, 15, 4, 2]);

  // Of the 83 fines 58 are above zero and 12 below, which leaves 13 that are neither.
  expect(
    count(
      fines.data,
      (f) => f.fine_sum > 0,
      (f) => f.fine_sum < 0,
      (f) => f.files,
      (f) => f.description.includes('MSK'),
    ),
  ).toEqual([83, 58, 12, 1, 19]);
  // The set is as large as the list, so no fine id occurs twice.
  expect(new Set(fines.data.map(({ id }) => id)).size).toBe(83);
  expect(
    count(
      ticketReasonsMockData.data,
      (r) => r.active,
      (r) => r.sign_for_web,
    ),
  ).toEqual([66, 45, 40]);
  expect([ticketTypesMockData.data.length, mockPickPointReasons.data.length]).toEqual([17, 78]);
});
