module.exports = require('./lightWorker')(require(require('jest-expo/jest-preset').testEnvironment));
