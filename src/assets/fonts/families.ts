/** The families that texts name. The faces behind them are chosen in `loadFonts`. */
export const FontFiles = {
  ABCSocialBold: 'ABCSocial-Bold',
  ABCSocialRegular: 'ABCSocial-Regular',
  LaPontaiseRegular: 'LaPontaise-Regular',
  LaPontaiseSemiBold: 'LaPontaise-SemiBold',
} as const;

export type FontFamily = (typeof FontFiles)[keyof typeof FontFiles];
