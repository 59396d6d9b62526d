/*
 * Draws an optional icon and title beside a switch, with content below. The position lives in the
 * component's own state, which starts at `active` and is set to it again when that prop changes,
 * so both the user and the parent can move the switch. With `updateBasedOnActiveParam` the prop
 * alone decides what is shown. The content follows the position shown, unless `ignoreActiveParam`
 * keeps it in view.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { Switch } from '@/components/shared/Switch';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { useLastActiveState } from './useLastActiveState';

export type TextWithSwitchProps = {
  /**
   * Goes to the switch as it is and to the outer View with a prefix: `seat` gives `seat` and
   * `textWithSwitch-seat`.
   */
  testID?: string;
  /** Shown below the row while the switch is on. */
  children?: ReactNode;
  icon?: IconName;
  title?: string;
  titleVariant?: TextVariant;
  titleColour?: string;
  onSwitch: (isOn: boolean) => void;
  /**
   * The starting position, and the new one whenever it changes. Passing the same value again
   * doesn't undo a move by the user.
   */
  active?: boolean;
  /** The switch only moves when the parent changes `active`. */
  updateBasedOnActiveParam?: boolean;
  /** Shows the content whether the switch is on or off. */
  ignoreActiveParam?: boolean;
  disableSwitch?: boolean;
  /**
   * Falls back to the title, so a switch without a title needs a label here to have a name for
   * screen readers.
   */
  switchAccessibilityLabel?: string;
  switchAccessibilityHint?: string;
};

export function TextWithSwitch({
  testID,
  children,
  icon,
  title,
  titleVariant = 'BodyLBold',
  titleColour = Colours.Greyscale.Charcoal,
  onSwitch,
  active = false,
  updateBasedOnActiveParam = false,
  ignoreActiveParam = false,
  disableSwitch = false,
  switchAccessibilityLabel = title,
  switchAccessibilityHint,
}: TextWithSwitchProps) {
  const [isSwitchedOn, setIsSwitchedOn] = useState(active);
  const lastActive = useLastActiveState(active);
  // Setting state during the render makes React render again at once, before the children, so the
  // outdated position isn't drawn. The condition prevents a loop. When `active` goes from false to
  // true, the first pass gets false from the hook and sets true; the second gets true and goes on.
  // On mount the hook gives undefined, and the same value is merely set again.
  if (lastActive !== active) setIsSwitchedOn(active);

  // When the parent decides, a toggle still flips the own state and calls `onSwitch`, but the
  // switch shows `active` until the parent passes another value.
  const isOn = updateBasedOnActiveParam ? active : isSwitchedOn;

  return (
    <View testID={testID && `textWithSwitch-${testID}`}>
      <View style={styles.heading}>
        <View style={styles.title}>
          {icon && (
            <View style={styles.icon}>
              <Icon icon={icon} width={24} color={Colours.Greyscale.Charcoal} />
            </View>
          )}
          {title && (
            <CorvantaText
              variant={titleVariant}
              colour={titleColour}
              margin={0}
              style={styles.titleText}
            >
              {title}
            </CorvantaText>
          )}
        </View>
        <Switch
          testID={testID}
          accessibilityLabel={switchAccessibilityLabel}
          accessibilityHint={switchAccessibilityHint}
          value={isOn}
          disabled={disableSwitch}
          onValueChange={value => {
            setIsSwitchedOn(!isSwitchedOn);
            onSwitch(value);
          }}
        />
      </View>
      {Boolean(children) && (ignoreActiveParam || isOn) && (
        <View style={styles.content}>{children}</View>
      )}
    </View>
  );
}

/**
 * The title's column takes the free width and its text can shrink, so a long title wraps and
 * doesn't push the switch out of the row.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.s },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  titleText: { flexShrink: 1 },
  icon: { marginRight: spaceTokens.xs },
  /** Leaves room for the switch's column. */
  content: { marginTop: spaceTokens.xs, marginRight: spaceTokens.xxl },
});
