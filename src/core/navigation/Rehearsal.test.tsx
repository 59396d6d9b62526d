/*
 * Registers four screens that log each time they are drawn, mounts Rehearsal and reports two tabs
 * as shown. The log must then hold each name once, in the order of the queue. A second visit to
 * both tabs must add nothing to it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { CorvantaText } from '@/components/shared/CorvantaText';

import { emit } from './events';
import {
  BookingMagnetScreen,
  DateSelectorScreen,
  DigitalCardScreen,
  MoreScreen,
  PassengerSelectorScreen,
  StationSelectorScreen,
} from './names';
import { registerComponent } from './navigator';
import { Rehearsal } from './Rehearsal';

test('draws what may be opened next once, unseen and without effects, also after a quick look at two tabs', async () => {
  jest.useFakeTimers();
  const nextScreens = [
    DateSelectorScreen,
    StationSelectorScreen,
    PassengerSelectorScreen,
    DigitalCardScreen,
  ] as const;
  const drawn: string[] = [];
  const runEffect = jest.fn();
  for (const name of nextScreens) {
    const Drawn = () => {
      drawn.push(name);
      // Has no dependency list, so it would run after any drawing that React commits.
      useEffect(runEffect);
      return <CorvantaText>{name}</CorvantaText>;
    };
    registerComponent(name, () => Drawn);
  }
  const lookAtTabs = async () => {
    // Both events go out before any time passes, so the card of the second tab has to wait for the
    // three screens of the first.
    for (const name of [BookingMagnetScreen, MoreScreen] as const)
      emit('didAppear', { componentId: name, componentName: name, passProps: {} });
    for (let second = 0; second < 10; second += 1) {
      await act(() => jest.advanceTimersByTimeAsync(1000));
    }
  };

  render(<Rehearsal />);
  await lookAtTabs();
  expect(drawn).toEqual(nextScreens);
  expect(screen.toJSON()).toBeNull();

  await lookAtTabs();
  expect(drawn).toEqual(nextScreens);
  expect(runEffect).not.toHaveBeenCalled();
  jest.useRealTimers();
});
