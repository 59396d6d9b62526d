/*
 * Presses the back button on a simulated phone. The mocked BackHandler keeps its listeners in one
 * array, which the hook's effect fills and empties as its screen is uncovered and covered, and
 * pressBack calls them from the newest down until one returns true.
 */
import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import * as device from '@/config/device';
import { BookingAddedConfirmationScreen, FindBookingScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';

import { aPhone } from '../../../tests/aPhone';

const phone = aPhone();
const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];

beforeEach(() => {
  jest.replaceProperty(device, 'isAndroid', true);
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
});

/** Android asks the newest listener first. */
const pressBack = () => act(async () => void listeners.findLast(listener => listener({} as never)));

const getShown = () => phone.shown.at(-1)?.componentName;

test('the back button does nothing on a confirmation, but closes what was opened from it', async () => {
  const id = 'confirmation';
  const passProps = { pnr: 'NWTC42' };
  // With a screen below the confirmation, a press that got through would have somewhere to go, and
  // the test would notice.
  await phone.show({ stack: [{ name: FindBookingScreen, id: 'below' }] });
  await act(() => push('below', { name: BookingAddedConfirmationScreen, id, passProps }));
  await pressBack();
  expect(getShown()).toBe(BookingAddedConfirmationScreen);

  await act(() => push(id, { name: FindBookingScreen }));
  expect(getShown()).toBe(FindBookingScreen);
  await pressBack();
  expect(getShown()).toBe(BookingAddedConfirmationScreen);
  // The confirmation is uncovered again, so its effect must have registered a new listener for
  // this press to change nothing.
  await pressBack();
  expect(getShown()).toBe(BookingAddedConfirmationScreen);
});
