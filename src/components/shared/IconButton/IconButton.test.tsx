/*
 * Renders the button and checks that neither greyed-out state swallows a press, and that the
 * disabled grey wins over a given colour. The colour is read from the stroke of the drawn path, so
 * changing the plus icon's path data breaks the second test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { IconButton } from './IconButton';

test.each([{ disabled: true }, { inActive: true }])(
  'greyed out as %j, it still reports presses',
  state => {
    const add = jest.fn();
    render(<IconButton icon="plus" accessibilityLabel="One adult more" onPress={add} {...state} />);

    fireEvent.press(screen.getByRole('button', { name: 'One adult more' }));

    expect(add).toHaveBeenCalledTimes(1);
  },
);

test('a disabled icon is grey whatever its colour', () => {
  render(<IconButton icon="plus" color={Colours.Core.CoreBlue} disabled />);
  expect(screen.getByTestId('icon-plus').findByProps({ d: 'M12 5v14M5 12h14' }).props.stroke).toBe(
    Colours.Greyscale.SmokeGrey,
  );
});
