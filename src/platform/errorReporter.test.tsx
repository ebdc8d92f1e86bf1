import { errorReporter, routingIntegration, startErrorReporter } from './errorReporter';
import type { CrashClient } from './errorReporter.types';
import { loadCrashClient } from './errorReporterClient';
import { appManifest } from './manifest';
import { keys } from './settings';

jest.mock('./errorReporterClient');

const ADDRESSES = [
  ['/1.x/?geocode=1&apikey=0a-1b&format=json', '/1.x/?geocode=1&apikey=***&format=json'],
  ['/goods?buyer_code=12345&shk_code=7', '/goods?buyer_code=***&shk_code=7'],
  ['/mob/pickpoint_owner/79991234567', '/mob/pickpoint_owner/***'],
];

test('nothing is loaded without an address; with one, reports wait for the client', async () => {
  appManifest.isCrashReportingEnabledInDevBuild = true;
  keys.crashReporting = undefined;
  startErrorReporter();
  errorReporter.captureMessage('goes nowhere');
  expect(loadCrashClient).not.toHaveBeenCalled();

  keys.crashReporting = 'https://key@reports.test/1';
  startErrorReporter();
  errorReporter.captureMessage('401, url: /orders?phone=79991234567', { level: 'error' });
  routingIntegration.registerNavigationContainer('container');
  const [onLoaded, firstScreen] = jest.mocked(loadCrashClient).mock.lastCall ?? [];
  await firstScreen;
  const navigation = { registerNavigationContainer: jest.fn() };
  const client = {
    init: jest.fn(),
    captureMessage: jest.fn(),
    reactNavigationIntegration: () => navigation,
    reactNativeTracingIntegration() {},
  };
  onLoaded?.(client as unknown as CrashClient);

  expect(client.init).toHaveBeenCalledWith(expect.objectContaining({ dsn: keys.crashReporting, sampleRate: 1 }));
  expect(client.captureMessage.mock.calls).toEqual([['401, url: /orders?phone=***', { level: 'error' }]]);
  expect(navigation.registerNavigationContainer).toHaveBeenCalledWith('container');

  const [options] = client.init.mock.lastCall ?? [];
  const noted = ADDRESSES.map(([url]) => options.beforeBreadcrumb({ category: 'xhr', data: { url, method: 'GET' } }));
  expect(noted).toEqual(ADDRESSES.map(([, url]) => ({ category: 'xhr', data: { url, method: 'GET' } })));
});
