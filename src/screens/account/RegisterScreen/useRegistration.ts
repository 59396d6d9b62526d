/*
 * Holds the registration form and carries out the sign-up behind it. A feature flag selects the
 * schema, and is returned too so that the screen can show the matching hint. After a sign-up the
 * customer is led to email verification, or gets a message if the form has been closed meanwhile.
 * Failures end in a message as well, so register itself doesn't pass them on.
 */
import { useContext } from 'react';
import { useForm } from 'react-hook-form';
import type { InferType } from 'yup';

import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith } from '@/components/shared/form';
import { VerifyEmailScreen } from '@/core/navigation/names';
import { NavigationContext, useNavigation } from '@/core/navigation/useNavigation';
import { navigateToScreen } from '@/core/services/deepLinks';
import { LaunchDarklyFeatureFlagKeysEnum, useLaunchDarkly } from '@/core/services/featureFlags';
import { getState } from '@/core/store/access';
import { explainFailure, makeSure } from '@/data/clients';
import {
  COGNITO_EXCEPTIONS,
  findRefusal,
  getCognitoErrorMessageKey,
  getCognitoUser,
  getUserPool,
  isCognitoError,
  setUserCredentials,
  signUp,
} from '@/data/identity';
import { getLocaleLanguage, i18n } from '@/localisation';

import { registerSchema, registerSchemaWithSymbol } from './registerSchema';

/**
 * Taken from one schema but valid for both, since the same builder makes them.
 */
export type Registration = InferType<ReturnType<typeof registerSchema>>;

/**
 * Consent starts as not given. The schema accepts only true for ageConsent, so that box has to be
 * ticked, while marketingConsented may stay false.
 */
const nothingTyped: Registration = {
  firstName: '',
  lastName: '',
  email: '',
  emailConfirm: '',
  password: '',
  ageConsent: false,
  marketingConsented: false,
};

/** The form of a new account, and what opens it. */
export function useRegistration() {
  const componentId = useContext(NavigationContext);
  const { isOpen, pushOutcome } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const { data: needsSymbol } = useLaunchDarkly(
    LaunchDarklyFeatureFlagKeysEnum.IncludeSpecialCharacterForPasswordRequirements,
  );
  const schema = needsSymbol ? registerSchemaWithSymbol : registerSchema;
  const form = useForm({
    mode: 'onBlur',
    defaultValues: nothingTyped,
    resolver: checkWith(() => schema(i18n.t('registerScreen.errors'))),
  });

  const register = async (registration: Registration) => {
    const { email, password } = registration;
    // Finds out whether the account exists by trying its credentials. No refusal means that they
    // work, and "not confirmed" means that the account only awaits its verification. Any other
    // refusal counts as no account.
    const hasAccount = async () => {
      const refusal = await findRefusal({ email, password });
      return !refusal || refusal === COGNITO_EXCEPTIONS.USER_NOT_CONFIRMED_EXCEPTION;
    };
    const { locale: market } = getState().locale;
    try {
      // A sign-up whose answer got lost may still have created the account, so the check goes
      // along with the request.
      await makeSure(
        () => signUp(registration, market, getLocaleLanguage(market) ?? ''),
        hasAccount,
        'registration',
      );
      // A link can open the form for somebody whose own password is stored.
      if (!getState().user.account) void setUserCredentials({ email, password });
      const user = getCognitoUser(email, getUserPool());
      // The request takes time, and the customer may have left the form before it ends.
      if (isOpen()) void pushOutcome({ name: VerifyEmailScreen, passProps: { email, user } });
      else setFeedbackState({ message: i18n.t('verifyEmail.header') });
    } catch (error) {
      // Other errors, such as a failed connection, have no Cognito code to look up, so the key is
      // then chosen without one.
      const refusal = isCognitoError(error) ? error : undefined;
      setFeedbackState({
        message: i18n.t(explainFailure(error, getCognitoErrorMessageKey(refusal))),
        isError: true,
        // The message can contain a link, which opens on behalf of the screen that holds the form.
        onPressHyperLink: target => navigateToScreen(target, componentId),
      });
    }
  };

  return { form, register, needsSymbol };
}
