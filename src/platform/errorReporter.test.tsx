import { errorReporter, routingIntegration, startErrorReporter } from './errorReporter';
import type { CrashClient } from './errorReporter.types';
import { loadCrashClient } from './errorReporterClient';
import { appManifest } from './manifest';
import { keys } from './settings';

jest.mock('./errorReporterClient');

test('nothing is loaded without an address; with one, reports wait for the client', async () => {
  appManifest.isCrashReportingEnabledInDevBuild = true;
  keys.crashReporting = undefined;
  startErrorReporter();
  errorReporter.captureMessage('goes nowhere');
  expect(loadCrashClient).not.toHaveBeenCalled();

  keys.crashReporting = 'https://key@reports.test/1';
  startErrorReporter();
  errorReporter.captureMessage('early', { level: 'error' });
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
  expect(client.captureMessage.mock.calls).toEqual([['early', { level: 'error' }]]);
  expect(navigation.registerNavigationContainer).toHaveBeenCalledWith('container');
});
