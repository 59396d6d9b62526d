/*
 * Shows stations in titled sections and lays the matches over them while there is a search text.
 * `StationList` hands the search only to `FoundStations`, so typing doesn't redraw the memoised
 * `AllStations` as long as its other props stay identical. `useSections` decides which lists the
 * sections show: popular and other stations are kept from the first render, recent ones may be
 * replaced. The nearest stations bypass it and follow their prop directly.
 */
import { memo, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { RecentStation } from '@/core/store/slices/bookingMagnet/state';
import { uppercaseI18n } from '@/localisation';
import type { NearbyStation, Station } from '@/stations';

import { Covered } from './Covered';
import { FoundStations } from './FoundStations';
import { Separator } from './Separator';
import { StationListItem } from './StationListItem';

export type StationListProps = {
  /**
   * Pass the same function between renders: a new one gets past both `memo` wrappers and redraws
   * the sections.
   */
  onPress: (station: Station) => void;
  recent?: readonly RecentStation[];
  /**
   * The sections keep the array from the first render, while the search uses the current one.
   */
  stations?: readonly Station[];
  /** Only searched if none of `stations` has the name. */
  otherStations?: readonly Station[];
  nearby?: readonly NearbyStation[];
  popularStations?: readonly Station[];
  search?: string;
};

/**
 * All stations stay under those that are found, so that the traveller who clears the search sees them
 * at once.
 */
export const StationList = memo(function StationList({
  search = '',
  otherStations,
  ...all
}: StationListProps) {
  // Any text but the empty one counts as a search, even a single space.
  return (
    <View style={styles.list}>
      <Covered isCovered={search !== ''}>
        <AllStations {...all} />
      </Covered>
      {search !== '' && (
        <FoundStations
          stations={all.stations}
          otherStations={otherStations}
          search={search}
          onPress={all.onPress}
        />
      )}
    </View>
  );
});

/**
 * The index stands in for an empty `uic`, so that such stations don't share one key.
 */
const keyOf = ({ uic }: Station, index: number) => uic || String(index);

const AllStations = memo(function AllStations({
  onPress,
  nearby = [],
  ...lists
}: Omit<StationListProps, 'search' | 'otherStations'>) {
  const sections = useSections(lists);
  // Sections without stations are left out, or their titles would stand above nothing. The nearest
  // stations are in the list's header, so they are all drawn at once and get no separators. A
  // `windowSize` of 3 keeps about one screen of rows above and one below the visible part.
  return (
    <SectionList
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={keyOf}
      ItemSeparatorComponent={Separator}
      // Lets the first tap choose a station even while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      initialNumToRender={10}
      windowSize={3}
      ListHeaderComponent={
        nearby.length > 0 ? (
          <>
            <SectionTitle title={uppercaseI18n('stationScreen.title.nearestStations')} />
            {nearby.map(station => (
              <StationListItem
                key={station.uic}
                station={station}
                onPress={onPress}
                distance={station.distance}
              />
            ))}
          </>
        ) : null
      }
      renderSectionHeader={({ section }) => <SectionTitle title={section.title} />}
      renderItem={({ item }) => <StationListItem station={item} onPress={onPress} />}
    />
  );
});

type Lists = Pick<StationListProps, 'recent' | 'stations' | 'popularStations'>;

/**
 * New recent stations rebuild the list, but removed ones don't, so that it keeps its scroll
 * position.
 */
function useSections({ recent = [], stations = [], popularStations = [] }: Lists) {
  const [shownRecent, setShownRecent] = useState(recent);
  // Setting state while rendering makes React repeat this render before it draws the children, so
  // the old rows don't flash up. The repeat has the same props, finds both arrays equal and goes
  // on. The length check ignores removals and also the default `[]`, which is a new array each
  // time.
  if (recent.length > 0 && recent !== shownRecent) setShownRecent(recent);

  // The initialiser runs once per mount, so titles and lists stay the same objects afterwards. A
  // list that should show other popular or remaining stations, or titles in another language, has
  // to be mounted anew.
  const [fixed] = useState(() => ({
    recentTitle: uppercaseI18n('stationScreen.title.recent'),
    below: [
      { title: uppercaseI18n('stationScreen.title.popularStations'), data: popularStations },
      { title: uppercaseI18n('stationScreen.title.otherStations'), data: stations },
    ],
  }));
  return [
    { title: fixed.recentTitle, data: shownRecent.map(({ station }) => station) },
    ...fixed.below,
  ];
}

const SectionTitle = ({ title }: { title: string }) => (
  <View style={styles.title}>
    <CorvantaText variant="BodySBold" role="heading">
      {title}
    </CorvantaText>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colours.Greyscale.White },
  title: {
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.m,
    backgroundColor: Colours.Greyscale.SilverGrey,
  },
});
