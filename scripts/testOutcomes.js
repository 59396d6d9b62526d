// A reporter for Node's test runner: one line for each test, with its outcome before its title.
module.exports = async function* testOutcomes(events) {
  for await (const { type, data } of events) {
    const isTest = type === 'test:pass' || type === 'test:fail';
    if (isTest && data.details.type !== 'suite') yield `${type.slice(5)} ${data.name}\n`;
  }
};
