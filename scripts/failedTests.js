// A reporter for Node's test runner that prints the titles of failed tests, one per line.
module.exports = async function* failedTests(events) {
  for await (const { type, data } of events) {
    if (type === 'test:fail' && data.details.type !== 'suite') yield `${data.name}\n`;
  }
};
