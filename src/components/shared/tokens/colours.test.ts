/*
 * Checks how `opacity` writes a percentage as a hex suffix, and that pairs of text and background
 * colours from the tokens keep enough contrast to be read.
 */
import { Colours, opacity } from './colours';

const { Core, Greyscale, Messaging, Shades } = Colours;

// The alpha is the share of 255, rounded down: 10 percent gives 25.5, so 25, which is 19 in hex.
// Only a plain 0 becomes `transparent`; 0.1 still gets the suffix 00.
test.each([
  [0, 'transparent'],
  [0.1, '#FFFFFF00'],
  [1, '#FFFFFF02'],
  [10, '#FFFFFF19'],
  [50, '#FFFFFF7f'],
  [65, '#FFFFFFa5'],
  [100, '#FFFFFFff'],
])('white at %p percent is %p', (percent, colour) => {
  expect(opacity(Greyscale.White, percent)).toBe(colour);
});

/** The contrast ratio of two colours, as defined by the web accessibility guidelines. */
function getContrast(one: string, other: string): number {
  // The lighter colour goes on top whatever the order of the arguments, so the ratio runs from 1
  // to 21, for white with black: 1.05 / 0.05.
  const [light = 0, dark = 0] = [one, other].map(getLuminance).sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
}

function getLuminance(colour: string): number {
  // The offsets skip the `#` and expect six hex digits.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(start => {
    const part = parseInt(colour.slice(start, start + 2), 16) / 255;
    // Undoes the sRGB curve, since luminance adds up linear light.
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

test.each([
  ['text on white', Greyscale.Charcoal, Greyscale.White],
  ['quiet text on white', Greyscale.SteelGrey, Greyscale.White],
  ['quiet text on grey', Greyscale.SteelGrey, Greyscale.MistGrey],
  ['a link on white', Shades.BlueShade20, Greyscale.White],
  ['an error on white', Messaging.ErrorRed, Greyscale.White],
  ['the primary button', Greyscale.Black, Core.SecondaryYellow],
  ['the secondary button', Greyscale.White, Core.CoreBlue],
  ['the success toast', Greyscale.White, Messaging.SuccessGreen],
  ['the error toast', Greyscale.White, Messaging.ErrorRed],
  ['a dark menu', Greyscale.CloudGrey, Core.CoreNavy],
  ['a tier of plum', Greyscale.White, Shades.PlumShade30],
  ['a tier of cream', Core.CoreNavy, Core.CoreCream],
  ['a tier of charcoal', Core.CoreCream, Greyscale.Charcoal],
])('%s is readable', (_, text, ground) => {
  expect(getContrast(text, ground)).toBeGreaterThanOrEqual(4.5);
});
