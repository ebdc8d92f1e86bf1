require('./quickExit');

module.exports = require(require('jest-expo/jest-preset').testEnvironment);
