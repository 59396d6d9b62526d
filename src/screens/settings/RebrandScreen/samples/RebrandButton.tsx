/*
 * Shows the shared button in its variants, sizes and states on one grey panel. The simpler
 * combinations are kept as lists of props, `enabled` and `disabled`, while those that need a
 * layout or a right icon are written out in `RebrandButton`. All of them go through `Sample`,
 * which fills in a label and a press handler.
 */
import { StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import type { ButtonProps, ButtonType } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { IconName } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';

const { SECONDARY, TERTIARY_BLUE, TERTIARY_CREAM, TERTIARY_NAVY, TERTIARY_WHITE } = ButtonTypes;

const leftIcon: IconName = 'tickets';

/** Distinguishes buttons that look the same for screen readers. */
const other = { accessibilityLabel: 'Testing Button' };

/**
 * Has no text, so the button consists of the icon alone.
 */
const ofSize = (leftIconSize: number): ButtonProps => ({ leftIcon, leftIconSize });
/**
 * Shows the loading state, with the label set because there is no text either.
 */
const busy: ButtonProps = { isLoading: true, ...other };

/**
 * Yields six buttons of one variant: text alone, text with an icon twice, the icon at 48 and at
 * 32, and a loading one. The two with text and icon differ only in their label. None of them sets
 * a variant, so the one given here holds.
 */
const tertiary = (variant: ButtonType, text: string): ButtonProps[] =>
  [{ text }, { text, leftIcon, ...other }, { text, leftIcon }, ofSize(48), ofSize(32), busy].map(
    button => ({ variant, ...button }),
  );

/**
 * The first four have no variant and show the button's default. Six secondary ones follow, then
 * four times six tertiary ones, 34 in all.
 */
const enabled: ButtonProps[] = [
  ofSize(32),
  { leftIcon },
  ofSize(16),
  busy,
  { variant: SECONDARY, text: 'SECONDARY' },
  { variant: SECONDARY, text: 'SECONDARY', leftIcon },
  { variant: SECONDARY, text: 'SECONDARY', leftIcon },
  { variant: SECONDARY, ...ofSize(48) },
  { variant: SECONDARY, ...ofSize(32) },
  { variant: SECONDARY, ...busy },
  ...tertiary(TERTIARY_BLUE, 'TERTIARY BLUE'),
  ...tertiary(TERTIARY_CREAM, 'TERTIARY CREAM'),
  ...tertiary(TERTIARY_NAVY, 'TERTIARY NAVY'),
  ...tertiary(TERTIARY_WHITE, 'TERTIARY WHITE'),
];

/**
 * These props do not disable anything by themselves; `RebrandButton` adds `disabled` after
 * spreading them.
 */
const disabled: ButtonProps[] = [
  { variant: TERTIARY_WHITE, text: 'DISABLED', leftIcon },
  { variant: TERTIARY_WHITE, text: 'DISABLED', leftIcon, ...other },
  { text: 'Default' },
  ofSize(48),
  ofSize(32),
];

/**
 * The index can serve as the key because both lists are constants whose order does not change
 * between renders.
 */
export const RebrandButton = () => (
  <View style={styles.panel}>
    <Sample
      text="Primary Double Icon"
      leftIcon={leftIcon}
      rightIcon="arrowRight"
      rightIconSize={16}
    />
    <Sample text="PRIMARY" />
    <Sample text="PRIMARY" leftIcon={leftIcon} />
    <Sample text="PRIMARY" rightIcon="tickets" />
    <View style={styles.row}>
      <Sample leftIcon={leftIcon} />
      <Sample text="PRIMARY" leftIcon={leftIcon} style={styles.wide} />
    </View>
    {enabled.map((button, index) => (
      <Sample key={index} {...button} />
    ))}
    <CorvantaText>Disabled</CorvantaText>
    {disabled.map((button, index) => (
      <Sample key={index} {...button} disabled />
    ))}
  </View>
);

/**
 * The spread comes last, so a sample's own props win: `busy` replaces the label by "Testing
 * Button", while `{ leftIcon }` keeps "Default Button".
 */
const Sample = (button: ButtonProps) => (
  <Button
    accessibilityLabel="Default Button"
    onPressHandler={() => console.debug('Pressed')}
    {...button}
  />
);

const styles = StyleSheet.create({
  panel: {
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
    // A grey on which white, cream, blue and navy are all visible.
    backgroundColor: Colours.Greyscale.SmokeGrey,
  },
  row: { flexDirection: 'row', gap: spaceTokens.xs },
  wide: { flex: 1 },
});
