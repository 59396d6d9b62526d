/*
 * Lets the user choose one item from a list. On Android the phone's list fills the field; on iOS a
 * press on the field opens or closes the list below it, and the parent is asked to scroll if there
 * is too little room. A choice is stored in the state, which feeds the list, and reported to the
 * parent, whose `value` feeds the text of the iOS field. The parent therefore has to pass the new
 * value back for that text to change.
 */
import { Component, createRef } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { fill } from '@/components/legacy/fill';
import { WithTextStyles } from '@/components/legacy/LegacyCorvantaText';
import { deviceHeight, IOS_STATUS_BAR_HEIGHT } from '@/components/shared/device';
import { isIOS } from '@/config/device';
import { ValueList } from '@/platform/valuePicker';

import { getPickerItems } from './items';
import type { PickerItem, PickerValue } from './items';
import { PickerField } from './PickerField';
import type { PickerStylesAndroid, PickerStylesIOS } from './pickerStyles';

/** The height of an iPhone's wheel, and the space it needs below. */
const WHEEL_HEIGHT = 216;
const ROOM_BELOW = 20;

export type CorvantaPickerProps = {
  items: readonly PickerItem[];
  onChangeValue: (value: PickerValue) => void;
  /**
   * Undefined and the empty string both mean that nothing is chosen, and show the placeholder on
   * iOS.
   */
  value?: PickerValue;
  placeholder?: string;
  stylesIOS?: PickerStylesIOS;
  stylesAndroid?: PickerStylesAndroid;
  /** The position in the form, used in test ids. */
  index: number;
  /** Called if the screen has to scroll for the opened wheel to fit. */
  onScrollHandler?: (distance: number) => void;
  accessibilityLabel?: string;
};

type CorvantaPickerState = { isShown: boolean; selectedItem?: PickerValue };

class Picker extends Component<CorvantaPickerProps, CorvantaPickerState> {
  /**
   * `selectedItem` takes `value` only as its start; after that, choices in the list set it.
   */
  override state: CorvantaPickerState = { isShown: false, selectedItem: this.props.value };

  /**
   * Sits on a plain `View` around the field, which gives `measureInWindow` something to measure
   * without the list.
   */
  private readonly field = createRef<View>();

  /**
   * Measuring waits for the callback, since only then does `isShown` say whether the press opened
   * or closed the list.
   */
  onPressHandler = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.setState(({ isShown }) => ({ isShown: !isShown }), this.showElementInViewport);
  };

  /**
   * Closing needs no room, so it returns early.
   */
  showElementInViewport = () => {
    if (!this.state.isShown) return;
    this.field.current?.measureInWindow((_left, top, _width, height) => {
      // With a screen of 812 and a status bar of 60 the limit is 752. A field ending at 516 needs
      // 516 + 216 + 20 = 752 and asks for a scroll; one ending at 515 needs 751 and doesn't. The
      // distance passed on is always the full wheel height, not the part that is lacking.
      const wanted = top + height + WHEEL_HEIGHT + ROOM_BELOW;
      if (deviceHeight - IOS_STATUS_BAR_HEIGHT <= wanted)
        this.props.onScrollHandler?.(WHEEL_HEIGHT);
    });
  };

  /**
   * Compares strictly, so the string "200" doesn't find an item whose value is the number 200. A
   * value without an item is shown as it is.
   */
  getTextValueIOS(): string {
    const { items, value = '', placeholder = '' } = this.props;
    if (value === '') return placeholder;
    return items.find(item => item.value === value)?.text ?? String(value);
  }

  /**
   * Leaves the list open, so the user can go on turning it; only another press on the field closes
   * it.
   */
  private readonly choose = (selectedItem: PickerValue) => {
    this.setState({ selectedItem });
    this.props.onChangeValue(selectedItem);
  };

  private renderList(style?: PickerStylesIOS['pickerStyle']) {
    const { items, accessibilityLabel } = this.props;
    return (
      <ValueList
        accessibilityLabel={accessibilityLabel}
        items={getPickerItems(items)}
        value={this.state.selectedItem}
        onValueChange={this.choose}
        style={style}
      />
    );
  }

  /**
   * There is no field to press here, so `isShown` stays false and nothing is measured.
   */
  renderAndroid() {
    const { stylesAndroid, index } = this.props;
    return (
      <View testID={`selectionPicker-${index}`} style={stylesAndroid?.containerStyle}>
        {this.renderList(own.inField)}
      </View>
    );
  }

  renderIOS() {
    const { stylesIOS = {}, index, accessibilityLabel } = this.props;
    const { isShown } = this.state;
    return (
      <View style={own.column}>
        <View ref={this.field}>
          <PickerField
            accessibilityLabel={accessibilityLabel}
            text={this.getTextValueIOS()}
            isShown={isShown}
            onPress={this.onPressHandler}
            styles={stylesIOS}
            testIDs={{
              field: `selectionPicker-${index}`,
              chevron: `selectionPickerChevron-${index}`,
              text: `selectionPickerText-${index}`,
            }}
          />
        </View>
        {isShown && this.renderList(stylesIOS.pickerStyle)}
      </View>
    );
  }

  override render() {
    return isIOS ? this.renderIOS() : this.renderAndroid();
  }
}

export const CorvantaPicker = WithTextStyles<CorvantaPickerProps>(Picker);

const own = StyleSheet.create({
  column: fill,
  inField: { backgroundColor: 'transparent' },
});
