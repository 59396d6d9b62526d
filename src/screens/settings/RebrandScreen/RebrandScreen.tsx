/*
 * Lists the sections of the design gallery, with the samples of each inside a collapsible
 * `Content`. To appear quickly, it renders only the first few sections at the start and the others
 * right after. `WithFeedback` wraps the whole gallery, since samples such as the calendar report
 * their results through the feedback state.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';

import { Content } from './components/Content';
import { sections } from './sections';

/** Enough sections to fill a tall phone, since the first one is open. */
const FIRST_SCREENFUL = 8;

/** The design gallery. A section's samples are loaded when it first opens. */
const Gallery = () => {
  // The first render uses the second argument, and React then renders the full list in the
  // background. With 20 sections, 8 are shown first and then all 20; with 8 or fewer, both lists
  // have the same content.
  const shown = useDeferredValue(sections, sections.slice(0, FIRST_SCREENFUL));
  return (
    <CorvantaKeyboardAwareScrollView>
      {shown.map(({ name, openByDefault, Samples }) => (
        <Content key={name} name={name} openByDefault={openByDefault}>
          <View style={styles.samples}>
            <Samples />
          </View>
        </Content>
      ))}
    </CorvantaKeyboardAwareScrollView>
  );
};

export const RebrandScreen: ScreenComponent<'RebrandScreen'> = WithFeedback(Gallery, {
  background: Colours.Greyscale.White,
});

RebrandScreen.options = () => ({
  topBar: { visible: true, title: { text: i18n.t('settings.label.rebrand') } },
});

const styles = StyleSheet.create({ samples: { gap: spaceTokens.m } });
