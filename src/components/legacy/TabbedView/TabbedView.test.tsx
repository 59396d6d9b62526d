/*
 * Checks that a loader stands in for the tabs until the flag is set, and that the given index
 * counts only at the start.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { TabbedView } from './TabbedView';

const keys = ['one', 'two', 'three'] as const;
/**
 * React Native accepts a number as an image source, so the tabs need no image files here.
 */
const tabs = {
  scenes: Object.fromEntries(keys.map(key => [key, () => <View testID={key} />])),
  routes: [
    { key: 'one', title: 'common.close', icon: 1 },
    { key: 'two', title: 'common.loading', icon: 1 },
    { key: 'three', title: 'common.goBack', icon: 1 },
  ],
} as const;

test('shows a loader before the tabs', () => {
  render(<TabbedView {...tabs} />);
  expect(screen.getByTestId('loader')).toBeOnTheScreen();
  expect(screen.queryAllByRole('tab')).toHaveLength(0);
});

test('opens on the given tab, and changes only by taps', () => {
  const { rerender } = render(<TabbedView {...tabs} pdfsDownloaded selectedIndex={2} />);
  expect(screen.getByRole('tab', { name: 'Go back' })).toBeSelected();

  fireEvent.press(screen.getByRole('tab', { name: 'Close' }));
  // Index 1 would select 'two' if the view followed its props. 'Close' stays selected because the
  // tap has put 0 into the state.
  rerender(<TabbedView {...tabs} pdfsDownloaded selectedIndex={1} />);
  expect(screen.getByRole('tab', { name: 'Close' })).toBeSelected();
});
