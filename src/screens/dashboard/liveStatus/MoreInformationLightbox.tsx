/*
 * Shows a modal about one train: a picture, then a title, a journey line, an expected time and the
 * operator's message, leaving out those without a value. The picture and short texts come from
 * describeLiveStatus, while the message is read straight from rtti. The parent owns the
 * visibility, so closing only calls dismissLightBox and isVisible has to change in response.
 */
import { useState } from 'react';
import { Image, Modal, ScrollView, StyleSheet, View } from 'react-native';

import { LegacyCorvantaText, LightboxContent, RenderedHTML } from '@/components/legacy';
import { TEXT_COLOUR_PRIMARY } from '@/components/legacy/theme';
import { vh } from '@/components/legacy/windowShare';
import type { bookingDetailsType } from '@/data/bookings/legacyShapes';

import type { TravelState } from './legs';
import { describeLiveStatus } from './liveStatus';
import type { Rtti } from './liveStatus';

type MoreInformationLightboxProps = {
  isVisible: boolean;
  /**
   * Needed only to name the cities in the journey line.
   */
  latestBooking: Pick<bookingDetailsType, 'passengers'>;
  travelState: TravelState;
  /** Without it there is nothing to show. */
  rtti?: Rtti;
  /**
   * Called by the lightbox content and by the modal's own close request, such as the back button
   * on Android.
   */
  dismissLightBox: () => void;
  testID?: string;
};

/**
 * How the next train runs, as it was when the lightbox opened. Nothing opens it yet, since no
 * service tells the app how trains run.
 */
export function MoreInformationLightbox({
  isVisible,
  latestBooking,
  travelState,
  rtti,
  dismissLightBox,
  testID,
}: MoreInformationLightboxProps) {
  // The initialiser runs on mount only, so later props don't change these texts. A mount without
  // rtti leaves the status undefined for good, and a new mount is needed to show one.
  const [status] = useState(() => rtti && describeLiveStatus(rtti, latestBooking, travelState));
  // Hooks have to run on every render, so this exit comes after useState.
  if (!rtti || !status) return null;

  const { statusImage, statusTitle, journeyDescription, expectedTime } = status;
  return (
    <Modal transparent animationType="fade" visible={isVisible} onRequestClose={dismissLightBox}>
      <View testID={testID} style={styles.veil}>
        <LightboxContent dismissLightBox={dismissLightBox}>
          <Image source={statusImage} style={styles.picture} />
          {statusTitle && (
            <LegacyCorvantaText fontType="medium" style={styles.title}>
              {statusTitle}
            </LegacyCorvantaText>
          )}
          {journeyDescription && (
            <LegacyCorvantaText style={styles.centred}>{journeyDescription}</LegacyCorvantaText>
          )}
          {expectedTime && (
            <LegacyCorvantaText style={styles.expected}>{expectedTime}</LegacyCorvantaText>
          )}
          {rtti.reason && (
            <ScrollView style={styles.message}>
              <RenderedHTML html={rtti.reason} linkType="rtti_more_info_message_board" />
            </ScrollView>
          )}
        </LightboxContent>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  picture: { width: 50, height: 50 },
  centred: { textAlign: 'center' },
  title: { fontSize: 24, textAlign: 'center', color: TEXT_COLOUR_PRIMARY },
  expected: { textAlign: 'center', color: TEXT_COLOUR_PRIMARY },
  message: { maxHeight: vh(60) },
});
