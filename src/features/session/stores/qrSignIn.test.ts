import { shownAlerts, signedInApp, withOperator } from '@/testing/app';
import { signInQr } from '../../../../operator/subjects/signIn';
import { confirmSignIn, readSignInQr } from './qrSignIn';

const operator = withOperator();

test.each([
  ['{"code":7,"device_uuid":"d","request_id":"r","more":1}', { code: 7, device_uuid: 'd', request_id: 'r' }],
  ['{"code":"device_uuid request_id"}', { code: 'device_uuid request_id' }],
  ['{"code":"1","device_uuid":"d"}', undefined],
  ['code device_uuid request_id', undefined],
  ['"code device_uuid request_id"', undefined],
  ['["code","device_uuid","request_id"]', undefined],
  ['*isC', undefined],
])('the text %s is read as %j', (text, qr) => expect(readSignInQr(text)).toEqual(qr));

test('only an answer counts as a confirmation, also an empty one', async () => {
  await signedInApp(operator);
  const qr = JSON.parse(signInQr(operator.state));

  operator.next('/qr/validate', { drop: true });
  expect(await confirmSignIn(qr)).toBe(false);
  expect(await confirmSignIn(qr)).toBe(true);
  expect(await confirmSignIn(qr)).toBe(false);
  expect(shownAlerts.at(-1)?.message).toBe('QR-код устарел');

  operator.next('/qr/validate', { status: 200 });
  expect(await confirmSignIn(qr)).toBe(true);
});
