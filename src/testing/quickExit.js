// Jest gives a worker half a second to end. One that frees its memory first, often 800 MB, takes longer.
if (process.send) process.once('beforeExit', () => process.kill(process.pid, 'SIGKILL'));
