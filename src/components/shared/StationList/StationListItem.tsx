import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { ringInside } from '@/components/shared/focusRing';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import type { Station } from '@/stations';

import { StationName } from './StationName';

type StationListItemProps = {
  station: Station;
  onPress: (station: Station) => void;
  /** Formatted for display. */
  distance?: string;
};

export const StationListItem = memo(function StationListItem({
  station,
  onPress,
  distance,
}: StationListItemProps) {
  const { uic, name, country } = station;
  return (
    <Touchable
      {...ringInside}
      testID={`stationListItem-${uic}`}
      onPress={() => onPress(station)}
      style={styles.touchable}
    >
      <View testID="stationListItem" style={styles.row}>
        <View style={styles.station}>
          <StationName name={name} />
          {country && (
            <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
              {country}
            </CorvantaText>
          )}
        </View>
        {distance && (
          <View style={styles.direct}>
            <CorvantaText variant="BodyM">{distance}</CorvantaText>
          </View>
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  touchable: { backgroundColor: Colours.Greyscale.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  station: { flex: 1, paddingVertical: spaceTokens.xs, marginHorizontal: spaceTokens.m },
  direct: { padding: spaceTokens.m },
});
