import { backgroundTimeout } from '@/helpers/timers';
import { db } from '@/storage/database';
import type { BackgroundJob, BackgroundJobType, BaseBackgroundJob } from './BackgroundJob';

type JobClass = Pick<typeof BaseBackgroundJob, 'execute' | 'getTimeToCheck'>;

const ignore = () => {};

/** Runs the stored jobs when they are due. It lives as long as the process; every new root store registers with it again. */
export class BackgroundJobsService {
  #registry = new Map<string, JobClass>();
  readonly #periodsWithChain = new Set<number>();
  #lastPresenceCheck = Promise.resolve();

  init(initOptions: Partial<Record<BackgroundJobType, JobClass>>) {
    this.#registry = new Map(Object.entries(initOptions));
    for (const jobClass of this.#registry.values()) {
      const period = jobClass.getTimeToCheck();
      if (!this.#periodsWithChain.has(period)) this.schedulePass(period);
      this.#periodsWithChain.add(period);
    }
  }

  saveJob(job: BackgroundJob) {
    return db.jobs.put({ id: job.id, created: job.created, type: job.type, executeDate: job.getExecuteDate(), payload: job.getPayload() });
  }

  /** Saves a job unless one of its type is stored. One check at a time: two would both find none, and both jobs would renew themselves for ever. */
  executePersistentJob(type: BackgroundJobType, createJob: () => BackgroundJob) {
    const check = this.#lastPresenceCheck.then(async () => {
      if (!(await db.jobs.where('type').equals(type).count())) await this.saveJob(createJob());
    });
    this.#lastPresenceCheck = check.catch(ignore);
    return check;
  }

  private schedulePass(period: number) {
    backgroundTimeout(async () => {
      await this.doJobs(period).catch(ignore);
      this.schedulePass(period);
    }, period);
  }

  private async doJobs(period: number) {
    const done: string[] = [];
    for (const record of await db.jobs.where('executeDate').belowOrEqual(Date.now()).toArray()) {
      const jobClass = this.#registry.get(record.type);
      // A job that fails stays for the next pass.
      if (jobClass?.getTimeToCheck() === period) await jobClass.execute(record).then(() => done.push(record.id), ignore);
    }
    await db.jobs.bulkDelete(done);
  }
}

export const backgroundJobsService = new BackgroundJobsService();
