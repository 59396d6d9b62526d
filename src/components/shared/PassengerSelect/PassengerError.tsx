/*
 * Shows an error text in a notification box. The type of the error decides whether the box is a
 * warning or an error, and whether the text is drawn by the link component.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import { HyperLinkText } from '@/components/shared/HyperLinkText';
import { NotificationBox } from '@/components/shared/Notification';
import { Colours } from '@/components/shared/tokens';

import { PassengerErrorType } from './types';

type PassengerErrorProps = {
  id: (base: string) => string;
  error: string;
  /**
   * Without a type the box looks like an error, since undefined isn't in the list of warnings.
   */
  errorType?: PassengerErrorType;
};

const { BlueShade20 } = Colours.Shades;
const { MaxPassengers, OneInfantPerAdult, WheelChairMax } = PassengerErrorType;

/** These explain a limit. All other errors keep the traveller from continuing. */
const warnings: (PassengerErrorType | undefined)[] = [
  MaxPassengers,
  OneInfantPerAdult,
  WheelChairMax,
];

/**
 * Only the text for too many passengers goes through the link component, with the same colour for
 * link and text.
 */
export const PassengerError = ({ id, error, errorType }: PassengerErrorProps) => (
  <NotificationBox variant={warnings.includes(errorType) ? 'warning' : 'error'}>
    {errorType === MaxPassengers ? (
      <HyperLinkText
        testID={id('ps-select')}
        string={error}
        colour={BlueShade20}
        linkColour={BlueShade20}
      />
    ) : (
      <CorvantaText variant="BodyMCollapsed">{error}</CorvantaText>
    )}
  </NotificationBox>
);
