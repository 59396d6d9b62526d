/*
 * Sends points through the real screens and checks what happens when the member leaves the form
 * before they have gone. The statement request is held, which stops the move between the press of
 * the button and the sending. Meanwhile a test goes back, opens a new form or changes the
 * customer, then lets the request go and counts what reached the service. Both ways of spending
 * points run through the same tests, each with its own steps, request name and message.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import {
  ClubLevelsScreen,
  PartnerOffersScreen,
  ShareYourPointsScreen,
} from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import { signOut } from '@/data/customer/logoutUser';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';
import { ValueList } from '@/platform/valuePicker';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { aPhone } from '../../../tests/aPhone';

const { tier1, tier2 } = sampleCustomers;
const phone = aPhone();

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

const signIn = ({ email }: { email: string }) =>
  act(async () => {
    await logIn({ email, password: SAMPLE_PASSWORD });
    await refetchCustomer();
  });

const countRequests = async (operation: string) =>
  (await phone.server.getRequests()).filter(name => name === operation).length;

const ways = [
  {
    name: ShareYourPointsScreen,
    operation: 'shareIdentityPoints',
    send: async () => {
      await act(async () => fireEvent.press(screen.getByTestId(/^selectionPicker-/)));
      // The picker's callback is called directly, in place of scrolling the native list.
      await act(async () => screen.UNSAFE_getByType(ValueList).props.onValueChange(200));
      fireEvent.changeText(screen.getByLabelText(/^Recipient/), '40118271');
      await press('Send points');
    },
    typed: '40118271',
    told: /^Your points are on their way/,
  },
  {
    name: PartnerOffersScreen,
    operation: 'convertToAccorPoints',
    send: async () => {
      await press('Exchange points');
      fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
      await press('Convert Club Corvanta points');
    },
    typed: '123',
    told: /^Your Club Corvanta points have been converted/,
  },
] as const;

/** The points aren't sent yet: the statement is still being read. */
async function sendSlowly({ name, send }: (typeof ways)[number]) {
  await signIn(tier1);
  // The levels screen lies underneath, so that there is somewhere to go back to.
  await phone.show({ stack: [{ name: ClubLevelsScreen }, { name }] });
  await phone.server.change({
    faults: [{ operation: 'loyaltyStatement', kind: 'hold', times: 1 }],
  });
  await send();
  await act(() => phone.server.waitForHeld());
}

async function goBack({ name }: (typeof ways)[number]) {
  // The exchange form is a modal on top of its screen and has to be closed first.
  if (name === PartnerOffersScreen) await press('Close');
  await press('Go back');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(ClubLevelsScreen));
}

test.each(ways)('$name: who goes back at once has sent the points, and is told', async way => {
  await sendSlowly(way);
  await goBack(way);
  await act(() => phone.server.letGo());
  expect(await screen.findByText(way.told)).toBeTruthy();
  // The move doesn't depend on the form that started it, so it goes on after the screen has
  // closed, and just once.
  expect(await countRequests(way.operation)).toBe(1);
});

test.each(ways)(
  '$name: who fills in a new form while the points leave is asked, and can keep it',
  async way => {
    // Presses the first button, which is Cancel in the question that movePoints asks.
    const ask = jest.spyOn(Alert, 'alert').mockImplementation((_, __, [cancel] = []) => {
      cancel?.onPress?.();
    });
    await sendSlowly(way);
    await goBack(way);
    await act(() => push(phone.shown.at(-1)?.componentId ?? '', { name: way.name }));
    await act(() => phone.server.letGo());
    await screen.findByText(way.told);
    await way.send();
    // The same amount has just left, so the second form raises the question. Cancelling must keep
    // what was typed and send nothing more.
    await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
    expect(await screen.findByDisplayValue(way.typed)).toBeTruthy();
    expect(await countRequests(way.operation)).toBe(1);
  },
);

test.each(ways)(
  '$name: the next customer loses no points, and hears nothing of the former one’s',
  async way => {
    await sendSlowly(way);
    await act(() => phone.store.dispatch(signOut()));
    await signIn(tier2);
    // Counted before the held request is let go, so that a later refresh can be told from those of
    // signing in.
    const refreshes = await countRequests('customer');
    await act(() => phone.server.letGo());
    // The last step after an outcome, whatever it was.
    await waitFor(async () => expect(await countRequests('customer')).toBeGreaterThan(refreshes));
    // The move remembers whose points it was to take. readStatement finds another customer signed
    // in and fails before anything is sent.
    expect(await countRequests(way.operation)).toBe(0);
    expect(screen.queryByRole('alert')).toBeNull();
  },
);
