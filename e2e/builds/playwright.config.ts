import { defineConfig } from '@playwright/test';
import journeys from '../../playwright.config';

// `npm run builds` exports the pages that these journeys need.
export default defineConfig(journeys, { testDir: '.', testMatch: '*.build.ts', outputDir: '../../test-results' });
