/*
 * Draws `AddToWallet` with a real store on a simulated iPhone or Android phone and checks when the
 * button appears, what it says and how it behaves while a pass is being added. `draw` sets up the
 * platform, the market and the links anew for each test. The wallet and the opening of links are
 * mocks, whose answers a test must set before it calls `draw`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { FeedbackStateProvider } from '@/components/shared/FeedbackMessage';
import * as device from '@/config/device';
import { openUrl } from '@/core/services/links';
import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import type { Ticket } from '@/data/bookings/state';
import type { MarketCode } from '@/localisation';
import * as wallet from '@/platform/wallet';

import { AddToWallet } from './AddToWallet';

const iPhonesWallet = { passbookAvailability: jest.fn(), add: jest.fn() };

// Jest moves this call above the constants, so the factory can't use `iPhonesWallet`; `draw` puts
// it in later. The key must exist even so, because `replaceProperty` throws for a missing one.
// `__esModule` keeps the namespace import the same object that the component reads.
jest.mock('@/platform/wallet', () => ({ __esModule: true, PassbookManager: undefined }));
jest.mock('@/core/services/links', () => ({ openUrl: jest.fn() }));

const ticket = { passBookLink: 'ticket.pkpass', googlePassLink: 'https://wallet' } as Ticket;
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The platform is replaced before rendering, since the component reads it as it renders. The links
 * of a test are spread last, so that a null takes the place of the default link.
 */
async function draw({ isIOS, market = 'uk-en', ...links }: DrawnWith) {
  jest.replaceProperty(device, 'isIOS', isIOS);
  jest.replaceProperty(device, 'isAndroid', !isIOS);
  jest.replaceProperty(wallet, 'PassbookManager', isIOS ? iPhonesWallet : undefined);
  const store = createStore();
  bindStore(store);
  store.dispatch(setLocale(market));
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={insets}>
        <FeedbackStateProvider>
          <AddToWallet ticket={{ ...ticket, ...links }} />
        </FeedbackStateProvider>
      </SafeAreaInsetsContext>
    </Provider>,
  );
  // The phone's response.
  await act(async () => undefined);
}

type DrawnWith = { isIOS: boolean; market?: MarketCode } & Partial<Ticket>;

/**
 * A query gives null where a getter would throw, so that absence can be tested as well.
 */
const findButton = () => screen.queryByTestId('add-to-wallet-button');

beforeEach(() => {
  // Resetting removes the implementations too, so the default answer has to be set after it.
  jest.resetAllMocks();
  iPhonesWallet.passbookAvailability.mockResolvedValue(true);
});

test.each<[string, DrawnWith]>([
  ['an iPhone without the link of a pass', { isIOS: true, passBookLink: null }],
  ['an Android phone without its link', { isIOS: false, googlePassLink: null }],
])('%s offers no wallet', async (_, drawn) => {
  await draw(drawn);
  expect(findButton()).toBeNull();
});

// Functions, so that the rejected promise arises only when the component asks and not while the
// table is built.
test.each([() => Promise.resolve(false), () => Promise.reject(new Error('No wallet'))])(
  'an iPhone that accepts no passes offers no wallet',
  async answer => {
    iPhonesWallet.passbookAvailability.mockImplementation(answer);
    await draw({ isIOS: true });
    expect(findButton()).toBeNull();
  },
);

test.each([
  ['an iPhone shows the sheet of its wallet', true, iPhonesWallet.add, 'ticket.pkpass'],
  ['an Android phone opens the link', false, jest.mocked(openUrl), 'https://wallet'],
])('%s, and can try again after a failure', async (_, isIOS, add, link) => {
  // The promise runs its callback at once, so `fail` is set before anything is drawn. Until the
  // test calls it the promise stays pending, which keeps the button busy long enough to be
  // checked.
  let fail: (reason: Error) => void = () => undefined;
  add.mockReturnValue(new Promise<void>((_resolve, reject) => (fail = reject)));
  await draw({ isIOS });

  await act(async () => fireEvent.press(screen.getByTestId('add-to-wallet-button')));
  expect(add).toHaveBeenCalledWith(link);
  expect(findButton()).toBeBusy();

  // Rejecting inside `act` lets the resulting state updates finish before the checks.
  await act(async () => fail(new Error('The pass did not come')));
  expect(findButton()).not.toBeBusy();
  expect(findButton()).toBeEnabled();
  expect(screen.getByText('Sorry, we couldn’t add your tickets to your wallet')).toBeTruthy();
});

test.each<[MarketCode, boolean, string]>([
  ['uk-en', true, 'Add to Apple Wallet'],
  ['be-fr', true, 'Ajouter à Apple Wallet'],
  ['de-de', false, 'Zu Google Wallet hinzufügen'],
])('the button for market %s', async (market, isIOS, text) => {
  await draw({ isIOS, market });
  expect(screen.getByText(text)).toBeTruthy();
  // The label is checked apart from the visible text, because the component sets the two
  // separately.
  expect(findButton()).toHaveProp('accessibilityLabel', text);
});
