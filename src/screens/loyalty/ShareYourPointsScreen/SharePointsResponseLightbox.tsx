/*
 * Shows the result of sharing points in a card over a dimmed screen. It holds no state: the parent
 * passes the finished texts, says when it is visible, and has to hide it when the button is
 * pressed. The card has the role of an alert, and its title also names the modal for screen
 * readers.
 */
import { Image, Modal, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { vw } from '@/components/legacy/windowShare';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, opacity, spaceTokens } from '@/components/shared/tokens';

type SharePointsResponseLightboxProps = {
  /**
   * Hiding is done through this and not by removing the component, so that the fade can play.
   */
  isVisible: boolean;
  title: string;
  content: string;
  /**
   * Both the visible text of the button and its spoken label.
   */
  ctaText: string;
  /**
   * Has to set `isVisible` to false in the parent. Left out, the button does nothing and the box
   * stays.
   */
  onCtaPress?: () => void;
  /**
   * Without a picture, no space is kept for one.
   */
  icon?: ImageSourcePropType;
};

/** The outcome of a share. Only its button closes it. */
export const SharePointsResponseLightbox = ({
  isVisible,
  title,
  content,
  ctaText,
  onCtaPress = () => {},
  icon,
}: SharePointsResponseLightboxProps) => (
  <Modal aria-label={title} transparent animationType="fade" visible={isVisible}>
    <View style={styles.overlay}>
      <View role="alert" style={styles.card}>
        {icon && <Image source={icon} style={styles.icon} />}
        <CorvantaText
          role="heading"
          variant="FunctionalHeadingS"
          colour={Colours.Core.CoreNavy}
          textAlign="center"
          margin={0}
        >
          {title}
        </CorvantaText>
        <CorvantaText textAlign="center">{content}</CorvantaText>
        <Button
          variant={ButtonTypes.SECONDARY}
          text={ctaText}
          accessibilityLabel={ctaText}
          onPressHandler={onCtaPress}
          style={styles.button}
        />
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: opacity(Colours.Core.CoreNavy, 80),
  },
  card: {
    alignItems: 'center',
    gap: spaceTokens.m,
    width: vw(92),
    padding: spaceTokens.l,
    borderRadius: 8,
    backgroundColor: Colours.Greyscale.White,
  },
  icon: { width: 50, height: 50 },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});
