/*
 * Renders a pictogram with a heading to its right, both centred vertically in one row.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramProps } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';

type PictogramHeadingProps = { icon: PictogramProps['icon']; text: string };

export const PictogramHeading = ({ icon, text }: PictogramHeadingProps) => (
  <View style={styles.row}>
    <Pictogram icon={icon} size={40} />
    <CorvantaText
      role="heading"
      variant="BrandSemiHeadingM"
      colour={Colours.Core.CoreNavy}
      margin={0}
      style={styles.text}
    >
      {text}
    </CorvantaText>
  </View>
);

/**
 * The text takes the width that the pictogram and the gap leave, so a long heading wraps instead
 * of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.s },
  text: { flex: 1 },
});
