/*
 * Shows the partners' benefits and offers as two lists of cards, both chosen by the market. One
 * callback goes to the offers and opens the sheet for exchanging points, whose visibility is kept
 * here. If the sheet can't refresh the balance, it closes itself and this screen shows a general
 * error through the feedback state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PARTNER_OFFERS_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { CtaCard } from '@/components/shared/CtaCard';
import { useFeedbackState, WithFeedback } from '@/components/shared/FeedbackMessage';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { AccorModal } from './AccorModal';
import { getPartnerBenefits, getPartnerOffers } from './partnerCards';

const { CoreNavy } = Colours.Core;

/**
 * Has to be drawn inside WithFeedback, as below, because both this component and AccorModal report
 * through useFeedbackState.
 */
function PartnerOffers() {
  useTrackScreenView(PARTNER_OFFERS_SCREEN);
  const market = useAppSelector(state => state.locale.locale);
  const { setFeedbackState } = useFeedbackState();
  const [isExchanging, setIsExchanging] = useState(false);

  // The sheet is drawn even while it is invisible, because a request may outlast its closing:
  // AccorModal must stay mounted to remember that request and report its answer. Cards are keyed
  // by title, so titles must differ within each list.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <CorvantaText
          role="heading"
          variant="BrandSemiHeadingS"
          colour={CoreNavy}
          textAlign="center"
        >
          {i18n.t('partnerOffers.exclusiveOffers')}
        </CorvantaText>
        {getPartnerBenefits(market).map(card => (
          <CtaCard key={card.title} content={card} />
        ))}
        <CorvantaText
          role="heading"
          variant="FunctionalHeadingS"
          colour={CoreNavy}
          textAlign="center"
        >
          {i18n.t('partnerOffers.latestOffers')}
        </CorvantaText>
        {getPartnerOffers(market, () => setIsExchanging(true)).map(card => (
          <CtaCard key={card.title} content={card} />
        ))}
      </ScrollView>
      <AccorModal
        isVisible={isExchanging}
        onClose={() => setIsExchanging(false)}
        onError={() =>
          setFeedbackState({ message: i18n.t('accounts.feedback.generalError'), isError: true })
        }
      />
    </>
  );
}

export const PartnerOffersScreen: ScreenComponent<'PartnerOffersScreen'> = WithFeedback(
  PartnerOffers,
  { background: Colours.Greyscale.White },
);

// The title is translated when the options are asked for, so it isn't fixed to the language in use
// when the module loads.
PartnerOffersScreen.options = () => ({
  bottomTab: getTabConfig().more,
  statusBar: { visible: true },
  topBar: { title: { text: i18n.t('partnerOffers.title') } },
});

const styles = StyleSheet.create({ page: { padding: spaceTokens.m } });
