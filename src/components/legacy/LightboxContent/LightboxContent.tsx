/*
 * Draws the card of a lightbox around its children and, if a dismiss handler is given, a close
 * button in the upper right corner. Three nested views carry the width, the white ground with its
 * padding, and the alignment of the children. The caller can adjust each of them, and the cross,
 * through styles that are merged after the card's own.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

import crossBlack from '@/assets/crossBlack.png';
import { vh, vw } from '@/components/legacy/windowShare';
import { Touchable } from '@/components/shared/Touchable';
import { isIOS } from '@/config/device';
import { i18n } from '@/localisation';
import { spokenAs } from '@/platform/roles';

type LightboxContentProps = {
  children: ReactNode;
  /** Shows a close button if set. */
  dismissLightBox?: () => void;
  /**
   * Each entry follows the card's own style in an array, so it replaces just the properties it
   * names. The pressable area around the cross can't be adjusted from here.
   */
  styles?: {
    lightboxContainer?: StyleProp<ViewStyle>;
    contentContainer?: StyleProp<ViewStyle>;
    content?: StyleProp<ViewStyle>;
    cross?: StyleProp<ImageStyle>;
  };
};

/** The white card of a lightbox. The caller provides the overlay around it. */
export function LightboxContent({ children, dismissLightBox, styles = {} }: LightboxContentProps) {
  return (
    <View style={[own.lightboxContainer, styles.lightboxContainer]}>
      <View style={[own.contentContainer, styles.contentContainer]}>
        <View style={[own.content, styles.content]}>{children}</View>
        {dismissLightBox && (
          <Touchable
            {...spokenAs.imageButton}
            aria-label={i18n.t('feedback.accessibilityLabel.close')}
            // Called without an argument, so that the caller can tell this button from the others.
            onPress={() => dismissLightBox()}
            style={own.crossArea}
          >
            <Image source={crossBlack} style={[own.cross, styles.cross]} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The cross is positioned against `contentContainer`, not the outer view, so the outer padding of
 * 30 doesn't shift it. Its padding of 5 makes the pressable area 30 by 30 around an image of 20 by
 * 20. The card's height is capped on iOS only, at `vh(80)`.
 */
const own = StyleSheet.create({
  lightboxContainer: {
    width: vw(92),
    borderRadius: 4,
    paddingTop: 30,
    justifyContent: 'flex-end',
    overflow: 'visible',
  },
  contentContainer: {
    borderRadius: 4,
    padding: 30,
    backgroundColor: '#FFFFFF',
    ...(isIOS && { maxHeight: vh(80) }),
  },
  content: { alignItems: 'center' },
  crossArea: { position: 'absolute', top: 20, right: 15, zIndex: 1, padding: 5 },
  cross: { width: 20, height: 20 },
});
