/*
 * Draws a pressable button with a label, icons or both, or with a spinner in their place while it
 * is busy. The properties and the touch state are reduced to a look and a state, and these two
 * pick the colours of the box and of its content from the tables in the constants. While the
 * button is idle, each layout of the box is remembered, and a busy button is given the last of
 * these sizes. The outer Pressable takes the caller's style, the inner box has the button's own.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { useIsTextLarge } from '@/components/shared/Pair';
import { spaceTokens } from '@/components/shared/tokens';
import { TouchArea } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

import { sizes, styles } from './Button.styles';
import { boxColours, ButtonColourTypes, ButtonSize, ButtonTypes } from './constants';
import type { ButtonLook, ButtonSizeName, ButtonType } from './constants';

export type ButtonProps = {
  /**
   * Without a text only the left icon is drawn, and accessibilityLabel has to name the button, as
   * it defaults to the text.
   */
  text?: string;
  variant?: ButtonType;
  size?: ButtonSizeName;
  leftIcon?: IconName;
  /** Also the size of the spinner. */
  leftIconSize?: number;
  rightIcon?: IconName;
  rightIconSize?: number;
  isLoading?: boolean;
  /**
   * Goes before the variant and the busy state in the choice of colours.
   */
  disabled?: boolean;
  /**
   * Not called while the button is busy or disabled.
   */
  onPressHandler?: () => void;
  accessibilityLabel?: string;
  testId?: string;
  allowFontScaling?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Button({
  text = '',
  variant = ButtonTypes.PRIMARY,
  size = ButtonSize.LARGE,
  leftIcon,
  leftIconSize = 24,
  rightIcon,
  rightIconSize = 24,
  isLoading = false,
  disabled = false,
  onPressHandler,
  // Android keeps a label that is taken away, and would call the button "Loading" for good.
  accessibilityLabel = text,
  testId,
  allowFontScaling = true,
  style,
}: ButtonProps) {
  // An empty text counts as none. The error is thrown even for a busy button, which would draw no
  // icon at all.
  if (!text && rightIcon) {
    throw new Error('Button cannot have a right icon without text. Use leftIcon instead.');
  }
  const [isTouched, setIsTouched] = useState(false);
  const isTextLarge = useIsTextLarge();
  const idleSize = useIdleSize(isLoading);

  // A busy button looks pressed even after the finger has left it and isTouched is false again.
  const state = isLoading || isTouched ? 'pressed' : 'default';
  // The disabled look has the same colours in both states, so a button that is also busy gets a
  // grey spinner on grey.
  const look: ButtonLook = disabled ? 'disabled' : variant;
  const colour = ButtonColourTypes[look][state];
  // The test id 'buy' gives 'button-buy' here, but 'buy-button-left' for the left icon below.
  const id = (base: string) => (testId ? `${base}-${testId}` : base);
  const iconId = (side: string) => (testId ? `${testId}-button-${side}` : `button-${side}`);

  return (
    <Pressable
      testID={id('button-action')}
      role="button"
      aria-label={isLoading ? i18n.t('common.loading') : accessibilityLabel}
      aria-disabled={disabled}
      aria-busy={isLoading}
      disabled={disabled}
      onPress={() => {
        // A busy button isn't disabled, so that it keeps the keyboard focus.
        if (!isLoading) onPressHandler?.();
      }}
      onPressIn={() => setIsTouched(true)}
      onPressOut={() => setIsTouched(false)}
      style={style}
    >
      <TouchArea />
      <View
        testID={id('button')}
        onLayout={idleSize.remember}
        style={[
          styles.box,
          sizes[size].box,
          boxColours[look][state],
          isTextLarge && styles.full,
          !text && styles.iconOnly,
          isLoading && idleSize.keep(),
        ]}
      >
        {isLoading ? (
          <ActivityIndicator
            testID={id('button-loading')}
            aria-hidden
            size={leftIconSize}
            color={colour}
          />
        ) : (
          <>
            {leftIcon && (
              <Icon
                icon={leftIcon}
                testId={iconId('left')}
                width={leftIconSize}
                height={leftIconSize}
                color={colour}
              />
            )}
            {text !== '' && (
              <PlainText
                testID={id('button-text')}
                allowFontScaling={allowFontScaling}
                style={[
                  styles.label,
                  sizes[size].label,
                  { color: colour },
                  leftIcon && { marginLeft: spaceTokens.xs },
                  rightIcon && { marginRight: spaceTokens.xs },
                ]}
              >
                {text}
              </PlainText>
            )}
            {rightIcon && (
              <Icon
                icon={rightIcon}
                testId={iconId('right')}
                width={rightIconSize}
                height={rightIconSize}
                color={colour}
              />
            )}
          </>
        )}
      </View>
    </Pressable>
  );
}

/** A busy button keeps its size without the label, so that nothing around it moves. */
function useIdleSize(isLoading: boolean) {
  // A ref, because a new size must not draw the button again. It is undefined until the first idle
  // layout, so a button that is busy from the start is as large as its spinner makes it.
  const size = useRef<ViewStyle>(undefined);
  return {
    remember: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // The layout of a busy button is skipped, so that the size with the spinner never replaces
      // the one with the label.
      if (!isLoading) size.current = { width: layout.width, height: layout.height };
    },
    // Layout sizes include padding and border, and so do width and height in a style. An idle box
    // of 200 by 46 therefore stays exactly that.
    keep: () => size.current,
  };
}
