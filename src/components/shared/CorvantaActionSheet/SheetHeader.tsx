/*
 * Draws a sheet's title and its close button, each only if it is given. The button lies over the
 * row at the right instead of beside the title, so it doesn't push the title out of the centre.
 * Pressing it only calls the handler that was passed in.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';

type SheetHeaderProps = {
  title?: string;
  /** Without it there is no close button. */
  onPressClose?: () => void;
};

/**
 * The button is positioned absolutely and adds no height of its own, so this size also serves as
 * the least height of the header.
 */
const CROSS_SIZE = 24;

export function SheetHeader({ title, onPressClose }: SheetHeaderProps) {
  return (
    <View style={styles.header}>
      {title && (
        <CorvantaText role="heading" variant="BodyLBold" textAlign="center" style={styles.title}>
          {title}
        </CorvantaText>
      )}
      {onPressClose && (
        <Touchable aria-label={i18n.t('common.close')} onPress={onPressClose} style={styles.close}>
          <Icon
            icon="cross"
            testId="CorvantaActionSheet-closeButton"
            width={CROSS_SIZE}
            height={CROSS_SIZE}
            color={Colours.Greyscale.SteelGrey}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the close button even without a title. */
  header: { marginVertical: spaceTokens.m, minHeight: CROSS_SIZE },
  title: { marginHorizontal: spaceTokens.xxl },
  close: { position: 'absolute', top: 0, right: spaceTokens.l },
});
