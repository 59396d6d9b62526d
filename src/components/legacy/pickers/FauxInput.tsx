/*
 * Draws a pressable row that looks like a text field and leaves the choosing to its parent, which
 * gets only the press. From left to right it holds an icon or label, one line of text and an icon.
 * A feedback message takes the place of the value and removes both side parts, while the two
 * feedback flags change only the frame and the error icon. The component has no state, so what it
 * shows follows from its props.
 */
import { Component } from 'react';
import { Image, StyleSheet } from 'react-native';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

import formError from '@/assets/icons/formError.png';
import { fill } from '@/components/legacy/fill';
import { defaultInputStyles } from '@/components/legacy/inputs/styles';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import * as theme from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';

export type FauxInputProps = {
  onPress: () => void;
  accessibilityLabel: string;
  value?: string;
  placeholder?: string;
  label?: string;
  /**
   * Wins over `label` if both are given.
   */
  iconLeft?: ImageSourcePropType;
  iconRight?: ImageSourcePropType;
  /** Replaces the value, and hides the icons next to it. */
  feedbackMessage?: string;
  /**
   * Shows the field in red with an error icon. `feedbackErrState` draws the wide frame of a
   * warning.
   */
  feedbackErrorState?: boolean;
  feedbackErrState?: boolean;
  /**
   * Each style is applied after the component's own, so it can override it. `inputStyle` and
   * `animationLabelStyle` apply only to a value or message, and `placeholderStyle` only to the
   * placeholder.
   */
  styles?: {
    containerStyle?: StyleProp<ViewStyle>;
    iconLeftStyle?: StyleProp<ImageStyle>;
    labelStyle?: StyleProp<TextStyle>;
    inputStyle?: StyleProp<TextStyle>;
    placeholderStyle?: StyleProp<TextStyle>;
    animationLabelStyle?: StyleProp<TextStyle>;
    iconRightStyle?: StyleProp<ImageStyle>;
  };
};

/** Looks like a text field, but opens its parent's own picker. */
export class FauxInput extends Component<FauxInputProps> {
  /**
   * Returns null without an icon or label, and the text then takes the whole row.
   */
  private renderLeftPart() {
    const { iconLeft, label, styles = {} } = this.props;
    if (iconLeft)
      return (
        <Image
          source={iconLeft}
          resizeMode="contain"
          style={[own.iconLeft, styles.iconLeftStyle]}
        />
      );
    if (!label) return null;
    return <LegacyCorvantaText style={[own.label, styles.labelStyle]}>{label}</LegacyCorvantaText>;
  }

  /**
   * Tries the message, then the value, then the placeholder. An empty string counts as missing, so
   * an empty message leaves "Belgium" on show. With none of the three no text element is drawn at
   * all.
   */
  private renderShownText() {
    const { feedbackMessage, value, placeholder, styles = {} } = this.props;
    const text = feedbackMessage || value;
    if (!text && !placeholder) return null;
    return (
      <LegacyCorvantaText
        testID="countryPickerText"
        numberOfLines={1}
        style={
          text
            ? [own.value, styles.inputStyle, styles.animationLabelStyle]
            : [own.value, own.placeholder, styles.placeholderStyle]
        }
      >
        {text || placeholder}
      </LegacyCorvantaText>
    );
  }

  /**
   * The message and the flags are independent: a message without `feedbackErrorState` replaces the
   * value but gives no red frame or error icon. With both flags set the warning comes later in the
   * list, so its colour and width of 4 win, while the light error background and the icon remain.
   */
  override render() {
    const {
      onPress,
      accessibilityLabel,
      iconRight,
      feedbackMessage,
      feedbackErrorState = false,
      feedbackErrState,
      styles = {},
    } = this.props;
    return (
      <Touchable
        testID="countryPicker"
        aria-label={accessibilityLabel}
        onPress={onPress}
        style={[
          own.container,
          styles.containerStyle,
          feedbackErrorState && own.error,
          feedbackErrState && own.warning,
        ]}
      >
        {!feedbackMessage && this.renderLeftPart()}
        {this.renderShownText()}
        {feedbackErrorState && <Image source={formError} style={own.errorIcon} />}
        {!feedbackMessage && iconRight && (
          <Image
            testID="countryPickerChevron"
            source={iconRight}
            style={[own.iconRight, styles.iconRightStyle]}
          />
        )}
      </Touchable>
    );
  }
}

/**
 * The left part and the text share the row 1 to 5, so the text gets five sixths of the width when
 * an icon or label is there. The icons on the right are placed absolutely and take no part in that
 * split. In `container` later keys win, so the row has no bottom margin whatever the shared styles
 * say.
 */
const own = StyleSheet.create({
  container: {
    ...defaultInputStyles.containerStyle,
    ...fill,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 0,
  },
  error: {
    backgroundColor: theme.BACKGROUND_COLOUR_LIGHT_ERROR,
    borderColor: theme.BORDER_COLOUR_ERROR,
    borderWidth: 1,
  },
  warning: { borderWidth: 4, borderColor: theme.BORDER_COLOUR_WARNING },
  iconLeft: { flex: 1, width: 22, height: 22 },
  label: {
    flex: 1,
    color: theme.TEXT_COLOUR_SECONDARY,
    fontSize: 14,
    fontFamily: theme.FONT_PRIMARY_MEDIUM,
    textAlign: 'center',
  },
  value: { flex: 5, paddingLeft: 10, color: theme.TEXT_COLOUR_PRIMARY, fontSize: 16 },
  placeholder: { color: theme.TEXT_COLOUR_SECONDARY },
  errorIcon: { position: 'absolute', width: 18, height: 17, right: 14 },
  iconRight: { position: 'absolute', right: 14 },
});
