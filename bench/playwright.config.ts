import journeys from '../playwright.config';

export default { ...journeys, testDir: '.', testMatch: '*.page.ts', outputDir: '../test-results', workers: 1, timeout: 300_000 };
