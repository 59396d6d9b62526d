/*
 * Describes the disruption of one leg in two forms, as a card and as a sentence to be read out.
 * Both take the title from the leg's disruption reason and the train from `getTrainWords`, so a
 * change to either source reaches both.
 */
import { getWords } from '@/components/shared/HyperLinkText/pieces';
import { TrainDisruption } from '@/components/shared/TrainDisruption';
import type { TrainDisruptionProps } from '@/components/shared/TrainDisruption';
import { useAppSelector } from '@/core/store/hooks';
import type { Leg } from '@/data/bookings/state';
import { i18n } from '@/localisation';
import { TrainText } from '@/screens/bookings/components/TrainText';
import { getDisruptionReason } from '@/screens/bookings/rules/disruptedLegs';
import { getTrainWords } from '@/screens/bookings/rules/trainWords';

import { getDisruptionTitle, getDisruptionVariant } from './disruptionReasons';

/** A card that says what has happened to a train. */
export function DisruptedTrain({ leg, ...card }: { leg: Leg } & TrainDisruptionProps) {
  const locale = useAppSelector(state => state.locale.locale);
  // Picks both the title and the variant. The caller's own card props are spread after them and
  // win if they name the same ones.
  const reason = getDisruptionReason(leg);
  return (
    <TrainDisruption
      title={getDisruptionTitle(reason)}
      subTitle={<TrainText id="widgets.disruptions.content" words={getTrainWords(leg, locale)} />}
      variant={getDisruptionVariant(reason)}
      {...card}
    />
  );
}

/** The card's words, to be read out. */
export function describeDisruptedTrain(leg: Leg, locale: string): string {
  // The same translation and words as in the card's subtitle, so keep the two in step.
  const train = i18n.t('widgets.disruptions.content', getTrainWords(leg, locale));
  return `${getDisruptionTitle(getDisruptionReason(leg))}, ${getWords(train)}`;
}
