/*
 * Shows members their reward points and three ways to use them, and invites everybody else to the
 * club. The balance is read from the store, so it changes as soon as the customer does, and the
 * customer is refetched whenever the screen appears. The suggestion in the header goes by the
 * balance that the screen opened with. Two of the rewards lead to other screens, while the seat
 * upgrade opens in a layer on this one.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SPENT_POINTS_SCREEN, useTrackScreenView } from '@/analytics';
import { CtaCard } from '@/components/shared/CtaCard';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { BookingMagnetScreen, SpendRewardPointsScreen } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useDidAppear } from '@/core/navigation/visibility';
import { useAppSelector } from '@/core/store/hooks';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { i18n } from '@/localisation';
import { ClubInvitation } from '@/screens/loyalty/components/ClubInvitation';
import { LoyaltyHeader } from '@/screens/loyalty/components/LoyaltyHeader';
import { UpgradeSeat } from '@/screens/loyalty/components/UpgradeSeat';
import { isMember } from '@/screens/loyalty/rules/isMember';
import { rewardPointsCopy } from '@/screens/loyalty/rules/pointsCopy';

/** What members can buy with their reward points. */
export const RewardPointsScreen: ScreenComponent<'RewardPointsScreen'> = () => {
  useTrackScreenView(SPENT_POINTS_SCREEN);
  // The shop above this screen takes points.
  useDidAppear(() => void refetchCustomer({ onlyWithoutErrors: true }));
  // Undefined without an account or profile, and null if the club's data is missing from the
  // customer.
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  // A member without a known balance sees 0. Should the membership change, the other component
  // takes over and the balance kept at opening is lost.
  return isMember(loyalty) ? <Rewards balance={loyalty?.rewardPoints ?? 0} /> : <ClubInvitation />;
};

RewardPointsScreen.options = () => ({
  topBar: { title: { text: i18n.t('rewardPoints.title') } },
});

/**
 * Gets the balance as a number and knows nothing of the store. The current value goes to the
 * header, while the value from the first drawing picks the suggestion.
 */
function Rewards({ balance }: { balance: number }) {
  const { push } = useNavigation();
  const [isUpgradeShown, setIsUpgradeShown] = useState(false);
  // The suggestion stays the same while the screen is open, even if the balance changes.
  const [openingBalance] = useState(balance);
  // Worked out at each drawing from the kept number, not stored as a text. So the words can change
  // from English to German while the offer stays: £10 becomes 10 €.
  const suggestion = rewardPointsCopy(openingBalance);
  // Used twice, by the link of the suggestion and by the card for discounted tickets, so both lead
  // to the same place.
  const searchJourney = () => void push({ name: BookingMagnetScreen });
  return (
    <>
      <ScrollView style={styles.page}>
        <LoyaltyHeader
          testID="rewardPoints"
          pointsContent={[{ heading: i18n.t('moreHeaders.rewardPoints'), points: balance }]}
          headerContent={{
            text: suggestion.text,
            link: { text: suggestion.link, onPressHandler: searchJourney },
          }}
        />
        <View style={styles.cards}>
          <CtaCard
            content={{
              title: i18n.t('rewardPointsCta.freeTickets.title'),
              copy: i18n.t('rewardPointsCta.freeTickets.copy'),
              link: {
                text: i18n.t('rewardPointsCta.freeTickets.link'),
                // The points are spent on that screen, and this one stays below it. Coming back
                // makes it appear again, which fetches the new balance.
                action: () => void push({ name: SpendRewardPointsScreen }),
              },
            }}
          />
          <CtaCard
            content={{
              title: i18n.t('rewardPointsCta.discountedTickets.title'),
              copy: i18n.t('rewardPointsCta.discountedTickets.copy'),
              link: {
                text: i18n.t('rewardPointsCta.discountedTickets.link'),
                action: searchJourney,
              },
            }}
          />
          <CtaCard
            content={{
              title: i18n.t('rewardPointsCta.seatUpgrades.title'),
              copy: i18n.t('rewardPointsCta.seatUpgrades.copy'),
              link: {
                text: i18n.t('club.label.findOutMore'),
                // Doesn't navigate. The layer stands next to the scroll view and not inside it, so
                // it doesn't move with the cards.
                action: () => setIsUpgradeShown(true),
              },
            }}
          />
        </View>
      </ScrollView>
      <UpgradeSeat isVisible={isUpgradeShown} onClose={() => setIsUpgradeShown(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Greyscale.White },
  cards: { margin: spaceTokens.m },
});
