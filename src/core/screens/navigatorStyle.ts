/*
 * Holds the look that screens share: portrait on white, a navy top bar with white text, and the
 * tab colours. A screen states only what differs, as ForceUpgradeScreen does to hide both bars.
 * The object is checked against ScreenOptions but keeps its literal types.
 */
import { FontFiles } from '@/assets/fonts/families';
import { BACKGROUND_COLOUR_LIGHT } from '@/components/legacy/theme';
import { Colours } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';

const { CoreNavy } = Colours.Core;
const { White } = Colours.Greyscale;
/**
 * Used twice, for the tab bar's border and for the selected tab.
 */
const { BlueShade20 } = Colours.Shades;

/** The default look of every screen. */
export const NAVIGATOR_STYLE = {
  presentation: 'fullScreen',
  layout: { background: White, orientation: 'portrait' },
  bottomTabs: { background: BACKGROUND_COLOUR_LIGHT, borderColour: BlueShade20 },
  bottomTab: {
    font: FontFiles.ABCSocialRegular,
    size: 12,
    colour: CoreNavy,
    selectedColour: BlueShade20,
  },
  topBar: {
    visible: true,
    drawBehind: false,
    background: CoreNavy,
    backButton: { colour: White },
    title: { colour: White, font: FontFiles.ABCSocialBold, size: 18 },
  },
  statusBar: { background: 'transparent', drawBehind: true },
} as const satisfies ScreenOptions;
