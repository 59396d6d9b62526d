/*
 * Draws the platform's activity indicator in the centre of the space it is given, with an optional
 * line of text below.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ActivityIndicatorProps, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { isSmallDevice } from '@/components/shared/device';
import { i18n } from '@/localisation';

type SpinnerProps = {
  size?: ActivityIndicatorProps['size'];
  color?: ActivityIndicatorProps['color'];
  styles?: StyleProp<ViewStyle>;
  /**
   * Also serves as the indicator's spoken label. An empty string counts as no text: nothing is
   * drawn below, and the label falls back to the translated loading text.
   */
  text?: string;
  /**
   * Replaces the default text style instead of adding to it, so a caller has to repeat the
   * centring and the white colour to keep them.
   */
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

export function Spinner({
  size = 'small',
  color = 'rgba(0, 0, 0, 0.75)',
  styles,
  text,
  textStyle = own.text,
  testID,
}: SpinnerProps) {
  return (
    <View style={[own.box, styles]}>
      <ActivityIndicator
        testID={testID ? `spinner-${testID}` : 'spinner'}
        aria-label={text || i18n.t('common.loading')}
        size={size}
        color={color}
      />
      {Boolean(text) && <LegacyCorvantaText style={textStyle}>{text}</LegacyCorvantaText>}
    </View>
  );
}

const own = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: isSmallDevice() ? 13 : 16,
  },
  text: { textAlign: 'center', color: '#FFFFFF' },
});
