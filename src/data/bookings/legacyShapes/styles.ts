/*
 * Renames React Native's style types without changing what they accept.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

export type TextStyleType = TextStyle;
export type ViewStyleType = ViewStyle;
export type ImageStyleType = ImageStyle;
