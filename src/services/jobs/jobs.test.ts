import { db } from '@/storage/database';
import { GoodsStatus } from '@/stores/enums';
import { DEFAULT_TIME_TO_CHECK as DAY } from './BackgroundJob';
import { BackgroundJobsService } from './BackgroundJobsService';
import { ClearOldBuyerCodesJob, ClearOldGoodsForAcceptJob, ClearOldGoodsForIssueJob, MonitoringOldGoodsJob } from './jobs';

const passDays = (days: number) => jest.advanceTimersByTimeAsync(days * DAY);
const jobTypes = async () => (await db.jobs.orderBy('type').toArray()).map(({ type }) => type);
const storeIds = async (table: { toArray(): Promise<{ storeId: string }[]> }) => (await table.toArray()).map(({ storeId }) => storeId);

function register(service: BackgroundJobsService) {
  service.init({
    clearOldGoodsForAccept: ClearOldGoodsForAcceptJob,
    clearOldGoodsForIssue: ClearOldGoodsForIssueJob,
    clearOldBuyerCodes: ClearOldBuyerCodesJob,
    monitoringOldGoods: MonitoringOldGoodsJob,
  });
  ClearOldBuyerCodesJob.persistentJob();
  MonitoringOldGoodsJob.persistentJob();
}

beforeAll(() => db.jobs.toArray());
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 30, 12) });
  const service = new BackgroundJobsService();
  register(service);
  register(service);
  await passDays(0);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('two registrations at once keep one of each lasting job, which first runs a day later', async () => {
  await db.codes.bulkPut([1, 1.5].map((age) => ({ codeHashId: `${age}`, codeHash: '', buyerId: 1, date: Date.now() - age * DAY })));
  await passDays(0.75);
  expect(await db.codes.toArray()).toHaveLength(2);
  await passDays(0.25);
  expect(await db.codes.toArray()).toMatchObject([{ codeHashId: '1' }]);
  await passDays(3);
  expect(await jobTypes()).toEqual(['clearOldBuyerCodes', 'monitoringOldGoods']);
});

test('goods are purged once: received after 14 days, returned after 28, all others after 60, expected after two months', async () => {
  await db.goodsForAccept.put({ storeId: 'expected' });
  await db.goods.bulkPut((['ready', 'received', 'returned'] as const).map((storeId) => ({ storeId, status: GoodsStatus[storeId] })));
  await passDays(1);
  await db.goods.update('received', { status: GoodsStatus.returned });
  await passDays(13);
  expect(
    (
      await db.jobs
        .orderBy('executeDate')
        .filter(({ payload }) => Boolean(payload))
        .toArray()
    ).map((job) => [job.payload, new Date(job.executeDate)]),
  ).toEqual([
    [['received'], new Date(2027, 0, 14, 12)],
    [['returned'], new Date(2027, 0, 28, 12)],
    [['ready'], new Date(2027, 2, 1, 12)],
    [['expected'], new Date(2027, 2, 3, 12)],
  ]);
  await passDays(1);
  expect(await storeIds(db.goods)).toEqual(['ready', 'returned']);
  await passDays(50);
  expect([await storeIds(db.goods), await storeIds(db.goodsForAccept)]).toEqual([[], []]);
});

test('a phone that restarts the application every morning purges too', async () => {
  await db.goods.put({ storeId: 'ready', status: GoodsStatus.ready });
  await db.codes.put({ codeHashId: '1', codeHash: '', buyerId: 1, date: Date.now() });
  const start = Date.now();
  const lastDay = { code: 0, item: 0 };
  for (let day = 1; day <= 61; day++) {
    jest.clearAllTimers();
    jest.setSystemTime(start + day * DAY);
    register(new BackgroundJobsService());
    await passDays(0.5);
    if ((await db.codes.toArray()).length) lastDay.code = day;
    if ((await db.goods.toArray()).length) lastDay.item = day;
  }
  expect(lastDay).toEqual({ code: 2, item: 60 });
  expect(await jobTypes()).toEqual(['clearOldBuyerCodes', 'monitoringOldGoods']);
});

test('a failed pass or job is tried again the next day, and an unknown job is left alone', async () => {
  await db.jobs.put({ id: 'strange', created: 0, executeDate: 0, type: 'strange' });
  const execute = jest.spyOn(ClearOldBuyerCodesJob, 'execute').mockRejectedValueOnce(new Error('disk full'));
  jest.spyOn(db.jobs, 'where').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  await passDays(3);
  expect(execute).toHaveBeenCalledTimes(2);
  expect(await jobTypes()).toEqual(['clearOldBuyerCodes', 'monitoringOldGoods', 'strange']);
});
