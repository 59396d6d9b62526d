/*
 * Draws a coloured card about a disruption, with an icon, a title, an optional subtitle and
 * content that can fold. Each render picks one press action: with `showOptions` it flips the
 * card's own collapsed state, otherwise it is the parent's `onPress`. The card and its heading
 * share that action. If there is none, the card is disabled and the heading is a plain View.
 */
import { useState } from 'react';
import type { ReactElement, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Collapsible } from '@/components/shared/Collapsible';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY, Touchable } from '@/components/shared/Touchable';

import { disruptionIcons, grounds } from './variants';
import type { DisruptionVariant } from './variants';

export type TrainDisruptionProps = {
  title?: string;
  subTitle?: ReactElement;
  /**
   * Folded by default. Without `showOptions` a press can't open it, so it needs `isCollapsed` set
   * to false to be seen.
   */
  children?: ReactNode;
  variant?: DisruptionVariant;
  /**
   * Not called while `showOptions` is set, since a press then folds the content.
   */
  onPress?: () => void;
  /**
   * Drawn only without `showOptions`, which brings its own chevron.
   */
  arrowType?: IconName;
  /**
   * The starting state only. Changing it later doesn't open or close a card that is already
   * mounted.
   */
  isCollapsed?: boolean;
  /** Whether a press opens and closes the content. */
  showOptions?: boolean;
  testID?: string;
};

const ICON_SIZE = 16;

export function TrainDisruption({
  title,
  subTitle,
  children,
  variant = 'error',
  onPress,
  arrowType,
  isCollapsed = true,
  showOptions = false,
  testID = 'trainDisruption',
}: TrainDisruptionProps) {
  const [collapsed, setCollapsed] = useState(isCollapsed);
  const { icon, color } = disruptionIcons[variant];
  const chevron = collapsed ? 'chevronDown' : 'chevronUp';
  const arrow = showOptions ? chevron : arrowType;
  // Undefined when there are neither options nor a handler, which the code below takes to mean
  // that the card can't be pressed.
  const press = showOptions ? () => setCollapsed(!collapsed) : onPress;

  const heading = (
    <>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Icon icon={icon} width={ICON_SIZE} height={ICON_SIZE} color={color} />
          <CorvantaText variant="FunctionalHeadingXS" margin={0} style={styles.titleText}>
            {title}
          </CorvantaText>
        </View>
        {subTitle && <View style={styles.subTitle}>{subTitle}</View>}
      </View>
      {arrow && <Icon icon={arrow} width={ICON_SIZE} color={Colours.Greyscale.Charcoal} />}
    </>
  );

  // The inner Touchable takes a press on the heading, and the card around it doesn't get it too,
  // so one press toggles once. The expanded state is given only with `showOptions`; otherwise
  // screen readers would announce something to open where there is nothing.
  return (
    // The whole card can be pressed, but for keyboards and screen readers only the heading is a
    // button. Otherwise they couldn't reach the content.
    <Pressable
      testID={testID}
      accessible={false}
      focusable={false}
      disabled={!press}
      onPress={press}
      style={[styles.box, { borderColor: color, backgroundColor: grounds[variant] }]}
    >
      {press ? (
        <Touchable
          aria-expanded={showOptions ? !collapsed : undefined}
          pressedOpacity={CARD_PRESSED_OPACITY}
          onPress={press}
          style={styles.heading}
        >
          {heading}
        </Touchable>
      ) : (
        <View style={styles.heading}>{heading}</View>
      )}
      {children && (
        <View testID="disruptionOptions">
          <Collapsible collapsed={collapsed}>{children}</Collapsible>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The column of texts takes the free width, which keeps the arrow at the right edge and makes a
 * long title wrap.
 */
const styles = StyleSheet.create({
  box: { padding: spaceTokens.m, borderWidth: 1, borderRadius: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.m },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xs },
  titleText: { flexShrink: 1 },
  subTitle: { marginLeft: spaceTokens.l },
});
