import journeys from '../playwright.config';

export default {
  ...journeys,
  testDir: '.',
  testMatch: '*.page.ts',
  outputDir: '../test-results',
  workers: 1,
  timeout: 300_000,
  use: {
    ...journeys.use,
    launchOptions: {
      ...journeys.use?.launchOptions,
      // While Playwright listens, Chrome notes the lines from which an error was thrown, even a caught one.
      // Without this flag it reads the page's whole script again to find them, which no user waits for.
      args: ['--js-flags=--no-enable-lazy-source-positions'],
    },
  },
};
