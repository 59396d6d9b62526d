/*
 * Lays out a message in a coloured box, with an icon on the left, the title and content in the
 * middle and an optional button on the right. The variant decides the colours of the box and,
 * unless the caller names another, the icon. The finished element is returned as it is, or inside
 * a wrapper that starts invisible and runs the fade once it is mounted.
 */
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import { fadeIn as startFadeIn } from '@/components/shared/fadeIn';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

import { NotificationBox } from './NotificationBox';
import { variantMapper } from './variants';
import type { NotificationVariant } from './variants';

export type NotificationProps = {
  variant: NotificationVariant;
  title?: string;
  titleVariant?: TextVariant;
  children?: ReactNode;
  /**
   * Replaces the variant's icon, but not its colours.
   */
  notificationIcon?: IconName;
  /**
   * Wins over an icon that is passed in.
   */
  hideNotificationIcon?: boolean;
  iconHeight?: number;
  /** The action is only shown together with its icon. */
  action?: () => void;
  actionIcon?: IconName;
  actionAccessibilityLabel?: string;
  actionAccessibilityHint?: string;
  /** Has no effect: notifications have no divider. */
  hideDivider?: boolean;
  fadeIn?: boolean;
  /**
   * Only goes into the test id of the action: error with the id passport gives
   * notification-error-passport-action. The box keeps the id of its variant.
   */
  testID?: string;
};

/**
 * The width of both icons, and the default height of the left one.
 */
const ICON_WIDTH = 16;

/**
 * The variant has to come before the icon in this list, because the icon's default value reads it.
 */
export function Notification({
  variant,
  title,
  titleVariant = 'BodyMCollapsedBold',
  children,
  notificationIcon = variantMapper[variant].icon,
  hideNotificationIcon = false,
  iconHeight = ICON_WIDTH,
  action,
  actionIcon,
  actionAccessibilityLabel,
  actionAccessibilityHint,
  fadeIn = false,
  testID,
}: NotificationProps) {
  const notification = (
    <NotificationBox variant={variant}>
      <View style={styles.row}>
        {!hideNotificationIcon && (
          <View style={styles.icon}>
            <Icon icon={notificationIcon} width={ICON_WIDTH} height={iconHeight} />
          </View>
        )}
        <View style={styles.texts}>
          {title && <CorvantaText variant={titleVariant}>{title}</CorvantaText>}
          {children}
        </View>
        {action && actionIcon && (
          <Touchable
            testID={`notification-${variant}${testID ? `-${testID}` : ''}-action`}
            aria-label={actionAccessibilityLabel}
            accessibilityHint={actionAccessibilityHint}
            onPress={action}
            style={styles.action}
          >
            <Icon icon={actionIcon} width={ICON_WIDTH} />
          </Touchable>
        )}
      </View>
    </NotificationBox>
  );

  // Changing this on a mounted notification replaces the outermost element, so React mounts the
  // content anew and its state is lost.
  return fadeIn ? <FadingIn>{notification}</FadingIn> : notification;
}

function FadingIn({ children }: { children: ReactNode }) {
  // Created once and kept as state, so a new render doesn't set the opacity back to 0.
  const [opacity] = useState(() => new Animated.Value(0));

  // The value stays the same object, so the fade starts on mounting and not on later renders. The
  // cleanup stops a fade that is still running when the notification goes away.
  useEffect(() => {
    const fading = startFadeIn(opacity);
    fading.start();
    return () => fading.stop();
  }, [opacity]);

  return (
    <Animated.View testID="animated" style={{ opacity }}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginRight: spaceTokens.xs },
  texts: { flex: 1 },
  action: { alignSelf: 'center', padding: spaceTokens.xs, marginLeft: spaceTokens.m },
});
