/*
 * Checks how bold passages of a translation are drawn: which font and size they get in each text
 * variant, and which markup stays plain text. The translation lookup is mocked, so the id in draw
 * has no influence on the text.
 */
import { render, screen } from '@testing-library/react-native';

import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import { i18n } from '@/localisation';

import { BoldI18nText } from './BoldI18nText';

const draw = (text: string, variant?: TextVariant) => {
  jest.spyOn(i18n, 't').mockReturnValue(text);
  render(<BoldI18nText id="common.loading" variant={variant} />);
};

test.each<[TextVariant | undefined, string, number]>([
  [undefined, 'ABCSocial-Bold', 16],
  ['BodyM', 'ABCSocial-Bold', 14],
  ['FunctionalHeadingXS', 'ABCSocial-Bold', 18],
  // A bold variant has no bolder version.
  ['BodyLBold', 'ABCSocial-Regular', 16],
])('a bold span in %p', (variant, fontFamily, fontSize) => {
  draw('You have <bold>40</bold> points', variant);

  // A nested text counts as part of its parent's, so the sentence is found whole and without its
  // tags.
  expect(screen.getByText('You have 40 points')).toBeTruthy();
  expect(screen.getByText('40')).toHaveStyle({ fontFamily, fontSize });
});

test('tags in capitals and links stay unchanged', () => {
  draw('<BOLD>40</BOLD> [points](/points)');

  expect(screen.getByText('<BOLD>40</BOLD> [points](/points)')).toBeTruthy();
});
