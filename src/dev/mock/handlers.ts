import type { OutgoingRequest } from '../intercept';
import { type Handler, type HostKind, queryText, queryValue } from './answerRequest';
import * as account from './data/account';
import { sampleUuid } from './data/build';
import * as point from './data/currentPoint';
import { feedbackMockData } from './data/feedback';
import { finesMockData } from './data/fines';
import * as goods from './data/goods';
import { MOCK_POINT_ID, mockPickPointList } from './data/pickPoints';
import * as returns from './data/returns';
import { ticketIdsByFinesMockData, ticketReasonsMockData, ticketTypesMockData } from './data/tickets';

/** The addresses that stand inside the answers. */
type Addresses = { main: string; shard: string; picture: string };

const on =
  (method: Handler['method']) =>
  (host: HostKind, path: string, answer: Handler['answer'], needs?: string[]): Handler => ({ method, host, path, answer, needs });
const [get, post] = [on('GET'), on('POST')];
const logged = (...handlers: Handler[]) => handlers.map((handler) => ({ ...handler, logs: true }));

const PAGED = ['page', 'page_size'];
const goodsByStatus = new Map<unknown, object>([
  ['GOODS_READY', goods.mockGoodsReady],
  ['GOODS_DECLINED', goods.mockGoodsDeclined],
  ['GOODS_CANCEL', goods.mockGoodsCancel],
]);

function mainMockHandlers(addresses: Addresses) {
  const points = mockPickPointList(addresses);
  const { vendor_code, model_code } = goods.DESCRIBED_ARTICLE;
  const goodsList = ({ url }: OutgoingRequest) =>
    queryValue(url, 'filter.updatedFrom') ? goods.mockGoodsUpdated : (goodsByStatus.get(queryValue(url, 'filter.status')) ?? points);

  return [
    get('example', '/user', { id: sampleUuid(1), firstName: 'Вера' }),
    post('bundler', '/symbolicate', {}),
    post('bundlerFromEmulator', '/symbolicate', {}),
    post('bundler', '/logs', {}),
    post('bundlerFromEmulator', '/logs', {}),
    get('base', '/:shard/api/v2/version', account.mockVersion),
    post('base', '/:shard/api/v2/goods/delivery-decline-code-check', true),
    get('main', '/assets/app-settings.json', account.mockAppSettings),
    get('base', '/:shard/api/v2/user', account.mockUser),
    post('base', '/:shard/api/v3/login', account.mockLogin),
    post('auth', '/api/v1/login', account.mockLogin),
    post('auth', '/api/v1/validate', account.mockValidate),
    post('base', '/:shard/api/v3/sms/validate', account.mockSmsValidate),
    get('base', '/:shard/api/v2/pickpoint/reasons/list', account.mockPickPointReasons),
    get('pickpoint', '/api/v3/pickpoint/owner/info', account.mockOwnerInfo),
    get('base', '/:shard/api/v2/user/offerV2', account.mockOfferLinks(addresses.main)),
    get('base', '/:shard/api/v2/stories/list', account.mockStoriesList),
    get('base', '/:shard/api/v2/goods/packages', account.mockPackages, ['country']),
    get('main', '/api/v2/pickpoint/list', points, ['page_size']),
    get('pickpoint', '/api/v2/pickpoint/list', points, ['page_size']),
    post('base', '/:shard/api/v2/pickpoint/owner/workload', point.mockPickPointWorkload),
    post('logistics', '/limits/api/authorised/GetLimitCoefficients', point.mockLimitCoefficients),
    get('base', `/:shard/api/v2/pickpoint/${MOCK_POINT_ID}/switch`, point.mockPickPointSwitch(addresses.shard)),
    get('base', '/:shard/api/v2/get/goods_pay/status', point.mockGoodsPayStatus),
    get('base', '/:shard/api/v2/pickpoint/transferbox/list', goods.mockTransferboxList, PAGED),
    get('base', '/:shard/api/v2/transferbox/294996/goods/list', goods.mockTransferboxGoods294996),
    get('base', '/:shard/api/v2/transferbox/295010/goods/list', goods.mockTransferboxGoods295010),
    get('base', '/:shard/api/v2/pickpoint/user/push/count-new', point.mockPushCountNew),
    get('main', `/tools/v2/content/${vendor_code}/${model_code}`, point.mockPushCountNew),
    get('base', '/:shard/api/v2/pickpoint/goods/list', goodsList, PAGED),
    get('base', '/:shard/api/v2/dumps/check-requests', { request_id: [] }, ['external_pickpoint_ids', 'employee_id']),
    get('base', '/:shard/api/v2/flags/user/get', point.mockUserFlags),
    get('base', '/:shard/api/v2/verification/get', { verified: true }),
    get('pickpoint', '/api/v2/pickpoint_user/:number/info', account.mockColleagueInfo),
    post('base', '/:shard/api/v2/file/upload', point.mockFileUpload),
    post('shard', '/s:shard/api/v2/file/upload', point.mockFileUpload),
    post('pushTokens', '/updateDeviceToken', { ok: 'ok' }),
    post('pushTokens', '/getExpoPushToken', { ok: 'ok' }),
    post('base', '/:shard/api/v2/goods/delivery-decline-pay/v3', account.mockPayAndDelivery),
    post('tickets', '/api/v1/user/tickets', { ticket_id: 1312 }),
  ];
}

function goodsInfoMockHandlers({ picture }: Addresses) {
  const infos = returns.goodsInfoMockData(picture);
  const answerFor = (needsRepacking: boolean) => (needsRepacking ? 'NeedToRepackGoods' : 'NotRepackagedGoods');
  const info = ({ body }: OutgoingRequest) => infos[answerFor(JSON.parse(String(body))?.search_base64 === returns.REPACK_CODE_BASE64)];
  const status = ({ url }: OutgoingRequest) =>
    returns.repackagingStatusMockData[answerFor(queryText(url) === `?itemUids=${returns.REPACK_ITEM_UID}`)];

  return logged(
    post('base', '/:shard/api/v2/goods/info/new', info),
    get('base', '/:shard/api/v1/repackaging-status', status),
    post('base', '/:shard/api/v2/repackaging/goods', returns.stickerChangeMockData),
    post('base', '/:shard/api/v2/goods/return/new', returns.returnMockData),
  );
}

function finesMockHandlers({ picture }: Addresses) {
  const fines = finesMockData(picture);
  return logged(get('balance', '/fines/api/v2/pickpoint/fines', fines), get('stageBalance', '/fines/api/v2/pickpoint/fines', fines));
}

const ticketCatalogMockHandlers = logged(
  get('tickets', '/api/v1/user/ticket-types', ticketTypesMockData),
  get('tickets', '/api/v1/user/ticket-reasons', ticketReasonsMockData),
  post('tickets', '/api/v1/user/tickets/ticket-ids-by-fines', ticketIdsByFinesMockData),
);

const feedbackMockHandler = ({ picture }: Addresses) => get('rating', '/external/api/v1/feedbacks/pickpoint', feedbackMockData(picture));

/** In the order in which they are tried. Who needs more than these uses the stand-in operator. */
export const mockHandlers = (addresses: Addresses): Handler[] => [
  ...mainMockHandlers(addresses),
  ...goodsInfoMockHandlers(addresses),
  ...finesMockHandlers(addresses),
  ...ticketCatalogMockHandlers,
  feedbackMockHandler(addresses),
];
