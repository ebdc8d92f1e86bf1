const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

// Jest gives its workers half a second to end together, and freeing the memory that they pile up takes longer.
if (process.send) process.once('beforeExit', () => process.kill(process.pid, 'SIGKILL'));

module.exports = (Environment) =>
  class extends Environment {
    async setup() {
      collectGarbage();
      await super.setup();
    }
  };
