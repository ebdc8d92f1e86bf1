export class BackgroundJobsService {}

export const backgroundJobsService = new BackgroundJobsService();
