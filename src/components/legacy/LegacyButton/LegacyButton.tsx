/*
 * Renders a touchable button with a label and, if asked, an icon or a spinner. A press goes to
 * `latePress`, which calls `handlePress` at once or after a pause, depending on the platform.
 * Styles are collected as layers, once for the button and once for its text, and later layers win.
 * While the button is loading, the spinner lies over the invisible label and the icon is left out.
 */
import { Component } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

import { createLatePress } from '@/components/legacy/latePress';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { Spinner } from '@/components/legacy/Spinner';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';
import type { TouchableProps } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

import { BUTTON_SIZES, BUTTON_TYPES, ICON_POSITIONS } from './constants';
import type { ButtonSize, ButtonType, IconPosition } from './constants';
import * as looks from './LegacyButton.styles';

type ButtonIcon = {
  src: ImageSourcePropType;
  position: IconPosition;
  /** Puts the icon of a medium button next to the label instead of at the button's edge. */
  centerTextToBounding?: boolean;
};

/**
 * Stands outside the class because the props type is built from it. The casts widen the literals:
 * without them `type` would accept only 'primary'.
 */
const defaultProps = {
  type: BUTTON_TYPES.PRIMARY as ButtonType,
  size: BUTTON_SIZES.LARGE as ButtonSize,
  upperCase: true,
  isLoading: false,
  disabled: false,
  activeOpacity: 0.2,
};

/**
 * `style` and `pressedOpacity` are left out because the button sets them itself. The other three
 * are declared anew, with the types the button needs.
 */
export type LegacyButtonProps = typeof defaultProps &
  Omit<TouchableProps, 'children' | 'disabled' | 'onPress' | 'pressedOpacity' | 'style'> & {
    /**
     * Must be a string, not elements, because the label goes through `toUpperCase`.
     */
    children: string;
    onPress: () => void;
    accessibilityLabel: string;
    icon?: ButtonIcon;
    iconStyle?: StyleProp<ImageStyle>;
    /** Replaces the text size of the button's size, but not for a disabled button. */
    overrideFontSize?: number;
    /** A small button's label fills its row. */
    expandToContainer?: boolean;
    /** Makes the button fill its parent. */
    fillVertically?: boolean;
    buttonTextTestId?: string;
    buttonIconTestId?: string;
  };

export class LegacyButton extends Component<LegacyButtonProps> {
  /**
   * React fills these in for props left undefined, so the methods can use `size` and `type` as
   * table keys without a check.
   */
  static defaultProps = defaultProps;

  /**
   * Each button has its own, so presses of two buttons don't count as one series. `handlePress`
   * reads `onPress` only when it runs, so a delayed press uses the handler of that moment, and the
   * press event isn't passed on.
   */
  private readonly latePress = createLatePress(() => this.handlePress());

  override componentWillUnmount() {
    // Without this, a press still waiting on Android would call the handler after the button has
    // gone.
    this.latePress.drop();
  }

  handlePress() {
    this.props.onPress();
  }

  /**
   * Returns the layers' styles for one part, in rising priority. With the small size and an own
   * font size of 22, the list holds 14 and then 22, so 22 wins. A disabled button has just the
   * first three layers, so its type, own font size, icon padding and fill have no effect.
   */
  collateStyles<Part extends keyof looks.Look>(part: Part): looks.Look[Part][] {
    const { disabled, isLoading, size, type, overrideFontSize, fillVertically } = this.props;
    const layers = disabled
      ? [looks.base, looks.sizes[size], looks.disabledLook]
      : [
          looks.base,
          looks.sizes[size],
          looks.types[type],
          this.isIconAtEdge() && looks.besideIconLook,
          overrideFontSize && { textStyle: { fontSize: overrideFontSize } },
          fillVertically && looks.fillLook,
        ];
    // Conditions that don't hold leave false, 0 or undefined in the list, which become undefined,
    // and React Native skips those. Loading comes last, so that no other layer can make the label
    // visible again.
    return [...layers, isLoading && looks.loadingLook].map(look => (look ? look[part] : undefined));
  }

  /**
   * An enabled button gets no `aria-disabled` at all, rather than false. A busy button changes its
   * name but isn't marked as disabled, since it still takes presses.
   */
  collateAccessibilityProps() {
    const { accessibilityLabel, disabled, isLoading } = this.props;
    return {
      role: 'button',
      'aria-disabled': disabled || undefined,
      'aria-label': isLoading ? i18n.t('common.loading') : accessibilityLabel,
    } as const;
  }

  /** A large button's icon is positioned at the edge, so that the label stays centred. */
  private isIconAtEdge(): boolean {
    const { icon, size } = this.props;
    if (!icon) return false;
    // `centerTextToBounding` matters for the medium size alone: a large button's icon is at the
    // edge and a small one's in the row, whatever the flag says.
    return size === 'large' || (size === 'medium' && !icon.centerTextToBounding);
  }

  renderButtonContent() {
    const { isLoading, size, type, disabled } = this.props;
    // White wouldn't be visible on the grey of a disabled button.
    const colour = disabled ? TEXT_COLOUR_PRIMARY : looks.types[type].textStyle?.color;
    return (
      <>
        {isLoading && (
          <View style={looks.styles.spinnerLayer}>
            <Spinner styles={[looks.styles.spinner, looks.sizes[size].spinner]} color={colour} />
          </View>
        )}
        {this.renderText()}
      </>
    );
  }

  /**
   * Later styles win: a small button drops the side's padding but keeps its margin of 10, and an
   * icon at the edge leaves the row's layout.
   */
  renderIcon({ src, position }: ButtonIcon) {
    const { size, iconStyle, buttonIconTestId } = this.props;
    return (
      <View
        style={[
          looks.styles.icon,
          looks.iconPlaces[position],
          size === 'small' && looks.styles.iconOfSmallButton,
          this.isIconAtEdge() && looks.styles.iconAtEdge,
        ]}
      >
        <Image source={src} style={iconStyle} testID={buttonIconTestId} />
      </View>
    );
  }

  renderText() {
    const { children, upperCase, size, expandToContainer, buttonTextTestId } = this.props;
    const label = (
      <View style={looks.styles.label}>
        <LegacyCorvantaText style={this.collateStyles('textStyle')} testID={buttonTextTestId}>
          {upperCase ? children.toUpperCase() : children}
        </LegacyCorvantaText>
      </View>
    );
    // The label's `flex: 1` would fill the row. A plain view around it has no flex of its own, so
    // a small button's label takes only the width it needs.
    return size === 'small' && !expandToContainer ? <View>{label}</View> : label;
  }

  /**
   * The caller's props are spread first, so that the button's own role, name, press handler and
   * style replace them. `disabled` reaches the touchable through that spread.
   */
  override render() {
    const { icon, isLoading, activeOpacity } = this.props;
    // `isIconAtEdge` still looks at the `icon` prop, so a label beside an icon at the edge keeps
    // its padding while loading.
    const shownIcon = isLoading ? undefined : icon;

    return (
      // The touchable ignores props it doesn't know.
      <Touchable
        {...this.props}
        {...this.collateAccessibilityProps()}
        pressedOpacity={activeOpacity}
        onPress={this.latePress.press}
        style={this.collateStyles('buttonStyle')}
      >
        <View style={looks.styles.row}>
          {shownIcon?.position === ICON_POSITIONS.LEFT && this.renderIcon(shownIcon)}
          {this.renderButtonContent()}
          {shownIcon?.position === ICON_POSITIONS.RIGHT && this.renderIcon(shownIcon)}
        </View>
      </Touchable>
    );
  }
}
