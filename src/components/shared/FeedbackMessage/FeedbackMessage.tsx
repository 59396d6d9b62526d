/*
 * Draws one message as a coloured bar with an icon, the text and possibly a link below. A single
 * animated offset from `useSlide` moves the bar and fades the icon, and the same hook reports the
 * end. The component keeps no state of its own: whoever draws it decides when the text goes.
 */
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { getWords } from '@/components/shared/HyperLinkText/pieces';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { isIOS } from '@/config/device';
import { useAnnouncement } from '@/platform/useAnnouncement';

import type { FeedbackRecord } from './feedback';
import { getIconOpacity, styles } from './FeedbackMessage.styles';
import { useSlide } from './useSlide';

/**
 * `message` is called `text` here. Null, undefined and an empty string all mean that there is no
 * toast.
 */
export type FeedbackMessageProps = Omit<FeedbackRecord, 'message'> & {
  text?: string | null;
  /** Called after it has slid away, but not if another message replaces it. */
  onAnimationEnded?: () => void;
};

const { White } = Colours.Greyscale;

/** The toast at the bottom of a screen: it slides in, stays for five seconds and slides out. */
export function FeedbackMessage({
  text,
  link,
  isError = false,
  onPressHyperLink,
  onAnimationEnded,
}: FeedbackMessageProps) {
  // Used as padding inside the bar, so the colour reaches the screen's edge while the text stays
  // above the phone's own bar.
  const { bottom } = useSafeAreaInsets();
  // The hooks run before the early return because their order may not change between renders.
  // Without a text, `useSlide` also puts the offset back, so the next message starts from below.
  const offset = useSlide(text, onAnimationEnded);
  // Android reads it out because of `aria-live`.
  useAnnouncement(isIOS && text ? getWords(text) : undefined);
  if (!text) return null;

  // The two kinds of link are independent: a handler enables those inside the text, while `link`
  // adds one underneath.
  return (
    <Animated.View
      role="alert"
      aria-live="assertive"
      style={[
        styles.wrapper,
        isError && styles.error,
        { paddingBottom: bottom, transform: [{ translateY: offset }] },
      ]}
    >
      <View style={styles.content}>
        <Animated.View style={[styles.icon, { opacity: getIconOpacity(offset) }]}>
          <Icon
            icon={isError ? 'warningTriangleFilled' : 'tickInCircleFilled'}
            testId={`validation_${isError ? 'failed' : 'success'}Icon`}
            color={White}
          />
        </Animated.View>
        <View style={styles.texts}>
          {onPressHyperLink ? (
            <HyperLinkText
              testID="hyperlinkMessage"
              string={text}
              colour={White}
              linkColour={White}
              onPress={onPressHyperLink}
            />
          ) : (
            <CorvantaText testID="validationMessage" colour={White}>
              {text}
            </CorvantaText>
          )}
          {link && (
            <Touchable role="link" onPress={link.action} style={styles.link}>
              <CorvantaText testID="validationLink" colour={White} style={styles.linkText}>
                {link.text}
              </CorvantaText>
            </Touchable>
          )}
        </View>
      </View>
    </Animated.View>
  );
}
