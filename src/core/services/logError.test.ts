/*
 * Checks what becomes of an error on its way into a crash report: its wording, its context, the
 * consent it needs and whether it is sent at all. Reporting starts before each test, and
 * `getReports` then reads what the network recorded. The last tests need no reports; they cover
 * how codes in failed responses are turned into text keys.
 */
import { dispatch } from '@/core/store/access';
import { storeAnalyticsFlag, storeCid } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { crashReports } from '@/platform/crashReports';
import { playNetwork } from '@/platform/recorder/testNetwork';

import { errorReportInit, startCrashReports } from './crashReporting';
import { getErrorCode, getSharePointsError } from './errorCodes';
import { logError, userEnabledLogError } from './logError';

let network: ReturnType<typeof playNetwork>;

beforeEach(() => {
  createStore();
  network = playNetwork();
  startCrashReports();
});

/**
 * Starting the reports in `beforeEach` leaves a record of its own, which is cut off here.
 */
const getReports = async () => (await network.recorded('crashReports')).slice(1);

/**
 * The message of a parse error quotes the answer it failed on, which may hold personal data. Only
 * the name of such an error may appear in a report.
 */
const parseError = new SyntaxError('Unexpected token, "nora@example" is not valid JSON');

// The message is written as a JSON text, so quotes and line breaks in it are escaped and the
// report stays on one line. Whatever has no text as its message becomes "Unknown error".
test.each([
  ['an error', new Error('No "answer"\n'), 'step: "No \\"answer\\"\\n"'],
  ['a text', 'too late', 'step: "too late"'],
  ['a message that is no text', { message: 5 }, 'step: "Unknown error"'],
  ['nothing', undefined, 'step: "Unknown error"'],
  ['an answer that is no JSON', parseError, 'step: "SyntaxError"'],
])('a report of %s reads well', async (_, error, expected) => {
  logError('step', error);
  expect(await getReports()).toMatchObject([{ name: expected }]);
});

// The second report is made without a context and must get "native", not the "webview" left over
// from the first.
test('a context belongs to its own report only', async () => {
  logError('page', 'x', 'webview');
  logError('app', 'x');
  const contexts = (await getReports()).map(({ data }) => data.tags);
  expect(contexts).toEqual([{ context: 'webview' }, { context: 'native' }]);
});

test('reports about use need consent', async () => {
  userEnabledLogError('seen');
  dispatch(storeAnalyticsFlag(false));
  userEnabledLogError('unseen');
  expect(await getReports()).toMatchObject([{ name: 'User enabled error: "seen"' }]);
});

// `logError` hands over every error it gets, so this one is dropped further down, on the way to
// the report.
test("a wrong password isn't reported as a fault of the app", async () => {
  logError('signIn', 'NotAuthorizedException: wrong');
  expect(await getReports()).toEqual([]);
});

test("uncaught errors are reported with the installation's id, and still reach the platform", async () => {
  const platformsHandler = jest.fn();
  // Both replacements must be there before `errorReportInit`. The first catches the handler that
  // the app installs, so the test can call it like a crash; the second supplies the platform's
  // handler that has to be called afterwards.
  const installed = jest.spyOn(crashReports, 'setUncaughtErrorHandler').mockImplementation();
  jest.spyOn(crashReports, 'getUncaughtErrorHandler').mockReturnValue(platformsHandler);
  errorReportInit();
  const crash = (error: Error) => installed.mock.calls[0]?.[0](error, true);

  const error = new Error('boom');
  crash(error);
  // The id is stored after the handler was installed, yet the second report has it, so it must be
  // read at the time of the crash.
  dispatch(storeCid('MOB-abcde-fghij'));
  crash(error);

  expect(await getReports()).toMatchObject([
    { name: 'Error Report:: "boom"' },
    { name: 'Error Report: [CID: MOB-abcde-fghij - boom]: "boom"' },
  ]);
  expect(platformsHandler).toHaveBeenCalledWith(error, true);
});

// An empty code counts as a missing one, as the last row shows.
test.each([[undefined], [{ status: 500 }], [{ data: {} }], [{ data: { error: { code: '' } } }]])(
  'a response without a code gives the fallback: %j',
  response => {
    expect(getErrorCode(response, 'auth.generalError')).toBe('auth.generalError');
  },
);

// A code can sit in the body of a response or in the extensions of the first entry in a list of
// errors. Without either, the general text is used.
test('a refused transfer of points is explained where possible', () => {
  const refusal = { response: { data: { error: { code: 'request.sharePoints.share.yourself' } } } };
  expect(getSharePointsError(refusal)).toBe('club.sharePoints.validation.recipientNumber');
  const limit = { errors: [{ extensions: { code: 'resource.sharePoints.total.limit' } }] };
  expect(getSharePointsError(limit)).toBe('club.sharePoints.errors.totalLimit');
  expect(getSharePointsError(new Error('Offline'))).toBe('accounts.feedback.generalError');
});
