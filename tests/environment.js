const { testEnvironment } = require('jest-expo/jest-preset');

/**
 * After a run Jest kills workers that don't exit within half a second. A worker that is just slow
 * to free its memory can't receive this signal any more. A worker that does receive it is kept alive
 * by something that a test left open.
 */
if (process.send) {
  process.once('SIGTERM', () => {
    const open = process.getActiveResourcesInfo().filter(name => name !== 'PipeWrap');
    process.stderr.write(`A test has left open: ${open.join(', ')}\n`);
    process.exit(143);
  });
}

module.exports = require(testEnvironment);
