/*
 * Runs the account thunks against the real store with a played network, then reads the outcome
 * from the older sign-in record.
 */
import { jsonAnswer, playNetwork } from '@/platform/recorder/testNetwork';

import { store } from '../store';
import { getProfile, registerClubCorvantaUser } from './account';

test.each([
  [{ error: { code: 'club.full' } }, 'club.full'],
  [{}, 'auth.generalError'],
])('a refusal with %j stores the error code %s', async (body, code) => {
  playNetwork(() => jsonAnswer(body, 400));
  await store.dispatch(registerClubCorvantaUser({}));
  expect(store.getState().auth).toMatchObject({
    authenticating: false,
    registrationErrorCode: code,
  });
});

test.each([
  ['register', true],
  ['login', false],
])('a member’s profile fetched to %s counts as a registration: %s', async (flow, isRegistered) => {
  // The cases share one store, and a registration leaves its flag set. Without this return to the
  // initial record, the login case would still find it true.
  store.dispatch({ type: 'REVOKE_TOKEN_SUCCESS' });
  playNetwork(() => jsonAnswer({ membership: { membershipNumber: '30838110040118263' } }));
  await store.dispatch(getProfile('C-1', 'token', 'uk-en', flow));
  expect(store.getState().auth.hasRegisteredClubCorvanta).toBe(isRegistered);
});
