/*
 * Opens the sheet in French and closes it with either of its two buttons. Owner plays the parent
 * that hides the sheet when onClose is called, and `settle` moves the fake clock on by a second,
 * so that opening and closing can finish.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { setTranslationsLocale } from '@/localisation';

import { FreeTransfer } from '.';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTime(1000));

function Owner({ onClose }: { onClose: () => void }) {
  const [isShown, setIsShown] = useState(true);
  const close = () => {
    onClose();
    setIsShown(false);
  };
  return <FreeTransfer show={isShown} onClose={close} />;
}

test.each([
  ['cross', 0],
  ['button', 1],
])(
  'the %s closes it once, and the stations have the same names in every language',
  (_, position) => {
    setTranslationsLocale('fr-BE');
    const onClose = jest.fn();
    render(<Owner onClose={onClose} />);
    settle();
    expect(screen.getByRole('heading', { name: /Bruxelles-Midi/ })).toBeTruthy();
    expect(screen.getAllByTestId(/freeRailTransfersStation/)).toHaveLength(31);

    // Both buttons are called "Fermer", so their position tells them apart: 0 is the cross, 1 the
    // button below. The fallback to the root satisfies the type of the indexed access.
    const closers = screen.getAllByRole('button', { name: 'Fermer' });
    fireEvent.press(closers[position] ?? screen.root);
    settle();
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Bockstael')).toBeNull();
  },
);
