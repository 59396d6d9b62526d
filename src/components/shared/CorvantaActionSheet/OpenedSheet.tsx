import { useRef } from 'react';
import ActionSheet, { type ActionSheetRef } from 'react-native-actions-sheet';

import {
  ANDROID_STATUS_BAR_HEIGHT,
  deviceHeight,
  IOS_STATUS_BAR_HEIGHT,
} from '@/components/shared/device';
import { isAndroid } from '@/config/device';

import { BrowserDialog } from './BrowserDialog';
import { SheetHeader } from './SheetHeader';
import type { CorvantaActionSheetProps } from './types';
import { useSheet } from './useSheet';

const FULL_HEIGHT = deviceHeight - (isAndroid ? ANDROID_STATUS_BAR_HEIGHT : IOS_STATUS_BAR_HEIGHT);

/** The backdrop can be pressed, but not focused. */
const backdrop = { 'aria-hidden': true, tabIndex: -1 } as const;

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
      testIDs={{ modal: testID ? `action-sheet-${testID}` : 'action-sheet' }}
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
