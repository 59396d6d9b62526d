/*
 * Draws a sheet with the animation library and ties it to `isVisible`. `useSheet` shows and hides
 * it through the ref and returns two handlers: `askToClose` for the cross and `handleClosed` for
 * the end of a closing.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import ActionSheet from 'react-native-actions-sheet';
import type { ActionSheetRef } from 'react-native-actions-sheet';

import { BrowserDialog } from './BrowserDialog';
import { SheetHeader } from './SheetHeader';
import { backdrop, getModalId, STATUS_BAR_HEIGHT } from './sheetParts';
import type { CorvantaActionSheetProps } from './types';
import { useSheet } from './useSheet';

export function OpenedSheet({
  isVisible = false,
  title,
  showCloseButton = false,
  onClose,
  fullHeight = false,
  testID,
  containerStyle,
  children,
  ...settings
}: CorvantaActionSheetProps) {
  const sheet = useRef<ActionSheetRef>(null);
  const { askToClose, handleClosed } = useSheet(sheet, isVisible, onClose);
  // An empty title counts as none, so `title=""` without a cross gives no header.
  const hasHeader = Boolean(title) || showCloseButton;

  // The settings are spread after the test ids, header and backdrop, so a caller's object replaces
  // the default as a whole and isn't merged with it.
  return (
    <ActionSheet
      testIDs={{ modal: getModalId(testID) }}
      headerAlwaysVisible={hasHeader}
      CustomHeaderComponent={
        hasHeader ? (
          <SheetHeader title={title} onPressClose={showCloseButton ? askToClose : undefined} />
        ) : undefined
      }
      ref={sheet}
      backdropProps={backdrop}
      {...settings}
      onClose={handleClosed}
      containerStyle={[fullHeight && styles.fullHeight, containerStyle]}
    >
      <BrowserDialog />
      {children}
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  /** The library moves a sheet down by what is missing to the window's height. */
  fullHeight: { flex: 1, marginBottom: STATUS_BAR_HEIGHT },
});
