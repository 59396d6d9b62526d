/*
 * Renders the banner with sample bookings and checks its texts, what a press does, and where the
 * traveller goes after the form. Navigation is replaced by mocks, so opening the form shows up as
 * a call of showModal, and going on shows up as a call of mockPush. The real function that opens
 * the modal still runs in between, which is why the tests can inspect the props that it hands
 * over.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { BookingDetailsScreen, TicketsScreen } from '@/core/navigation/names';
import { showModal } from '@/core/navigation/navigator';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import type { BookingPassenger } from '@/data/bookings/state';
import { setTranslationsLocale } from '@/localisation';

import { PassengerInformationBanner } from '.';
import { aBooking } from '../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../simulator/samples/aLeg';

/**
 * Jest moves jest.mock calls above the imports and lets their factories use outer variables only
 * if the name starts with "mock".
 */
const mockPush = jest.fn();
// The rest of the navigator stays real; showModal alone is replaced.
jest.mock('@/core/navigation/navigator', () => ({
  ...jest.requireActual('@/core/navigation/navigator'),
  showModal: jest.fn(),
}));
jest.mock('@/core/navigation/useNavigation', () => ({
  // mockPush is read when a component calls the hook, not when the factory runs, so it has its
  // value by then.
  useNavigation: () => ({ push: mockPush }),
}));

// Clearing the calls matters because tests count them or read the first one. The new store keeps
// state from leaking between tests, and the fixed locale makes the English texts below match.
beforeEach(() => {
  jest.clearAllMocks();
  bindStore(createStore());
  setTranslationsLocale('en-GB');
});

const lacking: Partial<BookingPassenger> = { detailsCaptured: 'PARTIAL' };
const withoutDocument: Partial<BookingPassenger> = {
  travelDocumentsCaptured: [{ captured: false, travelDocumentType: 'IDENTIFICATION_DOCUMENT' }],
};

type Wish = Parameters<typeof aBooking>[0];

/**
 * The banner takes a stored booking, of which it needs `details` alone, so the sample is wrapped
 * in an object.
 */
const draw = (wish: Wish, displayingInDashboard = false) =>
  render(
    <PassengerInformationBanner
      booking={{ details: aBooking(wish) }}
      displayingInDashboard={displayingInDashboard}
    />,
  );

const TOGGLE = 'passenger-information-banner-incomplete-toggle';
const BUTTON = 'Add passenger information';

// The second of three passengers lacks a document, which gives 1/3. The names stay hidden until
// the heading is pressed. Then that passenger comes first, and the other two keep their order.
test('if some passengers lack information, the list shows them first', () => {
  draw({ passengers: [{}, withoutDocument, {}] });
  expect(screen.getByText('Information required (1/3 passengers)')).toBeTruthy();
  expect(screen.queryByText('Tomas Verhaege')).toBeNull();

  fireEvent.press(screen.getByTestId(TOGGLE));
  const rows = screen.getAllByTestId('passenger-information-banner-incomplete-passenger');
  expect(rows.map(row => row.props['aria-label'])).toEqual([
    'Tomas Verhaege, Information required',
    'Nora Whitcombe, Passenger information complete',
    'Amélie Doucet, Passenger information complete',
  ]);
  expect(screen.getByText(BUTTON)).toBeTruthy();
});

// Two of two are missing, so the title has no count, and there is no arrow because there is
// nothing to unfold.
test('if all lack information, there is an explanation instead of a list', () => {
  draw({ passengers: [lacking, lacking] });
  expect(screen.getByText('Information required')).toBeTruthy();
  expect(screen.getByText(/To access your tickets/)).toBeTruthy();
  expect(screen.queryByTestId(/icon-chevron(Up|Down)/)).toBeNull();
});

// Off the dashboard the same press would unfold the list instead of opening the form.
test('on the dashboard the banner itself opens the form', () => {
  draw({ passengers: [lacking, {}] }, true);
  expect(screen.queryByText(BUTTON)).toBeNull();
  fireEvent.press(screen.getByTestId(TOGGLE));
  expect(showModal).toHaveBeenCalledTimes(1);
});

// The second passenger lacks information but has a cancelled product on the sole outbound leg.
// With that passenger left out, nobody is missing anything and the complete banner appears.
test('passengers who no longer travel aren’t counted', () => {
  const leg = aLeg({ products: [{}, { isCancelled: true }] });
  draw({ passengers: [{}, lacking], outbound: [leg] });
  expect(screen.getByText('Passenger information complete')).toBeTruthy();
});

// The last column is the screen that should be pushed after the form. Undefined means that no push
// may happen.
test.each([
  ['tickets', { isSubset: false, inDashboard: true }, TicketsScreen],
  ['tickets', { isSubset: false, inDashboard: false }, TicketsScreen],
  ['the booking of a split group', { isSubset: true, inDashboard: true }, BookingDetailsScreen],
  ['nothing more, on the booking itself', { isSubset: true, inDashboard: false }, undefined],
])('the form continues to %s', (_, { isSubset, inDashboard }, next) => {
  draw({ isHomogeneous: !isSubset }, inDashboard);
  fireEvent.press(screen.getByTestId('passenger-information-banner-complete'));

  // showModal accepts several kinds of argument. The check narrows the type to this form, so that
  // its passProps can be read below, and fails with a clear message if nothing was opened.
  const [form] = jest.mocked(showModal).mock.calls[0] ?? [];
  if (!form || !('name' in form) || form.name !== 'PassengerInformationSelectScreen') {
    throw new Error('The form did not open');
  }
  expect(form.passProps).toMatchObject({ pnr: 'NWTC42', useViewBookingCta: isSubset });
  // Stands in for the press on the form's own button, since the mocked modal draws nothing.
  form.passProps.onCtaClick?.();
  expect(mockPush.mock.calls.map(([{ name }]) => name)).toEqual(next ? [next] : []);
});
