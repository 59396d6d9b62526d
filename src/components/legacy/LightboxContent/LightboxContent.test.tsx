import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { LightboxContent } from './LightboxContent';

test('the cross closes the lightbox without an argument, by which its owner knows it', () => {
  const dismiss = jest.fn();
  render(
    <LightboxContent dismissLightBox={dismiss}>
      <View />
    </LightboxContent>,
  );
  fireEvent.press(screen.getByLabelText('Close'), { nativeEvent: {} });
  expect(dismiss.mock.calls).toEqual([[]]);
});

test('without a way to close it there is no cross', () => {
  render(
    <LightboxContent>
      <View />
    </LightboxContent>,
  );
  expect(screen.queryByLabelText('Close')).toBeNull();
});
