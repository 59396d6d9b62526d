/*
 * Checks that the close button of LightboxContent exists only with a handler, and what that
 * handler receives.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { LightboxContent } from './LightboxContent';

test('the close button calls back without an argument, which tells its owner that it was pressed', () => {
  const dismiss = jest.fn();
  render(
    <LightboxContent dismissLightBox={dismiss}>
      <View />
    </LightboxContent>,
  );
  fireEvent.press(screen.getByLabelText('Close'), { nativeEvent: {} });
  // One call with an empty argument list. Passing the handler straight to `onPress` would record
  // the press event here.
  expect(dismiss.mock.calls).toEqual([[]]);
});

test('without a close handler there is no close button', () => {
  render(
    <LightboxContent>
      <View />
    </LightboxContent>,
  );
  expect(screen.queryByLabelText('Close')).toBeNull();
});
