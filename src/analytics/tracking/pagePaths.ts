/** The paths under which reports list the screens, similar to the website's. */

// Content and the home tab
export const HOME_SCREEN = '/Content/Homepage';
/**
 * The tests of the tracking hooks and of the view parameters write this path out, so a change here
 * doesn't reach them.
 */
export const MORE_SCREEN = '/Content/More';
export const HELP_AND_FEEDBACK_SCREEN = '/Content/HelpAndFeedback';
export const TERMS_AND_CONDITIONS_SCREEN = '/Content/TermsAndConditions';

// Account settings
export const ACCOUNT_OPTIONS_SCREEN = '/CustomerDashboard/Settings/AccountOptions';
export const CHANGE_EMAIL_SCREEN = '/CustomerDashboard/Settings/ChangeEmail';
export const CHANGE_PASSWORD_SCREEN = '/CustomerDashboard/Settings/ChangePassword';
export const PERSONAL_INFORMATION_SCREEN = '/CustomerDashboard/Settings/PersonalInformation';
export const SECOND_CONTACT_SCREEN = '/CustomerDashboard/Settings/SecondContact';
export const DELETE_ACCOUNT_SCREEN = '/CustomerDashboard/Settings/DeleteAccount';
export const LEAVE_LOYALTY_SCREEN = '/CustomerDashboard/Settings/LeaveLoyalty';
/**
 * The path says "PaymentCards" where the constant says saved cards, so search the reports for the
 * path.
 */
export const SAVED_CARDS_SCREEN = '/CustomerDashboard/Settings/PaymentCards';
export const SAVED_PASSENGERS_SCREEN = '/CustomerDashboard/Settings/SavedPassengers';
export const STOP_EARNING_REWARD_POINTS_SCREEN =
  '/CustomerDashboard/Settings/StopEarningRewardPoints';
export const YOUR_DETAILS_SCREEN = '/CustomerDashboard/Settings/YourDetails';

// Bookings, club and subscriptions of the signed-in customer
export const UPCOMING_BOOKINGS_SCREEN = '/CustomerDashboard/Bookings/UpcomingBookings';
export const PAST_BOOKINGS_SCREEN = '/CustomerDashboard/Bookings/PastBookings';
export const CLUB_REWARDS_SCREEN = '/CustomerDashboard/ClubRewards';
export const CLUB_LEVELS_SCREEN = '/CustomerDashboard/ClubLevels';
export const PARTNER_OFFERS_SCREEN = '/CustomerDashboard/PartnerOffers';
export const POINTS_STATEMENT_SCREEN = '/CustomerDashboard/PointsStatement';
export const SPENT_POINTS_SCREEN = '/CustomerDashboard/SpentPoints';
/**
 * The path is about subscription passes, not the account, and is also the parent of the next one.
 * A report filtered by this prefix counts both screens.
 */
export const YOUR_ACCOUNT_SCREEN = '/CustomerDashboard/SubscriptionPasses';
export const VIEW_SUBSCRIPTIONS_SCREEN = '/CustomerDashboard/SubscriptionPasses/Current';
export const CLAIM_POINTS_SCREEN = '/CustomerDashboard/ClaimMissingPoints';
export const SHARE_POINTS_SCREEN = '/CustomerDashboard/SharePoints';

// Managing a booking
export const BOOKING_DETAILS_SCREEN = '/ManageBooking/Dashboard';
export const MANAGE_BOOKING_MENU_SCREEN = '/ManageBooking/Menu';
export const TICKETS_SCREEN = '/ManageBooking/Tickets';
/**
 * The API form's path continues this one, so the two steps share a prefix.
 */
export const API_SELECT_PASSENGERS_SCREEN = '/ManageBooking/AdvancePassengerInformation';
export const NON_API_SELECT_PASSENGERS_SCREEN = '/ManageBooking/PassengerInformation';
export const API_FORM_SCREEN = '/ManageBooking/AdvancePassengerInformation/PassengerDetails';
/**
 * Unlike the API form, this one isn't below the path of its passenger selection: it has a
 * "Ticketing" branch of its own.
 */
export const NON_API_FORM_SCREEN = '/ManageBooking/Ticketing/ContactDetails';
/**
 * A child of the path for finding a booking, whereas the removal below sits directly under
 * "/ManageBooking".
 */
export const BOOKING_ADDED_SCREEN = '/ManageBooking/RetrieveYourBooking/Added';
export const BOOKING_REMOVED_SCREEN = '/ManageBooking/BookingRemovedConfirmation';
export const FIND_BOOKING_SCREEN = '/ManageBooking/RetrieveYourBooking';
export const RECEIPT_SCREEN = '/ManageBooking/ViewReceipt';

// Signing in
export const LOGIN_SPLASH_SCREEN = '/Login/LoginOrRegister';
export const LOGIN_SCREEN = '/Login/Login';
export const REGISTER_SCREEN = '/Login/Register';
export const VERIFY_EMAIL_SCREEN = '/Login/Verify';
export const FORGOTTEN_PASSWORD_SCREEN = '/Login/ResetPassword';
/**
 * A sibling of "/Login/ResetPassword", not a child, though it begins with the same characters.
 * Only an exact comparison, or one that includes a closing slash, tells the two apart.
 */
export const VERIFY_PASSWORD_RESET_SCREEN = '/Login/ResetPasswordEmailSent';

// Consent, settings and notifications
export const GDPR_CONSENT_SCREEN = '/Consent';
/**
 * The parent of the settings paths below, so a prefix filter on it includes location, market,
 * privacy and notifications.
 */
export const APP_SETTINGS_SCREEN = '/AppSettings';
export const LOCATION_SETTINGS_SCREEN = '/AppSettings/Location';
export const MARKET_SELECTOR_SCREEN = '/AppSettings/CountryAndLanguage';
export const PRIVACY_MANAGER_SCREEN = '/AppSettings/PrivacyManager';
export const NOTIFICATION_SCREEN = '/AppSettings/Notification';
/**
 * Differs from the path above only by the missing "/AppSettings", so the two are easily mixed up,
 * and a filter on the settings leaves this one out.
 */
export const ENABLE_NOTIFICATION_SCREEN = '/Notification';

// Booking a journey
export const BOOK_SCREEN = '/Book';
/**
 * The selectors are children of "/Book", so a filter on that prefix counts them together with the
 * booking screen itself.
 */
export const BOOK_DATE_SELECTOR_SCREEN = '/Book/DateSelector';
export const PASSENGER_SELECTOR_SCREEN = '/Book/PassengerSelector';
export const STATION_ORIGIN_SELECTOR_SCREEN = '/Book/OriginSelector';
export const STATION_DESTINATION_SELECTOR_SCREEN = '/Book/DestinationSelector';
/**
 * Not below "/Book": a report that follows a booking from search to confirmation has to include
 * both prefixes.
 */
export const BOOKING_CONFIRMATION_SCREEN = '/Trains/BookingConfirmation';
