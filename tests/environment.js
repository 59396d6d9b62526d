const { testEnvironment } = require('jest-expo/jest-preset');

/**
 * Jest ends its workers by force after half a second. One that is only slow to give back its memory
 * hears nothing of that; one that hears it is kept alive by something that a test has left open.
 */
if (process.send) {
  process.once('SIGTERM', () => {
    const open = process.getActiveResourcesInfo().filter(name => name !== 'PipeWrap');
    process.stderr.write(`A test has left open: ${open.join(', ')}\n`);
    process.exit(143);
  });
}

module.exports = require(testEnvironment);
