import { sampleCustomers } from '../samples/customers';
import { World } from '../world';
import { makeAccounts } from './accounts';
import { findOwner, issueTokens } from './tokens';

const { email } = sampleCustomers.tier1;

/** Signs in with another run of the simulator. */
function signInEarlier() {
  let token = '';
  jest.isolateModules(() => {
    const earlier = jest.requireActual<typeof import('./tokens')>('./tokens');
    const account = makeAccounts().get(email)!;
    token = earlier.issueTokens(account, new World()).AccessToken;
  });
  return token;
}

test('customers stay signed in after a restart, but a session that has ended in this run is refused', () => {
  const world = new World();
  const accounts = makeAccounts();
  const account = accounts.get(email)!;
  const findAddress = (token: string) =>
    findOwner(token, 'access', accounts.values(), world)?.account.email;
  expect(findAddress(signInEarlier())).toBe(email);

  const { AccessToken } = issueTokens(account, world);
  expect(findAddress(AccessToken)).toBe(email);
  account.sessions.clear();
  expect(findAddress(AccessToken)).toBeUndefined();
});
