// Plays the browser tests of all named files in one process: they share a browser, and whichever is
// next takes the free place. Files in processes of their own would each load the tools anew, and the
// others would wait for the longest.
const { describe } = require('node:test');

const [places, ...files] = process.argv.slice(2);

void describe('errands', { concurrency: Number(places) }, () => {
  for (const file of files) require(file);
});
