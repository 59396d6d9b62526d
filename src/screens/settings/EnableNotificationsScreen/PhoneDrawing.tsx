import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { Colours } from '@/components/shared/tokens';

const { CoreNavy, SecondaryYellow } = Colours.Core;
const { BlueShade20, TintBlue20, TintBlue40 } = Colours.Shades;
const { White } = Colours.Greyscale;

/** A phone that has just received two messages. */
export const PhoneDrawing = () => (
  <Svg width="100%" height="100%" viewBox="0 0 160 152" fill="none" strokeLinecap="round">
    <Rect x="44" y="6" width="72" height="146" rx="14" fill={CoreNavy} />
    <Rect x="50" y="12" width="60" height="130" rx="9" fill={White} />
    <Rect x="70" y="17" width="20" height="5" rx="2.5" fill={CoreNavy} />
    <Path stroke={TintBlue20} strokeWidth="5" d="M61 111h38M61 122h24M61 133h32" />
    <Rect x="22" y="34" width="116" height="32" rx="8" fill={CoreNavy} />
    <Circle cx="40" cy="50" r="9.5" fill={SecondaryYellow} />
    <Path
      stroke={CoreNavy}
      strokeWidth="2"
      strokeLinejoin="round"
      d="M36 52.5c1.5-1.5 1-6 4-6s2.5 4.5 4 6ZM39 55.5h2"
    />
    <Path stroke={White} strokeWidth="4" d="M58 46h64" />
    <Path stroke={TintBlue40} strokeWidth="4" d="M58 55h42" />
    <Rect x="32" y="72" width="96" height="26" rx="7" fill={BlueShade20} />
    <Path stroke={White} strokeWidth="3.5" d="M44 81h56" />
    <Path stroke={TintBlue40} strokeWidth="3.5" d="M44 89h36" />
  </Svg>
);
