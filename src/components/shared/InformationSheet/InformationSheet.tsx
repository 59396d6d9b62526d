/*
 * Shows its children in a scrolling area with a close button fixed beneath. The button doesn't
 * call onClose itself: leave hides the sheet first, and the sheet's own onClose then tells the
 * parent, so both ways of closing report through one path.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

import { useWayOut } from './useWayOut';

export type InformationSheetProps = { show: boolean; onClose: () => void; children: ReactNode };

/** A long text over the whole screen, with a close button that stays visible while scrolling. */
export function InformationSheet({ show, onClose, children }: InformationSheetProps) {
  // Sheet holds the visibility and the onClose for the action sheet, so it must be spread there
  // whole. Giving onClose straight to the button would bypass the closing state kept in useWayOut.
  const { sheet, leave } = useWayOut(show, onClose);

  return (
    <CorvantaActionSheet {...sheet} fullHeight showCloseButton closeOnTouchBackdrop={false}>
      <View style={styles.actionSheetContainer}>
        <ScrollView style={styles.actionSheetScrollView}>{children}</ScrollView>
        <Button
          text={i18n.t('common.close')}
          variant={ButtonTypes.TERTIARY_BLUE}
          onPressHandler={leave}
        />
      </View>
    </CorvantaActionSheet>
  );
}

const { m, l, xl } = spaceTokens;

const styles = StyleSheet.create({
  actionSheetContainer: { flex: 1, paddingTop: m, paddingHorizontal: m, paddingBottom: xl },
  actionSheetScrollView: { marginBottom: l },
});
