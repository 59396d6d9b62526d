/*
 * Explains in a full-height sheet how points pay for a better seat and ends with a phone number
 * that can be tapped. The number depends on the locale in the store, and the parent controls
 * whether the sheet is visible.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { InlineLink } from '@/components/shared/InlineLink';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { openPhoneCallLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { getCustomerSupportNumber } from '@/screens/loyalty/rules/getCustomerSupportNumber';

type UpgradeSeatProps = { isVisible: boolean; onClose: () => void };

/** Seats are upgraded with points on the phone, so this explains it and offers the number. */
export function UpgradeSeat({ isVisible, onClose }: UpgradeSeatProps) {
  const { locale } = useAppSelector(state => state.locale);
  // The same value is shown and dialled, so the two can't differ.
  const number = getCustomerSupportNumber({ locale });
  // The last paragraph is put together from a translation, the number and a second translation.
  // Spaces or punctuation around the number have to come from those two texts, since the line
  // breaks in the markup add none.
  return (
    <CorvantaActionSheet fullHeight showCloseButton isVisible={isVisible} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <Pictogram icon="seatDark" />
        <CorvantaText
          role="heading"
          variant="FunctionalHeadingS"
          colour={Colours.Core.CoreNavy}
          textAlign="center"
          margin={0}
        >
          {i18n.t('rewardPoints.upgradeSeats.title')}
        </CorvantaText>
        <CorvantaText textAlign="center" margin={0}>
          {i18n.t('rewardPoints.upgradeSeats.specialTrip')}
        </CorvantaText>
        <BoldI18nText
          id="rewardPoints.upgradeSeats.bookedJourneyAlternativeText"
          textAlign="center"
          margin={0}
        />
        <CorvantaText margin={0} style={styles.call}>
          {i18n.t('rewardPoints.upgradeSeats.bookedJourneyCallUs')}
          <InlineLink onPress={() => void openPhoneCallLink(number)}>
            <CorvantaText variant="BodyLLink" colour={Colours.Core.CoreBlue}>
              {number}
            </CorvantaText>
          </InlineLink>
          {i18n.t('rewardPoints.upgradeSeats.bookedJourneyPhoneNumberEnd')}
        </CorvantaText>
      </ScrollView>
    </CorvantaActionSheet>
  );
}

/**
 * `content` is set on the scroll view's content container, so its bottom padding scrolls along
 * with the texts. It centres its children, and `call` stretches across the full width instead, so
 * the paragraph with the number isn't centred as a box.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
    paddingBottom: spaceTokens.xl,
  },
  call: { alignSelf: 'stretch' },
});
