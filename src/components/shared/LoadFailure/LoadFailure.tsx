/*
 * Shows a centred message with a retry button, and leaves the loading itself to the parent through
 * onRetry. The text comes from useOfflineText where it has some, and is a general error otherwise.
 */
import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { useOfflineText } from '@/components/shared/CorvantaError';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

/** In place of a list, or below it, for what couldn't be loaded. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  // The general text replaces only an undefined body. A missing title has no substitute, and its
  // line is left out.
  const { title, body = i18n.t('error.label.general') } = useOfflineText();
  return (
    <View role="alert" aria-live="polite" style={styles.failure}>
      {title && (
        <CorvantaText variant="BodyLBold" textAlign="center">
          {title}
        </CorvantaText>
      )}
      <CorvantaText textAlign="center">{body}</CorvantaText>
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
}

/**
 * Growing lets the message sit in the middle of the free space when it replaces a list, given a
 * flex parent with room to spare. Without such room it takes just the height of its content.
 */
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
