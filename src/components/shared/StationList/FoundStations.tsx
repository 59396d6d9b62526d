import { Fragment, startTransition, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import type { Station } from '@/stations';

import { searchStations } from './search';
import { Separator } from './Separator';
import { StationListItem } from './StationListItem';
import { SearchedText } from './StationName';

type FoundStationsProps = {
  stations?: readonly Station[];
  otherStations?: readonly Station[];
  search: string;
  onPress: (station: Station) => void;
};

/** More than fit on a phone's screen. */
const FIRST_ROWS = 12;

/**
 * There are at most some hundred rows. Drawing them is quicker than measuring each of them, as React
 * Native's long lists do. After each letter, new rows below the screen follow once the others stand.
 */
export function FoundStations({ stations, otherStations, search, onPress }: FoundStationsProps) {
  const found = useMemo(() => {
    const offered = searchStations({ stations, search });
    return offered.length > 0 ? offered : searchStations({ stations: otherStations, search });
  }, [stations, otherStations, search]);
  const [complete, setComplete] = useState<Station[]>([]);
  // `useDeferredValue` would put nothing off, since the search already changes in a transition.
  useEffect(() => startTransition(() => setComplete(found)), [found]);
  const shown = found.filter((station, at) => at < FIRST_ROWS || complete.includes(station));
  return (
    <SearchedText value={search}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
        {shown.map((station, index) => (
          <Fragment key={station.uic}>
            {index > 0 && <Separator />}
            <StationListItem station={station} onPress={onPress} />
          </Fragment>
        ))}
        {shown.length === 0 && (
          <CorvantaText textAlign="center" aria-live="polite" style={styles.nothing}>
            {i18n.t('stationScreen.error.noneFound')}
          </CorvantaText>
        )}
      </ScrollView>
    </SearchedText>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colours.Greyscale.White },
  nothing: { padding: spaceTokens.l },
});
