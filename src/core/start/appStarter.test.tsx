/*
 * Plays a race between two late answers. The update flag misses the 10 ms that appStarter waits,
 * so the consent splash shows; then the flag arrives and replaces the root while the press on OK
 * still waits for the tracking status.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { NavigationHost } from '@/core/navigation/host';
import { ForceUpgradeScreen, GDPRSplashScreen } from '@/core/navigation/names';
import { pop } from '@/core/navigation/navigator';
import { registerScreens } from '@/core/navigation/registry';
import { permissions } from '@/platform/permissions';

import { aPhone } from '../../../tests/aPhone';
import { appStarter } from './appStarter';

const phone = aPhone();

test('a required update that becomes known late replaces the consent splash, whose question continues nothing', async () => {
  // Holds the promise's resolve function, so that the test decides when the tracking status
  // arrives.
  let answer: (status: 'authorized') => void = () => undefined;
  jest
    .spyOn(permissions, 'getTrackingStatus')
    .mockReturnValue(new Promise(resolve => (answer = resolve)));

  // The flag is on from the start, but the hold keeps its value back, and appStarter counts it as
  // "no" for now.
  await phone.server.change({
    phone: { flags: { 'show-force-upgrade-screen': true } },
    faults: [{ kind: 'hold', service: 'outside' }],
  });
  registerScreens(phone.store);
  render(<NavigationHost splash={null} />);
  await act(() => appStarter(phone.store, 10));
  const getNames = () => phone.shown.map(({ componentName }) => componentName);
  await waitFor(() => expect(getNames()).toEqual([GDPRSplashScreen]));
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));

  await phone.server.change({ faults: [] });
  await phone.server.letGo();
  await waitFor(() => expect(getNames()).toEqual([GDPRSplashScreen, ForceUpgradeScreen]));
  await act(async () => answer('authorized'));
  // Waits for all earlier moves.
  await act(() => pop('nobody'));
  // If the answered question had still started the app, another screen would now come last.
  expect(getNames().at(-1)).toBe(ForceUpgradeScreen);
});
