// Compares the texts of each market with the English ones, and prints a line for each fault.
require('./simulatorSettings');
const { findFaults } = require('../src/localisation/check/faults.ts');
const { MarketCode } = require('../src/localisation/markets.ts');

const faults = Object.values(MarketCode).flatMap(market => findFaults(market));
for (const fault of faults) console.log(fault);
process.exitCode = faults.length === 0 ? 0 : 1;
