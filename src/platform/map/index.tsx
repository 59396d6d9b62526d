import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import { HAS_MAPS } from '@/config/maps';

import type { StillMapOfPlatform, StillMapProps } from './contract';

/** Close enough to read street names. */
const ZOOM = 16;

function PhoneMap({ latitude, longitude, altitude, pin, pinHeight }: StillMapProps) {
  const place = { latitude, longitude };
  return (
    <MapView
      style={StyleSheet.absoluteFill}
      camera={{ center: place, heading: 0, pitch: 0, zoom: ZOOM, altitude }}
      zoomEnabled={false}
      pitchEnabled={false}
      rotateEnabled={false}
      scrollEnabled={false}
    >
      {/* iPhones place the middle of a marker at its coordinate, Android phones its bottom edge. */}
      <Marker coordinate={place} centerOffset={{ x: 0, y: -pinHeight / 2 }}>
        {pin}
      </Marker>
    </MapView>
  );
}

export const StillMap: StillMapOfPlatform = HAS_MAPS ? PhoneMap : undefined;
