/*
 * Draws a navy card that says what the member's points are worth, or nothing when the hook gives
 * no discount. Whether `onPress` is given decides between two forms: with it the card is a button
 * with a triangle, a footer and limited text growth, without it a plain message. `onDismiss` works
 * independently of that and adds a cross. The cross is a sibling of the card, not a child, so
 * closing the banner is a separate press from opening it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { isSmallDevice } from '@/components/shared/device';
import { Icon } from '@/components/shared/Icon';
import { useIsTextLarge } from '@/components/shared/Pair';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

import { useRewardBannerDiscountValue } from './useRewardBannerDiscountValue';

export type RewardBannerButtonProps = {
  /** Without it the banner can't be pressed. */
  onPress?: () => void;
  /**
   * Shows the cross. The banner doesn't remember that it was dismissed, so the parent has to stop
   * rendering it.
   */
  onDismiss?: () => void;
};

const { White, Charcoal } = Colours.Greyscale;

/** Where the card can be pressed, it lies on a picture that doesn't grow with the text. */
const LARGEST_SCALE = 1.5;

/** Tells members what their points are worth. Shows nothing to anybody else. */
export function RewardBannerButton({ onPress, onDismiss }: RewardBannerButtonProps) {
  // Already formatted, such as "£10". It is undefined without a membership number, below the first
  // step of points, while the loyalty service is down and before a locale is set.
  const discountValue = useRewardBannerDiscountValue();
  const isTextLarge = useIsTextLarge();
  // Stays undefined for a card that can't be pressed, so no limit is set on its text here.
  const maxFontSizeMultiplier = onPress && LARGEST_SCALE;
  // This return must stay below the hooks. The discount can come and go while the banner is
  // mounted, and React needs the same hooks in each render.
  if (!discountValue) return null;

  return (
    <View>
      {onPress && <View style={styles.triangle} />}
      <Pressable
        testID="rewardBannerButton"
        role={onPress && 'button'}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <View style={[styles.header, onDismiss && styles.besideCross]}>
          <Pictogram icon="starLight" size={24} />
          <CorvantaText
            variant="BodyLBold"
            colour={White}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            style={styles.headerText}
          >
            {i18n.t('dashboardScreen.label.clubCorvanta.gotAReward')}
          </CorvantaText>
        </View>
        {/* Where it can be pressed there is no room for all of it in large text, but where it leads. */}
        {!(onPress && isTextLarge) && (
          <BoldI18nText
            id="dashboardScreen.label.clubCorvanta.enoughPoints"
            stringVars={{ discountValue }}
            variant={onPress && isSmallDevice() ? 'BodyMCollapsed' : 'BodyM'}
            colour={White}
          />
        )}
        {onPress && (
          <View style={styles.footer}>
            <CorvantaText
              variant="BodyMBold"
              colour={White}
              maxFontSizeMultiplier={maxFontSizeMultiplier}
            >
              {i18n.t('dashboardScreen.label.clubCorvanta.bookNow')}
            </CorvantaText>
            <Icon icon="arrowInCircleRightFilled" width={16} height={16} color={White} />
          </View>
        )}
      </Pressable>
      {onDismiss && (
        <Touchable
          testID="rewardBannerButton-dismiss"
          aria-label={i18n.t('common.close')}
          hitSlop={16}
          onPress={onDismiss}
          style={styles.close}
        >
          <Icon icon="cross" width={16} height={16} color={White} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The triangle is a square turned by 45 degrees. With `top` at -8 its centre lies on the card's
 * upper edge, so one corner sticks out by about 11 points (half the diagonal of 16). The card is
 * drawn after it and covers the lower half.
 */
const TRIANGLE_SIZE = 16;

/**
 * The cross is positioned absolutely and takes no room in the layout, so `besideCross` keeps the
 * header text from running under it. `close` uses the same inset as the card's padding, which
 * starts the cross level with the header.
 */
const styles = StyleSheet.create({
  card: {
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
    borderRadius: 8,
    backgroundColor: Colours.Core.CoreNavy,
  },
  pressed: { backgroundColor: Charcoal },
  header: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xs },
  headerText: { flexShrink: 1 },
  besideCross: { paddingRight: spaceTokens.l },
  footer: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xs },
  /** Points up at the middle of the avatar above the card. */
  triangle: {
    position: 'absolute',
    top: -TRIANGLE_SIZE / 2,
    right: spaceTokens.s,
    width: TRIANGLE_SIZE,
    height: TRIANGLE_SIZE,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colours.Core.CoreNavy,
    pointerEvents: 'none',
  },
  close: { position: 'absolute', top: spaceTokens.m, right: spaceTokens.m },
});
