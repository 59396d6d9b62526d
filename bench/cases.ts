/*
 * Gathers the benchmarks in one record, where each key is the name of the imported case. A case
 * can return its comparisons together, as bundleSize does, or yield them one after another, as
 * coldStart does, so whatever runs them has to accept both.
 */
import { bookingsTab } from './bookingsTab';
import { bundleSize } from './bundleSize';
import { coldStart } from './coldStart';
import { dateSelector } from './dateSelector';
import { designGallery } from './designGallery';
import { digitalCard } from './digitalCard';
import { homeTab } from './homeTab';
import { offlineTicket } from './offlineTicket';
import { passengerForm } from './passengerForm';
import { pointsStatement } from './pointsStatement';
import { restore } from './restore';
import { smallChange } from './smallChange';
import type { Case } from './stage';
import { stationSearch } from './stationSearch';
import { texts } from './texts';

export const cases: Record<string, Case> = {
  coldStart,
  designGallery,
  restore,
  smallChange,
  stationSearch,
  dateSelector,
  passengerForm,
  pointsStatement,
  digitalCard,
  bundleSize,
  bookingsTab,
  homeTab,
  offlineTicket,
  texts,
};
