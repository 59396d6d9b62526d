/*
 * Draws one station as a pressable row, with the name and any country on the left and an optional
 * distance on the right. A press hands the whole station back to the caller. The searched text
 * isn't among the props: StationName takes it from a context, so typing can redraw the name while
 * the row keeps its last drawing.
 */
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

/**
 * memo compares the props by identity, so the row is skipped only while the caller passes the same
 * station object and the same onPress function.
 */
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
      style={styles.row}
    >
      <View testID="stationListItem" style={styles.station}>
        <StationName name={name} />
        {country && (
          <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
            {country}
          </CorvantaText>
        )}
      </View>
      {distance && (
        <CorvantaText variant="BodyM" style={styles.distance}>
          {distance}
        </CorvantaText>
      )}
    </Touchable>
  );
});

/**
 * The station takes all the width that the distance leaves, which keeps the distances at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colours.Greyscale.White },
  station: { flex: 1, paddingVertical: spaceTokens.xs, marginHorizontal: spaceTokens.m },
  distance: { padding: spaceTokens.m },
});
