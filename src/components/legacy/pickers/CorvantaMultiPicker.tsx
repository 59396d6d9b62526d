/*
 * Draws several pickers side by side and reports their values together. The `pickers` prop is
 * copied into state when the component is created, and from then on the state holds each picker's
 * value and whether it is open. Presses and choices go through one method that changes a single
 * entry; after a choice the parent gets the whole list of values. On iOS each picker is a field
 * that unfolds its list, while on Android the list is in the field from the start.
 */
import { Component } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';

import { WithTextStyles } from '@/components/legacy/LegacyCorvantaText';
import { isIOS } from '@/config/device';
import { ValueList } from '@/platform/valuePicker';

import { getPickerItems } from './items';
import type { PickerItem, PickerValue } from './items';
import { PickerField } from './PickerField';
import type { PickerStylesAndroid, PickerStylesIOS } from './pickerStyles';

export type CorvantaMultiPickerProps = {
  /**
   * Read into state once. New items or defaults passed later don't reach pickers that are already
   * mounted; a different `key` would start them afresh.
   */
  pickers: readonly { defaultValue: string; items: readonly PickerItem[] }[];
  /** Called with the values of all pickers, in order. */
  onChangeValue: (values: PickerValue[]) => void;
  stylesIOS?: PickerStylesIOS;
  stylesAndroid?: PickerStylesAndroid;
  /**
   * Tells several of these components apart in test ids, as in "multiDatePicker-2-1" for the
   * second picker of index 2.
   */
  index: number;
  accessibilityLabel?: string;
};

/**
 * `isShown` matters only on iOS; the Android list is drawn regardless of it.
 */
type OnePicker = { isShown: boolean; value: PickerValue; items: readonly PickerItem[] };

class MultiPicker extends Component<CorvantaMultiPickerProps, { pickerItems: OnePicker[] }> {
  /**
   * `this.props` can be read here because the base constructor sets it before field initialisers
   * run.
   */
  override state = {
    pickerItems: this.props.pickers.map(({ defaultValue, items }): OnePicker => ({
      isShown: false,
      value: defaultValue,
      items,
    })),
  };

  /**
   * Works from the latest state, so changes made in quick succession don't overwrite each other.
   * Only the picker at `position` is copied and changed; the rest keep their identity. `then` runs
   * once the new state is in place.
   */
  private change(
    position: number,
    change: (picker: OnePicker) => Partial<OnePicker>,
    then?: () => void,
  ) {
    this.setState(
      ({ pickerItems }) => ({
        pickerItems: pickerItems.map((picker, place) =>
          place === position ? { ...picker, ...change(picker) } : picker,
        ),
      }),
      then,
    );
  }

  onPressHandler = (position: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.change(position, ({ isShown }) => ({ isShown: !isShown }));
  };

  /**
   * Reports from the callback because `this.state` would still hold the old value right after
   * `setState`. If three pickers stand at "08" and the middle one changes to "07", the parent gets
   * "08", "07", "08". The list stays open.
   */
  onValueChange = (position: number, value: PickerValue) =>
    this.change(
      position,
      () => ({ value }),
      () => this.props.onChangeValue(this.state.pickerItems.map(picker => picker.value)),
    );

  /** A gap of 10 between pickers, and none at the ends. */
  getPickerMargin(position: number): ViewStyle {
    // With three pickers `last` is 2, so the left and right margins are 0 and 5, 5 and 5, 5 and 0.
    // A single picker gets none.
    const last = this.props.pickers.length - 1;
    return { marginLeft: position > 0 ? 5 : 0, marginRight: position < last ? 5 : 0 };
  }

  private renderList({ items, value }: OnePicker, position: number, style?: ViewStyle) {
    return (
      <ValueList
        accessibilityLabel={this.props.accessibilityLabel}
        items={getPickerItems(items)}
        value={value}
        onValueChange={chosen => this.onValueChange(position, chosen)}
        style={style}
      />
    );
  }

  renderAndroid(picker: OnePicker, position: number) {
    const { stylesAndroid, index } = this.props;
    return (
      <View testID={`multiDatePicker-${index}-${position}`} style={stylesAndroid?.containerStyle}>
        {this.renderList(picker, position, own.inField)}
      </View>
    );
  }

  /**
   * The field shows the value itself, not the item's text: an item "7 am" with the value "07"
   * reads "07". A default that is not among the items is shown too. Pickers open independently, so
   * more than one list can be open.
   */
  renderIOS(picker: OnePicker, position: number) {
    const { stylesIOS = {}, index, accessibilityLabel } = this.props;
    const place = `${index}-${position}`;
    return (
      <>
        <PickerField
          accessibilityLabel={accessibilityLabel}
          text={String(picker.value)}
          isShown={picker.isShown}
          onPress={() => this.onPressHandler(position)}
          styles={stylesIOS}
          testIDs={{
            field: `multiDatePicker-${place}`,
            chevron: `multiDatePickerChevron-${place}`,
            text: `multiDatePickerText-${place}`,
          }}
        />
        {picker.isShown && this.renderList(picker, position, { ...stylesIOS.pickerStyle, flex: 1 })}
      </>
    );
  }

  override render() {
    // The position can serve as the key because pickers are never added, removed or reordered in
    // state.
    return (
      <View style={own.row}>
        {this.state.pickerItems.map((picker, position) => (
          <View key={position} style={[own.column, this.getPickerMargin(position)]}>
            {isIOS ? this.renderIOS(picker, position) : this.renderAndroid(picker, position)}
          </View>
        ))}
      </View>
    );
  }
}

export const CorvantaMultiPicker = WithTextStyles<CorvantaMultiPickerProps>(MultiPicker);

const own = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, flexDirection: 'column' },
  inField: { backgroundColor: 'transparent' },
});
