/*
 * Checks which style wins in `CorvantaText`: the defaults, the variant, single props such as
 * `margin`, or the caller's `style`. The rendered text is found by its test id, "corvantaText", to
 * which a given id is added after a hyphen.
 */
import { render, screen } from '@testing-library/react-native';

import { Colours } from '@/components/shared/tokens';

import { CorvantaText } from './CorvantaText';
import type { TextVariant } from './typography';

test('a plain text is body text in charcoal, aligned left', () => {
  render(<CorvantaText>Hello</CorvantaText>);

  expect(screen.getByTestId('corvantaText')).toHaveStyle({
    fontFamily: 'ABCSocial-Regular',
    fontSize: 16,
    lineHeight: 24,
    color: Colours.Greyscale.Charcoal,
    textAlign: 'left',
  });
});

// The cast gets a name past the type check that `TextVariant` doesn't have. The text must still
// get a size and a line height.
test('an unknown variant draws body text', () => {
  render(<CorvantaText variant={'Headline' as TextVariant}>Hello</CorvantaText>);

  expect(screen.getByTestId('corvantaText')).toHaveStyle({ fontSize: 16, lineHeight: 24 });
});

// 0 is falsy, so a margin chosen by truthiness would wrongly give the heading's own 16 here.
test('a heading keeps its own margin unless it is given another, 0 included', () => {
  render(
    <>
      <CorvantaText testID="own" variant="FunctionalHeadingM" />
      <CorvantaText testID="none" variant="FunctionalHeadingM" margin={0} />
    </>,
  );

  expect(screen.getByTestId('corvantaText-own')).toHaveStyle({ marginBottom: 16 });
  expect(screen.getByTestId('corvantaText-none')).toHaveStyle({ marginBottom: 0 });
});

// Both properties are set twice, by a prop and in `style`, to show that `style` is applied last.
test("the caller's style overrides every other property", () => {
  render(
    <CorvantaText colour="red" textAlign="center" style={{ color: 'blue', textAlign: 'right' }} />,
  );

  expect(screen.getByTestId('corvantaText')).toHaveStyle({ color: 'blue', textAlign: 'right' });
});
