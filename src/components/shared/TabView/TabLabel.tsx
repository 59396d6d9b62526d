/*
 * Draws one label of the tab bar, with its colour and its accessibility state both taken from
 * isCurrent. It keeps no selection itself and only passes presses on.
 */
import { Pressable, StyleSheet } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { ringInside } from '@/components/shared/focusRing';
import { spaceTokens } from '@/components/shared/tokens';
import { pressBySpace } from '@/platform/pressBySpace';

import type { TabBarLook } from './looks';

type TabLabelProps = {
  title: string;
  isCurrent: boolean;
  look: TabBarLook;
  /**
   * Without it the tab gets no fixed width.
   */
  width?: number;
  onPress: () => void;
};

/**
 * A title that is too long for the width is shrunk to stay on one line, so the tabs keep an equal
 * height.
 */
export function TabLabel({ title, isCurrent, look, width, onPress }: TabLabelProps) {
  return (
    <Pressable
      {...ringInside}
      role="tab"
      aria-selected={isCurrent}
      {...pressBySpace(onPress)}
      onPress={onPress}
      style={[styles.tab, { width }]}
    >
      <CorvantaText
        variant="BodyLBold"
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        colour={isCurrent ? look.current : look.other}
      >
        {title}
      </CorvantaText>
    </Pressable>
  );
}

/**
 * The height is a minimum, so that larger text can still make the tab grow.
 */
const styles = StyleSheet.create({
  tab: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: spaceTokens.s,
    paddingHorizontal: spaceTokens.xs,
  },
});
