/*
 * Checks what a request for a new password sends to the user pool and which refusals reach the
 * caller. The tests run the real function against a simulated server, which is started once and
 * begun anew before each test. A test sets the answers it needs as faults and then looks at the
 * names of the requests received or at the error thrown.
 */
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';

import { sampleCustomers } from '../../../../simulator/samples/customers';
import { serveTests } from '../../../../simulator/testServer';
import type { TestServer } from '../../../../simulator/testServer';
import { refusals } from '../../../../simulator/userPool/refusals';
import { requestPasswordReset } from './requestPasswordReset';

const { email } = sampleCustomers.tier1;

let server: TestServer;

beforeAll(async () => {
  server = await serveTests();
  bindStore(createStore());
});
afterAll(() => server.close());
beforeEach(() => server.beginAnew());

/**
 * `as const` keeps `kind` and `service` as literal types, so that the object fits the fault type.
 */
const refuse = (operation: string, answer: (typeof refusals)[keyof typeof refusals]) =>
  ({ kind: 'answer', service: 'userPool', operation, answer }) as const;

test('an address without an account gives the same result as any other', async () => {
  await requestPasswordReset('nobody@example.com');
  expect(await server.getRequests()).toEqual(['ForgotPassword']);
});

test('an unconfirmed address gets its confirmation code again', async () => {
  const notVerified = refuse('ForgotPassword', refusals.noVerifiedEmail);
  // The first refusal is what leads to the resend; the empty answer lets the resend succeed.
  await server.change({
    faults: [notVerified, { kind: 'answer', operation: 'ResendConfirmationCode', answer: {} }],
  });
  await requestPasswordReset(email);
  expect(await server.getRequests()).toEqual(['ForgotPassword', 'ResendConfirmationCode']);

  // A refusal of the resend itself isn't caught, so its code reaches the caller.
  await server.change({
    faults: [notVerified, refuse('ResendConfirmationCode', refusals.limitExceeded)],
  });
  await expect(requestPasswordReset(email)).rejects.toMatchObject({
    code: 'LimitExceededException',
  });
});

test('any other refusal is shown to the traveller', async () => {
  await server.change({ faults: [refuse('ForgotPassword', refusals.limitExceeded)] });
  await expect(requestPasswordReset(email)).rejects.toMatchObject({
    code: 'LimitExceededException',
  });
});
