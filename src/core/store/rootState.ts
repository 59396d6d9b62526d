/*
 * Describes the whole store as one type, with a record for each reducer. It imports nothing but
 * types, so the reducers can refer to it without a circular import at run time.
 */
import type { BookingsState } from '@/data/bookings/state';
import type { UserState } from '@/data/customer/state';
import type { PdfsState } from '@/data/menus/state';
import type { StationDataState } from '@/stations/state';

import type { AuthState } from './legacy/auth/state';
import type { CountryDataState } from './legacy/countryData/state';
import type { ManageBookingState } from './legacy/manageBooking/state';
import type { RateAppState } from './legacy/rateApp/state';
import type { RetrieveBookingState } from './legacy/retrieveBooking/state';
import type { RttiState } from './legacy/rtti/state';
import type { TicketsState } from './legacy/tickets/state';
import type { TravelAlertState } from './legacy/travelAlert/state';
import type { AppInfoState } from './slices/app/state';
import type { BookingMagnetState } from './slices/bookingMagnet/state';
import type { ConnectionState } from './slices/connection/state';
import type { LaunchState } from './slices/launch/state';
import type { LocaleState } from './slices/locale/state';
import type { LoginSplashState } from './slices/loginSplash/state';
import type { PermissionsState } from './slices/permissions/state';
import type { RewardBannerState } from './slices/rewardBanner/state';

/** Everything that more than one screen or service uses. Each key is saved on its own. */
export type RootState = {
  permissions: PermissionsState;
  launch: LaunchState;
  auth: AuthState;
  /**
   * Its `account` decides which bookings may stay: after a restore it is passed to the bookings'
   * reducer once more. A field called `passphrase` is left out when this record is encoded.
   */
  user: UserState;
  /**
   * Each booking has a storage entry of its own beside an outline, so this record can be
   * incomplete at first and be filled in later.
   */
  bookingsVireo: BookingsState;
  bookingMagnetVireo: BookingMagnetState;
  stationDataVireo: StationDataState;
  manageBooking: ManageBookingState;
  connectionState: ConnectionState;
  locale: LocaleState;
  tickets: TicketsState;
  rateApp: RateAppState;
  /**
   * A new field here needs an initial value, which it keeps when an older saved record without it
   * is merged.
   */
  app: AppInfoState;
  countryData: CountryDataState;
  rtti: RttiState;
  pdfs: PdfsState;
  retrieveBooking: RetrieveBookingState;
  travelAlert: TravelAlertState;
  loginSplash: LoginSplashState;
  rewardBanner: RewardBannerState;
};
