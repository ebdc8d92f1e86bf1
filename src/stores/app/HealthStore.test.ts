import { STORAGE_KEY, storeData } from '@/storage/keyValue';
import { startApp, withOperator } from '@/testing/app';

withOperator();

async function flagsAfterRestart() {
  const { healthStore } = await startApp();
  await healthStore.init();
  return [healthStore.isServerHealthy, healthStore.isServerDown];
}

test('the flags survive a restart, and an unreadable text leaves the default', async () => {
  const { healthStore } = await startApp();
  healthStore.setServerHealthy(false);
  healthStore.setServerDown(true);
  expect(await flagsAfterRestart()).toEqual([false, true]);

  await Promise.all([storeData(STORAGE_KEY.SERVER_HEALTHY, '{no'), storeData(STORAGE_KEY.SERVER_DOWN, '{no')]);
  expect(await flagsAfterRestart()).toEqual([true, false]);
});
