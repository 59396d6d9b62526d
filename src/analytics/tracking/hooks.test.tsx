/*
 * Checks when the tracking hooks send views and what these contain. Each test renders a hook
 * inside a navigation context for "screen-1", emits appearance events and reads what reached the
 * mocked recorder. Store, view parameters and message queue are the real ones, shared by all tests
 * here, so a change to the store outlasts its test.
 */
import '@/core/store/store';

import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { emit } from '@/core/navigation/events';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { setAnalyticsFlag } from '@/core/store/slices/app/analyticsConsent';
import { record } from '@/platform/recorder';

import { aBooking } from '../../../simulator/samples/aBooking';
import { useBookingDetailsTrackScreenView, useDashboardTrackScreenView } from './bookingViews';
import { openDelivery } from './delivery';
import { useTrackScreenView } from './useTrackScreenView';

// Jest hoists this call above the imports, so the tracking modules already get the mocked recorder
// when they load.
jest.mock('@/platform/recorder');

const onScreen = ({ children }: PropsWithChildren) => (
  <NavigationContext.Provider value="screen-1">{children}</NavigationContext.Provider>
);

const appear = (componentId: string) =>
  act(() => emit('didAppear', { componentId, componentName: 'MoreScreen', passProps: {} }));

/**
 * The recorder is called with service, name and data. Filtering by name keeps other recorded
 * messages out of the counts.
 */
const views = () =>
  jest
    .mocked(record)
    .mock.calls.filter(([, name]) => name === 'TealiumView')
    .map(([, , view]) => view);

// Until delivery is opened, views only wait in the queue and the recorder would see none. Once is
// enough, as it stays open.
beforeAll(openDelivery);
beforeEach(() => jest.mocked(record).mockClear());

it('sends a view each time its own screen appears, with the current state of the store', () => {
  const { unmount } = renderHook(() => useTrackScreenView('/Content/More'), { wrapper: onScreen });

  appear('screen-1');
  // Changed between two appearances: the hook reads the store when it sends, so only the later
  // view says "false".
  setAnalyticsFlag(false);
  appear('screen-2');
  appear('screen-1');
  unmount();
  appear('screen-1');

  // Of the four events only two count: "screen-2" is another screen, and the last one comes after
  // unmounting.
  expect(views()).toMatchObject([{ analytics_enabled: 'true' }, { analytics_enabled: 'false' }]);
});

it('counts the home screen when it is mounted and when it appears', () => {
  renderHook(() => useDashboardTrackScreenView('/Content/Homepage', undefined), {
    wrapper: onScreen,
  });
  expect(views()).toHaveLength(1);

  appear('screen-1');
  expect(views()).toHaveLength(2);
  // With no booking nothing is spread into the view, so the field is absent rather than false.
  expect(views()[1]).not.toHaveProperty('advancePassengerInformationAvailable');
});

describe('the view of a booking', () => {
  const trackOnce = (details: ReturnType<typeof aBooking>) => {
    renderHook(() => useBookingDetailsTrackScreenView('/ManageBooking/Tickets', { details }), {
      wrapper: onScreen,
    });
    appear('screen-1');
    return views()[0];
  };

  it('says whether a document is still missing', () => {
    const notCaptured = [
      { captured: false, travelDocumentType: 'IDENTIFICATION_DOCUMENT' as const },
    ];
    expect(
      trackOnce(aBooking({ passengers: [{ travelDocumentsCaptured: notCaptured }] })),
    ).toMatchObject({
      advancePassengerInformationAvailable: true,
      passengerInformation: false,
    });
  });

  it('says nothing about the passengers of a cancelled one', () => {
    const booking = aBooking();
    // The view asks the booking rules whether the booking is cancelled, and here every outbound
    // leg is.
    const outbound = booking.outbound.map(leg => ({ ...leg, cancelled: true }));
    const view = trackOnce({ ...booking, outbound });

    expect(view).toMatchObject({ advancePassengerInformationAvailable: false });
    // The field is undefined for a cancelled booking, and undefined fields are removed before
    // sending.
    expect(view).not.toHaveProperty('passengerInformation');
  });
});
