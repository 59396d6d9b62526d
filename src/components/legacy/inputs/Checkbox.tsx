/*
 * Draws a box that can be ticked, with content beside it. Pressing the box flips the state held
 * here, which picks the image, and reports the new value to the owner.
 */
import { Component } from 'react';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

import checkboxOff from '@/assets/icons/checkboxOff.png';
import checkboxOn from '@/assets/icons/checkboxOn.png';
import { Touchable } from '@/components/shared/Touchable';
import { describeSelected } from '@/platform/roles';

export type CheckboxProps = {
  /**
   * Names the box for screen readers, which is needed because `content` lies outside the touchable
   * element.
   */
  accessibilityLabel: string;
  /** The initial state. After that the box keeps its own. */
  checked?: boolean;
  /**
   * Gets the state after the press, so true when an empty box was pressed.
   */
  onPressHandler: (checked: boolean) => void;
  /** Shown next to the box. It may contain links, so pressing it doesn't tick the box. */
  content: ReactNode;
  styles?: {
    containerStyle?: StyleProp<ViewStyle>;
    iconWrap?: StyleProp<ViewStyle>;
    iconStyle?: StyleProp<ImageStyle>;
    labelWrapStyle?: StyleProp<ViewStyle>;
  };
  testID?: string;
};

export class Checkbox extends Component<CheckboxProps, { checked: boolean }> {
  override state = { checked: this.props.checked ?? false };

  /**
   * The new value is computed once for both the state and the handler. `setState` may take effect
   * later, so reading the state again after it could still give the old value.
   */
  onPress = () => {
    const checked = !this.state.checked;
    this.setState({ checked });
    this.props.onPressHandler(checked);
  };

  override render() {
    const { accessibilityLabel, content, styles = {}, testID = 'checkbox' } = this.props;
    const { checked } = this.state;
    return (
      <View style={[own.container, styles.containerStyle]}>
        <Touchable
          testID={testID}
          aria-label={accessibilityLabel}
          {...describeSelected(checked)}
          onPress={this.onPress}
          style={[own.box, styles.iconWrap]}
        >
          <Image source={checked ? checkboxOn : checkboxOff} style={[own.icon, styles.iconStyle]} />
        </Touchable>
        <View style={[own.content, styles.labelWrapStyle]}>{content}</View>
      </View>
    );
  }
}

/**
 * The box stays at the top beside content of several lines, while content lower than the box is
 * centred against it.
 */
const own = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  box: { alignSelf: 'flex-start' },
  icon: { width: 25, height: 25 },
  content: { flex: 12, marginLeft: 8 },
});
