/*
 * Draws a rounded box with an information icon and a text, for places where a list has nothing to
 * show.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

const { SteelGrey } = Colours.Greyscale;

/**
 * `ground` is the background colour of the box, chosen by the caller; icon and text stay grey on
 * it.
 */
type EmptyListProps = { text: string; ground: string };

/** Takes the place of a list without items. */
export const EmptyList = ({ text, ground }: EmptyListProps) => (
  <View style={[styles.box, { backgroundColor: ground }]}>
    <Icon icon="information" width={24} height={24} color={SteelGrey} />
    <CorvantaText colour={SteelGrey} style={styles.text}>
      {text}
    </CorvantaText>
  </View>
);

/**
 * `flexShrink` makes a long text wrap beside the icon rather than run out of the row.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
    borderRadius: borderRadiusToken,
  },
  text: { flexShrink: 1 },
});
