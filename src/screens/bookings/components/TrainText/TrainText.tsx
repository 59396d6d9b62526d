/*
 * Writes a sentence about a train from a translation, with a plain row of words as the fallback.
 */
import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { getTrainWords } from '@/screens/bookings/rules/trainWords';

type TrainTextProps = {
  id: 'widgets.disruptions.content' | 'amsterdam.rotterdam.travelInfo.widget.content';
  words: ReturnType<typeof getTrainWords>;
};

/**
 * Empty words go before the join, so no separator is left dangling: 'Brussels' with an empty
 * destination gives 'Brussels', not 'Brussels - '.
 */
const joinKnown = (words: string[], separator: string) => words.filter(Boolean).join(separator);

/** A sentence about a train. If a word is missing, the others stand in a row. */
export function TrainText({ id, words }: TrainTextProps) {
  // One empty word is enough to give up the translated sentence.
  if (Object.values(words).every(Boolean)) return <BoldI18nText id={id} stringVars={words} />;
  const { departure, origin, destination, departureDate } = words;
  const stations = joinKnown([origin, destination], ' - ');
  return <CorvantaText>{joinKnown([departure, stations, departureDate], ', ')}</CorvantaText>;
}
