import { trackLaunchAdvancePassengerInformationModalEvent } from '@/analytics';
import headerBack from '@/assets/icons/headerBack.png';
import headerDismiss from '@/assets/icons/headerDismiss.png';
import { Colours } from '@/components/shared/tokens';
import { isAndroid } from '@/config/device';
import { DigitalCardScreen, PassengerInformationSelectScreen } from '@/core/navigation/names';
import * as navigator from '@/core/navigation/navigator';
import type { Screen, ScreenOptions } from '@/core/navigation/navigator';

const { Charcoal, SteelGrey, White } = Colours.Greyscale;

const pageSheet: ScreenOptions = { presentation: 'pageSheet', swipeToDismiss: true };

/** `backgroundColour` is the colour of the member's tier. */
export const showLoyaltyDigitalCard = (backgroundColour: string) =>
  navigator.showModal(
    {
      name: DigitalCardScreen,
      options: { topBar: { visible: false }, statusBar: { background: backgroundColour } },
    },
    { ...pageSheet, layout: { background: backgroundColour } },
  );

type PassengerInformation = Extract<Screen, { name: typeof PassengerInformationSelectScreen }>;

/**
 * Records the opening first, so that it counts even if the traveller closes the sheet right away.
 */
export const showAdvancePassengerInformationModal = (
  properties: PassengerInformation['passProps'],
  booking: Parameters<typeof trackLaunchAdvancePassengerInformationModalEvent>[0],
) => {
  trackLaunchAdvancePassengerInformationModalEvent(booking);
  return navigator.showModal(
    { name: PassengerInformationSelectScreen, passProps: properties },
    {
      ...pageSheet,
      topBar: {
        background: White,
        title: { colour: Charcoal },
        backButton: { colour: SteelGrey, icon: headerBack },
        rightButtons: [{ id: 'dismiss', icon: headerDismiss, colour: SteelGrey }],
      },
      // On an iPhone the sheet ends below the status bar, with something dark behind it.
      statusBar: { style: isAndroid ? 'dark' : 'light' },
    },
  );
};

/** Opens a page sheet without a top bar. */
export const showModal = <Name extends Screen['name']>(
  name: Name,
  properties: Extract<Screen, { name: Name }>['passProps'],
) =>
  navigator.showModal(
    navigator.toUncheckedScreen({
      name,
      passProps: properties,
      options: { topBar: { visible: false } },
    }),
    pageSheet,
  );
