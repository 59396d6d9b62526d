/** Jest says so of each worker that ends slowly. The tests' environment tells the real leaks. */
const ALARM = 'A worker process has failed to exit gracefully';

/** Shows what a file has logged when one of its tests fails, or when it runs alone. */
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
