/*
 * Lists what a customer can do with the whole account, each option with an explanation and a
 * button. Two values from the store decide which loyalty options appear, so the list changes with
 * them while the screen is open. Joining happens on this screen through local state, whereas the
 * other options push a screen of their own. Deleting the account is offered in every case.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ACCOUNT_OPTIONS_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { Pictogram } from '@/components/shared/Pictogram';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import {
  DeleteAccountScreen,
  LeaveLoyaltyScreen,
  StopEarningRewardPointsScreen,
} from '@/core/navigation/names';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { i18n } from '@/localisation';
import { JoinClubCorvanta } from '@/screens/loyalty/JoinClubCorvanta';

/** What changes the account as a whole. */
export const AccountOptionsScreen = () => {
  useTrackScreenView(ACCOUNT_OPTIONS_SCREEN);
  const { push } = useNavigation();
  // While this is true none of the loyalty options is shown. Without that check a missing
  // `loyalty` would be taken for a customer who can join.
  const isClubSilent = useAppSelector(state => state.user.isLoyaltyServiceUnavailable);
  // A missing account or profile gives undefined too, which shows the option to join. With
  // `optedOutOfRewards` set, leaving remains but `stopEarning` disappears.
  const loyalty = useAppSelector(state => state.user.account?.profile?.loyalty);
  // Kept apart from `loyalty`, so `JoinClubCorvanta` stays mounted until it calls `onClose`, even
  // if the option that opened it has gone.
  const [isJoining, setIsJoining] = useState(false);
  useEffect(() => {
    // Runs once per mount. If it fails, the screen goes on with what the store holds, and the
    // catch prevents an unhandled rejection.
    refetchCustomer().catch(() => undefined);
  }, []);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.header}>
        <Pictogram icon="assembleDark" size={40} />
        <CorvantaText variant="BodyLBold">{i18n.t('accountOptions.title')}</CorvantaText>
      </View>
      {!isClubSilent && loyalty && !loyalty.optedOutOfRewards && (
        <Option
          name="stopEarning"
          onPress={() => void push({ name: StopEarningRewardPointsScreen })}
        />
      )}
      {!isClubSilent && loyalty && (
        <Option name="leaveProgramme" onPress={() => void push({ name: LeaveLoyaltyScreen })} />
      )}
      {!isClubSilent && !loyalty && (
        <Option name="joinProgramme" onPress={() => setIsJoining(true)} />
      )}
      <Option
        name="deleteYourAccount"
        onPress={() => void push({ name: DeleteAccountScreen })}
        isLast
      />
      <JoinClubCorvanta isVisible={isJoining} onClose={() => setIsJoining(false)} />
    </ScrollView>
  );
};

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
AccountOptionsScreen.options = (): ScreenOptions => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('accounts.label.accountOptions') },
  },
});

type OptionProps = {
  /**
   * Part of the translation keys: `stopEarning` reads `accountOptions.stopEarning.title`,
   * `.information` and `.button`. A new name needs all three.
   */
  name: 'stopEarning' | 'leaveProgramme' | 'joinProgramme' | 'deleteYourAccount';
  onPress: () => void;
  /**
   * Leaves out the line below. Only the deletion sets it, as it always comes last.
   */
  isLast?: boolean;
};

const Option = ({ name, onPress, isLast = false }: OptionProps) => (
  <View style={[styles.option, !isLast && styles.rule]}>
    <CorvantaText variant="BodyLBold">{i18n.t(`accountOptions.${name}.title`)}</CorvantaText>
    <CorvantaText>{i18n.t(`accountOptions.${name}.information`)}</CorvantaText>
    <Button
      variant="secondary"
      text={i18n.t(`accountOptions.${name}.button`)}
      onPressHandler={onPress}
    />
  </View>
);

const ruleBelow = { borderBottomWidth: 1, borderBottomColor: Colours.Greyscale.SilverGrey };

const styles = StyleSheet.create({
  page: { paddingHorizontal: spaceTokens.m, paddingBottom: spaceTokens.l },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.m,
    paddingVertical: spaceTokens.m,
    ...ruleBelow,
  },
  option: { gap: spaceTokens.s, paddingVertical: spaceTokens.l },
  rule: ruleBelow,
});
