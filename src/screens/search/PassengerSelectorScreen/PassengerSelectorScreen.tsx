/*
 * Renders the passenger rows, the wheelchair and pass switches and the confirm button from one
 * state, which SelectorInputState holds. The screen keeps no counts of its own: a row reports the
 * number wanted, and the selector answers with new counts, an error or both. The error's position
 * decides whether its text appears above the rows or within one of them. The caller learns of the
 * selection only through onSubmit, so closing the screen from the top bar drops it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { PASSENGER_SELECTOR_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { getWords } from '@/components/shared/HyperLinkText/pieces';
import { NotificationBox } from '@/components/shared/Notification';
import { PassengerSelect } from '@/components/shared/PassengerSelect';
import { PassengerErrorType } from '@/components/shared/PassengerSelect/types';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { TextWithSwitch } from '@/components/shared/TextWithSwitch';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { TopNav } from '@/components/shared/TopNav';
import { WHEELCHAIR_USER_URL } from '@/config/sites';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { interpolateUrl } from '@/core/services/interpolateUrl';
import { openExternalLink } from '@/core/services/links';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';

import { getPassengerInfo } from './components/PassengerInfo';
import { SelectorInputState } from './SelectorInputState';

/** Errors that make the selection invalid. */
const disableButtonErrors: readonly PassengerErrorType[] = [
  PassengerErrorType.WheelChairCompanion,
  PassengerErrorType.OneAdult,
  PassengerErrorType.ChildCompanion,
];

