// A reporter for Node's test runner. Each test has a line when it is planned, and another one when
// it has ended: its title, a tab, and "enqueue", "pass" or "fail".
module.exports = async function* testOutcomes(events) {
  for await (const { type, data } of events) {
    const [, step] = /^test:(enqueue|pass|fail)$/.exec(type) ?? [];
    const isInSuite = data.nesting === 1;
    if (step && isInSuite) yield `${data.name}\t${step}\n`;
  }
};
