/*
 * Shows a looping star on a tile in the middle of a page or veil. Both forms are the same two
 * nested views: `overlay` only adds the veil's styles and changes the default test id. To screen
 * readers the whole is one progress bar with a translated name.
 */
import { StyleSheet, View } from 'react-native';

import { AnimatedStarLogo } from '@/components/shared/AnimatedStarLogo';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

export type CorvantaLoaderProps = {
  /** Covers its parent with a veil instead of filling it. */
  overlay?: boolean;
  /** The colour of the page or veil, and of the tile. */
  backgroundColor?: string;
  /** The star's colour, for dark pages. */
  color?: string;
  /**
   * Replaces the default id, which otherwise tells a page from a veil.
   */
  testID?: string;
};

export function CorvantaLoader({
  overlay = false,
  backgroundColor,
  color = Colours.Core.CoreNavy,
  testID,
}: CorvantaLoaderProps) {
  // Without a colour this is undefined, which a style array ignores, so the defaults below stay.
  const ground = backgroundColor && { backgroundColor };

  // The order of the styles matters: the veil overrides the page's white, and `ground` overrides
  // both. A veil with `backgroundColor="red"` is therefore plain red, and so is its tile.
  return (
    <View
      testID={testID ?? (overlay ? 'corvantaLoader-overlay' : 'corvantaLoader')}
      accessible
      role="progressbar"
      aria-label={i18n.t('common.loading')}
      style={[styles.page, overlay && styles.veil, ground]}
    >
      <View style={[styles.tile, ground]}>
        <AnimatedStarLogo loop color={color} style={styles.logo} />
      </View>
    </View>
  );
}

/**
 * The veil is used on top of `page`, from which it keeps the centring. Being absolute, it takes no
 * room from its siblings.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.Greyscale.White,
  },
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    backgroundColor: Colours.Opacities.BlackOpacity65,
  },
  tile: {
    padding: spaceTokens.l,
    borderRadius: borderRadiusToken,
    backgroundColor: Colours.Greyscale.White,
  },
  logo: { width: 80, height: 80 },
});
