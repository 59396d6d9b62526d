// Tests, checks and benchmarks use the simulator's values, whatever `.env` contains. So do the
// processes that they start.
const { readSettings } = require('./settings');

process.env.SETTINGS_FILE = '.env.example';
globalThis.BUILD_SETTINGS = readSettings();
