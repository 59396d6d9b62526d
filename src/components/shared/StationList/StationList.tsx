import { memo, useState } from 'react';
import { FlatList, SectionList, StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { RecentStation } from '@/core/store/slices/bookingMagnet/state';
import { i18n, uppercaseI18n } from '@/localisation';
import type { NearbyStation, Station } from '@/stations';

import { searchStations } from './search';
import { StationListItem } from './StationListItem';
import { SearchedText } from './StationName';

export type StationListProps = {
  onPress: (station: Station) => void;
  recent?: readonly RecentStation[];
  stations?: readonly Station[];
  nearby?: readonly NearbyStation[];
  popularStations?: readonly Station[];
  search?: string;
};

const keyOf = ({ uic }: Station, index: number) => uic || String(index);

export const StationList = memo(function StationList({
  onPress,
  nearby = [],
  search,
  ...lists
}: StationListProps) {
  const sections = useSections(lists);
  const shared = {
    keyExtractor: keyOf,
    ItemSeparatorComponent: Separator,
    style: styles.list,
    // Lets the first tap choose a station even while the keyboard is open.
    keyboardShouldPersistTaps: 'handled',
    // Draws one screen of rows above and below, since the list is drawn again on every key press.
    initialNumToRender: 10,
    windowSize: 3,
  } as const;

  if (search) {
    return (
      <SearchedText value={search}>
        <FlatList
          {...shared}
          data={searchStations({ stations: lists.stations, search })}
          renderItem={({ item }) => <StationListItem station={item} onPress={onPress} />}
          ListEmptyComponent={NothingFound}
        />
      </SearchedText>
    );
  }
  return (
    <SectionList
      {...shared}
      sections={sections.filter(({ data }) => data.length > 0)}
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
  if (recent.length > 0 && recent !== shownRecent) setShownRecent(recent);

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

const NothingFound = () => (
  <CorvantaText textAlign="center" aria-live="polite" style={styles.nothing}>
    {i18n.t('stationScreen.error.noneFound')}
  </CorvantaText>
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colours.Greyscale.White },
  title: {
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.m,
    backgroundColor: Colours.Greyscale.SilverGrey,
  },
  nothing: { padding: spaceTokens.l },
  separator: {
    height: 1,
    marginHorizontal: spaceTokens.m,
    backgroundColor: Colours.Greyscale.CloudGrey,
  },
});

const line = <View style={styles.separator} />;

/** Always the same element, so that React draws each line only once. */
const Separator = () => line;
