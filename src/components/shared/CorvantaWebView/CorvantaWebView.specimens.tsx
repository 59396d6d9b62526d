/*
 * Supplies samples of the web view that load real addresses, including one that is meant to fail.
 */
import { StyleSheet, View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { DOTCOM_URL } from '@/config/sites';

import { CorvantaWebView } from './CorvantaWebView';

/**
 * The samples get a fixed height, as the view has none of its own to take from the page.
 */
const styles = StyleSheet.create({ place: { height: 320 } });

const open = (uri: string) => () => (
  <View style={styles.place}>
    <CorvantaWebView source={{ uri }} startInLoadingState />
  </View>
);

export const specimens: Specimens = {
  'a page of the operator': { isWide: true, Draw: open(`${DOTCOM_URL}/uk-en`) },
  'a partner’s page': {
    isWide: true,
    Draw: open('https://luggage.example.com/'),
  },
  'a site that can’t be found': { isWide: true, Draw: open('https://nowhere.example.com/') },
};
