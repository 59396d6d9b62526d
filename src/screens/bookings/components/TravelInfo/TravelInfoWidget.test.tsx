/*
 * Checks which train the widget names and which station's guidance a press opens. The widget is
 * drawn with a real store, and the cases differ in the legs they pass.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { bindStore } from '@/core/store/access';
import { setLocale } from '@/core/store/actions/setLocale';
import { createStore } from '@/core/store/store';
import type { Leg } from '@/data/bookings/state';

import { TravelInfoWidget } from '.';
import { aLeg } from '../../../../../simulator/samples/aLeg';

// Jest moves this call above the imports, so the factory loads what it needs itself, here the mock
// that the library provides.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

function draw(legs?: Leg[]) {
  const store = createStore();
  bindStore(store);
  // Set before drawing, because the expected texts are English.
  store.dispatch(setLocale('uk-en'));
  render(
    <Provider store={store}>
      <TravelInfoWidget legs={legs} />
    </Provider>,
  );
}

// Jest spreads each row into arguments, hence the extra brackets: the second row passes a list
// holding one leg.
test.each([[undefined], [[aLeg({ to: 'brussels' })]]])(
  'journeys without such a station show nothing',
  legs => {
    draw(legs);
    expect(screen.toJSON()).toBeNull();
  },
);

// In the first case the leg to Brussels must be skipped. In the last both ends qualify, and
// Amsterdam's guidance wins.
test.each<[string, Leg[], RegExp, string]>([
  [
    'the train that reaches Amsterdam',
    [aLeg({ to: 'brussels' }), aLeg({ from: 'brussels', to: 'amsterdam' })],
    /Brussels.* to Amsterdam/,
    'Travelling from Amsterdam Centraal',
  ],
  [
    'a train from Rotterdam',
    [aLeg({ from: 'rotterdam', to: 'london' })],
    /Rotterdam.* to London/,
    'Travelling from Rotterdam Centraal',
  ],
  [
    'a train between the two',
    [aLeg({ from: 'amsterdam', to: 'rotterdam' })],
    /Amsterdam.* to Rotterdam/,
    'Travelling from Amsterdam Centraal',
  ],
])('%s is named, and a press opens the guidance', (_, legs, train, title) => {
  draw(legs);
  expect(screen.getByText(train)).toBeTruthy();
  fireEvent.press(screen.getByTestId('ams_rot_travel_info_widget'));
  expect(screen.getByText(title)).toBeTruthy();
});
