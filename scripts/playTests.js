// Runs the browser tests of all given files in one process. They share the browser, and the next
// test starts as soon as there is room. With a process per file, each would load the tools again,
// and the others would wait for the slowest.
const { describe } = require('node:test');

require('./simulatorSettings');

const [places, ...files] = process.argv.slice(2);

void describe('errands', { concurrency: Number(places) }, () => {
  for (const file of files) require(file);
});
