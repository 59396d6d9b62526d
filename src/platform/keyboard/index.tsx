import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { isAndroid } from '@/config/device';

/** Follows the keyboard, so that scrolling pages can keep the focused field in view. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

/**
 * Ends where the keyboard begins. An iPhone's web view keeps its own fields in view; an Android phone
 * did it by a smaller window, which apps that draw below the system's bars no longer get.
 */
export const AboveKeyboard = ({ children }: PropsWithChildren) =>
  isAndroid ? (
    <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.place}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    <View style={styles.place}>{children}</View>
  );

const styles = StyleSheet.create({ place: { flex: 1 } });
