import { StyleSheet, View } from 'react-native';

import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { WithFeedback, type WithFeedbackProps } from '@/components/shared/FeedbackMessage';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';

import { Content } from './components/Content';
import { sections } from './sections';

type GalleryProps = { componentId: string } & WithFeedbackProps;

/** A section's samples are loaded and drawn when it is first opened. */
const Gallery = ({ setFeedbackState }: GalleryProps) => (
  <CorvantaKeyboardAwareScrollView keyboardShouldPersistTaps="handled">
    {sections.map(({ name, openByDefault, Samples }) => (
      <Content key={name} name={name} openByDefault={openByDefault}>
        <View style={styles.samples}>
          <Samples setFeedbackState={setFeedbackState} />
        </View>
      </Content>
    ))}
  </CorvantaKeyboardAwareScrollView>
);

export const RebrandScreen = Object.assign(
  WithFeedback(Gallery, { background: Colours.Greyscale.White }),
  {
    options: (): ScreenOptions => ({
      topBar: { visible: true, title: { text: i18n.t('settings.label.rebrand') } },
    }),
  },
);

const styles = StyleSheet.create({ samples: { gap: spaceTokens.m } });
