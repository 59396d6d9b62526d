/*
 * Draws a titled card: a coloured header bar, with a close button if the caller wants one, above a
 * white, bordered body. It keeps no state of its own. Pressing the button only calls the caller's
 * function, so the owner has to stop rendering the card to make it go away.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import whiteCross from '@/assets/iconCross.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import {
  BACKGROUND_COLOUR_TABLE_HEADER,
  BORDER_COLOUR_PRIMARY_DARK,
} from '@/components/legacy/theme';
import { isSmallDevice } from '@/components/shared/device';
import { Touchable } from '@/components/shared/Touchable';
import { i18n } from '@/localisation';
import { spokenAs } from '@/platform/roles';

type DeprecatedWidgetProps = {
  headerText: string;
  /**
   * The title on top of it is always white, so a replacement has to be dark enough for that.
   */
  headerColor?: string;
  /** Shows a close button if set. */
  dismissFunction?: () => void;
  children: ReactNode;
};

export function DeprecatedWidget({
  headerText,
  headerColor = BACKGROUND_COLOUR_TABLE_HEADER,
  dismissFunction,
  children,
}: DeprecatedWidgetProps) {
  return (
    <View style={styles.box}>
      <View style={[styles.header, { backgroundColor: headerColor }]}>
        <View style={styles.title}>
          <LegacyCorvantaText fontType="medium" style={styles.titleText}>
            {headerText}
          </LegacyCorvantaText>
        </View>
        {dismissFunction && (
          <Touchable
            {...spokenAs.imageButton}
            aria-label={i18n.t('common.close')}
            onPress={dismissFunction}
            style={styles.dismiss}
          >
            <Image source={whiteCross} style={styles.cross} />
          </Touchable>
        )}
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

/**
 * The device check runs once, when the module loads. Title and close button share the row 3 to 1,
 * and without the button the title takes the full width. The header rounds the upper corners and
 * the body the lower ones, so the two have to stay directly together to look like one card.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: isSmallDevice() ? 8 : 14, marginVertical: 10 },
  header: { flexDirection: 'row', borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  title: { flex: 3, paddingHorizontal: 15, paddingVertical: 5 },
  titleText: { fontSize: 14, color: '#FFFFFF', textAlign: 'left' },
  dismiss: {
    flex: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 9,
  },
  cross: { width: 10, height: 10 },
  body: {
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderColor: BORDER_COLOUR_PRIMARY_DARK,
    borderTopColor: 'transparent',
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
});
