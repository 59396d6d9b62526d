import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import type { ScreenName } from '../names';
import { dismissModal, listenTo } from '../navigator';
import type { ScreenComponent } from '../navigator';
import { titles } from './titles';

/**
 * JSON leaves out functions, so a callback is written as a word: `{ onDone: () => {} }` shows
 * `"onDone": "function"`. Values that are `undefined` still disappear.
 */
const describe = (properties: Record<string, unknown>) =>
  JSON.stringify(
    properties,
    (_, value: unknown) => (typeof value === 'function' ? 'function' : value),
    2,
  );

/**
 * Takes the place of a screen that doesn't exist yet, and shows the properties it was opened with.
 */
export const makePlaceholder = <Name extends ScreenName>(name: Name): ScreenComponent<Name> => {
  const key = titles[name];
  // A function, so that the title follows the current language each time it is read.
  const getTitle = () => (key ? i18n.t(key) : name);

  const PlaceholderScreen = ({ componentId, ...properties }: { componentId: string }) => {
    // The close button was added by whoever opened the sheet, but the screen has to handle it.
    useEffect(
      () =>
        listenTo('navigationButtonPressed', pressed => {
          // Presses on other screens arrive here too, hence the comparison. Any button of this
          // screen closes it, as the button's id isn't looked at.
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
      </ScrollView>
    );
  };

  // `options` sits on the component itself, where the `ScreenComponent` type expects it.
  return Object.assign(PlaceholderScreen, {
    options: () => ({ topBar: { title: { text: getTitle() } } }),
  });
};

const styles = StyleSheet.create({
  content: { padding: spaceTokens.m, paddingBottom: spaceTokens.l },
  row: { minHeight: 44, justifyContent: 'center' },
});
