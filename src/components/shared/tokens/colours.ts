/** The colour palette. Names are unique across the groups. */
export const Colours = {
  Core: {
    CoreBlue: '#106DFF',
    CoreNavy: '#00286A',
    CoreCream: '#FCF5D8',
    CorePink: '#FF8CDF',
    CoreGreen: '#04CD79',
    SecondaryPlum: '#7D0552',
    SecondaryBlue: '#126DFF',
    SecondaryRed: '#F0323B',
    SecondaryPink: '#FF8CDF',
    SecondaryGreen: '#086264',
    SecondaryMint: '#00CD79',
    SecondaryYellow: '#FFC305',
  },
  Messaging: {
    WarningOrange: '#FC9B46',
    WarningOrangeLight: '#FFE999',
    InfoBlue: '#106DFF',
    InfoBlueLight: '#D1EFFF',
    SuccessGreen: '#278811',
    SuccessGreenLight: '#D1F8C8',
    ErrorRed: '#D73E2C',
    ErrorRedLight: '#FBE0DD',
  },
  Greyscale: {
    Black: '#000000',
    Charcoal: '#1C1C1A',
    CharcoalGrey: '#55565A',
    SlateGrey: '#393938',
    SteelGrey: '#646463',
    SmokeGrey: '#949492',
    CloudGrey: '#C8C8C7',
    SilverGrey: '#E3E3E3',
    MistGrey: '#F2F2F2',
    White: '#FFFFFF',
    EggshellGrey: '#FBFBFB',
  },
  Shades: {
    BlueShade20: '#0D57CC',
    BlueShade40: '#0A4199',
    BlueShade60: '#062C66',
    CreamShade40: '#FDFDF0',
    GreenTint90: '#E6EFEF',
    NavyShade20: '#002055',
    NavyTint90: '#E5E9F0',
    PlumShade30: '#A45086',
    PlumShade40: '#4B0331',
    PlumShade60: '#320221',
    PlumTint90: '#F2E6EE',
    TintBlue10: '#E7F0FF',
    TintBlue20: '#CFE2FF',
    TintBlue40: '#9FC5FF',
    YellowShade20: '#CC9C04',
    YellowShade40: '#997503',
  },
  Opacities: {
    PlumOpacity20: '#64044233',
    CreamOpacity20: '#FCF5D833',
    NavyOpactiy10: '#00286A1A',
    BlackOpacity65: '#000000A6',
    BlackOpacity10: '#0000001A',
    WhiteOpacity20: '#FFFFFF33',
  },
} as const;

/** Makes a six-digit colour translucent. The alpha value is rounded down. */
export function opacity(colour: string, percent: number): string {
  // Zero gives a word and not a hex code, whatever the colour is, so nothing can be appended to
  // this result.
  if (percent === 0) return 'transparent';
  // Expects 0 to 100: 20 gives 51, and 10 gives 25.5, which becomes 25. From 101 on, the result
  // passes 255 and needs three hex digits, which no longer form a colour.
  const alpha = Math.floor((percent / 100) * 255);
  // The colour must have the form #RRGGBB, so entries of `Opacities`, which already end in an
  // alpha value, don't fit. One percent gives 2, written "02"; without the padding the code would
  // have seven digits and be invalid. "#106DFF" at 20 percent becomes "#106DFF33".
  return colour + alpha.toString(16).padStart(2, '0');
}
