/*
 * Shows a sheet in React Native's own `Modal`, without a movement. One state says whether it is
 * open, and a handle around that state lets `useSheet` drive it from `isVisible`. The backdrop and
 * the modal's close request clear the state directly, while the cross goes through `askToClose`
 * and leaves the decision to the parent.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colours, opacity } from '@/components/shared/tokens';

import { BrowserDialog } from './BrowserDialog';
import { SheetHeader } from './SheetHeader';
import { backdrop, getModalId, STATUS_BAR_HEIGHT } from './sheetParts';
import type { CorvantaActionSheetProps } from './types';
import { useSheet } from './useSheet';
import type { SheetHandle } from './useSheet';

/** A sheet that needs nothing of the animation library. */
export function StillSheet({
  isVisible = false,
  title,
  showCloseButton = false,
  onClose,
  onOpen,
  fullHeight = false,
  closeOnTouchBackdrop = true,
  testID,
  containerStyle,
  children,
}: CorvantaActionSheetProps) {
  const { bottom: paddingBottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const hide = () => setIsOpen(false);
  const sheet = useRef<SheetHandle>(null);
  // Without a dependency list the handle is renewed after each render, so `isOpen` answers with
  // the current state. React sets it before the effect in `useSheet` runs, so `show` can be called
  // on the first mount.
  useImperativeHandle(sheet, () => ({
    show: () => setIsOpen(true),
    hide,
    isOpen: () => isOpen,
  }));
  const { askToClose, handleClosed } = useSheet(sheet, isVisible, onClose);

  return (
    <Modal
      transparent
      visible={isOpen}
      testID={getModalId(testID)}
      onShow={onOpen}
      onRequestClose={hide}
      onDismiss={handleClosed}
    >
      <Pressable
        {...backdrop}
        onPress={closeOnTouchBackdrop ? hide : undefined}
        style={[styles.backdrop, fullHeight && styles.aboveFullHeight]}
      />
      <View
        style={[styles.sheet, { paddingBottom }, fullHeight && styles.fullHeight, containerStyle]}
      >
        {(title || showCloseButton) && (
          <SheetHeader title={title} onPressClose={showCloseButton ? askToClose : undefined} />
        )}
        <BrowserDialog />
        {children}
      </View>
    </Modal>
  );
}

/**
 * At full height the backdrop is capped and the sheet takes the rest. Otherwise the sheet is as
 * high as its content and the backdrop fills what is left.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: opacity(Colours.Greyscale.Black, 30) },
  aboveFullHeight: { maxHeight: STATUS_BAR_HEIGHT },
  sheet: {
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: Colours.Greyscale.White,
  },
  fullHeight: { flex: 1 },
});
