/*
 * Drives the station selector the way a traveller does, against a real store and the real station
 * data, while the recorder, the phone's position and the closing of the modal are mocked. A helper
 * fills a new store with one recent station and renders the screen. The tests then type, tap and
 * read both the screen and the store. Typing goes through an async helper, because the list only
 * changes after a frame and a timer. The location tests steer the outcome with the mocked
 * position, the permission status and simulated app state changes.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppState } from 'react-native';
import type { AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';

import { dismissModal } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { bindStore } from '@/core/store/access';
import { setDefaultStations, updateRecentStations } from '@/core/store/slices/bookingMagnet/slice';
import { setLocationPermission } from '@/core/store/slices/permissions/slice';
import { createStore } from '@/core/store/store';
import { permissions, PermissionStatus } from '@/platform/permissions';
import { getPosition } from '@/platform/position';
import { record } from '@/platform/recorder';
import { addRecentStation, getVireoStationByUic, setStationData } from '@/stations';
import type { Station } from '@/stations';

import { StationSelectorScreen } from '.';

// Jest hoists these calls above the imports, so the screen gets the mocks although its import
// stands earlier in the text.
jest.mock('@/platform/recorder');
jest.mock('@/platform/position');
// Only dismissModal is replaced. The rest of the navigator stays real.
jest.mock('@/core/navigation/navigator', () => ({
  ...jest.requireActual('@/core/navigation/navigator'),
  dismissModal: jest.fn(),
}));

/**
 * Throws at load, so a missing station fails with its code and not later as an unexplained
 * undefined.
 */
function find(uic: string): Station {
  const station = getVireoStationByUic({ uic, locale: 'uk-en' });
  if (!station) throw new Error(`no station ${uic}`);
  return station;
}

const london = find('7015400');
const paris = find('8727100');
const lille = find('8722326');
const basel = find('8500010');

type Props = Partial<ComponentProps<typeof StationSelectorScreen>>;

/**
 * The store has to be bound before rendering, because the screen reads and dispatches through the
 * shared access functions and not only through the Provider. Basel is the single recent station at
 * the start, so a test that chooses another one ends with two.
 */
function openSelector(props: Props = {}) {
  const store = createStore();
  bindStore(store);
  store.dispatch(setStationData('uk-en'));
  store.dispatch(setDefaultStations('uk-en'));
  const recentStations = addRecentStation({ newStation: basel });
  store.dispatch(updateRecentStations(recentStations));
  render(
    <Provider store={store}>
      <NavigationContext value="selector">
        <StationSelectorScreen componentId="selector" {...props} />
      </NavigationContext>
    </Provider>,
  );
  return store;
}

/** The list follows a frame after the letters. */
async function search(text: string) {
  fireEvent.changeText(screen.getByTestId(/input-topNav/), text);
  await act(
    () =>
      new Promise<void>(resolve => {
        // The hook behind the list also waits for a frame and then a timer. This pair is queued
        // after the hook's, so the new list is in place when the promise resolves.
        requestAnimationFrame(() => setTimeout(resolve));
      }),
  );
}
const pressBanner = () => fireEvent.press(screen.getByTestId('nearbyStations-touchable'));

// Empties the recorded calls, so that counts start at zero in each test. It doesn't remove mock
// implementations.
beforeEach(() => jest.clearAllMocks());

test('a choice is remembered, passed on and closes the screen, in this order', async () => {
  // Filled inside onSelect, as a snapshot of the store at that moment. Reading the store after the
  // press couldn't tell whether the station was remembered before or after the callback.
  const recentWhenSelected: string[] = [];
  const onSelect = jest.fn(() => {
    expect(dismissModal).not.toHaveBeenCalled();
    const { recentStations } = store.getState().bookingMagnetVireo;
    recentWhenSelected.push(...recentStations.map(({ station }) => station.name));
  });
  const store = openSelector({ journey: { origin: lille }, type: 'DESTINATION', onSelect });
  // Basel is a recent station, but it isn't offered for a journey from Lille.
  expect(screen.queryByText(basel.name)).toBeNull();

  await search('london');
  fireEvent.press(screen.getByTestId(`stationListItem-${london.uic}`));

  expect(onSelect).toHaveBeenCalledWith(london, 'DESTINATION');
  // The newest comes first. Basel is still stored, although this journey hid it from the list.
  expect(recentWhenSelected).toEqual([london.name, basel.name]);
  expect(dismissModal).toHaveBeenCalledWith('selector');
});

test('closing changes nothing', () => {
  const onSelect = jest.fn();
  const store = openSelector({ onSelect });
  // Kept by reference for the toBe below, which also fails if the slice is replaced by an equal
  // copy.
  const before = store.getState().bookingMagnetVireo;
  // The mocked dismissModal leaves the screen mounted, so both buttons can be pressed in one test.
  fireEvent.press(screen.getByTestId('topNav-cancel'));
  fireEvent.press(screen.getByTestId('topNav-close'));

  expect(dismissModal).toHaveBeenCalledTimes(2);
  expect(onSelect).not.toHaveBeenCalled();
  expect(store.getState().bookingMagnetVireo).toBe(before);
});

