/*
 * Wraps the fields of a form in a scroll view that makes room for the keyboard and adds the page's
 * padding. Dragging the page dismisses the keyboard.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';

import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { KEYBOARD_AWARE_EXTRA_SCROLL } from '@/components/shared/device';
import { spaceTokens } from '@/components/shared/tokens';

/**
 * `ref` arrives as an ordinary prop and goes straight to the scroll view, so a form can control
 * its scrolling.
 */
type AccountFormProps = { children: ReactNode; ref?: Ref<ScrollHandle> };

/** The page of every form of the account: one column that stays clear of the keyboard. */
export const AccountForm = ({ children, ref }: AccountFormProps) => (
  <CorvantaKeyboardAwareScrollView
    ref={ref}
    keyboardDismissMode="on-drag"
    extraScrollHeight={KEYBOARD_AWARE_EXTRA_SCROLL}
    contentContainerStyle={styles.page}
  >
    {children}
  </CorvantaKeyboardAwareScrollView>
);

/**
 * `flexGrow` lets a short form fill the height, while a longer one still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: spaceTokens.m, paddingBottom: spaceTokens.xl },
});
