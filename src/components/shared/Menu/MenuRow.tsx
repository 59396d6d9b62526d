/*
 * Draws one row of a menu and keeps two short-lived states for it, pressed and focused. The menu
 * passes in the theme, the width of the icon column and whether the row is the last, while the
 * item brings the texts, the icons and the action. Press events swap the colours of the title, the
 * icons and the background. Focus events switch a frame on and off that lies over the row.
 */
import { useId, useState } from 'react';
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { toCamelCase } from '@/components/shared/camelCase';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { isFocusVisible, ringInside } from '@/components/shared/focusRing';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { pressBySpace } from '@/platform/pressBySpace';
import { describeChoice, describeHint } from '@/platform/roles';

import type { themes, ThemeName } from './themes';

/**
 * The title also gives the row its accessible label and test id. Together with the subtitle it
 * forms the row's React key, so two items with the same pair in one menu would clash.
 */
export type MenuItem = {
  title: string;
  subTitle?: string;
  leftIcon?: IconName;
  /** An element to show instead of `leftIcon`. */
  leftIconComponent?: ReactElement;
  /**
   * If left out, the row shows the branded chevron.
   */
  rightIcon?: IconName;
  /** Only for rows that are one choice of several. */
  isSelected?: boolean;
  onPress?: () => void;
};

type MenuRowProps = {
  item: MenuItem;
  theme: (typeof themes)[ThemeName];
  /** The width that the menu keeps free for icons. */
  iconColumn: number;
  /**
   * The last row gets extra space below it.
   */
  isLast: boolean;
  hideRightIcon: boolean;
};

/**
 * Also the width of the icon column if some row names an icon and none brings a ready-made
 * element.
 */
export const ICON_SIZE = 16;

/**
 * An undefined isSelected leaves out the description of a choice, while false still describes the
 * row as a choice that isn't taken. A missing subtitle likewise adds no hint. The press handlers
 * come after the spread props, so they win over props of the same name.
 */
export function MenuRow({ item, theme, iconColumn, isLast, hideRightIcon }: MenuRowProps) {
  const [isPressed, setIsPressed] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // The hint refers to the subtitle's element by this id, so both places must use the same one.
  const subTitleId = useId();
  const { title, subTitle, leftIcon, leftIconComponent, isSelected } = item;
  // The subtitle and the tick don't use this colour, and look the same while the row is pressed.
  const colour = isPressed ? theme.contentPressed : theme.content;
  const icon = { width: ICON_SIZE, height: ICON_SIZE };

  return (
    <Pressable
      {...ringInside}
      testID={`menuItem-${toCamelCase(title)}`}
      role="menuitem"
      aria-label={title}
      {...(subTitle && describeHint(subTitle, [subTitleId]))}
      {...(isSelected !== undefined && describeChoice(isSelected))}
      {...pressBySpace(item.onPress)}
      onPress={item.onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onFocus={event => setIsFocused(isFocusVisible(event))}
      onBlur={() => setIsFocused(false)}
      style={[
        styles.row,
        isPressed && { backgroundColor: theme.backgroundPressed },
        isLast && styles.lastRow,
      ]}
    >
      <View style={[styles.strip, { borderColor: theme.border }]}>
        {iconColumn > 0 && (
          <View style={[styles.leftIcon, { width: iconColumn }]}>
            {leftIconComponent ?? (leftIcon && <Icon icon={leftIcon} {...icon} color={colour} />)}
          </View>
        )}
        <View style={styles.texts}>
          <CorvantaText variant="BodyLBold" colour={colour}>
            {title}
          </CorvantaText>
          {subTitle && (
            <CorvantaText id={subTitleId} colour={theme.subTitleColor}>
              {subTitle}
            </CorvantaText>
          )}
        </View>
        {isSelected && <Icon icon="tickInCircleFilled" {...icon} color={Colours.Core.CoreBlue} />}
        {!hideRightIcon && (
          <Icon icon={item.rightIcon ?? 'chevronBrandedRight'} {...icon} color={colour} />
        )}
      </View>
      {isFocused && <View style={[styles.frame, { borderColor: theme.border }]} />}
    </Pressable>
  );
}

/** A minimum, since long titles wrap and people enlarge their text. */
const ROW_HEIGHT = 75;

/**
 * The strip repeats the row's minimum height. Otherwise it would be only as high as its content,
 * and its bottom line would move up in short rows. The frame is positioned absolutely and ignores
 * the pointer, so it neither shifts the content nor catches presses.
 */
const styles = StyleSheet.create({
  row: { minHeight: ROW_HEIGHT, width: '100%', paddingHorizontal: spaceTokens.m },
  lastRow: { marginBottom: spaceTokens.xl },
  strip: {
    minHeight: ROW_HEIGHT,
    paddingVertical: spaceTokens.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.xs,
    borderBottomWidth: 1,
  },
  leftIcon: { alignItems: 'center', marginRight: spaceTokens.xs },
  texts: { flex: 1 },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 2, pointerEvents: 'none' },
});
