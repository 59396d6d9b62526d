import { useRef } from 'react';
import ActionSheet, { type ActionSheetRef } from 'react-native-actions-sheet';

import { BrowserDialog } from './BrowserDialog';
import { SheetHeader } from './SheetHeader';
import { backdrop, FULL_HEIGHT, getModalId } from './sheetParts';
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
  const hasHeader = Boolean(title) || showCloseButton;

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
      containerStyle={[{ height: fullHeight ? FULL_HEIGHT : 'auto' }, containerStyle]}
    >
      <BrowserDialog name={title} />
      {children}
    </ActionSheet>
  );
}
