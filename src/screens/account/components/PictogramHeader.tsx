/*
 * Places a pictogram beside the caller's content and closes the row with a thin line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramProps } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/**
 * The icon type is taken from `PictogramProps`, so the names accepted here follow those of the
 * component.
 */
type PictogramHeaderProps = Pick<PictogramProps, 'icon'> & { children: ReactNode };

/** What a page is about, above a thin line. */
export const PictogramHeader = ({ icon, children }: PictogramHeaderProps) => (
  <View style={styles.header}>
    <Pictogram icon={icon} size={40} />
    <View style={styles.text}>{children}</View>
  </View>
);

/**
 * `flex: 1` gives the content the width the pictogram leaves, so long texts wrap.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.m,
    paddingBottom: spaceTokens.m,
    marginBottom: spaceTokens.l,
    borderBottomWidth: 1,
    borderBottomColor: Colours.Greyscale.SilverGrey,
  },
  text: { flex: 1 },
});
