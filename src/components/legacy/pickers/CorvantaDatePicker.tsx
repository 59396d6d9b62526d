/*
 * Shows a day as formatted text in a pressable field and lets the user choose another. A press
 * opens a dialog on Android, and elsewhere unfolds a calendar below the field. Both get the same
 * settings and report to the same handler, which hands the day to the parent as text. The chosen
 * day lives in the parent's `value`; the component's own state is only whether the calendar is
 * open.
 */
import dayjs from 'dayjs';
import type { ConfigType } from 'dayjs';
import { Component } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { asDateValue } from '@/components/legacy/dates';
import { fill } from '@/components/legacy/fill';
import { inputLabelStyles, iosPickerStyles } from '@/components/legacy/inputs/styles';
import { LegacyCorvantaText, WithTextStyles } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { Touchable } from '@/components/shared/Touchable';
import { isAndroid } from '@/config/device';
import { InlineCalendar, openDateDialog } from '@/platform/datePicker';

import { PickerChevron } from './PickerField';

export type CorvantaDatePickerProps = {
  /** Called with the chosen day as "YYYY-MM-DD". */
  onChangeValue: (date: string) => void;
  styles: { containerStyle?: StyleProp<ViewStyle>; inputStyle?: StyleProp<TextStyle> };
  /**
   * Any falsy value counts as no date: the field is then empty.
   */
  value?: ConfigType;
  maximumDate?: Date;
  minimumDate?: Date;
  editable?: boolean;
  /** The language of the shown date. */
  locale?: string;
  dateRepresentation?: string;
  showError?: boolean;
  /**
   * Required even without an error, but its styles and label are used only while `showError` is
   * set.
   */
  errorConfig: {
    styles?: { container?: StyleProp<ViewStyle>; input?: StyleProp<TextStyle> };
    label?: string;
  };
  accessibilityLabel?: string;
};

class DatePicker extends Component<CorvantaDatePickerProps, { isShown: boolean }> {
  override state = { isShown: false };

  /**
   * Formats in the phone's time zone, so a `Date` at local midnight on 5 March 2024 becomes
   * "2024-03-05". Closing here makes a single choice enough.
   */
  onDateChange = (date: Date) => {
    this.setState({ isShown: false });
    this.props.onChangeValue(dayjs(date).format('YYYY-MM-DD'));
  };

  /**
   * On Android `isShown` stays false, so the inline calendar isn't drawn as well as the dialog.
   */
  onPressHandler = () => {
    if (isAndroid) {
      openDateDialog(this.getCalendar());
      return;
    }
    // Has to come before the state change, because it animates only the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    this.setState(({ isShown }) => ({ isShown: !isShown }));
  };

  getDate() {
    const { value } = this.props;
    return value ? asDateValue(value) : undefined;
  }

  /**
   * Without a value the calendar starts at `maximumDate`, or today if there is no maximum. With a
   * maximum of 5 March 2024 and no value, it opens on that day.
   */
  private getCalendar() {
    const { minimumDate, maximumDate } = this.props;
    const value = this.getDate()?.toDate() ?? maximumDate ?? new Date();
    return { value, minimumDate, maximumDate, onChoose: this.onDateChange };
  }

  /**
   * Later styles win. While the calendar is open, its missing bottom border takes the place of the
   * error frame; the error label below stays.
   */
  getStyles() {
    const { styles, showError, errorConfig } = this.props;
    return [
      own.container,
      styles.containerStyle,
      this.state.isShown ? own.open : showError && errorConfig.styles?.container,
    ];
  }

  /**
   * A read-only field ignores presses and also loses its chevron, so it doesn't look as if it
   * could open.
   */
  override render() {
    const {
      styles,
      editable = true,
      locale = 'en',
      dateRepresentation = 'MMMM DD, YYYY',
      showError,
      errorConfig,
      accessibilityLabel,
    } = this.props;
    const { isShown } = this.state;
    // The locale is set on this one date, not for the whole app. An empty string is dropped from
    // the accessibility label, which then has no stray comma.
    const date = this.getDate()?.locale(locale).format(dateRepresentation) ?? '';

    return (
      <View style={own.column}>
        <Touchable
          testID="datePicker"
          aria-label={[accessibilityLabel, date].filter(Boolean).join(', ')}
          aria-expanded={isShown}
          disabled={!editable}
          pressedOpacity={0.8}
          onPress={this.onPressHandler}
          style={this.getStyles()}
        >
          {editable && <PickerChevron testID="datePickerChevron" isShown={isShown} />}
          <LegacyCorvantaText testID="datePickerText" style={[own.text, styles.inputStyle]}>
            {date}
          </LegacyCorvantaText>
        </Touchable>
        {isShown && (
          <InlineCalendar
            {...this.getCalendar()}
            accessibilityLabel={accessibilityLabel}
            style={iosPickerStyles}
          />
        )}
        {showError && (
          <LegacyCorvantaText style={errorConfig.styles?.input}>
            {errorConfig.label}
          </LegacyCorvantaText>
        )}
      </View>
    );
  }
}

export const CorvantaDatePicker = WithTextStyles<CorvantaDatePickerProps>(DatePicker);

const own = StyleSheet.create({
  column: fill,
  container: { ...inputLabelStyles.input.containerStyle, justifyContent: 'center' },
  open: { borderBottomWidth: 0 },
  text: {
    backgroundColor: '#FFFFFF',
    borderRadius: 4,
    color: TEXT_COLOUR_PRIMARY,
    paddingHorizontal: 5,
  },
});
