/*
 * Shows a strip that fetches the phone's position on a tap and passes it to the parent. The
 * permission state in the store decides whether a tap asks for the position, asks for the
 * permission or explains the way to the settings. That state is refreshed through the foreground
 * hook and after a failed attempt, so the same tap can lead elsewhere the next time.
 */
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/legacy';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { isAndroid } from '@/config/device';
import {
  setLocationPermissionStatus,
  shouldShowEnableLocationsCustomDialog,
  triggerLocationPermission,
} from '@/core/services/permissions';
import { useInForeground } from '@/core/services/useInForeground';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import type { Position } from '@/platform/position/contract';

import { getCurrentLocation } from '../getCurrentLocation';
import { EnableLocationLightbox } from './EnableLocationLightbox';

type NearbyStationsProps = { onLocationReceived: (position: Position) => void };

/**
 * Memoised: as long as the parent passes the same callback, its own redraws don't reach the strip.
 */
export const NearbyStations = memo(function NearbyStations({
  onLocationReceived,
}: NearbyStationsProps) {
  const { locationPermissionEnabled, locationNeverAskAgain } = useAppSelector(
    state => state.permissions,
  );
  const [isLightboxShown, setIsLightboxShown] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  // The traveller may have allowed the location in the phone's settings.
  useInForeground(setLocationPermissionStatus);

  // Stable, so that the lightbox, a PureComponent, doesn't update on each redraw. The argument is
  // ignored, because the store already holds the permission.
  const dismissLightBox = useCallback(() => setIsLightboxShown(false), []);

  // The spinner replaces the touchable while waiting, so a second request can't start. Success and
  // failure both end in the same callback, which brings the touchable back.
  const locate = () => {
    setIsWaiting(true);
    getCurrentLocation(position => {
      if (position) onLocationReceived(position);
      // iPhones ask only once. After a refusal the next tap leads to the phone's settings.
      else void setLocationPermissionStatus();
      setIsWaiting(false);
    });
  };

  // The explanation has to be checked first, otherwise a permanent refusal on Android would end in
  // the permission request. Without a permission, Android only asks for it on this tap, while an
  // iPhone goes on to request the position.
  const onPress = () => {
    if (shouldShowEnableLocationsCustomDialog(locationNeverAskAgain, locationPermissionEnabled)) {
      setIsLightboxShown(true);
    } else if (isAndroid && !locationPermissionEnabled) {
      void triggerLocationPermission();
    } else {
      locate();
    }
  };

  return (
    <View style={styles.strip}>
      {isWaiting ? (
        <Spinner testID="nearbyStations" color={Colours.Greyscale.White} styles={styles.row} />
      ) : (
        <Touchable testID="nearbyStations-touchable" onPress={onPress} style={styles.row}>
          <TextWithIcon icon="target" colourVariant="white" textVariant="BodyM">
            {i18n.t('stationScreen.banner.location')}
          </TextWithIcon>
        </Touchable>
      )}
      <EnableLocationLightbox
        isVisible={isLightboxShown}
        locationPermissionEnabled={locationPermissionEnabled}
        dismissLightBox={dismissLightBox}
      />
    </View>
  );
});

/**
 * A minHeight includes the padding, so both paddings are added to leave 28 for the row.
 */
const styles = StyleSheet.create({
  // Keeps its height while loading, so that the list below doesn't move.
  strip: {
    minHeight: 28 + 2 * spaceTokens.xs,
    paddingVertical: spaceTokens.xs,
    backgroundColor: Colours.Core.CoreBlue,
  },
  row: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 0 },
});
