import { StyleSheet, View } from 'react-native';

import { AnimatedStarLogo } from '@/components/shared/AnimatedStarLogo';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { LoadFailure } from '@/components/shared/LoadFailure';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import type { PaginatedBookings } from '../../usePaginatedBookings';

/**
 * A button below the last card that loads more, or a loader. Its height stays the same, so that
 * nothing moves, unless cards are missing above it.
 */
export const ListFooter = ({
  isLoading,
  missing,
  hasNextPage,
  loadFirstPage,
  loadMore,
}: PaginatedBookings) => (
  <View style={styles.footer}>
    {missing === 'some' && <LoadFailure onRetry={() => void loadFirstPage()} />}
    {isLoading && (
      <View accessible role="progressbar" aria-label={i18n.t('common.loading')}>
        <AnimatedStarLogo loop />
      </View>
    )}
    {hasNextPage && !isLoading && (
      <Button
        variant={ButtonTypes.TERTIARY_BLUE}
        text={i18n.t('common.label.loadMore')}
        accessibilityLabel={i18n.t('common.label.loadMore')}
        onPressHandler={() => void loadMore()}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  footer: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spaceTokens.xs,
  },
});
