/*
 * Lays out the pager: pages that fill its height, a picture that adapts to the texts, and the row
 * of dots. The spacing is chosen once from the device height, when the module loads.
 */
import { StyleSheet } from 'react-native';

import { deviceHeight, mediumDeviceHeight } from '@/components/shared/device';
import { Colours, opacity, spaceTokens } from '@/components/shared/tokens';

/**
 * The radius is half of this, 4, which makes the dots round.
 */
const DOT_SIZE = 8;

/** Less space between the texts on short phones, so that a slide fits without scrolling. */
const space = deviceHeight < mediumDeviceHeight ? spaceTokens.xs : spaceTokens.m;

/**
 * `flexGrow` lets a page fill the height and still become taller. On a device height of 800 the
 * picture gets between 160 and 520, and the page scrolls if the texts leave less than 160.
 */
export const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaceTokens.l,
    paddingVertical: space,
  },
  /** Takes the height that the texts leave. */
  picture: {
    width: '80%',
    height: 'auto',
    flexGrow: 1,
    minHeight: 160,
    maxHeight: deviceHeight * 0.65,
  },
  title: { marginTop: space, fontSize: 20, lineHeight: 24, color: Colours.Core.CoreNavy },
  description: {
    maxWidth: 500,
    marginTop: space / 2,
    fontSize: 16,
    lineHeight: 24,
    color: Colours.Greyscale.Charcoal,
  },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spaceTokens.xs,
    marginBottom: spaceTokens.m,
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: opacity(Colours.Core.CoreNavy, 25),
  },
  dotOfShown: { backgroundColor: Colours.Core.CoreNavy },
});
