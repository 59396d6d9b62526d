/*
 * Samples of the tabbed view with its tabs and with its loader, each in a box of fixed height
 * because the view fills its parent by flex.
 */
import { View } from 'react-native';

import information from '@/assets/icons/information.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { TabbedView } from './TabbedView';

/**
 * Returns a component instead of an element, because `scenes` holds component types.
 */
const page = (text: string) => () => (
  <LegacyCorvantaText center style={{ color: '#FFFFFF', padding: 40 }}>
    {text}
  </LegacyCorvantaText>
);

/**
 * The keys have to match those in `routes`, since a tab finds its page by key.
 */
const scenes = { outbound: page('London – Paris'), inbound: page('Paris – London') };

const routes = [
  { key: 'outbound', title: 'common.outbound', icon: information },
  { key: 'inbound', title: 'common.inbound', icon: information },
] as const;

export const specimens: Specimens = {
  'two tabs': {
    isWide: true,
    Draw: () => (
      <View style={{ height: 200 }}>
        <TabbedView pdfsDownloaded selectedIndex={1} scenes={scenes} routes={routes} />
      </View>
    ),
  },
  waiting: {
    isWide: true,
    // Without `pdfsDownloaded` the loader is drawn, although scenes and routes are given.
    Draw: () => (
      <View style={{ height: 200 }}>
        <TabbedView scenes={scenes} routes={routes} />
      </View>
    ),
  },
};
