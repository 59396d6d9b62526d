/** The font families that texts can use. `loadFonts` assigns their files. */
export const FontFiles = {
  ABCSocialBold: 'ABCSocial-Bold',
  ABCSocialRegular: 'ABCSocial-Regular',
  LaPontaiseRegular: 'LaPontaise-Regular',
  LaPontaiseSemiBold: 'LaPontaise-SemiBold',
} as const;

export type FontFamily = (typeof FontFiles)[keyof typeof FontFiles];
