/*
 * Draws a tile in the colours of the member's loyalty tier and opens the digital card when it is
 * pressed. The tier code from the store selects the ground and text colours, and without a listed
 * tier or a travel state nothing is drawn. With large text the label moves from on top of the art
 * to below it, and a gradient blends the lower edge of the art into the ground.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { TierCardArt } from '@/assets/tierCards';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { useIsTextLarge } from '@/components/shared/Pair';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import type { ColourVariant } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';
import { showLoyaltyDigitalCard } from '@/core/screens/modals';
import { useAppSelector } from '@/core/store/hooks';
import type { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import type { TravelState } from '@/screens/dashboard/rules/travelState';

const { Core, Greyscale, Shades } = Colours;

/** The tile is shown on white, next to others, so it doesn't have the colours of the card itself. */
const looks: Record<LoyaltyTierCode, { ground: string; text: ColourVariant }> = {
  Tier1: { ground: Shades.BlueShade20, text: 'white' },
  Tier2: { ground: Core.SecondaryPlum, text: 'white' },
  Tier3: { ground: Core.CoreNavy, text: 'cream' },
  Tier4: { ground: Greyscale.Black, text: 'cream' },
  Tier5: { ground: Greyscale.Black, text: 'cream' },
};

/** Opens the membership card, for members with a trip. */
export function DigitalCardWidget({ travelState }: { travelState: TravelState }) {
  // The account, profile, loyalty data and tier can each be missing. A null code becomes
  // undefined, so one kind of empty value is left.
  const tierCode = useAppSelector(
    state => state.user.account?.profile?.loyalty?.tier?.tierCode ?? undefined,
  );
  const isTextLarge = useIsTextLarge();
  // The type promises a look for each tier, but at run time a code outside the table gives
  // undefined, which the next line catches. That return must stay below the hooks, since React
  // needs them called in the same order on each render.
  const look = tierCode && looks[tierCode];
  if (!look || !travelState.code) return null;

  // The opened card gets its own background colour from getLoyaltyColours, not the tile's ground.
  const openCard = () => void showLoyaltyDigitalCard(getLoyaltyColours(tierCode).backgroundColor);
  return (
    <Touchable
      testID={`widget-digitalCard-${tierCode}`}
      pressedOpacity={CARD_PRESSED_OPACITY}
      onPress={openCard}
      style={[styles.tile, { backgroundColor: look.ground }]}
    >
      <View style={styles.art}>
        <TierCardArt tier={tierCode} />
        {isTextLarge && (
          <LinearGradient colors={[`${look.ground}00`, look.ground]} style={styles.fade} />
        )}
      </View>
      <View style={isTextLarge ? styles.textBelow : styles.text}>
        <TextWithIcon
          textVariant="BodyLBold"
          colourVariant={look.text}
          icon="arrowInCircleRightFilled"
          iconPosition="right"
        >
          {i18n.t('moreHeaders.digitalCard')}
        </TextWithIcon>
      </View>
    </Touchable>
  );
}

/**
 * The fade lies at the bottom of the art because art aligns its content to the end. Its first
 * colour is the ground with 00 added as transparency, which needs six-digit hex colours. The
 * normal label is absolute and lies over the art, while textBelow takes part in the layout, so the
 * tile grows with the text.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', marginBottom: spaceTokens.m, borderRadius: 8 },
  art: { height: 96, justifyContent: 'flex-end' },
  fade: { height: spaceTokens.xl },
  text: { position: 'absolute', right: spaceTokens.m, bottom: spaceTokens.m },
  textBelow: { alignItems: 'flex-end', padding: spaceTokens.m },
});
