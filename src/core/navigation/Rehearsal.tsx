import { createElement, startTransition, Suspense, use, useEffect, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { quietMoment, untilPainted } from '@/platform/quietMoment';

import { createSignal } from './frame/signal';
import {
  BookingMagnetScreen,
  DateSelectorScreen,
  DigitalCardScreen,
  MoreScreen,
  PassengerSelectorScreen,
  StationSelectorScreen,
} from './names';
import type { ScreenName } from './names';
import { listenTo } from './navigator';
import { getComponent } from './openScreens';

/** What travellers often open from a tab, the most urgent first. */
const LIKELY_NEXT: Partial<Record<ScreenName, ScreenName[]>> = {
  [BookingMagnetScreen]: [DateSelectorScreen, StationSelectorScreen, PassengerSelectorScreen],
  [MoreScreen]: [DigitalCardScreen],
};

const drawn = createSignal();

/** Without insets, phones would measure them before they draw anything of the screen. */
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

const never = new Promise<never>(() => {});

/** React shows nothing of what it has drawn beside a component that isn't ready. */
const Curtain = () => use(never);

/**
 * Draws likely next screens once while nothing else happens, since a screen's first drawing takes
 * much longer than the next: its code has to be loaded and compiled. Nobody sees it, no effect runs,
 * and a press interrupts it.
 */
export const Rehearsal = () => {
  const [name, setName] = useState<ScreenName>();

  useEffect(() => {
    const rehearsed = new Set<ScreenName>();
    const rehearse = async (names: ScreenName[]) => {
      for (const next of names) {
        if (rehearsed.has(next)) continue;
        rehearsed.add(next);
        await untilPainted();
        await quietMoment();
        const finished = drawn.next();
        startTransition(() => setName(next));
        await finished;
        // React would go on preparing the screen until it can be shown.
        setName(undefined);
      }
    };
    // One tab after the other: a screen that replaces another here leaves that one undrawn.
    let last = Promise.resolve();
    return listenTo('didAppear', ({ componentName }) => {
      last = last.then(() => rehearse(LIKELY_NEXT[componentName] ?? []));
    });
  }, []);

  useEffect(() => drawn.tell(), [name]);

  return (
    name && (
      <Suspense fallback={null}>
        <SafeAreaInsetsContext value={NO_INSETS}>
          {createElement(getComponent(name), { componentId: '' })}
        </SafeAreaInsetsContext>
        <Curtain />
      </Suspense>
    )
  );
};
