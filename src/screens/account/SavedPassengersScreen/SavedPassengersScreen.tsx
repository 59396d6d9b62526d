/*
 * Screen around the saved passengers: it adds the header, the help text and the title, and leaves
 * the list and its sheets to SavedPassengers. Each change reported from there, be it an addition,
 * an edit or a deletion, shows the same success message.
 */
import { SAVED_PASSENGERS_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';
import { AccountForm } from '@/screens/account/components/AccountForm';
import { PictogramHeader } from '@/screens/account/components/PictogramHeader';

import { SavedPassengers } from './SavedPassengers';

export const SavedPassengersScreen = () => {
  useTrackScreenView(SAVED_PASSENGERS_SCREEN);
  const { setFeedbackState } = useFeedbackState();
  return (
    <AccountForm>
      <PictogramHeader icon="passengerDark">
        <CorvantaText variant="BodyLBold" margin={0}>
          {i18n.t('savedPassengersVireo.header')}
        </CorvantaText>
      </PictogramHeader>
      <CorvantaText margin={spaceTokens.l}>{i18n.t('savedPassengersVireo.helpText')}</CorvantaText>
      <SavedPassengers
        onSuccess={() => setFeedbackState({ message: i18n.t('savedPassengersVireo.success') })}
      />
    </AccountForm>
  );
};

// Called for the options and not evaluated on import, so the title is translated at the time of
// the call.
SavedPassengersScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('savedPassengersVireo.title') } },
});
