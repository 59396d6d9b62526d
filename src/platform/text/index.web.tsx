import { useLayoutEffect, useRef } from 'react';
import type { ComponentProps, ComponentType, Ref } from 'react';
import { StyleSheet, Text as PlainText, TextInput as PlainInput } from 'react-native';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

/** The size of text for which a page asks nothing, unless the person has changed it. */
const USUAL_SIZE = 16;

/** React Native for the web ignores the text size that is set in the browser. */
const fontScale = parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL_SIZE || 1;

export const getFontScale = (): number => fontScale;

export const useFontScale = (): number => fontScale;

/** As on phones, a word that is wider than its place continues on the next line. */
const brokenWords: object = { overflowWrap: 'anywhere', hyphens: 'auto' };

type Growth = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>;

function enlarge(style: StyleProp<TextStyle>, growth: Growth): StyleProp<TextStyle> {
  const { allowFontScaling = true, maxFontSizeMultiplier } = growth;
  if (!allowFontScaling) return style;
  const scale = Math.min(fontScale, maxFontSizeMultiplier || Infinity);
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
    brokenWords,
  ];
}

const LargeText = ({ style, ...text }: TextProps) => (
  <PlainText {...text} style={enlarge(style, text)} />
);

type InputProps = ComponentProps<typeof PlainInput> & { ref?: Ref<PlainInput> };

const LargeInput = ({ style, ...field }: InputProps) => (
  <PlainInput {...field} style={enlarge(style, field)} />
);

const isUsual = fontScale === 1;

export const Text: ComponentType<TextProps> = isUsual ? PlainText : LargeText;
export type TextInput = PlainInput;
export const TextInput: ComponentType<InputProps> = isUsual ? PlainInput : LargeInput;

/** In points. Where the browser keeps text at a larger size, a line would otherwise shrink away. */
const SMALLEST_SIZE = 6;

/** Browsers can't shrink a line to the width that it has. */
export function FittingText({ style, ...text }: TextProps) {
  const line = useRef<PlainText>(null);
  const enlarged = enlarge(style, text);
  const { fontSize = USUAL_SIZE } = StyleSheet.flatten(enlarged) ?? {};

  useLayoutEffect(() => {
    const element = line.current as HTMLElement | null;
    if (!element) return undefined;
    const fit = () => {
      element.style.fontSize = `${fontSize}px`;
      // More than once, since letters don't shrink evenly.
      let size = fontSize;
      while (size > SMALLEST_SIZE && element.scrollWidth > element.clientWidth) {
        size *= (element.clientWidth - 1) / element.scrollWidth;
        size = Math.max(size, SMALLEST_SIZE);
        element.style.fontSize = `${size}px`;
      }
    };
    fit();
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    return () => observer.disconnect();
  }, [fontSize, text.children]);

  return <PlainText {...text} ref={line} style={[enlarged, { fontSize }]} />;
}
