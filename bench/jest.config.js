const logic = require('../jest.config').projects.find(({ displayName }) => displayName === 'logic');

module.exports = {
  ...logic,
  rootDir: '..',
  testMatch: ['<rootDir>/bench/*.logic.ts'],
  // As in a release: classes stay classes, and MobX does not name and check every observable.
  transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', bundler: 'metro', platform: 'ios', engine: 'hermes' } }] },
  moduleNameMapper: { ...logic.moduleNameMapper, '^mobx$': '<rootDir>/node_modules/mobx/dist/mobx.cjs.production.min.js' },
  testTimeout: 300_000,
  passWithNoTests: true,
};
