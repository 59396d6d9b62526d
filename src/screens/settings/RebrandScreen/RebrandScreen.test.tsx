/*
 * Plays a visit to the gallery on a simulated phone: it opens the sample booking, moves it from
 * the upcoming to the past bookings and goes back. The sample must then be gone from both lists,
 * so that it never mixes with real bookings.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { BookingDetailsScreen, RebrandScreen } from '@/core/navigation/names';
import { pop } from '@/core/navigation/navigator';
import { moveUpcomingToPast } from '@/data/bookings/slice';

import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

/**
 * The async `act` also waits for updates that a press sets off, such as a section loading its
 * samples.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

const getLists = () => phone.store.getState().bookingsVireo;

test('the sample booking opens, and is gone after the return', async () => {
  await phone.show({ stack: [{ name: RebrandScreen, id: 'gallery' }] });
  await press('BookingDetailScreen');
  await press('Booking Detail');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe(BookingDetailsScreen));
  expect(screen.getByText('View your tickets')).toBeTruthy();

  // As any refresh does.
  act(() => void phone.store.dispatch(moveUpcomingToPast()));
  // Without this check, the empty list below could also mean that the sample was never there.
  expect(Object.keys(getLists().past.bookings)).toEqual(['HDGYN6']);

  await act(() => pop(phone.shown.at(-1)?.componentId ?? ''));
  await waitFor(() => expect(getLists().past.bookings).toEqual({}));
  expect(getLists().upcoming.bookings).toEqual({});
});
