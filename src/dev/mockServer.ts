/** Call it in the turn that built the root store: a request that was created earlier goes to the network. */
export async function startMockServer(): Promise<void> {
  // The variables themselves, not the manifest's flags: this way the bundler leaves the mock out of every other build.
  if (process.env.EXPO_PUBLIC_MOCK_SERVER === 'true' && process.env.EXPO_PUBLIC_IS_RELEASE === 'false') {
    const loading = require('./mock/loadServer').loadServer();
    require('./mock/serveRequests').serveRequests(loading);
    await loading;
  }
}
