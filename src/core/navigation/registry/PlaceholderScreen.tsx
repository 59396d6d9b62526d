import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import {
  BookingMagnetScreen,
  DashboardScreen,
  MoreScreen,
  NavBar,
  REGISTERED_SCREENS,
  YourBookingsScreen,
} from '../names';
import type { ScreenName } from '../names';
import { dismissModal, listenTo, push, showModal, toUncheckedScreen } from '../navigator';
import type { Screen, ScreenComponent } from '../navigator';
import { titles } from './titles';

/** Where a press on a name opens that screen. */
const WAYS = {
  Here: push,
  Sheet: (_: string, screen: Screen) => showModal(screen, { presentation: 'pageSheet' }),
  Modal: (_: string, screen: Screen) => showModal(screen),
  Home: (_: string, screen: Screen) => push(DashboardScreen, screen),
  Book: (_: string, screen: Screen) => push(BookingMagnetScreen, screen),
  Bookings: (_: string, screen: Screen) => push(YourBookingsScreen, screen),
  More: (_: string, screen: Screen) => push(MoreScreen, screen),
};

type Way = keyof typeof WAYS;

const isWay = (word: string): word is Way => word in WAYS;

const describe = (properties: Record<string, unknown>) =>
  JSON.stringify(
    properties,
    (_, value: unknown) => (typeof value === 'function' ? 'function' : value),
    2,
  );

/** Stands in for a screen until an area provides it: from here the whole frame can be walked. */
export const makePlaceholder = <Name extends ScreenName>(name: Name): ScreenComponent<Name> => {
  const key = titles[name];
  const getTitle = () => (key ? i18n.t(key) : name);

  const PlaceholderScreen = ({ componentId, ...properties }: { componentId: string }) => {
    const [way, setWay] = useState<Way>('Here');
    // Who opens a sheet gives it its cross; the screen on it has to close it.
    useEffect(
      () =>
        listenTo('navigationButtonPressed', pressed => {
          if (pressed.componentId === componentId) void dismissModal(componentId);
        }),
      [componentId],
    );

    return (
      <ScrollView contentContainerStyle={styles.content}>
        <CorvantaText variant="FunctionalHeadingM">{getTitle()}</CorvantaText>
        <CorvantaText variant="BodyM">{describe({ componentId, ...properties })}</CorvantaText>
        <Pressable role="button" style={styles.row} onPress={() => void dismissModal(componentId)}>
          <CorvantaText colour={Colours.Core.CoreBlue}>Close this screen</CorvantaText>
        </Pressable>

        <CorvantaText variant="FunctionalHeadingXS">Open another one</CorvantaText>
        <View role="radiogroup" style={styles.ways}>
          {Object.keys(WAYS)
            .filter(isWay)
            .map(word => (
              <Pressable
                key={word}
                role="radio"
                aria-checked={word === way}
                onPress={() => setWay(word)}
                style={[styles.way, word === way && styles.chosen]}
              >
                <CorvantaText variant="BodyM">{word}</CorvantaText>
              </Pressable>
            ))}
        </View>
        {REGISTERED_SCREENS.filter(other => other !== NavBar).map(other => (
          <Pressable
            key={other}
            role="button"
            style={styles.row}
            onPress={() => void WAYS[way](componentId, toUncheckedScreen({ name: other }))}
          >
            <CorvantaText colour={Colours.Core.CoreBlue}>{other}</CorvantaText>
          </Pressable>
        ))}
      </ScrollView>
    );
  };

  return Object.assign(PlaceholderScreen, {
    options: () => ({ topBar: { title: { text: getTitle() } } }),
  });
};

const styles = StyleSheet.create({
  content: { padding: spaceTokens.m, paddingBottom: spaceTokens.l },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colours.Greyscale.SilverGrey,
  },
  ways: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spaceTokens.xs,
    marginBottom: spaceTokens.m,
  },
  way: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spaceTokens.s,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colours.Greyscale.CloudGrey,
  },
  chosen: { borderColor: Colours.Core.CoreBlue, backgroundColor: Colours.Shades.TintBlue10 },
});
