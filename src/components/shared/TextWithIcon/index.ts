export { TextWithIcon, type TextWithIconProps } from './TextWithIcon';
export { COLOUR_VARIANTS, type ColourVariant } from './constants';
