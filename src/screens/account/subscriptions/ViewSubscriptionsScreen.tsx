import { ScrollView, StyleSheet, View } from 'react-native';

import { useTrackScreenView, VIEW_SUBSCRIPTIONS_SCREEN } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { logError } from '@/core/services/logError';
import { i18n } from '@/localisation';
import { RefreshControl } from '@/platform/pullToRefresh';
import { useLoadedList } from '@/screens/account/hooks/useLoadedList';

import { loadPasses } from './loadPasses';
import { decideDuration, decideType } from './passes';
import { SubscriptionCard } from './SubscriptionCard';

const { MistGrey, White } = Colours.Greyscale;

/** The customer's current travel passes. */
export const ViewSubscriptionsScreen = () => {
  useTrackScreenView(VIEW_SUBSCRIPTIONS_SCREEN);
  const { setFeedback } = useFeedbackState();
  const {
    items: passes,
    isLoading,
    reload,
  } = useLoadedList({
    load: loadPasses,
    onFailure: error => {
      logError('Travel passes', error);
      setFeedback({ message: i18n.t('accounts.feedback.generalError'), isError: true });
    },
  });

  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      // The loader below already shows that the list is being refreshed.
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void reload()} />}
    >
      {isLoading && <CorvantaLoader backgroundColor={MistGrey} />}
      {!isLoading && !passes && (
        <Button
          variant="tertiaryBlue"
          text={i18n.t('common.tryAgain')}
          onPressHandler={() => void reload()}
        />
      )}
      {!isLoading && passes?.length === 0 && <NoSubscriptions />}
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

ViewSubscriptionsScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('more.label.viewSubscriptions') } },
  layout: { background: MistGrey },
});

const NoSubscriptions = () => (
  <View style={styles.notice}>
    <Icon icon="information" width={24} height={24} />
    <CorvantaText style={styles.noticeText}>
      {i18n.t('viewSubscriptions.label.noSubscriptions')}
    </CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MistGrey },
  content: { flexGrow: 1, gap: spaceTokens.m, padding: spaceTokens.m },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
    borderRadius: borderRadiusToken,
    backgroundColor: White,
  },
  noticeText: { flexShrink: 1 },
});
