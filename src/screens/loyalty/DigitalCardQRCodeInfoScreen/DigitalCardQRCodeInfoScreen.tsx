/*
 * Explains in two blocks, one for tickets and one for the lounge, where the code on the membership
 * card can be used. The page takes its two colours from whoever opens it, or else from the
 * member's tier, and passes them down to every text and icon. It hides the navigation bar and so
 * brings its own way back.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { CardPage } from '@/screens/loyalty/components/CardPage';

/** Where the code of the membership card can be used. */
export const DigitalCardQRCodeInfoScreen: ScreenComponent<
  'DigitalCardQRCodeInfoScreen'
> = given => {
  const { pop } = useNavigation();
  // Selects just the code and not the whole loyalty data, so a change of points doesn't render the
  // page again.
  const tierCode = useAppSelector(state => state.user.account?.profile?.loyalty?.tier?.tierCode);
  const tier = getLoyaltyColours(tierCode);
  // Each colour falls back on its own: given only a `backgroundColor`, the page still takes
  // `color` from the tier. Only undefined counts as missing, so an empty string would be used as
  // it is.
  const { color = tier.color, backgroundColor = tier.backgroundColor } = given;
  return (
    <CardPage
      color={color}
      backgroundColor={backgroundColor}
      contentStyle={styles.content}
      back={
        <Touchable testID="backToCard" style={styles.back} onPress={() => void pop()}>
          <Icon icon="chevronLeft" color={color} />
          <CorvantaText variant="BodyMCollapsed" colour={color}>
            {i18n.t('common.label.back')}
          </CorvantaText>
        </Touchable>
      }
    >
      <CorvantaText
        role="heading"
        variant="FunctionalHeadingM"
        colour={color}
        textAlign="center"
        margin={spaceTokens.xl}
        style={styles.title}
      >
        {i18n.t('digitalCardQRCodeInfo.title')}
      </CorvantaText>
      <Use
        icon="ticket"
        color={color}
        title={i18n.t('digitalCardQRCodeInfo.ticketsTitle')}
        text={i18n.t('digitalCardQRCodeInfo.ticketsParagraph')}
        exception={i18n.t('digitalCardQRCodeInfo.ticketsParagraphSmall')}
      />
      <View style={styles.divider} />
      <Use
        icon="lounge"
        color={color}
        title={i18n.t('digitalCardQRCodeInfo.loungeTitle')}
        text={i18n.t('digitalCardQRCodeInfo.loungeParagraph')}
        exception={i18n.t('digitalCardQRCodeInfo.loungeParagraphSmall')}
      />
    </CardPage>
  );
};

// Without a top bar there is no back button but the one given to `CardPage`, so that one can't be
// dropped while this stays.
DigitalCardQRCodeInfoScreen.options = () => ({ topBar: { visible: false } });

type UseProps = { icon: IconName; color: string; title: string; text: string; exception: string };

/**
 * One use of the code: icon, heading, explanation and, in smaller type, the exception. The
 * heading's own margin is 0 because the gap of the surrounding view spaces the parts.
 */
const Use = ({ icon, color, title, text, exception }: UseProps) => (
  <View style={styles.use}>
    <Icon icon={icon} width={36} height={36} color={color} />
    <CorvantaText
      role="heading"
      variant="FunctionalHeadingXS"
      colour={color}
      textAlign="center"
      margin={0}
    >
      {title}
    </CorvantaText>
    <CorvantaText colour={color} textAlign="center">
      {text}
    </CorvantaText>
    <CorvantaText variant="BodyShortM" colour={color} textAlign="center">
      {exception}
    </CorvantaText>
  </View>
);

const { xs, m, l, xl } = spaceTokens;

/**
 * The divider is white at a fifth of full opacity, so the card's colour shows through whichever
 * tier it belongs to. The back control has a minimum height, which keeps it easy to press although
 * its icon and text are small.
 */
const styles = StyleSheet.create({
  back: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: xs },
  content: { paddingTop: m },
  title: { paddingHorizontal: l },
  use: { alignItems: 'center', gap: xs, paddingHorizontal: l },
  divider: {
    height: 1,
    marginHorizontal: xl,
    marginVertical: xl,
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
});
