import { ScrollView, StyleSheet } from 'react-native';
import type { ScrollViewProps } from 'react-native';

import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import type { CorvantaActionSheetProps } from '@/components/shared/CorvantaActionSheet';
import { spaceTokens } from '@/components/shared/tokens';
import { isAndroid } from '@/config/device';

type ScrollingSheetProps = CorvantaActionSheetProps &
  Pick<ScrollViewProps, 'contentContainerStyle'>;

/**
 * Forms take the full height, so that they can scroll above the keyboard. On iPhones the list makes
 * room for it, since only then does it follow the focused field.
 */
export const ScrollingSheet = ({
  contentContainerStyle,
  children,
  ...sheet
}: ScrollingSheetProps) => (
  <CorvantaActionSheet {...sheet} showCloseButton keyboardHandlerEnabled={isAndroid}>
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {children}
    </ScrollView>
  </CorvantaActionSheet>
);

const styles = StyleSheet.create({
  content: { padding: spaceTokens.m, paddingBottom: spaceTokens.xxl },
});
