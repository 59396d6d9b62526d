/*
 * Lays out a centred page with a picture, a heading, the caller's texts and a button that opens
 * the inbox. The caller decides the wording through `heading` and `children`, and may add a
 * `footer` under the button.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';

import verifyEmail from '@/assets/verifyEmail.png';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { openInbox } from '@/platform/emailApps';

/**
 * `heading` is finished text, so callers translate it before passing it on.
 */
type EmailSentProps = {
  heading: string;
  children: ReactNode;
  /** Below the button that opens the inbox. */
  footer?: ReactNode;
};

/** The page that sends the customer to an e-mail with a link. */
export function EmailSent({ heading, children, footer }: EmailSentProps) {
  // Looked up once for both the visible label and the accessibility label, which keeps them the
  // same.
  const openEmailApp = i18n.t('verifyEmail.openEmailApp');
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Image aria-hidden source={verifyEmail} style={styles.picture} />
      <CorvantaText role="heading" variant="FunctionalHeadingS" textAlign="center" margin={0}>
        {heading}
      </CorvantaText>
      {children}
      <LegacyButton
        testID="verifyEmailOpenEmailApp"
        accessibilityLabel={openEmailApp}
        onPress={() => void openInbox()}
      >
        {openEmailApp}
      </LegacyButton>
      {footer}
    </ScrollView>
  );
}

/**
 * `flexGrow` with `justifyContent` centres short content vertically; content taller than the
 * screen scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spaceTokens.m,
    padding: spaceTokens.m,
    paddingBottom: spaceTokens.xl,
  },
  picture: { alignSelf: 'center' },
});
