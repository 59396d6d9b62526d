/*
 * Loads the customer's travel passes and shows a card for each, with pulling down as the way to
 * refresh. The page takes one of four forms: a loader, a failure with a retry, a note that there
 * are no passes, or the cards. Pulling and retrying both call the same reload. Failures are logged
 * each time, but a message is raised only when the page can't tell the story itself.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useTrackScreenView, VIEW_SUBSCRIPTIONS_SCREEN } from '@/analytics';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { LoadFailure } from '@/components/shared/LoadFailure';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { logError } from '@/core/services/logError';
import { explainFailure } from '@/data/clients';
import { i18n } from '@/localisation';
import { RefreshControl } from '@/platform/pullToRefresh';
import { EmptyList } from '@/screens/account/components/EmptyList';
import { useLoadedList } from '@/screens/account/hooks/useLoadedList';

import { loadPasses } from './loadPasses';
import { decideDuration, decideType } from './passes';
import { SubscriptionCard } from './SubscriptionCard';

const { MistGrey, White } = Colours.Greyscale;

/** The customer's current travel passes. */
export const ViewSubscriptionsScreen = () => {
  useTrackScreenView(VIEW_SUBSCRIPTIONS_SCREEN);
  const { setFeedbackState } = useFeedbackState();
  const {
    items: passes,
    isLoading,
    reload,
  } = useLoadedList({
    load: loadPasses,
    // A failed refresh leaves the passes on the page, so nothing there would show that it failed;
    // hence the message. With isEmpty set, LoadFailure takes that part, and a message as well
    // would say the same thing twice.
    onFailure: (error, isEmpty) => {
      logError('Travel passes', error);
      // Without passes the page itself says it.
      if (isEmpty) return;
      setFeedbackState({
        message: i18n.t(explainFailure(error, 'accounts.feedback.generalError')),
        isError: true,
        isOnlyForScreen: true,
      });
    },
  });

  // The conditions exclude each other. Missing passes mean that loading failed, while an empty
  // array is a real answer, so the two must not be merged into one check. While isLoading is true
  // the loader stands in place of the cards.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      // The loader below already shows that the list is being refreshed.
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void reload()} />}
    >
      {isLoading && <CorvantaLoader backgroundColor={MistGrey} />}
      {!isLoading && !passes && <LoadFailure onRetry={() => void reload()} />}
      {!isLoading && passes?.length === 0 && (
        <EmptyList text={i18n.t('viewSubscriptions.label.noSubscriptions')} ground={White} />
      )}
      {!isLoading &&
        passes?.map(({ bookingReference, code, startDate, endDate, status }) => (
          <SubscriptionCard
            key={bookingReference}
            durationInMonths={decideDuration(code)}
            subscriptionType={decideType(code)}
            startDate={startDate}
            endDate={endDate}
            status={status}
          />
        ))}
    </ScrollView>
  );
};

// The background repeats the colour of the scroll view, so the layout and the page match.
ViewSubscriptionsScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('more.label.viewSubscriptions') } },
  layout: { background: MistGrey },
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MistGrey },
  content: { flexGrow: 1, gap: spaceTokens.m, padding: spaceTokens.m },
});
