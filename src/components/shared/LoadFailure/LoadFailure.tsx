import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/** In place of a list, or below it, for what couldn't be loaded. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" aria-live="polite" style={styles.failure}>
    <CorvantaText textAlign="center">{i18n.t('error.label.general')}</CorvantaText>
    <Button
      variant={ButtonTypes.TERTIARY_BLUE}
      text={i18n.t('pointsStatement.retry')}
      leftIcon="refresh"
      leftIconSize={16}
      onPressHandler={onRetry}
      style={styles.retry}
    />
  </View>
);

const styles = StyleSheet.create({
  failure: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.l,
    padding: spaceTokens.m,
  },
  retry: { minWidth: 160 },
});
