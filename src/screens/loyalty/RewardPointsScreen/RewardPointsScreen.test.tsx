/*
 * Follows a member through the reward points screen on a simulated phone: the links, the balance
 * after a visit to the shop, and the suggestion in the header. The tests rely on a difference
 * between two balances, the one in the app, which they change directly, and the one on the server,
 * which comes back with each refetch.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import {
  BookingMagnetScreen,
  RewardPointsScreen,
  SpendRewardPointsScreen,
} from '@/core/navigation/names';
import { popToRoot } from '@/core/navigation/navigator';
import { setLocale } from '@/core/store/actions/setLocale';
import { patchCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import { authenticateUser, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();
const { profile } = sampleCustomers.tier5;

// Every test starts from a fresh login and the server's balance, as some of them change the app's
// copy. The id is what popToRoot later needs to find this stack.
beforeEach(async () => {
  logout();
  await authenticateUser(sampleCustomers.tier5.email, SAMPLE_PASSWORD);
  await refetchCustomer();
  await phone.show({ stack: [{ name: RewardPointsScreen, id: 'rewards' }] });
});

/**
 * Changes the customer in the app only. The server still has the original balance.
 */
const spendPoints = () =>
  patchCustomer({
    profile: { loyalty: profile?.loyalty && { ...profile.loyalty, rewardPoints: 50 } },
  });

test('each reward leads to where it can be had', async () => {
  for (const [link, target] of [
    ['freeTickets', SpendRewardPointsScreen],
    ['discountedTickets', BookingMagnetScreen],
  ] as const) {
    fireEvent.press(screen.getByTestId(`CtaCard_link-${link}`));
    await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(target));
    // Back to the rewards, where the next link can be pressed.
    await act(() => popToRoot('rewards'));
  }
  // This reward opens on top of the same screen, so there is no new screen to wait for.
  fireEvent.press(screen.getByTestId('CtaCard_link-seatUpgrades'));
  await screen.findByText('Upgrade your seat on Corvanta');
});

test('whoever comes back from the shop sees the new balance, and stays a member if the club fails', async () => {
  // Remembered from the sample, which is what the server answers with.
  const balance = String(profile?.loyalty?.rewardPoints);
  const visitShop = async () => {
    fireEvent.press(screen.getByTestId('CtaCard_link-freeTickets'));
    await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(SpendRewardPointsScreen));
    await act(() => popToRoot('rewards'));
  };
  // The app now shows 50, so finding the original balance below proves that coming back has asked
  // the server again.
  act(() => spendPoints());
  await visitShop();
  await screen.findByText(balance);

  // A customer without loyalty data, together with an error. If the app took this over, the member
  // would be seen as none and get the invitation to the club.
  const customer = { ...sampleCustomers.tier5, profile: { ...profile, loyalty: null } };
  const body = JSON.stringify({ data: { customer }, errors: [{ message: 'No club' }] });
  await phone.server.change({
    faults: [{ operation: 'customer', kind: 'answer', answer: { body } }],
  });
  await visitShop();
  // Awaited here, so that the faulty answer has been dealt with before the balance is checked.
  await act(() => refetchCustomer({ onlyWithoutErrors: true }));
  screen.getByText(balance);
});

test('the balance changes at once, and the suggestion only its language', async () => {
  screen.getByText('Get a £10 discount off your next journey');
  act(() => spendPoints());
  expect(screen.getByText('50')).toBeOnTheScreen();
  expect(screen.getByText('Get a £10 discount off your next journey')).toBeOnTheScreen();

  // Same suggestion, other language: the text is translated anew from the balance at opening.
  await act(async () => phone.store.dispatch(setLocale('de-de')));
  expect(screen.getByText('Sparen Sie 10 € bei Ihrer nächsten Reise')).toBeOnTheScreen();
});
