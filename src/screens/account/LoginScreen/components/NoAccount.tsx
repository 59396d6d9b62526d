/*
 * Draws the section below the login form that names two benefits of an account and offers to join.
 * It doesn't navigate itself: the button calls `onJoin`, which the owner supplies. The angled edge
 * and the section share one colour constant, so that they look like a single shape.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AngledEdge } from '@/components/shared/AngledEdge';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import type { PictogramName } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';

const { CoreCream } = Colours.Core;

/** The bottom of the screen, for people without an account. */
export const NoAccount = ({ onJoin }: { onJoin: () => void }) => {
  // Added to the section's padding, so that the button stays clear of the phone's lower edge while
  // the background still runs down to it. An inset of 34 gives a padding of 34 plus
  // `spaceTokens.l`.
  const { bottom } = useSafeAreaInsets();
  const joinNow = i18n.t('loginScreen.CTA.joinNow');
  return (
    <View>
      <AngledEdge colour={CoreCream} />
      <View style={[styles.section, { paddingBottom: bottom + spaceTokens.l }]}>
        <CorvantaText role="heading" variant="FunctionalHeadingS" margin={0}>
          {i18n.t('loginScreen.noAccount')}
        </CorvantaText>
        <Benefit icon="fastDark">{i18n.t('loginScreen.list.saveDetails')}</Benefit>
        <Benefit icon="ticketDark">{i18n.t('loginScreen.list.earnPoints')}</Benefit>
        <Button
          variant={ButtonTypes.SECONDARY}
          text={joinNow}
          accessibilityLabel={joinNow}
          onPressHandler={onJoin}
          style={styles.button}
        />
      </View>
    </View>
  );
};

/**
 * One row of the list, with the icon before the text. It can stand below `NoAccount` because it is
 * first read when that component renders, after the whole module has run.
 */
const Benefit = ({ icon, children }: { icon: PictogramName; children: string }) => (
  <View style={styles.benefit}>
    <Pictogram icon={icon} size={24} />
    <CorvantaText style={styles.benefitText}>{children}</CorvantaText>
  </View>
);

/**
 * `flex: 1` gives the text the width that is left beside the icon, so that a long translation
 * wraps instead of running off the edge.
 */
const styles = StyleSheet.create({
  section: {
    gap: spaceTokens.s,
    paddingHorizontal: spaceTokens.m,
    paddingTop: spaceTokens.xs,
    backgroundColor: CoreCream,
  },
  benefit: { flexDirection: 'row', gap: spaceTokens.s },
  benefitText: { flex: 1 },
  button: { marginTop: spaceTokens.xs },
});
