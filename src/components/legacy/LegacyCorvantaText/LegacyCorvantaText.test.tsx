/*
 * Checks the legacy text's defaults, its font types and what a caller can override, and that the
 * wrapper for fields hands over its own font families.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LegacyCorvantaText } from './LegacyCorvantaText';
import type { LegacyCorvantaTextProps } from './LegacyCorvantaText';
import { WithTextStyles } from './WithTextStyles';
import type { TextStyles } from './WithTextStyles';

// The caller's style comes last in the text's list, so `Own` beats the bold family and 12 beats
// 16. The default colour, which that style doesn't set, remains.
test.each<[string, LegacyCorvantaTextProps, object]>([
  ['nothing', {}, { fontSize: 16, color: '#55565a', fontFamily: 'ABCSocial-Regular' }],
  ['bold', { fontType: 'bold' }, { fontFamily: 'Pembroke-Bold' }],
  ['medium', { fontType: 'medium' }, { fontFamily: 'ABCSocial-Regular' }],
  [
    'an own style',
    { fontType: 'bold', center: true, style: [{ fontSize: 12 }, { fontFamily: 'Own' }] },
    { fontSize: 12, fontFamily: 'Own', textAlign: 'center', color: '#55565a' },
  ],
])('a text that asks for %s', (_, props, style) => {
  render(<LegacyCorvantaText {...props}>Paris</LegacyCorvantaText>);
  expect(screen.getByText('Paris')).toHaveStyle(style);
});

test("never scales with the phone's text size, and takes the caller's role", () => {
  // The text sets its role before the caller's props and the scaling after them, so only the role
  // can be replaced.
  render(
    <LegacyCorvantaText allowFontScaling accessibilityRole="header">
      Paris
    </LegacyCorvantaText>,
  );
  expect(screen.getByRole('header')).toHaveProp('allowFontScaling', false);
});

test("a field gets the kit's font map even if it is given another", () => {
  type FieldProps = { name: string; textStyles?: TextStyles };
  const Field = WithTextStyles(({ name, textStyles }: FieldProps) => (
    <Text>{`${name}: ${textStyles?.bold}`}</Text>
  ));
  // The wrapper sets its map after spreading the props, so the caller's is lost.
  render(<Field name="email" textStyles={{ bold: 'Own' }} />);
  expect(screen.getByText('email: ABCSocial-Bold')).toBeOnTheScreen();
});
