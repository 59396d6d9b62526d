/*
 * Gathers the German texts of the feature modules below into the single table that holds this
 * language.
 */
import { joinTexts } from '../joinTexts';
import type { Table } from '../texts';
import { account } from './account';
import { bookings } from './bookings';
import { club } from './club';
import { common } from './common';
import { dashboard } from './dashboard';
import { journey } from './journey';
import { offers } from './offers';
import { passengerInformation } from './passengerInformation';
import { search } from './search';
import { signIn } from './signIn';
import { start } from './start';

/**
 * A module's texts reach this table only if it is both imported above and passed here.
 */
export const deDE: Table = joinTexts(
  common,
  start,
  signIn,
  bookings,
  journey,
  dashboard,
  search,
  account,
  club,
  offers,
  passengerInformation,
);
