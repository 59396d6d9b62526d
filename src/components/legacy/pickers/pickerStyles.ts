import type { TextStyle, ViewStyle } from 'react-native';

export type PickerStylesIOS = {
  containerStyle?: ViewStyle;
  inputStyle?: TextStyle;
  /** The panel below the field. */
  pickerStyle?: ViewStyle;
  /** Added while the panel is open. */
  pickerActive?: { containerStyle?: ViewStyle };
};

export type PickerStylesAndroid = { containerStyle?: ViewStyle };
