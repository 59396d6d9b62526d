/*
 * Scrolls a layer that fades between 100 and 200 and checks at which offsets its button still
 * reacts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Pressable } from 'react-native';

import { MovingLayer } from '.';

test('what has faded out can’t be pressed', () => {
  const scrollY = new Animated.Value(0);
  const onPress = jest.fn();
  render(
    <MovingLayer scrollY={scrollY} opacity={{ inputRange: [100, 200], outputRange: [1, 0] }}>
      <Pressable role="button" onPress={onPress} />
    </MovingLayer>,
  );
  const pressAt = (offset: number) => {
    act(() => scrollY.setValue(offset));
    fireEvent.press(screen.getByRole('button'));
  };
  // One point before the end the opacity is still 0.01, so this press counts.
  pressAt(199);
  expect(onPress).toHaveBeenCalledTimes(1);
  pressAt(200);
  expect(onPress).toHaveBeenCalledTimes(1);
  // Scrolling back makes the button work again.
  pressAt(0);
  expect(onPress).toHaveBeenCalledTimes(2);
});
