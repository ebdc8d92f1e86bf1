import type { RootStore } from '@/stores/RootStore';
import { startPeriodicChecks } from './periodicChecks';

test('the checks keep their periods, outlive their failures and end together', async () => {
  jest.useFakeTimers();
  const failing = () => jest.fn().mockRejectedValue(new Error('down'));
  const checks = [failing(), failing(), failing(), failing()] as const;
  const [checkUpdate, checkOfferVersion, getUserFlags, pollAppSettings] = checks;
  const root = { offerStore: { checkOfferVersion }, appStore: { getUserFlags }, appSettings: { pollAppSettings } };

  const stop = startPeriodicChecks(root as unknown as RootStore, checkUpdate);
  await jest.advanceTimersByTimeAsync(30 * 60_000);
  expect(checks.map((check) => check.mock.calls.length)).toEqual([2, 2, 60, 90]);

  stop();
  expect(jest.getTimerCount()).toBe(0);
});
