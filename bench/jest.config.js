const logic = require('../jest.config').projects.find(({ displayName }) => displayName === 'logic');

module.exports = { ...logic, rootDir: '..', testMatch: ['<rootDir>/bench/*.logic.ts'], testTimeout: 300_000, passWithNoTests: true };
