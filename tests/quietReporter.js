/** Jest reports every worker that exits slowly. `environment.js` reports real leaks instead. */
const ALARM = 'A worker process has failed to exit gracefully';

/** Prints the console output of a test file only if it fails, or if it is the only one. */
module.exports = class QuietReporter {
  onRunStart() {
    const report = console.error;
    console.error = (...texts) => {
      if (!String(texts[0]).includes(ALARM)) report(...texts);
    };
  }

  onTestResult(_, result) {
    const hasFailed = result.numFailingTests > 0 || result.testExecError;
    if (!hasFailed) result.console = undefined;
  }
};
