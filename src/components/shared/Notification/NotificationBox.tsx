/*
 * Draws a bordered box in the colours of its variant around the children it is given. Its alert
 * role marks the content as important to assistive technology.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { borderRadiusToken, spaceTokens } from '@/components/shared/tokens';

import { variantMapper } from './variants';
import type { NotificationVariant } from './variants';

export type NotificationBoxProps = {
  variant: NotificationVariant;
  children?: ReactNode;
  /**
   * Added after the variant: warning with the id hint gives notification-warning-hint.
   */
  testID?: string;
};

/** Only the coloured box, for screens that provide their own content. */
export function NotificationBox({ variant, children, testID }: NotificationBoxProps) {
  // The entry's icon isn't used here, so callers who want one have to draw it.
  const { backgroundColor, borderColor } = variantMapper[variant];
  return (
    <View
      role="alert"
      testID={testID ? `notification-${variant}-${testID}` : `notification-${variant}`}
      style={[styles.panel, { backgroundColor, borderColor }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    padding: spaceTokens.m,
    borderWidth: 1,
    borderRadius: borderRadiusToken,
  },
});
