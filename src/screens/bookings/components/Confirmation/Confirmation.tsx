/*
 * Lays out a confirmation page: a checkmark, a heading, a text and the caller's buttons, one below
 * the other. It holds no state and leaves every action to its children.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AnimatedCheckmark } from '@/components/shared/AnimatedCheckmark';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';

/**
 * `text` is drawn inside a text element, so it may contain nested, styled text.
 */
type ConfirmationProps = { heading: string; text: ReactNode; children: ReactNode };

/** A full page that confirms what was done. Its children are the buttons that lead on. */
export const Confirmation = ({ heading, text, children }: ConfirmationProps) => (
  <ScrollView contentContainerStyle={styles.wrapper}>
    <View style={styles.iconWrapper}>
      <AnimatedCheckmark />
    </View>
    <CorvantaText variant="FunctionalHeadingS" style={styles.centred}>
      {heading}
    </CorvantaText>
    <CorvantaText style={styles.centred}>{text}</CorvantaText>
    <View style={styles.buttonWrapper}>{children}</View>
  </ScrollView>
);

/**
 * `flexGrow` centres short content on the screen and still lets long content scroll. The buttons
 * stretch to the full width although the other items are centred.
 */
const styles = StyleSheet.create({
  wrapper: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    paddingHorizontal: spaceTokens.m,
    paddingVertical: spaceTokens.xl,
  },
  iconWrapper: { width: 64, height: 64 },
  centred: { textAlign: 'center' },
  buttonWrapper: { alignSelf: 'stretch', gap: spaceTokens.m },
});
