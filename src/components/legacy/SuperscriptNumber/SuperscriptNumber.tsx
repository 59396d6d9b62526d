/*
 * Draws one digit as its raised Unicode character and passes all other props on to the text.
 */
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { LegacyCorvantaTextProps } from '@/components/legacy/LegacyCorvantaText';

/**
 * The place in the string is the digit itself, so index 4 gives '⁴'. This works because each
 * character takes one UTF-16 unit.
 */
const SUPERSCRIPTS = '⁰¹²³⁴⁵⁶⁷⁸⁹';

type SuperscriptNumberProps = Omit<LegacyCorvantaTextProps, 'children'> & {
  /** From 1 to 9. */
  value: number;
};

export function SuperscriptNumber({ value, ...text }: SuperscriptNumberProps) {
  return <LegacyCorvantaText {...text}>{SUPERSCRIPTS[value]}</LegacyCorvantaText>;
}
