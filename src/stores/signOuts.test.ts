import { DEFAULT_TIME_TO_CHECK } from '@/services/jobs/BackgroundJob';
import { MonitoringOldGoodsJob } from '@/services/jobs/jobs';
import { QueryRequestService } from '@/services/queue/QueryRequestService';
import { db } from '@/storage/database';
import { startApp, storeSession, until, withOperator } from '@/testing/app';
import { instance } from './holder';

const operator = withOperator();

async function startWork() {
  await until(() => instance().appStore.appLoaded);
  await storeSession(operator);
  await instance().appStore.newBootStrap();
  await instance().pickPointStore.loadList();
  expect(await instance().pickPointsUiStore.trySelectPickPoint(1)).toBe(true);
  await until(() => operator.notifier.sockets.length === 1);
}

// Alone in its file: the job chain belongs to the process, and this test must see it begin.
test('three sign-outs leave one queue loop, one flags poll, one job chain and one socket', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'performance', 'hrtime'] });
  const queuePass = jest.spyOn(QueryRequestService.prototype, 'doProcessing');
  const jobRun = jest.spyOn(MonitoringOldGoodsJob, 'execute');
  const polls = () => operator.requests('/goods_pay/status').length;
  await startApp();
  for (let round = 0; round < 3; round++) {
    await startWork();
    await instance().appStore.logout();
    await until(() => operator.notifier.sockets.length === 0);
  }
  await startWork();

  const pollsBefore = polls();
  await jest.advanceTimersByTimeAsync(30_000);
  await until(() => polls() > pollsBefore);
  await instance().pickPointStore.loadList();
  expect(polls()).toBe(pollsBefore + 1);
  expect(queuePass).toHaveBeenCalledTimes(6);
  expect(operator.notifier.sockets).toHaveLength(1);

  instance().dispose();
  await jest.advanceTimersByTimeAsync(DEFAULT_TIME_TO_CHECK);
  expect(jobRun).toHaveBeenCalledTimes(1);
  expect(await db.jobs.toArray()).toHaveLength(2);
  expect(queuePass).toHaveBeenCalledTimes(6);
  expect(jest.getTimerCount()).toBe(1);
});
