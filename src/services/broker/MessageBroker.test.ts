import * as platform from '@/platform/socket';
import { clearData, STORAGE_KEY, storeData } from '@/storage/keyValue';
import { MessageBrokerCommandType } from '@/stores/enums';
import { withOperator } from '@/testing/app';
import { type BrokerMessage, MessageBroker } from './MessageBroker';

withOperator();

const message: BrokerMessage = {
  type: MessageBrokerCommandType.setCellManually,
  fromUserId: 1,
  pickPointId: 12,
  payload: { buyerId: '7', cellFrom: 1, cellTo: 2 },
};
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

let broker: MessageBroker;
let sockets: ({ query?: string; isClosed: boolean } & platform.SocketHandlers)[];

beforeEach(async () => {
  await storeData(STORAGE_KEY.WS_TOKEN, 'secret;rest');
  jest.useFakeTimers();
  broker = new MessageBroker();
  sockets = [];
  jest.spyOn(platform, 'openSocket').mockImplementation((url, handlers) => {
    const socket = { query: url.split('/notifier/?')[1], isClosed: false, ...handlers };
    sockets.push(socket);
    return { send() {}, close: () => Object.assign(socket, { isClosed: true }) };
  });
});

test('only a different list reconnects, and only the latest attempt gets a socket', async () => {
  for (const lists of [[[]], [[12, 34]], [[12, 34]], [[5], [34, 12]]]) {
    for (const ids of lists) broker.connect(ids);
    await pass();
  }
  expect(sockets).toMatchObject([
    { query: 'pickpointIds=12,34&token=secret', isClosed: true },
    { query: 'pickpointIds=34,12&token=secret', isClosed: false },
  ]);
});

test('without a token nothing opens, and a message is dropped', async () => {
  await clearData(STORAGE_KEY.WS_TOKEN);
  broker.connect([12]);
  await pass(1000);
  broker.send(message);
  expect(sockets).toEqual([]);
});

test('a lost connection is reopened after 100 ms with the current token, a clean close is not', async () => {
  await broker.hardConnect([12]);
  await storeData(STORAGE_KEY.WS_TOKEN, 'newer');
  sockets[0]?.onClose({ wasClean: false });
  await pass(99);
  expect(sockets).toHaveLength(1);
  await pass(1);
  sockets[1]?.onClose({ wasClean: true });
  await pass(1000);
  expect(sockets.map(({ query }) => query)).toEqual(['pickpointIds=12&token=secret', 'pickpointIds=12&token=newer']);
});

test('an ended broker opens nothing: no reconnect, no attempt under way, no late choice of a point', async () => {
  await broker.hardConnect([12]);
  sockets[0]?.onClose({ wasClean: false });
  const connecting = new MessageBroker();
  connecting.connect([12]);
  connecting.dispose();
  broker.dispose();
  broker.connect([34]);
  await pass(1000);
  expect(sockets).toHaveLength(1);
});

test('subscribers hear each readable frame once per subscription', async () => {
  const heard = jest.fn();
  for (let times = 0; times < 3; times++) broker.subscribe(heard);
  broker.unsubscribe(heard);
  broker.unsubscribe(() => {});
  broker.subscribe(() => {
    throw new Error('broken subscriber');
  });
  await broker.hardConnect([12]);
  for (const data of ['{broken', JSON.stringify(message)]) sockets[0]?.onMessage({ data });
  expect(heard.mock.calls).toEqual([[message], [message]]);
});
