/*
 * Lists the looks of the card: with and without a picture or a link, and with German words long
 * enough to test wrapping. The entries share one sample text and state only what differs.
 */
import hotel from '@/assets/clubCorvanta/accorHotels.jpg';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';

import { CtaCard } from './CtaCard';
import type { CtaCardProps } from './CtaCard';

/**
 * The given state is spread last, so it can replace the sample title as well as add a picture or
 * link.
 */
const draw = (state: Partial<CtaCardProps['content']>): Specimen => ({
  Draw: () => (
    <CtaCard
      content={{
        title: 'A night by the harbour',
        copy: 'Earn points at more than a thousand hotels.',
        ...state,
      }}
    />
  ),
});

const action = () => {};

export const specimens: Specimens = {
  'with a picture': draw({ image: hotel, link: { text: 'Find a hotel', external: true, action } }),
  'without a picture': draw({ link: { text: 'Share your points', action } }),
  'without a link': draw({}),
  'long German texts': draw({
    title: 'Partnerunternehmen und Kooperationsangebote',
    link: { text: 'Teilnahmebedingungen und Punktegutschriften ansehen', external: true, action },
  }),
};
