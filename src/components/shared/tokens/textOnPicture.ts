import { Colours } from './colours';

const SHADOW = 8;

/** Keeps white text readable on bright skies, walls and lit windows. */
export const textOnPicture = {
  textShadowColor: Colours.Core.CoreNavy,
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: SHADOW,
  // The shadow is cut off at the text's edges, on iPhones always and in browsers if it has
  // `numberOfLines`. So these lie further out, without taking up more room.
  padding: SHADOW,
  margin: -SHADOW,
  // Headings have one of their own.
  marginBottom: -SHADOW,
} as const;
