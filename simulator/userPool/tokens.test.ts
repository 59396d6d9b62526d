/*
 * Checks how findOwner treats the run named in a token: one from an earlier run passes without its
 * session being known, while one from this run needs its session in the account.
 */
import { SAMPLE_PASSWORD, sampleCustomers } from '../samples/customers';
import { World } from '../world';
import { openAccount } from './accounts';
import { findOwner, issueTokens } from './tokens';

const open = () => openAccount(sampleCustomers.tier1, SAMPLE_PASSWORD, true);

/** Signs in with another run of the simulator. */
function signInEarlier(): string {
  let token = '';
  // An isolated registry evaluates the module again, so this copy has its own RUN but the same
  // key.
  jest.isolateModules(() => {
    const earlier = jest.requireActual<{ issueTokens: typeof issueTokens }>('./tokens');
    token = earlier.issueTokens(open(), new World()).AccessToken;
  });
  return token;
}

test('customers stay signed in after a restart, but a session that has ended in this run is refused', () => {
  const account = open();
  const find = (token: string) => findOwner(token, 'access', [account], new World())?.account;
  expect(find(signInEarlier())).toBe(account);

  const { AccessToken } = issueTokens(account, new World());
  expect(find(AccessToken)).toBe(account);
  account.sessions.clear();
  expect(find(AccessToken)).toBeUndefined();
});
