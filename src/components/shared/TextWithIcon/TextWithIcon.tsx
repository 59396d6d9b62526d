/*
 * Draws a text with an icon to its left or right, in a colour looked up by name. The row is built
 * once and then placed in a Touchable if there is an `onPress`, or in a plain View if not. Both
 * wrappers get the same test id and style, so the layout doesn't depend on the action.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

import { COLOUR_VARIANTS } from './constants';
import type { ColourVariant } from './constants';

export type TextWithIconProps = {
  children?: ReactNode;
  colourVariant?: ColourVariant;
  textVariant?: TextVariant;
  icon?: IconName;
  iconPosition?: 'left' | 'right';
  iconSize?: number;
  /**
   * Changes the icon only; the text and its underline keep the colour of the variant.
   */
  iconColour?: string;
  /** Underlines the text. */
  active?: boolean;
  onPress?: () => void;
  testId?: string;
};

export function TextWithIcon({
  children,
  colourVariant = 'black',
  textVariant,
  icon = 'bin',
  iconPosition = 'left',
  iconSize = 16,
  iconColour,
  active = false,
  onPress,
  testId,
}: TextWithIconProps) {
  // The type admits known names only, but a value that got round it gives undefined here and falls
  // back to black.
  const colour = COLOUR_VARIANTS[colourVariant] ?? COLOUR_VARIANTS.black;
  const testID = testId ? `textWithIcon-${testId}` : 'textWithIcon';
  const drawnIcon = (
    <Icon icon={icon} width={iconSize} height={iconSize} color={iconColour ?? colour} />
  );

  // The underline is the bottom border of the text's box, so a text that wraps gets a single rule
  // below its last line.
  const line = (
    <View style={styles.line}>
      {iconPosition === 'left' && <View style={styles.leftIcon}>{drawnIcon}</View>}
      <View style={[styles.text, active && { borderBottomWidth: 1, borderColor: colour }]}>
        <CorvantaText testID="withIcon" variant={textVariant} colour={colour}>
          {children}
        </CorvantaText>
      </View>
      {iconPosition === 'right' && <View style={styles.rightIcon}>{drawnIcon}</View>}
    </View>
  );

  return onPress ? (
    <Touchable testID={testID} onPress={onPress} style={styles.place}>
      {line}
    </Touchable>
  ) : (
    <View testID={testID} style={styles.place}>
      {line}
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap within the `maxWidth`, while the icon keeps its size.
 */
const styles = StyleSheet.create({
  place: { maxWidth: '100%' },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  leftIcon: { marginRight: spaceTokens.xs },
  rightIcon: { marginLeft: spaceTokens.xs },
});
