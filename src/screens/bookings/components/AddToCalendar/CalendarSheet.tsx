/*
 * Draws the sheet in which the traveller picks the direction to add to the calendar. It doesn't
 * know the booking: its visibility and both handlers come from `useAddToCalendar`, and a press
 * goes straight to the handler. Closing runs through `useWayOut`, which supplies both the sheet's
 * own props and the action of the cancel button.
 */
import { View } from 'react-native';

import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { bookingDetailsStyles as S } from '@/components/shared/HeroImageWithNavBar/BookingDetails.styles';
import { useWayOut } from '@/components/shared/InformationSheet/useWayOut';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

export type CalendarSheetProps = {
  isVisible: boolean;
  /**
   * Expected to turn `isVisible` off, since that flag belongs to the caller.
   */
  onClose: () => void;
  /** A direction without a handler isn't offered. */
  addOutbound?: () => void;
  /**
   * Independent of `addOutbound`, so the sheet can draw either button alone. `useAddToCalendar`
   * opens it only if both are there.
   */
  addInbound?: () => void;
};

/** Stays open after a choice, so that the other direction can be added too. */
export function CalendarSheet({ isVisible, onClose, addOutbound, addInbound }: CalendarSheetProps) {
  // The cancel button uses `leave` rather than calling `onClose` itself, so that it closes the
  // sheet by the same hook that controls it.
  const { sheet, leave } = useWayOut(isVisible, onClose);
  return (
    <CorvantaActionSheet {...sheet} showCloseButton>
      <View style={S.calendarActionSheetContainer}>
        <View style={S.calendarActionSheetPictogram}>
          <Pictogram icon="calendarDark" size={64} />
        </View>
        <View style={S.calendarActionSheetText}>
          <CorvantaText
            role="heading"
            variant="FunctionalHeadingS"
            colour={Colours.Core.CoreNavy}
            textAlign="center"
          >
            {i18n.t('common.label.addToCalendar')}
          </CorvantaText>
        </View>
        {addOutbound && (
          <View style={S.calendarActionSheetButton}>
            <Button
              text={i18n.t('printTicket.outbound')}
              variant={ButtonTypes.SECONDARY}
              testId="addToCalendarOutbound"
              onPressHandler={addOutbound}
            />
          </View>
        )}
        {addInbound && (
          <View style={S.calendarActionSheetButton}>
            <Button
              text={i18n.t('printTicket.return')}
              variant={ButtonTypes.SECONDARY}
              testId="addToCalendarInbound"
              onPressHandler={addInbound}
            />
          </View>
        )}
        <View style={S.calendarActionSheetButton}>
          <Button
            text={i18n.t('common.cancel')}
            variant={ButtonTypes.TERTIARY_BLUE}
            onPressHandler={leave}
          />
        </View>
      </View>
    </CorvantaActionSheet>
  );
}
