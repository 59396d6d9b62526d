const { cpSync, mkdtempSync, rmSync, writeFileSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');

const { findUnreleasable, readSettings } = require('./settings');

let folder;

beforeAll(() => {
  process.env.SETTINGS_FILE = '.env';
  folder = mkdtempSync(path.join(tmpdir(), 'settings-'));
  cpSync(path.join(__dirname, '../.env.example'), path.join(folder, '.env.example'));
});

afterAll(() => rmSync(folder, { recursive: true }));

test("a release refuses the simulator's values, and names them", () => {
  const samples = readSettings(folder);
  const own = Object.fromEntries(
    Object.entries(samples).map(([key, value]) => [key, value && `own ${value}`]),
  );
  const release = { ...own, APP_VERSION: samples.APP_VERSION, SENTRY_ENV: '' };
  expect(findUnreleasable(release)).toEqual([]);

  const { API, SERVICE_NUMBER_UK } = samples;
  const unfinished = { ...release, API, SERVICE_NUMBER_UK };
  expect(findUnreleasable(unfinished)).toEqual(['API', 'SERVICE_NUMBER_UK']);

  const withFlags = { ...release, LAUNCHDARKLY_MOBILE_SDK_KEY: 'mob-1' };
  expect(findUnreleasable(withFlags)).toEqual(['PUBLIC_ADDRESS_URL']);
});

test('an own setting may have a comment behind it', () => {
  writeFileSync(path.join(folder, '.env'), 'SENTRY_DNS= # later\r\nAPI="https://api.example/#1"');
  expect(readSettings(folder)).toMatchObject({ SENTRY_DNS: '', API: 'https://api.example/#1' });
});
