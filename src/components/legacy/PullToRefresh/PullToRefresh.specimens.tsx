/*
 * Shows the pull-to-refresh list in the gallery, with and without a title. Each sample keeps its
 * own refreshing state, so pulling one leaves the other alone.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { COLOUR_PRIMARY_DARKER } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { PullToRefresh } from './PullToRefresh';

function Sample({ viewTitle }: { viewTitle?: string }) {
  const [refreshing, setRefreshing] = useState(false);
  // Stands in for a real request: the list refreshes for 1.5 seconds. The control shows what
  // `refreshing` says, so the flag must be set back to false to end it.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1500);
  };
  return (
    <View style={{ height: 260 }}>
      <PullToRefresh
        enabled
        refreshing={refreshing}
        onRefresh={refresh}
        title="Updating"
        titleColor="#FFFFFF"
        tintColor="#FFFFFF"
        viewTitle={viewTitle}
      >
        <LegacyCorvantaText center style={{ color: '#FFFFFF', paddingVertical: 40 }}>
          You have no bookings yet
        </LegacyCorvantaText>
      </PullToRefresh>
    </View>
  );
}

export const specimens: Specimens = {
  'an empty list': { ground: COLOUR_PRIMARY_DARKER, Draw: () => <Sample /> },
  'with a title': {
    ground: COLOUR_PRIMARY_DARKER,
    // The title is the only difference from the first sample.
    Draw: () => <Sample viewTitle="Pull down to update" />,
  },
};
