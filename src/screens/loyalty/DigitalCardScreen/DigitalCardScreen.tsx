/*
 * Shows a member's card with name, number, tier badge and code, or an invitation to the club when
 * the customer has no loyalty record. The screen reads the account from the store and makes that
 * choice; `Card` then gets the account and loyalty record as props and obtains the picture through
 * its hook. `WhatIsThis` reads the tier from the store itself and opens the explanation in the
 * card's colours. All three derive their colours from the tier code, so a change of tier in the
 * store recolours the whole card.
 */
import { Image, useWindowDimensions, View } from 'react-native';

import { AnimatedStarLogo } from '@/components/shared/AnimatedStarLogo';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { mediumDeviceHeight } from '@/components/shared/device';
import { Icon } from '@/components/shared/Icon';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { Touchable } from '@/components/shared/Touchable';
import { DigitalCardQRCodeInfoScreen } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { Customer, Loyalty } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { CardPage } from '@/screens/loyalty/components/CardPage';
import { ClubInvitation } from '@/screens/loyalty/components/ClubInvitation';
import { TierStar } from '@/screens/loyalty/components/TierStar';
import { formatMembershipNumber } from '@/screens/loyalty/rules/formatMembershipNumber';
import { getLoyaltyImages } from '@/screens/loyalty/rules/getLoyaltyImages';

import { BACKGROUND_STAR_SIZE, styles } from './DigitalCardScreen.styles';
import { useDigitalCardQRCodeImage } from './useDigitalCardQRCodeImage';

/** The membership card, whose code is scanned at gates and in lounges. */
export const DigitalCardScreen: ScreenComponent<'DigitalCardScreen'> = () => {
  const account = useAppSelector(state => state.user.account);
  const loyalty = account?.profile?.loyalty;
  // Stays undefined without an account, a loyalty record or a tier. The colours are looked up with
  // it even then, since the invitation needs them too.
  const tierCode = loyalty?.tier?.tierCode;
  const { backgroundColor, color } = getLoyaltyColours(tierCode);
  if (!loyalty) {
    return (
      <CardPage color={color} backgroundColor={backgroundColor} contentStyle={styles.invitation}>
        <ClubInvitation />
      </CardPage>
    );
  }
  return (
    <CardPage
      color={color}
      backgroundColor={backgroundColor}
      contentStyle={styles.column}
      decoration={
        <TierStar tierCode={tierCode} size={BACKGROUND_STAR_SIZE} style={styles.backgroundStar} />
      }
    >
      <Card account={account} loyalty={loyalty} />
    </CardPage>
  );
};

DigitalCardScreen.options = () => ({ topBar: { visible: false } });

/**
 * A component of its own, because hooks can't be called conditionally: the picture's hook loads as
 * soon as it mounts, and this way it mounts only for members. The window height is read through a
 * hook as well, so the layout follows when the window changes, for example from a 64 point star to
 * one of 40.
 */
function Card({ account, loyalty }: { account: Customer; loyalty: Loyalty }) {
  const image = useDigitalCardQRCodeImage();
  // The whole code must be in view without scrolling.
  const isCompact = useWindowDimensions().height <= mediumDeviceHeight;

  const tierCode = loyalty.tier?.tierCode;
  const { color } = getLoyaltyColours(tierCode);
  // The capital letter matters: JSX treats a lower-case name as a built-in element and not as this
  // variable.
  const Badge = getLoyaltyImages(tierCode).icon;
  const { membershipNumber } = loyalty;
  // Missing data leaves gaps instead of words such as "undefined": an absent name or number
  // becomes an empty string. While the picture is null, the white box is drawn empty at its full
  // size, so nothing moves when the code arrives.
  return (
    <>
      <AnimatedStarLogo loop color={color} style={isCompact ? styles.smallStar : styles.star} />
      <CorvantaText role="heading" variant="BodyXLBold" colour={color} textAlign="center">
        {`${account.firstName ?? ''} ${account.lastName ?? ''}`}
      </CorvantaText>
      <CorvantaText variant="BodyLBold" colour={color} textAlign="center" style={styles.label}>
        {i18n.t('clubcard.title.clubCorvanta')}
      </CorvantaText>
      <CorvantaText testID="membershipNumber" colour={color} numberOfLines={1} adjustsFontSizeToFit>
        {membershipNumber ? formatMembershipNumber(membershipNumber) : ''}
      </CorvantaText>
      <View style={isCompact ? styles.smallBadge : styles.badge}>
        <Badge height={isCompact ? 40 : undefined} />
      </View>
      <View accessibilityIgnoresInvertColors style={styles.codeBox}>
        <View style={styles.code}>
          {image && (
            <Image
              testID="digitalCard-code"
              accessible
              role="img"
              aria-label={i18n.t('moreHeaders.digitalCard')}
              source={{ uri: `data:image/png;base64,${image}` }}
              style={styles.code}
            />
          )}
        </View>
      </View>
      <WhatIsThis />
    </>
  );
}

function WhatIsThis() {
  const { push } = useNavigation();
  const tierCode = useAppSelector(state => state.user.account?.profile?.loyalty?.tier?.tierCode);
  const { backgroundColor, color } = getLoyaltyColours(tierCode);
  // The link needs a settled flag. While it loads, the link stays hidden, so it can't appear
  // briefly and vanish again when the flag turns out to be true. Once loaded, false shows the link
  // and true keeps it hidden.
  const { data: hasOnlyRewardPoints, loading } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.UseICLPLoyaltySystem,
  );

  // Hands over the colours so that the explanation looks like the card it was opened from, up to
  // the status bar behind it.
  const explain = () =>
    void push({
      name: DigitalCardQRCodeInfoScreen,
      passProps: { color, backgroundColor },
      options: { topBar: { visible: false }, statusBar: { background: backgroundColor } },
    });
  return (
    // Keeps its height while the link is hidden, so that the code stays where it is.
    <View style={styles.whatIsThis}>
      {!loading && !hasOnlyRewardPoints && (
        <Touchable role="link" testID="whatIsThis" style={styles.link} onPress={explain}>
          <Icon icon="infoFilled" color={color} />
          <CorvantaText
            variant="BodyLBold"
            colour={color}
            textAlign="center"
            style={styles.question}
          >
            {i18n.t('digitalCard.label.whatIsThis')}
          </CorvantaText>
          <Icon icon="chevronRight" color={color} />
        </Touchable>
      )}
    </View>
  );
}
