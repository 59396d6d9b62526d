import { act, render } from '@testing-library/react-native';

import { NavigationHost } from '@/core/navigation/host';
import { listenTo, setRoot } from '@/core/navigation/navigator';
import type { Root, ScreenShown } from '@/core/navigation/navigator';
import { registerScreens } from '@/core/navigation/registry';
import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';

import { serveTests } from '../simulator/testServer';
import type { TestServer } from '../simulator/testServer';

interface Phone {
  server: TestServer;
  store: ReturnType<typeof createStore>;
  /** The screens that have appeared, in order. */
  shown: ScreenShown[];
  show: (root: Root) => Promise<void>;
}

/**
 * The whole app with the operator's services behind it, for all tests of a file. Each test starts
 * with a new traveller from Britain.
 */
export function aPhone(): Phone {
  const phone = {
    show: async root => {
      registerScreens(phone.store);
      render(<NavigationHost splash={null} />);
      await act(() => setRoot(root));
    },
  } as Phone;
  let stopListening: () => void;

  beforeAll(async () => {
    phone.server = await serveTests();
  });
  afterAll(() => phone.server.close());

  beforeEach(async () => {
    await phone.server.beginAnew();
    phone.store = createStore();
    bindStore(phone.store);
    phone.store.dispatch(setLocale('uk-en'));
    phone.shown = [];
    stopListening = listenTo('didAppear', screen => phone.shown.push(screen));
  });
  afterEach(() => stopListening());

  return phone;
}
