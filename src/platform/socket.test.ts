import { openSocket } from './socket';
import * as platform from './webSocket';

function phoneSocket() {
  const native = { close: jest.fn(), onopen() {}, onclose(_event: { code: number; reason?: string }) {} };
  jest.spyOn(platform, 'createWebSocket').mockReturnValue(native as never);
  const onClose = jest.fn();
  return { native, onClose, socket: openSocket('ws://notifier', { onMessage() {}, onClose }) };
}

test('a socket that opens although it was closed while connecting is closed again', () => {
  const { native, socket } = phoneSocket();
  socket.close(1000, 'bye');
  native.close.mockClear();
  native.onopen();
  expect(native.close.mock.calls).toEqual([[1000, 'bye']]);
});

test.each([
  [{ code: 1006 }, false],
  [{ code: 1001, reason: 'Stream end encountered' }, false],
  [{ code: 1001, reason: '' }, true],
])('the close %j is clean: %s', (event, wasClean) => {
  const { native, onClose } = phoneSocket();
  native.onclose(event);
  expect(onClose.mock.calls).toEqual([[{ wasClean }]]);
});
