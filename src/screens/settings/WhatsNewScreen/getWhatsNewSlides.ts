/*
 * Builds the three slides by joining translated texts with screenshots. The two come from
 * different sources: the texts follow the current language of `i18n`, while the pictures follow
 * the market that is passed in. The market is first reduced to a language, which selects one set
 * of pictures.
 */
import type { ImageSourcePropType } from 'react-native';

import deBookingDetails from '@/assets/whatsNew/de_booking_details.png';
import deBookingsList from '@/assets/whatsNew/de_bookings_list.png';
import deJourneyBreakdown from '@/assets/whatsNew/de_journey_breakdown.png';
import frBookingDetails from '@/assets/whatsNew/fr_booking_details.png';
import frBookingsList from '@/assets/whatsNew/fr_bookings_list.png';
import frJourneyBreakdown from '@/assets/whatsNew/fr_journey_breakdown.png';
import nlBookingDetails from '@/assets/whatsNew/nl_booking_details.png';
import nlBookingsList from '@/assets/whatsNew/nl_bookings_list.png';
import nlJourneyBreakdown from '@/assets/whatsNew/nl_journey_breakdown.png';
import ukBookingDetails from '@/assets/whatsNew/uk_booking_details.png';
import ukBookingsList from '@/assets/whatsNew/uk_bookings_list.png';
import ukJourneyBreakdown from '@/assets/whatsNew/uk_journey_breakdown.png';
import { getSimplifiedLocale, i18n } from '@/localisation';
import type { Language } from '@/localisation';

/**
 * The texts are already translated, so slides that have been built keep their language until they
 * are built again.
 */
export type Slide = {
  /**
   * Identifies the page and its dot when React renders the lists, so it must be unique among the
   * slides.
   */
  key: string;
  title: string;
  description: string;
  image: ImageSourcePropType;
};

/**
 * As a `Record`, this requires every picture for each language, so a new language without its
 * screenshots fails the type check.
 */
type Pictures = Record<'bookingsList' | 'bookingDetails' | 'journeyBreakdown', ImageSourcePropType>;

/** Screenshots in each of the app's languages. */
const pictures: Record<Language, Pictures> = {
  de: {
    bookingsList: deBookingsList,
    bookingDetails: deBookingDetails,
    journeyBreakdown: deJourneyBreakdown,
  },
  en: {
    bookingsList: ukBookingsList,
    bookingDetails: ukBookingDetails,
    journeyBreakdown: ukJourneyBreakdown,
  },
  fr: {
    bookingsList: frBookingsList,
    bookingDetails: frBookingDetails,
    journeyBreakdown: frJourneyBreakdown,
  },
  nl: {
    bookingsList: nlBookingsList,
    bookingDetails: nlBookingDetails,
    journeyBreakdown: nlJourneyBreakdown,
  },
};

/** The slides, in the current language. */
export const getWhatsNewSlides = (market: string): Slide[] => {
  // Markets that share a language share pictures: "be-fr" gets the same ones as "fr-fr".
  const { bookingsList, bookingDetails, journeyBreakdown } = pictures[getSimplifiedLocale(market)];
  // The order here is the order of the pages and of the numbers in reports. The screen offers
  // "finish" on whichever slide comes last, so slides can be added or removed without changing it.
  return [
    {
      key: 'slide1',
      title: i18n.t('whatsNew.slide1.title'),
      description: i18n.t('whatsNew.slide1.description'),
      image: bookingsList,
    },
    {
      key: 'slide2',
      title: i18n.t('whatsNew.slide2.title'),
      description: i18n.t('whatsNew.slide2.description'),
      image: bookingDetails,
    },
    {
      key: 'slide3',
      title: i18n.t('whatsNew.slide3.title'),
      description: i18n.t('whatsNew.slide3.description'),
      image: journeyBreakdown,
    },
  ];
};
