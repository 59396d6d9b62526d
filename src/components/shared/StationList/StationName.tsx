import { createContext, useContext } from 'react';
import { StyleSheet } from 'react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { Colours } from '@/components/shared/tokens';

import { extractMatchingText } from './search';

/** What is searched for. Only the names read it, so that a letter doesn't redraw whole rows. */
export const SearchedText = createContext('');

/** The part that matches the search is bold. */
export function StationName({ name }: { name: string }) {
  const match = extractMatchingText(name, useContext(SearchedText));
  const start = name.indexOf(match);
  return (
    <PlainText variant="BodyL" style={styles.name}>
      {name.slice(0, start)}
      {match !== '' && <PlainText variant="BodyLBold">{match}</PlainText>}
      {name.slice(start + match.length)}
    </PlainText>
  );
}

const styles = StyleSheet.create({ name: { color: Colours.Greyscale.Charcoal } });
