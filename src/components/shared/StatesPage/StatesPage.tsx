/*
 * Draws a gallery with one heading for each component and a card for each of its states.
 * `makeStatesPage` reads the address once and returns a component that holds the kit and the
 * filter. `StatesPage` then fetches the specimens by component, drops those that don't match and
 * passes each state to a `SpecimenCard`.
 */
import { StyleSheet, ScrollView, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { getLocale, setTranslationsLocale } from '@/localisation';

import { getSpecimens } from './specimens';
import type { KitName, Specimen } from './specimens';

/** `&only=Button` shows a single component, `&market=de-de` uses another market's texts. */
export function makeStatesPage(kit: KitName, address: URLSearchParams) {
  const market = address.get('market');
  // Must happen before the page is first drawn, or texts looked up during that render would still
  // be in the earlier language.
  if (market) setTranslationsLocale(getLocale(market));
  const only = address.get('only');
  return () => <StatesPage kit={kit} only={only} />;
}

/**
 * `only` has to equal the component's name exactly, including capitals: `Button` matches, `button`
 * leaves the page empty. Null or an empty text shows the whole kit.
 */
function StatesPage({ kit, only }: { kit: KitName; only: string | null }) {
  return (
    <ScrollView style={styles.page} testID="states-page">
      {getSpecimens(kit)
        .filter(([name]) => !only || name === only)
        .map(([name, specimens]) => (
          <View key={name}>
            <CorvantaText variant="FunctionalHeadingXS" style={styles.name} role="heading">
              {name}
            </CorvantaText>
            {Object.entries(specimens).map(([state, specimen]) => (
              <SpecimenCard key={state} name={`${name}, ${state}`} state={state} {...specimen} />
            ))}
          </View>
        ))}
    </ScrollView>
  );
}

/**
 * `name` joins component and state, such as "StationList, search", so that the test ID stays
 * distinct where two components share a state's name. `Draw` is rendered as an element and not
 * called, which gives its hooks a component of their own.
 */
function SpecimenCard({
  name,
  state,
  Draw,
  ground = Colours.Greyscale.White,
  isWide = false,
}: Specimen & { name: string; state: string }) {
  return (
    <View style={styles.specimen}>
      <CorvantaText variant="BodyS" colour={Colours.Greyscale.SteelGrey} style={styles.state}>
        {state}
      </CorvantaText>
      <View
        testID={`specimen: ${name}`}
        style={[{ backgroundColor: ground }, !isWide && styles.margins]}
      >
        <Draw />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Greyscale.White },
  name: {
    paddingHorizontal: spaceTokens.m,
    paddingVertical: spaceTokens.xs,
    marginBottom: 0,
    backgroundColor: Colours.Shades.TintBlue20,
  },
  specimen: { paddingVertical: spaceTokens.xs },
  state: { paddingHorizontal: spaceTokens.m, marginBottom: spaceTokens.xxs },
  margins: { padding: spaceTokens.m },
});
