export const loadServer = async (): Promise<typeof import('./server')> => require('./server');
