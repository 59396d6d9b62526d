/*
 * Shows members their status points, a gauge and a card for each of four levels, with their own
 * level marked. The tier comes from the store and decides everything: without a known one the
 * invitation to the club takes the place of the page. Otherwise it sets the text in the header,
 * the card the list starts at and the card that is active.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CLUB_LEVELS_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { HorizontalItemList } from '@/components/shared/HorizontalItemList';
import { StatusGauge } from '@/components/shared/StatusGauge';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { ClubCorvantaScreen } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { findTier } from '@/data/customer/tiers';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { i18n } from '@/localisation';
import { ClubCard } from '@/screens/loyalty/components/ClubCard';
import { ClubCorvantaText } from '@/screens/loyalty/components/ClubCorvantaText';
import { ClubInvitation } from '@/screens/loyalty/components/ClubInvitation';
import { LoyaltyHeader } from '@/screens/loyalty/components/LoyaltyHeader';

/**
 * The levels that have a card. A member of a higher tier still sees all four, but none is marked.
 */
const { TIER1, TIER2, TIER3, TIER4 } = LoyaltyTierCode;
const { MistGrey, White } = Colours.Greyscale;

/** Where a member stands among the tiers of the club. */
export const ClubLevelsScreen: ScreenComponent<'ClubLevelsScreen'> = () => {
  useTrackScreenView(CLUB_LEVELS_SCREEN);
  const { push } = useNavigation();
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  const tier = findTier(loyalty?.tier?.tierCode);
  // Covers guests, customers outside the club and tier codes that `findTier` doesn't know. Below
  // this line `tier` is certain to be set.
  if (!loyalty || !tier) return <ClubInvitation />;

  // The list starts at the position of the tier in `LoyaltyTierCode`, so the cards have to keep
  // the order of that enum. The two outer cards align their dividers towards the cards between
  // them.
  return (
    <ScrollView style={styles.page}>
      <LoyaltyHeader
        testID="statusPoints"
        colourBelow={MistGrey}
        pointsContent={[
          { heading: i18n.t('moreHeaders.statusPoints'), points: loyalty.statusPoints },
        ]}
        headerContent={{
          text: <ClubCorvantaText tierCode={tier} />,
          link: {
            text: i18n.t('club.label.findOutMore'),
            onPressHandler: () => void push({ name: ClubCorvantaScreen }),
          },
        }}
      />
      <View style={styles.gauge}>
        <StatusGauge />
      </View>
      <View style={styles.levels}>
        <CorvantaText
          role="heading"
          variant="BrandSemiHeadingM"
          colour={Colours.Core.CoreNavy}
          textAlign="center"
        >
          {i18n.t('clubCard.label.clubLevels')}
        </CorvantaText>
        <HorizontalItemList
          initialIndex={Object.values(LoyaltyTierCode).indexOf(tier)}
          contentContainerStyle={styles.cards}
        >
          <ClubCard tierCode={TIER1} dividerAlignment="right" isActive={tier === TIER1} />
          <ClubCard tierCode={TIER2} isActive={tier === TIER2} />
          <ClubCard tierCode={TIER3} isActive={tier === TIER3} />
          <ClubCard tierCode={TIER4} dividerAlignment="left" isActive={tier === TIER4} />
        </HorizontalItemList>
      </View>
    </ScrollView>
  );
};

ClubLevelsScreen.options = () => ({
  topBar: { title: { text: i18n.t('clubCorvanta.menuItems.clubLevels') } },
});

const { m, xl, xxl } = spaceTokens;

/**
 * The gauge has the same grey that the header is given as `colourBelow`, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: White },
  gauge: { padding: m, backgroundColor: MistGrey },
  levels: { paddingVertical: xl },
  // One height for all, so that the line through the cards stays level.
  cards: { alignItems: 'stretch', paddingHorizontal: xxl },
});
