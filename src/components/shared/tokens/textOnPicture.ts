import { Colours } from './colours';

/** Keeps white text readable on bright skies, walls and lit windows. */
export const textOnPicture = {
  textShadowColor: Colours.Core.CoreNavy,
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 8,
} as const;
