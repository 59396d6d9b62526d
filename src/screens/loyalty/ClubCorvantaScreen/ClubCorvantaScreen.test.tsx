/*
 * Runs the members' hub and the screens around it against a simulated server. Most tests sign a
 * sample customer in, open the screen and then change the balance, the server or the flags to see
 * what the traveller is offered. Where a press leads is read from the list of screens the phone
 * has shown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import {
  BookingMagnetScreen,
  ClaimMissingPointsScreen,
  ClubCorvantaScreen,
  ClubLevelsScreen,
  PointsStatementScreen,
  RewardPointsScreen,
  ShareYourPointsScreen,
  SpendRewardPointsScreen,
} from '@/core/navigation/names';
import { popToRoot } from '@/core/navigation/navigator';
import { patchCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import { authenticateUser, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import type { SampleCustomerName } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

/**
 * Logs out first, so that nothing of the previous customer is left, and loads the customer before
 * the screen opens. The id `hub` is the one the tests pass to `popToRoot`.
 */
async function openHubOf(name: SampleCustomerName) {
  logout();
  await authenticateUser(sampleCustomers[name].email, SAMPLE_PASSWORD);
  await refetchCustomer();
  await phone.show({ stack: [{ name: ClubCorvantaScreen, id: 'hub' }] });
}

/**
 * Signing in asks for the customer as well, so only the difference between two counts says
 * something.
 */
const countRefreshes = async () =>
  (await phone.server.getRequests()).filter(name => name === 'customer').length;

/**
 * Spreads the present loyalty data, so the tier and status points survive and only the balance
 * changes.
 */
function setRewardPoints(rewardPoints: number) {
  const loyalty = phone.store.getState().user.account?.profile?.loyalty;
  act(() => patchCustomer({ profile: { loyalty: loyalty && { ...loyalty, rewardPoints } } }));
}

test('the link below the points leads where it says, by the balance', async () => {
  await openHubOf('tier1');
  // Each round ends by going back to the hub, because the next link is found there.
  for (const [points, link, target] of [
    [400, 'Book a journey to earn points', BookingMagnetScreen],
    [601, 'Book a journey', SpendRewardPointsScreen],
  ] as const) {
    setRewardPoints(points);
    fireEvent.press(screen.getByRole('link', { name: link }));
    await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(target));
    await act(() => popToRoot('hub'));
  }

  // The balance of exactly 600 is a case of its own: it explains the upgrade on the hub, while 601
  // already leads to another screen.
  setRewardPoints(600);
  fireEvent.press(screen.getByRole('link', { name: 'Upgrade now' }));
  await screen.findByText('Upgrade your seat on Corvanta');
});

// A guest gets the invitation in place of the form, hence no text field.
test.each([PointsStatementScreen, ClaimMissingPointsScreen, ShareYourPointsScreen] as const)(
  '%s, opened by a link, invites a guest to the club',
  async name => {
    logout();
    await phone.show({ stack: [{ name }] });
    expect(screen.getByText('Have an account?')).toBeOnTheScreen();
    expect(screen.queryByRole('textbox')).toBeNull();
  },
);

test('coming back refreshes the points, and a failure leaves them as they are', async () => {
  await openHubOf('tier5');
  const getPoints = () => screen.getByTestId('corvantaText-rewardPoints_points');
  await waitFor(() => expect(getPoints()).toHaveTextContent('550'));
  // The menu leaves out the levels for this tier.
  expect(screen.queryByRole('menuitem', { name: 'Club levels & benefits' })).toBeNull();
  fireEvent.press(screen.getByTestId('statusPoints_button'));
  fireEvent.press(screen.getByRole('menuitem', { name: 'Spend reward points' }));
  await screen.findByText('Free tickets');

  // The fault is set once the hub has its points, so it hits only the refresh on return. Waiting
  // for the count to rise makes sure the refresh was really tried before the points are compared.
  const before = await countRefreshes();
  await phone.server.change({ faults: [{ operation: 'customer', kind: 'drop' }] });
  await act(() => popToRoot('hub'));
  await waitFor(async () => expect(await countRefreshes()).toBeGreaterThan(before));
  expect(getPoints()).toHaveTextContent('550');
  // The status points were pressed above, and that must not have opened the levels either.
  expect(phone.shown.map(({ componentName }) => componentName)).not.toContain('ClubLevelsScreen');
});

// The flag is set before the hub opens. Six rows are the whole menu without the club levels.
test('in the other loyalty system there are only reward points', async () => {
  await phone.server.change({ phone: { flags: { 'use-iclp-loyalty-system': true } } });
  await openHubOf('tier4');
  await waitFor(() => expect(screen.queryByText('Status Points')).not.toBeOnTheScreen());
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.getAllByRole('menuitem')).toHaveLength(6);
});

// Both invitations are checked on one open screen: it first meets a guest, then a customer who
// signs in without being a member, and has to follow that change by itself.
test.each([ClubCorvantaScreen, ClubLevelsScreen, RewardPointsScreen] as const)(
  'without a membership, %s invites to sign in, and then to join',
  async name => {
    logout();
    await phone.show({ stack: [{ name }] });
    expect(await screen.findByRole('button', { name: 'Create an account' })).toBeOnTheScreen();

    await act(async () => {
      await authenticateUser(sampleCustomers.outsideTheClub.email, SAMPLE_PASSWORD);
      await refetchCustomer();
    });
    expect(await screen.findByRole('button', { name: 'Join now' })).toBeOnTheScreen();
  },
);
