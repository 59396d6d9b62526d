/*
 * Lists the account's settings as a menu in which each row pushes one screen. The rows are built
 * by a small helper from a title key, an icon and a screen. The saved cards row also hands over a
 * callback, through which that screen can have an error shown with this screen's feedback state.
 */
import { useTrackScreenView, YOUR_DETAILS_SCREEN } from '@/analytics';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import type { IconName } from '@/components/shared/Icon';
import { Menu } from '@/components/shared/Menu';
import {
  AccountOptionsScreen,
  ChangeEmailScreen,
  ChangePasswordScreen,
  PersonalInformationScreen,
  SavedCardsScreen,
  SecondContactScreen,
} from '@/core/navigation/names';
import type { Screen, ScreenOptions } from '@/core/navigation/navigator';
import { getTabConfig } from '@/core/navigation/tabs';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';

/** Everything that looks after the account. */
export const YourDetailsScreen = () => {
  useTrackScreenView(YOUR_DETAILS_SCREEN);
  const { push } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  // Takes a translation key, not finished text, so the caller passes the key and the translation
  // happens here.
  const showError = (message: TranslationKey) =>
    setFeedbackState({ message: i18n.t(message), isError: true });

  // `screen` is a whole `Screen` object and not just a name, so a row can carry `passProps`, as
  // the one for saved cards does.
  const row = (title: TranslationKey, leftIcon: IconName, screen: Screen) => ({
    title: i18n.t(title),
    leftIcon,
    // The push happens on the press; building the rows during a render only creates the handlers.
    onPress: () => void push(screen),
  });
  return (
    <Menu
      theme="light"
      data={[
        row('accounts.label.personalInfo', 'userFilled', { name: PersonalInformationScreen }),
        row('secondContact.title', 'secondContactFilled', { name: SecondContactScreen }),
        row('accounts.label.changeEmail', 'emailFilled', { name: ChangeEmailScreen }),
        row('accounts.label.changePassword', 'lockFilled', { name: ChangePasswordScreen }),
        row('accounts.label.paymentCards', 'cardFilled', {
          name: SavedCardsScreen,
          passProps: { onReturnError: showError },
        }),
        row('accounts.label.accountOptions', 'optionsFilled', { name: AccountOptionsScreen }),
      ]}
    />
  );
};

// Uses the title key of the account menu, so both pages carry the same heading.
YourDetailsScreen.options = (): ScreenOptions => ({
  topBar: { title: { text: i18n.t('more.label.yourAccount') } },
  statusBar: { visible: true },
  bottomTab: getTabConfig().more,
});
