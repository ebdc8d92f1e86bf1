const lightWorker = require('./lightWorker');
const { TestEnvironment } = require('jest-environment-node');

function canBeSent(error) {
  try {
    JSON.stringify({ ...error });
    return true;
  } catch {
    return false;
  }
}

const plain = (error) => (canBeSent(error) ? error : Object.assign(new Error(error.message), { stack: error.stack }));

/** A worker sends a test's errors as JSON. One that holds a socket, as the HTTP client's do, would end it without naming the test. */
module.exports = class extends lightWorker(TestEnvironment) {
  handleTestEvent({ name, test }) {
    if (name === 'test_done') test.errors = test.errors.map((entry) => (Array.isArray(entry) ? entry.map(plain) : plain(entry)));
  }
};
