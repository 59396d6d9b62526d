/*
 * Turns the stored customer into form values, and the edited values back into one mutation. The
 * store feeds the form through a selector, so a patch or a refetch after a save reaches the form
 * without further code. The same two converters also serve to compare what was sent with what a
 * new read returns, which is how a save with an unclear outcome is judged.
 */
import { useMutation } from '@apollo/client/react';
import { useForm } from 'react-hook-form';
import type { InferType } from 'yup';

import { completeDialCode } from '@/components/shared/CorvantaPhoneInput/dialCodes';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith } from '@/components/shared/form';
import { logError } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { useAppSelector } from '@/core/store/hooks';
import { explainFailure, fromCustomerIdentity, makeSure } from '@/data/clients';
import { patchCustomer, readCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import type { Customer } from '@/data/customer/state';
import { i18n } from '@/localisation';
import { UpdateCustomerDocument } from '@/screens/account/documents/customerIdentity.generated';
import { personalInformationSchema } from '@/screens/account/rules/personalInformationSchema';

export type PersonalInformationValues = InferType<ReturnType<typeof personalInformationSchema>>;

/**
 * Every missing part becomes an empty string, so a null account still gives a complete set of
 * values. It also runs on a record that was just read, where its defaults must be the same as in
 * the form.
 */
function getValues(account: Customer | null): PersonalInformationValues {
  const { address, profile, phoneNumberParts } = account ?? {};
  // '1990-04-07' gives year '1990', month '04' and day '07'. Without a date all three are empty.
  const [year = '', month = '', day = ''] = profile?.dateOfBirth?.split('-') ?? [];
  return {
    firstName: account?.firstName ?? '',
    lastName: account?.lastName ?? '',
    nationality: profile?.nationality ?? '',
    dateOfBirth: { day, month, year },
    phoneNumber: {
      number: phoneNumberParts?.phoneNumber ?? '',
      countryCode: completeDialCode(phoneNumberParts?.countryCode, getState().locale.locale),
    },
    address: address?.street ?? '',
    city: address?.city ?? '',
    postCode: address?.postCode ?? '',
    country: address?.country ?? '',
  };
}

/**
 * The result is flat, with the date and the phone number as single strings, so that save can
 * compare it field by field with ===.
 */
const toVariables = ({
  dateOfBirth: { day, month, year },
  phoneNumber: { countryCode, number },
  address: street,
  ...fields
}: PersonalInformationValues) => ({
  ...fields,
  street,
  dateOfBirth: `${year}-${month}-${day}`,
  phoneNumber: countryCode + number,
});

/** The customer's details as a form, and what stores them. */
export function usePersonalInformation() {
  const { setFeedbackState } = useFeedbackState();
  const [updateCustomer] = useMutation(UpdateCustomerDocument, fromCustomerIdentity);
  const form = useForm({
    mode: 'onChange',
    // What the traveller hasn't touched follows the record: an earlier save may still be under way.
    values: getValues(useAppSelector(state => state.user.account)),
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    resolver: checkWith(() => personalInformationSchema(i18n.t('personalInformation.errors'))),
  });

  const save = async (values: PersonalInformationValues) => {
    // Taken before the request, since the signed-in customer could be another one by the time the
    // answer arrives.
    const customerId = getState().user.account?.customerId;
    const variables = toVariables(values);
    try {
      const saved = await makeSure(
        async () => {
          const { data } = await updateCustomer({ variables });
          // An answer without errors can still hold no customer, and that mustn't pass for a save.
          if (!data?.updateCustomer) throw new Error('The answer holds no customer');
          return data.updateCustomer;
        },
        async () => {
          // The record takes the same way as the form values, so a city that was left empty is ''
          // on both sides. One differing field is enough to make the check fail.
          const held = toVariables(getValues(await readCustomer()));
          return Object.entries(variables).every(
            ([field, value]) => held[field as keyof typeof held] === value,
          );
        },
      );
      // Without a returned customer there is nothing to patch the store with, so the record is
      // fetched again.
      if (saved) {
        const { profile, ...changed } = saved;
        patchCustomer({ ...changed, profile: profile ?? undefined }, customerId);
      } else await refetchCustomer({ afterChange: true });
      setFeedbackState({ message: i18n.t('personalInformation.account.updated') });
    } catch (error) {
      // The error ends here, so the promise of save resolves after a failure too, and the
      // traveller learns of it from the message alone.
      logError('Personal information', error);
      setFeedbackState({
        message: i18n.t(explainFailure(error, 'accounts.feedback.generalError')),
        isError: true,
      });
    }
  };

  return { form, save };
}