/** Selects the passengers. They are passed to the form when the traveller confirms. */
export const PassengerSelectorScreen: ScreenComponent<'PassengerSelectorScreen'> = ({
  initPassengers,
  onSubmit,
}) => {
  useTrackScreenView(PASSENGER_SELECTOR_SCREEN);
  const { dismissModal } = useNavigation();
  const market = useAppSelector(state => state.locale.locale);
  // Without a subscription the pass switch is disabled. The list is undefined if there is no
  // account or profile, which counts as having none.
  const subscriptions = useAppSelector(state => state.user.account?.profile?.subscriptions);
  // This is a hook despite its name, since it calls useState. It must be called unconditionally on
  // every render, and it reads initPassengers only on the first one.
  const selector = SelectorInputState({ initPassengers });
  // An invalid pass combination doesn't block confirming. It shows a notice, and the form gets it
  // as the second argument of onSubmit.
  const { isInvalidPassengersPassCombination: isPassInvalid } = selector;
  // errorType chooses the text and can disable the confirm button, while errorPosition only
  // chooses the place. An error can come with changed counts: removing the only adult leaves 0
  // adults and an error.
  const { passengerItems: counts, errorPosition, errorType } = selector.state;
  const { wheelChair: isWheelchair } = counts;
  // The pass is held as a boolean or a number, such as 0 after a wheelchair user was chosen, but
  // the switch needs a boolean.
  const hasPass = Boolean(counts.premiumPass);
  // NoError has to become an empty string before the translation is looked up, because the box
  // above the rows and the announcement both work from this text.
  const error =
    errorType === PassengerErrorType.NoError ? '' : i18n.t(`passengerSelector.${errorType}`);
  // Each press has its reason, even if that is the same again.
  useAnnouncement(getWords(error), selector.state);

  const close = () => void dismissModal();
  // The form gets the counts before the modal starts to close, so it needn't wait for the closing
  // to end.
  const confirm = () => {
    onSubmit?.(counts, isPassInvalid);
    close();
  };
  // The page's address depends on the locale, so it is built when the link is pressed.
  const openWheelchairPage = () =>
    openExternalLink(
      'booking_magnet.wheelchair',
      interpolateUrl(WHEELCHAIR_USER_URL, { locale: market }),
    );

  // Used for the switch and its hint, and as the screen's title while the wheelchair option is on.
  const wheelchairTitle = i18n.t('passengerSelector.title.wheelchair');
  const passTitle = i18n.t('passengerSelector.premium.pass');
  // The selector decides which rows exist and in which order. With a wheelchair user, the adult
  // and child rows become radio buttons, since one replaces the other, while the companion row
  // stays a counter. The pass switch is then hidden, as turning the wheelchair option on also
  // turns the pass off. Either switch resets the counts, so a selection made before is lost.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <TopNav
        testID="passenger_selector_screen_top_nav"
        title={isWheelchair ? wheelchairTitle : i18n.t('passengerSelector.title.passengers')}
        onClose={close}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {errorPosition === 'top' && error !== '' && (
          <NotificationBox variant="error">
            <CorvantaText variant="BodyMCollapsed">{error}</CorvantaText>
          </NotificationBox>
        )}
        {selector.passengerTypes.map(type => {
          const { canIncrease, canDecrease, onChange } = selector.passengerChangeByType[type];
          return (
            <PassengerSelect
              key={type}
              testId={type}
              type={type}
              passengerCount={counts[type]}
              isWheelchair={isWheelchair}
              showAsRadio={isWheelchair && type !== 'companion'}
              minusDisabled={canDecrease}
              plusDisabled={canIncrease}
              onChange={onChange}
              error={errorPosition === type ? error : ''}
              errorType={errorType}
              info={getPassengerInfo(type, counts)}
            />
          );
        })}
        <View style={styles.option}>
          <TextWithSwitch
            testID="wheelChair"
            icon="wheelChair"
            title={wheelchairTitle}
            switchAccessibilityHint={wheelchairTitle}
            active={isWheelchair}
            onSwitch={selector.onEnableWheelChair}
          >
            <CorvantaText variant="BodyM" colour={Colours.Greyscale.SteelGrey}>
              {i18n.t('passengerSelector.wheelChair.info')}
            </CorvantaText>
            <View style={styles.link}>
              <TextWithIcon
                testId="open_wheelchair_touchopacity"
                icon="arrowInCircleRight"
                iconPosition="right"
                colourVariant="blue"
                onPress={openWheelchairPage}
              >
                {i18n.t('passengerSelector.wheelChair.linkText')}
              </TextWithIcon>
            </View>
          </TextWithSwitch>
        </View>
        {!isWheelchair && (
          <View style={styles.option}>
            <TextWithSwitch
              testID="premium-pass"
              icon="card"
              title={passTitle}
              switchAccessibilityHint={passTitle}
              active={hasPass}
              updateBasedOnActiveParam
              disableSwitch={!subscriptions?.length}
              onSwitch={() => selector.onEnablePremiumPass(!hasPass)}
            >
              {!isPassInvalid && (
                <TextWithIcon
                  testId="premimum-pass"
                  icon="tickInCircleFilled"
                  iconPosition="right"
                  colourVariant="green"
                >
                  {i18n.t('passengerSelector.premium.pass.applied')}
                </TextWithIcon>
              )}
            </TextWithSwitch>
          </View>
        )}
        {isPassInvalid && (
          <NotificationBox variant="info">
            <CorvantaText variant="BodyMCollapsed">
              {i18n.t('passengerSelector.premium.pass.notValid')}
            </CorvantaText>
          </NotificationBox>
        )}
      </ScrollView>
      <View style={styles.foot}>
        <Button
          text="OK"
          accessibilityLabel={i18n.t('passengerSelector.confirm')}
          testId="confirm_passengers"
          disabled={disableButtonErrors.includes(errorType)}
          onPressHandler={confirm}
        />
      </View>
    </SafeAreaView>
  );
};

// The navigator's own bar is hidden because the screen draws a TopNav with a close button.
PassengerSelectorScreen.options = () => ({
  topBar: { visible: false },
  statusBar: { style: 'dark' },
  layout: { background: Colours.Greyscale.White },
});

/**
 * The foot lies outside the scroll view, so the confirm button stays in sight however long the
 * rows become.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Greyscale.White },
  content: { paddingHorizontal: spaceTokens.m, paddingBottom: spaceTokens.m },
  option: {
    paddingVertical: spaceTokens.m,
  },
  link: { alignItems: 'flex-start', marginTop: spaceTokens.xs },
  foot: {
    padding: spaceTokens.m,
    borderTopWidth: 1,
    borderTopColor: Colours.Greyscale.SilverGrey,
  },
});
