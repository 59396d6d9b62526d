/*
 * Draws screens through the real registry and providers, with only the recording of screen views
 * mocked. Registration fills the lookup that `getComponent` reads, so it must come first. The
 * provider tests wrap small probes, which expose what a screen receives: the shared client, the
 * store and a toast. The last test emits an event and checks the recorded name.
 */
import { gql } from '@apollo/client';
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { logScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';

import { emit } from './events';
import { NavBar, REGISTERED_SCREENS, TicketsScreen } from './names';
import { getComponent } from './openScreens';
import { registerScreens, registerScreenVisibilityListener } from './registry';
import { WithScreenProviders } from './registry/WithScreenProviders';

/**
 * One object serves as both frame and insets, since each reads only its own fields. Without
 * initial metrics, `SafeAreaProvider` holds back its children until the native side has measured.
 */
const phone = { x: 0, y: 0, width: 390, height: 844, top: 47, right: 0, bottom: 34, left: 0 };

const draw = (screens: ReactNode) =>
  render(
    <SafeAreaProvider initialMetrics={{ frame: phone, insets: phone }}>{screens}</SafeAreaProvider>,
  );

// Jest hoists this above the imports, so the registry gets the mocked function too.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  logScreenView: jest.fn(),
}));

it('has a component for every name, and can draw the title component on its own', () => {
  registerScreens(store);
  for (const name of REGISTERED_SCREENS) expect(getComponent(name)).toBeDefined();

  const Title = getComponent(NavBar);
  // Drawn without `draw` or a store, so it fails if the title component starts to need a provider.
  render(<Title />);
  expect(screen.toJSON()).not.toBeNull();
});

it('gives a screen the store, the shared client and a toast of its own', () => {
  // Gains an entry at every render, so the test counts distinct clients, not entries.
  const clients: unknown[] = [];
  const Probe = WithScreenProviders(store, ({ componentId }) => {
    clients.push(useApolloClient());
    const isConnected = useAppSelector(state => state.connectionState.isConnected);
    const { setFeedbackState } = useFeedbackState();
    return (
      <CorvantaText onPress={() => setFeedbackState({ message: `saved by ${componentId}` })}>
        {`${componentId} is ${isConnected ? 'online' : 'offline'}`}
      </CorvantaText>
    );
  });
  draw(
    <>
      <Probe componentId="one" />
      <Probe componentId="two" />
    </>,
  );

  fireEvent.press(screen.getByText('one is online'));
  // The pattern matches either id: a toast shared by both probes would show up twice.
  expect(screen.getAllByText(/^saved by/)).toHaveLength(1);
  expect(new Set(clients).size).toBe(1);
});

it('forgets what the services have answered when the traveller returns to the app', () => {
  let client: ApolloClient | undefined;
  const Probe = WithScreenProviders(store, () => {
    client = useApolloClient();
    return null;
  });
  draw(<Probe componentId="one" />);
  const query = gql`
    {
      daysOnSale
    }
  `;
  client?.writeQuery({ query, data: { daysOnSale: ['2026-06-10'] } });
  // Proves that the cache was filled; otherwise the null below would mean nothing.
  expect(client?.readQuery({ query })).toBeTruthy();

  // `spyOn` returns an existing mock with its earlier calls, which is how listeners added before
  // this line can be reached.
  const follow = jest.spyOn(AppState, 'addEventListener');
  act(() => follow.mock.calls.forEach(([, tell]) => tell('active')));
  expect(client?.readQuery({ query })).toBeNull();
});

it.each([
  [{ label: 'Home' }, 'Home'],
  [{ label: undefined }, TicketsScreen],
])('records a screen opened with %p as %s', (passProps, recorded) => {
  // Neither case removes its listener, so only the last call is checked.
  registerScreenVisibilityListener();
  emit('didAppear', { componentId: 'id', componentName: TicketsScreen, passProps });
  expect(logScreenView).toHaveBeenLastCalledWith(recorded);
});
