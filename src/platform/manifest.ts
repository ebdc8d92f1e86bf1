import { version } from '../../package.json';

/** What this build is. A build is a release unless it is told otherwise, so a forgotten setting exposes nothing. */
export const appManifest = {
  version,
  isRelease: process.env.EXPO_PUBLIC_IS_RELEASE !== 'false',
  isCrashReportingEnabledInProdBuild: process.env.EXPO_PUBLIC_CRASH_REPORTING !== 'false',
  isCrashReportingEnabledInDevBuild: process.env.EXPO_PUBLIC_CRASH_REPORTING_IN_DEV === 'true',
  isMockServerEnabled: process.env.EXPO_PUBLIC_IS_RELEASE === 'false' && process.env.EXPO_PUBLIC_MOCK_SERVER === 'true',
  // Behind the variable itself, so that the bundler leaves the password out of a release.
  requestsListPassword: process.env.EXPO_PUBLIC_IS_RELEASE === 'false' ? process.env.EXPO_PUBLIC_REQUESTS_LIST_PASSWORD : undefined,
};
