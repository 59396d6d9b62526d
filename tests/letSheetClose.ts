import { act, screen } from '@testing-library/react-native';

/**
 * Waits until an open sheet has closed. `waitFor` would search the screen all the time, and hold the
 * sheet up for seconds on a busy machine.
 */
export async function letSheetClose(): Promise<void> {
  while (screen.queryByTestId('action-sheet')) {
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  }
}
