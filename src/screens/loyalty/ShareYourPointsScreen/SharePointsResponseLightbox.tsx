import { Image, Modal, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { LegacyButton, LegacyCorvantaText } from '@/components/legacy';
import { BUTTON_SIZES, BUTTON_TYPES } from '@/components/legacy/LegacyButton';
import { vw } from '@/components/legacy/windowShare';
import { Colours, opacity, spaceTokens } from '@/components/shared/tokens';

type SharePointsResponseLightboxProps = {
  isVisible: boolean;
  title: string;
  content: string;
  ctaText: string;
  onCtaPress?: () => void;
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
  <Modal transparent animationType="fade" visible={isVisible}>
    <View style={styles.overlay}>
      <View role="alert" style={styles.card}>
        {icon && <Image source={icon} style={styles.icon} />}
        <LegacyCorvantaText fontType="medium" center style={styles.title}>
          {title}
        </LegacyCorvantaText>
        <LegacyCorvantaText center style={styles.content}>
          {content}
        </LegacyCorvantaText>
        <View style={styles.button}>
          <LegacyButton
            type={BUTTON_TYPES.PRIMARY}
            size={BUTTON_SIZES.MEDIUM}
            accessibilityLabel={ctaText}
            onPress={onCtaPress}
          >
            {ctaText}
          </LegacyButton>
        </View>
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
  title: { fontSize: 24 },
  content: { fontSize: 16, lineHeight: 24 },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});
