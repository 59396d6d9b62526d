import type { PropsWithChildren } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { isAndroid } from '@/config/device';

/** Tracks the keyboard, so that scrolling pages can keep the focused field visible. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/**
 * Ends at the top of the keyboard. On iPhones web views handle this themselves. Android used to
 * shrink the window, but no longer does for apps that draw behind the system's bars.
 */
export const AboveKeyboard = ({ children }: PropsWithChildren) =>
  isAndroid ? (
    <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.place}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    <View style={styles.place}>{children}</View>
  );

export const closeKeyboard = () => Keyboard.dismiss();

const styles = StyleSheet.create({ place: { flex: 1 } });
