/*
 * Shows a tick, a heading, a message and one button after something has been given up. `Success`
 * is the content alone, for a screen that has its own frame, and `SuccessSheet` puts it into an
 * action sheet with a title. In the sheet the button starts the closing, and `onClose` follows
 * from that.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { FadeInView } from '@/components/legacy/FadeInView';
import { Button } from '@/components/shared/Button';
import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { useWayOut } from '@/components/shared/InformationSheet/useWayOut';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

export type SuccessTexts = Record<'title' | 'heading' | 'message' | 'button', TranslationKey>;

type SuccessProps = {
  /**
   * The title belongs to the frame around the content, be it a sheet or a top bar.
   */
  texts: Omit<SuccessTexts, 'title'>;
  onPressButton: () => void;
};

/** Says that it is done. Its button is the only way on. */
export const Success = ({ texts, onPressButton }: SuccessProps) => (
  <ScrollView contentContainerStyle={styles.content}>
    <FadeInView>
      <Icon
        icon="tickInCircleFilled"
        width={64}
        height={64}
        color={Colours.Messaging.SuccessGreen}
      />
    </FadeInView>
    <CorvantaText role="heading" variant="FunctionalHeadingS" textAlign="center" margin={0}>
      {i18n.t(texts.heading)}
    </CorvantaText>
    <CorvantaText textAlign="center">{i18n.t(texts.message)}</CorvantaText>
    <Button
      variant="secondary"
      text={i18n.t(texts.button)}
      onPressHandler={onPressButton}
      style={styles.button}
    />
  </ScrollView>
);

type SuccessSheetProps = {
  isVisible: boolean;
  texts: SuccessTexts;
  /** Called once it has closed. */
  onClose: () => void;
};

export function SuccessSheet({ isVisible, texts, onClose }: SuccessSheetProps) {
  // The button gets `leave` and not `onClose`. Calling `onClose` directly would let the form pop
  // its screen while the sheet is still open. The settings for backdrop, back button and gesture
  // come after the spread, so they win over the same names in `sheet`.
  const { sheet, leave } = useWayOut(isVisible, onClose);
  return (
    <CorvantaActionSheet
      {...sheet}
      title={i18n.t(texts.title)}
      fullHeight
      closeOnTouchBackdrop={false}
      closeOnPressBack={false}
      gestureEnabled={false}
      keyboardHandlerEnabled={false}
    >
      <Success texts={texts} onPressButton={leave} />
    </CorvantaActionSheet>
  );
}

/**
 * `flexGrow` lets short content fill the height, which is what centres it, while longer content
 * can still scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    padding: spaceTokens.m,
  },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.m },
});