test('opened by a notification, it offers all stations and remembers the choice', async () => {
  const store = openSelector();
  // Keyboards add a blank to what they suggest.
  await search(`${paris.name} `);
  fireEvent.press(screen.getByTestId(`stationListItem-${paris.uic}`));

  const [latest] = store.getState().bookingMagnetVireo.recentStations;
  expect(latest?.station).toEqual(paris);
  expect(dismissModal).toHaveBeenCalledWith('selector');
});

describe('the nearest stations', () => {
  const position = jest.mocked(getPosition);

  test('are shown while nothing is searched for', async () => {
    position.mockResolvedValue({ latitude: 51.53, longitude: -0.12 });
    openSelector();
    pressBanner();
    // The spinner is checked without waiting, since it has to appear before the position arrives.
    expect(screen.getByTestId('spinner-nearbyStations')).toBeVisible();
    expect(await screen.findByText('NEAREST')).toBeVisible();

    // A search hides the nearest stations but keeps them. Emptying the field brings them back
    // without a second tap.
    await search('paris');
    expect(screen.queryByText('NEAREST')).toBeNull();
    await search('');
    expect(screen.getByText('NEAREST')).toBeVisible();
  });

  // A failure is reported only if it has a message that isn't empty. All three cases have to end
  // the waiting and bring the banner back.
  test.each([
    [new Error('User denied'), [{ device: 'ios', error: 'User denied' }]],
    [new Error(''), []],
    [{ code: 2 }, []],
  ])('are not shown after the failure "%s"', async (failure, reported) => {
    position.mockRejectedValue(failure);
    openSelector();
    pressBanner();

    expect(await screen.findByTestId('nearbyStations-touchable')).toBeVisible();
    expect(screen.queryByText('NEAREST')).toBeNull();
    // Picks the data of the geolocation events out of all recorded calls.
    const failures = jest
      .mocked(record)
      .mock.calls.flatMap(([, name, data]) => (name === 'geolocation_failure' ? [data] : []));
    // For arrays toMatchObject also compares the length, so an empty list demands that nothing was
    // reported.
    expect(failures).toMatchObject(reported);
  });

  test('can’t be shown after a refusal, and the next tap explains where to allow it', async () => {
    // The first tap fails and makes the banner read the permission status, which is now denied.
    // Only with that in the store does the second tap open the explanation.
    position.mockRejectedValue(new Error('User denied'));
    const status = PermissionStatus.LOCATION_PERMISSION_DENIED;
    jest.spyOn(permissions, 'getLocationPermissionStatus').mockResolvedValue(status);
    openSelector();
    pressBanner();
    await screen.findByTestId('nearbyStations-touchable');
    pressBanner();
    expect(await screen.findByText('Location services are turned off')).toBeVisible();
  });

  test('need the phone’s settings after a permanent refusal, and the card is gone afterwards', async () => {
    // Collects the listeners instead of registering them, so that the test can send the app to the
    // background and back.
    const listeners: ((state: AppStateStatus) => void)[] = [];
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.push(listener);
      return { remove: jest.fn() };
    });
    // The async act lets the permission check started by a listener finish before the next
    // expectation.
    const move = (state: AppStateStatus) =>
      act(async () => listeners.forEach(listener => listener(state)));
    const status = jest.spyOn(permissions, 'getLocationPermissionStatus');
    const store = openSelector();
    act(() => {
      store.dispatch(
        setLocationPermission({
          locationPermissionEnabled: false,
          locationNeverAskAgain: true,
          locationPermissionEnabledOnlyWhileUsing: false,
        }),
      );
    });
    pressBanner();
    // After a permanent refusal the tap leads straight to the explanation, without asking for a
    // position.
    expect(position).not.toHaveBeenCalled();
    expect(screen.getByText('Location services are turned off')).toBeVisible();

    // First return: still denied, so the card stays. On the second return the status allows the
    // location, and the card closes by itself.
    status.mockResolvedValue(PermissionStatus.LOCATION_PERMISSION_DENIED);
    await move('background');
    await move('active');
    expect(screen.getByText('Location services are turned off')).toBeVisible();

    status.mockResolvedValue(PermissionStatus.LOCATION_PERMISSION_WHEN_IN_USE);
    await move('background');
    await move('active');
    expect(screen.queryByText('Location services are turned off')).toBeNull();
  });

  test('are available at once if the location was allowed in the phone’s settings', async () => {
    AppState.currentState = 'active';
    const status = PermissionStatus.LOCATION_PERMISSION_WHEN_IN_USE;
    jest.spyOn(permissions, 'getLocationPermissionStatus').mockResolvedValue(status);
    const store = openSelector();
    // No tap and no app state change comes before this. Opening the screen is enough to have the
    // status read, and waitFor bridges the asynchronous check.
    await waitFor(() => expect(store.getState().permissions.locationPermissionEnabled).toBe(true));
  });
});
