import { act, render, waitFor } from '@testing-library/react-native';

import { NavigationHost } from '@/core/navigation/host';
import { ForceUpgradeScreen, GDPRSplashScreen } from '@/core/navigation/names';
import { registerScreens } from '@/core/navigation/registry';

import { aPhone } from '../../../tests/aPhone';
import { appStarter } from './appStarter';

const phone = aPhone();

test('a required update that becomes known late replaces the first screen', async () => {
  await phone.server.change({
    phone: { flags: { 'show-force-upgrade-screen': true } },
    faults: [{ kind: 'hold', service: 'outside' }],
  });
  registerScreens(phone.store);
  render(<NavigationHost splash={null} />);
  await act(() => appStarter(phone.store, 10));
  const getNames = () => phone.shown.map(({ componentName }) => componentName);
  await waitFor(() => expect(getNames()).toEqual([GDPRSplashScreen]));

  await phone.server.change({ faults: [] });
  await phone.server.letGo();
  await waitFor(() => expect(getNames()).toEqual([GDPRSplashScreen, ForceUpgradeScreen]));
});
