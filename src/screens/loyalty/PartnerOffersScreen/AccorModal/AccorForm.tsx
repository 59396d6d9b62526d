/*
 * Draws the form for exchanging points in both directions. The upper half only opens a link; the
 * lower half shows the fields if the balance reaches the minimum, and a warning if it doesn't. The
 * form's state is made by useExchangeForm but held by the caller, which also does the sending and
 * says when it is in progress. The amounts on offer follow the balance in the store, so a
 * refreshed balance changes the list while the form is open.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { BoldI18nText } from '@/components/shared/BoldI18nText';
import { Button, ButtonTypes } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import { Dropdown } from '@/components/shared/Dropdown';
import {
  checkWith,
  useListField,
  useSheetForm,
  useSubmit,
  useTextField,
} from '@/components/shared/form';
import { Notification } from '@/components/shared/Notification';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { openUrl } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';

import { exchangeSchema, getAccorPointsOptions, MINIMUM_REWARD_POINTS } from './exchange';
import type { Exchange } from './exchange';

/**
 * Called by AccorModal and not by the form itself, so what was typed survives while the feedback
 * stands in the form's place. The amount is a text, like the values of the dropdown, and starts at
 * '500', the one amount that any sufficient balance allows.
 */
export const useExchangeForm = (isVisible: boolean) =>
  useSheetForm(isVisible, {
    mode: 'onBlur',
    defaultValues: { accorNumber: '', rewardPoints: String(MINIMUM_REWARD_POINTS) },
    resolver: checkWith(() => exchangeSchema(i18n.t('accorModal.convertPoints.errors'))),
  });

type AccorFormProps = {
  form: ReturnType<typeof useExchangeForm>;
  loading: boolean;
  onSubmit: (values: Exchange) => Promise<void>;
};

/** Both directions: the hotel group's points on its own site, the club's points here. */
export function AccorForm(exchange: AccorFormProps) {
  // Without an account, a profile or loyalty data the balance counts as 0, which leads to the
  // warning below. With 499 points the warning is shown, with 500 the fields.
  const rewardPoints = useAppSelector(
    state => state.user.account?.profile?.loyalty?.rewardPoints ?? 0,
  );
  return (
    <View style={styles.form}>
      <Title>{i18n.t('accorModal.convertALL.title')}</Title>
      <CorvantaText textAlign="center">{i18n.t('accorModal.convertALL.description')}</CorvantaText>
      <Button
        testId="convertALL"
        variant={ButtonTypes.SECONDARY}
        text={i18n.t('accorModal.convertALL.link')}
        onPressHandler={() => void openUrl(i18n.t('accorModal.convertALL.url'))}
      />
      <View style={styles.divider}>
        <View style={styles.line} />
        <CorvantaText>{i18n.t('common.or')}</CorvantaText>
        <View style={styles.line} />
      </View>
      <Title>{i18n.t('accorModal.convertPoints.title')}</Title>
      <BoldI18nText
        id="accorModal.convertPoints.description"
        variant="FunctionalHeadingXS"
        colour={Colours.Core.CoreNavy}
        textAlign="center"
        margin={0}
      />
      {rewardPoints >= MINIMUM_REWARD_POINTS ? (
        <ExchangeFields rewardPoints={rewardPoints} {...exchange} />
      ) : (
        <Notification
          variant="warning"
          notificationIcon="warningTriangle"
          title={i18n.t('accorModal.notEnoughPoints')}
        >
          <CorvantaText variant="BodyM">{i18n.t('accorModal.nearlyThere')}</CorvantaText>
        </Notification>
      )}
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <CorvantaText role="heading" variant="BodyXLBold" textAlign="center">
    {children}
  </CorvantaText>
);

/**
 * A component of its own, so its hooks run only while the balance is sufficient. That also means
 * the list of amounts has at least one entry here.
 */
function ExchangeFields({
  rewardPoints,
  form,
  loading,
  onSubmit,
}: AccorFormProps & { rewardPoints: number }) {
  const { submit } = useSubmit(form, onSubmit);
  // With 1234 points these are the eight amounts from '500' to '1200'.
  const amounts = getAccorPointsOptions(rewardPoints);
  const amount = useListField(form, 'rewardPoints');
  // Both sides are texts. If '2500' was chosen and the balance turns out to be 1250, the list ends
  // at '1200' and the choice is no longer offered.
  const isOffered = amounts.some(({ value }) => value === amount.value);
  // After a failed exchange, fewer points may be left than were chosen.
  useEffect(() => {
    // Puts only the amount back to its default of '500', which is on offer whenever these fields
    // are shown; the partner's number stays as typed.
    if (!isOffered) form.resetField('rewardPoints');
  }, [form, isOffered]);

  return (
    <View>
      <CorvantaTextInput
        {...useTextField(form, 'accorNumber')}
        label={i18n.t('accorModal.convertPoints.accorLabel')}
        keyboardType="numeric"
      />
      <Dropdown
        {...amount}
        label={i18n.t('accorModal.convertPoints.pointsLabel')}
        items={amounts}
      />
      <Button
        testId="submit"
        variant={ButtonTypes.SECONDARY}
        text={i18n.t('accorModal.convertPoints.link')}
        isLoading={loading}
        onPressHandler={submit}
        style={styles.submit}
      />
    </View>
  );
}

/**
 * The two lines of the divider share the width that the word between them leaves.
 */
const styles = StyleSheet.create({
  form: { gap: spaceTokens.m },
  divider: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.m },
  line: { flex: 1, height: 1, backgroundColor: Colours.Greyscale.CloudGrey },
  submit: { marginTop: spaceTokens.xs },
});
