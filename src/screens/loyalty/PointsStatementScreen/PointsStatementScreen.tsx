/*
 * Shows a member's points statement as a list of cards below the balances. The outer component
 * lets only members through, and the inner one loads the transactions and draws the state that
 * they are in. A failure replaces the whole list by an offer to retry, while loading and having no
 * items are both drawn as an empty list with a different filler. The exported screen wraps all
 * this so that feedback messages can appear.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { POINTS_STATEMENT_SCREEN, useTrackScreenView } from '@/analytics';
import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { WithFeedback } from '@/components/shared/FeedbackMessage';
import { LoadFailure } from '@/components/shared/LoadFailure';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { MembersOnly } from '@/screens/loyalty/components/MembersOnly';

import { StatementCard } from './components/StatementCard';
import { StatementHeader } from './components/StatementHeader';
import { useStatement } from './useStatement';

const { MistGrey, White } = Colours.Greyscale;

function PointsStatement() {
  useTrackScreenView(POINTS_STATEMENT_SCREEN);
  return (
    <MembersOnly>
      <Statement />
    </MembersOnly>
  );
}

/**
 * A component of its own, so that nothing is loaded unless MembersOnly draws it.
 */
function Statement() {
  const { statement, retry } = useStatement();
  // Handed to the cards only to make them redraw: they are memoised, and would otherwise keep the
  // labels of the previous language.
  const market = useAppSelector(state => state.locale.locale);

  if (statement.state === 'failed') return <LoadFailure onRetry={retry} />;
  // Until the items are ready the list gets an empty array, so the header is already there and the
  // loader takes the place of the rows.
  return (
    <FlatList
      testID="statementItems"
      data={statement.state === 'ready' ? statement.items : []}
      renderItem={({ item }) => <StatementCard item={item} market={market} />}
      // The service gives its transactions no id.
      keyExtractor={(_, index) => String(index)}
      // Fills a tall phone. The other transactions follow right after.
      initialNumToRender={5}
      ListHeaderComponent={StatementHeader}
      ListEmptyComponent={statement.state === 'loading' ? CorvantaLoader : NoItems}
      contentContainerStyle={styles.page}
    />
  );
}

const NoItems = () => (
  <View style={styles.empty}>
    <TextWithIcon icon="exclamation" colourVariant="grey">
      {i18n.t('pointsStatement.noPointsData')}
    </TextWithIcon>
  </View>
);

export const PointsStatementScreen: ScreenComponent<'PointsStatementScreen'> = WithFeedback(
  PointsStatement,
  { background: White },
);

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
PointsStatementScreen.options = () => ({
  topBar: { title: { text: i18n.t('clubCorvanta.menuItems.pointsStatement') } },
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: spaceTokens.l },
  empty: {
    alignItems: 'center',
    margin: spaceTokens.m,
    padding: spaceTokens.l,
    borderRadius: 8,
    backgroundColor: MistGrey,
  },
});
