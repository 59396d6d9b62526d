/*
 * Lets the traveller choose one end of a journey from a searchable list and hands the choice back
 * to whoever opened the screen. Typed text arrives through state that lags a frame behind and
 * filters the list. A received position is turned into the nearest of the offered stations, which
 * the list gets as a separate group. A press on a station stores it, reports it and closes the
 * modal, while the buttons of the top bar only close it.
 */
import { useCallback, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import {
  STATION_DESTINATION_SELECTOR_SCREEN,
  STATION_ORIGIN_SELECTOR_SCREEN,
  useTrackScreenView,
} from '@/analytics';
import { StationList } from '@/components/shared/StationList';
import { TopNav } from '@/components/shared/TopNav';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { dispatch, getState } from '@/core/store/access';
import { updateRecentStations } from '@/core/store/slices/bookingMagnet/slice';
import { i18n } from '@/localisation';
import type { Position } from '@/platform/position/contract';
import { addRecentStation, getNearbyStations, isUsingImperial } from '@/stations';
import type { JourneyEnd, NearbyStation, Station } from '@/stations';

import { NearbyStations } from './components/NearbyStations';
import { useOfferedStations } from './useOfferedStations';
import { useStateAfterPaint } from './useStateAfterPaint';

/**
 * The satisfies clause turns a missing journey end into a type error, and "as const" keeps the
 * translation keys literal.
 */
const ends = {
  ORIGIN: { page: STATION_ORIGIN_SELECTOR_SCREEN, title: 'stationScreen.title.whereFrom' },
  DESTINATION: { page: STATION_DESTINATION_SELECTOR_SCREEN, title: 'stationScreen.title.whereTo' },
} as const satisfies Record<JourneyEnd, object>;

/**
 * Reads the recent stations at the moment of the choice, so the callback below needn't depend on
 * them.
 */
function remember(newStation: Station): void {
  const { recentStations } = getState().bookingMagnetVireo;
  dispatch(updateRecentStations(addRecentStation({ newStation, recentStations })));
}

export const StationSelectorScreen: ScreenComponent<'StationSelectorScreen'> = ({
  journey,
  onSelect,
  type = 'ORIGIN',
}) => {
  const { dismissModal } = useNavigation();
  const { page, title } = ends[type];
  useTrackScreenView(page);

  // The field keeps its own text, so that a letter stands at once and the list follows.
  const [search, setSearch] = useStateAfterPaint('');
  // Stays as it is while a search is typed, so the group can return when the field is emptied.
  const [nearby, setNearby] = useState<NearbyStation[]>([]);
  const offered = useOfferedStations(journey, type);

  // Memoised, so that typing doesn't redraw what hasn't changed.
  const { stations } = offered;
  const close = useCallback(() => void dismissModal(), [dismissModal]);
  // Searches only the stations offered for this journey, so a close one without a connection can't
  // appear. Its identity changes only with them, which spares the memoised banner a redraw on each
  // letter.
  const showNearest = useCallback(
    (location: Position) => {
      const showInMiles = isUsingImperial(getState().locale.locale);
      setNearby(getNearbyStations({ stations, location, showInMiles }));
    },
    [stations],
  );
  // The order matters: onSelect already finds the new station among the recent ones, and the
  // screen closes last.
  const choose = useCallback(
    (station: Station) => {
      remember(station);
      onSelect?.(station, type);
      void dismissModal();
    },
    [dismissModal, onSelect, type],
  );

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <TopNav
          mode="dark"
          title={i18n.t(title)}
          hasInput
          onChange={setSearch}
          onReset={close}
          onClose={close}
        />
        <NearbyStations onLocationReceived={showNearest} />
        <StationList {...offered} nearby={nearby} search={search.trim()} onPress={choose} />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
};

// The native bar is hidden because the screen draws its own TopNav with the search field.
StationSelectorScreen.options = () => ({
  topBar: { visible: false, drawBehind: true },
});

const styles = StyleSheet.create({ page: { flex: 1 } });
