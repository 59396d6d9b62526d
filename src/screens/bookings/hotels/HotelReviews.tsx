/*
 * Shows the guests' score for a hotel and its stars. The two are independent, so either can appear
 * without the other.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Icon } from '@/components/shared/Icon';
import { Colours } from '@/components/shared/tokens';
import type { HotelQuery } from '@/data/bookings/documents/gateway.generated';
import { i18n } from '@/localisation';

import { styles as S } from './hotels.styles';

/**
 * Derived from the query's result, so it follows the generated types. `NonNullable` removes the
 * case in which there is no hotel.
 */
type Rating = NonNullable<HotelQuery['hotel']>;

const { SteelGrey } = Colours.Greyscale;

/**
 * `Partial` allows undefined while nothing is known. A score of zero shows the text for no reviews
 * rather than '0/5', and a rating of zero draws no stars.
 */
export const HotelReviews = ({ rating, review }: Partial<Rating>) => (
  <View style={S.hotelReviews}>
    {review?.score ? (
      <View style={S.review}>
        <View testID="hotelDetails-ratings" style={S.bubble}>
          <CorvantaText variant="BodyLBold">
            {review.score}
            <CorvantaText variant="BodyS">/5</CorvantaText>
          </CorvantaText>
          <View style={S.bubbleTriangle} />
        </View>
        <CorvantaText style={S.opinion}>
          {review.description}{' '}
          <CorvantaText colour={SteelGrey}>({review.reviewsCount ?? 0})</CorvantaText>
        </CorvantaText>
      </View>
    ) : (
      <CorvantaText testID="noReviews" colour={SteelGrey}>
        {i18n.t('hotelDetails.noReviews')}
      </CorvantaText>
    )}
    {Boolean(rating) && <Stars count={Math.round(rating ?? 0)} />}
  </View>
);

/**
 * `accessible` makes a screen reader treat the row as one element with one label. The count has to
 * be whole: 3.5 would be read out as such, yet draw three stars.
 */
const Stars = ({ count }: { count: number }) => (
  <View
    accessible
    role="img"
    aria-label={`${count} ★ ${i18n.t('hotelDetails.hotel')}`}
    style={S.stars}
  >
    {Array.from({ length: count }, (_, index) => (
      <Icon key={index} icon="star" width={16} color={Colours.Core.SecondaryYellow} />
    ))}
    <CorvantaText colour={SteelGrey}>{i18n.t('hotelDetails.hotel')}</CorvantaText>
  </View>
);
